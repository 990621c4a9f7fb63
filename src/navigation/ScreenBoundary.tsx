import { Component, type ReactNode } from 'react';

import { CommonPage } from '@/components/page/CommonPage';

interface Props {
  children: ReactNode;
}

/** Keeps a fault in one screen from taking the whole app down: the customer can try again or go elsewhere. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return <CommonPage pageType="error" onPressCallApiAgain={() => this.setState({ hasFailed: false })} />;
  }
}

export const screenLayout = ({ children }: Props) => <ScreenBoundary>{children}</ScreenBoundary>;
