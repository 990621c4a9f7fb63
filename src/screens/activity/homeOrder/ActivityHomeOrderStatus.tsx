/*
 * Lists the status updates of the open home order, with a link for following the technician when
 * the ticket allows it. The events come from the ticket, the service number from the order; this
 * screen starts no load of its own and relies on what the store holds.
 */
import { HtmlText } from '@/components/base/HtmlText';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { statusesUnderWay } from '@/config/activity';
import { openAddress } from '@/platform/openAddress';
import { NothingOpened } from '@/screens/activity/parts/NothingOpened';
import { Progress } from '@/screens/activity/parts/Progress';
import { trackTechnician } from '@/screens/activity/technician/trackTechnician';
import { currentStatus } from '@/store/activity/opened';
import { getStatusUpdate } from '@/store/activity/timeline';
import { useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/**
 * A browser page cannot show a custom scheme such as dodirad, so those addresses take another way.
 */
const openLink = (address: string) =>
  void (address.startsWith('dodirad://') ? openAddress(address) : inAppBrowserService.open(address));

const face = { fontFamily: 'DMSans-Regular' };

/** The steps that the open home order has taken, the newest first. */
export function ActivityHomeOrderStatus() {
  const {
    isLoading,
    homeOrderDetail: order,
    selectedActivityRequest: entry,
    activityRequestDetails: ticket,
  } = useAppSelector((state) => state.activities);
  // Descriptions are HTML and need HtmlText for their links to work; an empty or absent one is
  // passed on unwrapped.
  const events = getStatusUpdate(ticket.reportStatus).map(({ description, ...event }) => ({
    ...event,
    description: description && (
      <HtmlText style={face} onLinkPress={openLink}>
        {description}
      </HtmlText>
    ),
  }));
  // Comparing with undefined lets a latitude of 0 count as a position. The link then stands under
  // the first event only.
  const mayTrack = statusesUnderWay.includes(currentStatus(ticket)) && ticket.technicianDetails?.latitude !== undefined;

  return (
    <Container>
      <Header isSolid isBorderless caption="Zelvo Home Order Status" />
      {!entry && <NothingOpened />}
      {entry && !isLoading && (
        <Progress
          subject={entry.subCategory}
          serviceId={order?.serviceInformation?.serviceId}
          events={events}
          renderFoot={(_, place) =>
            place === 0 &&
            mayTrack && (
              <TextLink align="left" onPress={trackTechnician}>
                Track Zelvo Tuvara
              </TextLink>
            )
          }
        />
      )}
    </Container>
  );
}
