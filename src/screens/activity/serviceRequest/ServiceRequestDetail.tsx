import { ScrollView } from '@/components/page/ScrollView';
import { ActivityDetailBlock } from '@/screens/activity/parts/ActivityDetailBlock';
import { ActivityField, ActivityFields, FieldValue } from '@/screens/activity/parts/fields';
import { StatusBand, Subject } from '@/screens/activity/parts/status';
import { TicketPage } from '@/screens/activity/parts/TicketPage';
import type { TicketDetails } from '@/services/types/activity';
import { getDetailsColorLabel } from '@/store/activity/statusStyles';
import { useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

function ServiceRequestTopInfo({ activityRequestDetails: details }: { activityRequestDetails: TicketDetails }) {
  const { titleProgressBackgroundColor, textColor } = getDetailsColorLabel(details.status);
  return (
    <>
      <StatusBand
        fill={titleProgressBackgroundColor}
        textColor={textColor}
        linesColor="#ffffff"
        number={details.ticketNumber}
        lines={[details.ticketStatusDescription]}
      />
      <ActivityFields>
        <Subject>{details.ticketCategory}</Subject>
        <FieldValue value={details.serviceId} isBold />
      </ActivityFields>
    </>
  );
}

function ServiceRequestCaseInfo({ enquiryDetails: enquiry, serviceInformation: service, status }: TicketDetails) {
  const completed = enquiry?.dateTimeCompleted;
  const isCompleted = !!completed && completed !== 'N/A' && (status === 'Resolved' || status === 'Approved');
  return (
    <>
      <ActivityFields>
        <ActivityField label="ENQUIRY DETAILS" value={enquiry?.title} />
        <ActivityField label="ENQUIRY DESCRIPTIONS" value={enquiry?.description} />
        {isCompleted && <ActivityField label="ENQUIRY COMPLETED DATE" value={completed} />}
        <ActivityField label="ENQUIRY CREATED DATE" value={enquiry?.dateTimeCreated} />
      </ActivityFields>
      <ActivityDetailBlock title="SERVICE DETAILS" />
      <ActivityFields>
        <ActivityField label="MOBILE PLAN" value={service?.planName} />
        <ActivityField label="SERVICE START DATE" value={service?.startDate} />
      </ActivityFields>
    </>
  );
}

/** An enquiry about a mobile service. */
export function ServiceRequestDetail() {
  const { selectedActivityRequest: entry, activityRequestDetails } = useAppSelector((state) => state.activities);
  const { enquiryDetails, serviceInformation, status } = activityRequestDetails;
  return (
    <TicketPage caption={asText(entry?.title)}>
      <ScrollView>
        <ServiceRequestTopInfo activityRequestDetails={activityRequestDetails} />
        <ActivityDetailBlock title="ENQUIRY DETAILS" />
        <ServiceRequestCaseInfo
          enquiryDetails={enquiryDetails}
          serviceInformation={serviceInformation}
          status={status}
        />
      </ScrollView>
    </TicketPage>
  );
}
