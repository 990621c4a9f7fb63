import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { NothingOpened } from '@/screens/activity/parts/NothingOpened';
import { Progress } from '@/screens/activity/parts/Progress';
import { trackTechnician } from '@/screens/activity/technician/trackTechnician';
import { getStatusUpdate } from '@/store/activity/timeline';
import { useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

const ON_THE_WAY = 'On the way';

/** The steps of a technical report, the newest first. */
export function ActivityRequestStatusUpdate() {
  const { selectedActivityRequest: entry, activityRequestDetails } = useAppSelector((state) => state.activities);
  const { reportStatus, status, technicianDetails, technicianDetailsErrorFlag } = activityRequestDetails;
  const canTrack = status === ON_THE_WAY && !technicianDetailsErrorFlag && asText(technicianDetails?.latitude) !== '';

  return (
    <Container>
      <Header isSolid isBorderless caption="My Report Status" />
      {entry ? (
        <Progress
          subject={entry.caseTitle}
          serviceId={entry.serviceId}
          events={getStatusUpdate(reportStatus)}
          renderFoot={({ title }) =>
            canTrack &&
            title === ON_THE_WAY && (
              <TextLink align="left" onPress={trackTechnician}>
                Track Technician
              </TextLink>
            )
          }
        />
      ) : (
        <NothingOpened />
      )}
    </Container>
  );
}
