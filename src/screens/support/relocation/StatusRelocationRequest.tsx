import { useState } from 'react';

import { ServicePage } from '@/components/accounts/ServicePage';
import { Link } from '@/components/base/inlineText';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { TextLink } from '@/components/buttons/TextLink';
import { StatusHeader } from '@/components/page/Header';
import { OrderItem, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { FeedbackForm } from '@/components/support/FeedbackForm';
import { URL } from '@/config/backEnd/url';
import { settings } from '@/config/settings';
import { useBackKey } from '@/routes/backKey';
import { navigate, useParams } from '@/routes/navigate';
import { newAddressText } from '@/screens/support/relocation/relocationFields';
import { getInternetServiceId } from '@/store/accounts/accountInfoUtils';
import { openChatbot } from '@/store/identity/profile.links';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { resetMovingHome } from '@/store/support/movingHome';

const openChecklist = () =>
  navigate('PdfView', { uri: URL.drupal.movingChecklist, cache: true, caption: 'Relocation Checklist' });

const texts = [
  `We will review your request and process accordingly. Should we need further information from you, we will call from ${settings.callBackPrefix}**** or SMS from ${settings.smsShortCode} within the next 3 working days.`,
  <>
    Check out{' '}
    <Link isUnderlined onPress={openChecklist}>
      relocation checklist
    </Link>{' '}
    to help you prepare your relocation.
  </>,
];

/** Tells by which number a relocation request is known. */
export function StatusRelocationRequest() {
  const dispatch = useAppDispatch();
  const { frelId } = useParams('StatusRelocationRequest');
  // The way home empties the state while the page still shows.
  const [newAddress] = useState(useAppSelector(({ accounts }) => accounts.movingHome.newAddress));

  const forget = () => dispatch(resetMovingHome());
  function goHome() {
    forget();
    navigate('Home');
  }
  // The review below would send the request again.
  useBackKey(goHome);

  return (
    <ServicePage header={<StatusHeader caption="Request Submitted" isSolid isBorderless leave={forget} />}>
      {({ serviceObj }) => (
        <>
          <RequestSubmitted picture="ionic:checkmark-done" heading="Thank you for your submission." texts={texts}>
            <OrderItem
              refId={frelId}
              items={[
                { label: 'REQUEST ITEM', value: 'Zelvo Service Relocation' },
                { label: 'SERVICE ID', value: getInternetServiceId(serviceObj).SerialNumber },
                { label: 'NEW ADDRESS', value: newAddressText(newAddress) },
              ]}
            />
            <TextLink onPress={() => void openChatbot()}>Chat with us</TextLink>
          </RequestSubmitted>
          <FeedbackForm />
          <BottomGradientButton title="Back to Home" onPress={goHome} />
        </>
      )}
    </ServicePage>
  );
}
