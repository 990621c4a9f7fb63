import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ReferenceCard, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { settings } from '@/config/settings';
import { useParams } from '@/routes/navigate';
import { BackToHome } from '@/screens/addOns/BackToHome';

const texts = [
  `Your request will be processed accordingly. Our Orbel representative will be contacting you via ${settings.contactNumber} within 3-5 working days.`,
  'You will receive email activation notifications from Blacknut once your order is completed. The device (if any) will be delivered to your installation address within 14 working days from order completed.',
  'Thank you and have a good day!',
];

/** Tells by which number the request for cloud gaming is known. */
export const FrelReviewOrder = () => (
  <Container>
    <Header hideIcon caption="Request Submitted" />
    <RequestSubmitted heading="Hey! We’re on it!" texts={texts}>
      <ReferenceCard refId={useParams('FrelReviewOrder')?.referenceNo} />
    </RequestSubmitted>
    <BackToHome />
  </Container>
);
