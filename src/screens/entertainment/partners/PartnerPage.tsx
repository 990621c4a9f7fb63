import type { ComponentProps } from 'react';

import { WebPage } from '@/components/page/WebPage';
import { isSecure } from '@/config/backEnd/origins';
import type { WebSource } from '@/platform/views/webViewTypes';
import { NothingToShow } from '@/screens/entertainment/parts/StreamingPage';

interface Props extends Pick<ComponentProps<typeof WebPage>, 'onLoad'> {
  source: Extract<WebSource, { address: string }>;
}

/** A page of the maker of a streaming app. The customer signs in there: nothing of that stays on the phone. */
export const PartnerPage = (props: Props) =>
  isSecure(props.source.address) ? <WebPage {...props} isTrusted isPrivate /> : <NothingToShow />;
