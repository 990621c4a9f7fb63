import type { ComponentProps } from 'react';
import { WebPage } from '@/components/page/WebPage';
import { isSecure } from '@/config/backEnd/origins';
import type { WebSource } from '@/platform/views/webViewTypes';
import { useWayOut } from '@/routes/wayOut';
import { NothingToShow } from '@/screens/entertainment/parts/StreamingPage';

interface Props extends Pick<ComponentProps<typeof WebPage>, 'onLoad'> {
  source: Extract<WebSource, { address: string }>;
}

/** A page of the maker of a streaming app. The customer signs in there: nothing of that stays on the phone. */
export function PartnerPage(props: Props) {
  const isOpen = isSecure(props.source.address);
  useWayOut({ question: 'LEAVE_PAGE' }, isOpen);
  return isOpen ? <WebPage {...props} isTrusted isPrivate /> : <NothingToShow />;
}
