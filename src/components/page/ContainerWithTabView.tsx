import type { ComponentProps } from 'react';

import { Container } from '@/components/page/Container';
import type { Scheme } from '@/config/look/colors';

type Props = Pick<ComponentProps<typeof Container>, 'children' | 'backgroundColor'> & { theme: Scheme };

/** The root of a screen with sections to swipe between, in the scheme that it names. */
export const ContainerWithTabView = ({ theme, ...rest }: Props) => <Container {...rest} componentTheme={theme} />;
