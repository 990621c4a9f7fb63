import { Component, type ReactNode } from 'react';
import { Container } from '@/components/page/Container';
import { CommonPage } from '@/components/page/states/CommonPage';
import { getStore } from '@/store/getStore';
import { renewSavedCopies } from '@/store/signInSteps';

interface Props {
  /** The way back, over the page of a screen that has failed. */
  header?: ReactNode;
  children: ReactNode;
}

/** Keeps a fault in one screen from taking the whole app down: the customer can try again or go elsewhere. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  /** What could not be drawn may be a saved answer, and that would come back with every start. */
  tryAgain = () => {
    getStore().dispatch(renewSavedCopies());
    this.setState({ hasFailed: false });
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Container>
        {this.props.header}
        <CommonPage pageType="error" type="Layout" onPressCallApiAgain={this.tryAgain} />
      </Container>
    );
  }
}
