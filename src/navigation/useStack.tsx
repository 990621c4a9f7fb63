import type { ComponentType } from 'react';

import { Stack } from '@/navigation/Stack';

// Named only here, the navigator is evaluated when it is first drawn: after the first picture of the splash.
const StackWhenDrawn = () => <Stack />;

/** A phone has all screens at hand. */
export const useStack = (): ComponentType | undefined => StackWhenDrawn;
