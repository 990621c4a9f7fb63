import type { ReactNode } from 'react';

import { RequestSubmitted } from '@/components/page/RequestSubmitted';

/** The body of the last page of an add-on's or a TV pack's order. */
export const OrderReceived = ({ children }: { children: ReactNode }) => (
  <RequestSubmitted
    picture="ionic:checkmark-done"
    heading="We have received your order"
    texts={['We will send your order summary and confirmation via email. We look forward to serve you!']}
  >
    {children}
  </RequestSubmitted>
);
