import type { ReactNode } from 'react';
import { View } from 'react-native';

/** The frame of the rows that open the documents of an offer. */
export const SupportWrapper = ({ children }: { children: ReactNode }) => (
  <View style={{ paddingBottom: 20 }}>{children}</View>
);
