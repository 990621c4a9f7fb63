import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { ContentTitle } from '@/components/base/separators';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { PageBody } from '@/components/page/PageBody';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { useBackKey } from '@/routes/backKey';
import { useSignInGate } from '@/routes/signInGate';
import { ApplicantFields } from '@/screens/broadbandSignUp/applicant/ApplicantFields';
import { useApplicantForm } from '@/screens/broadbandSignUp/applicant/useApplicantForm';
import { HeaderOstraHome } from '@/screens/broadbandSignUp/HeaderOstraHome';
import { SpaceForSummary, SwipeUpOrderSummary } from '@/screens/broadbandSignUp/SwipeUpOrderSummary';
import { backToInstallationAddress, submitPersonalDetails } from '@/store/broadbandSignUp/applicant.requests';
import { ensureDraftInfo } from '@/store/broadbandSignUp/choices';
import { getJwtToken } from '@/store/broadbandSignUp/code.requests';
import { getDraftOrder } from '@/store/broadbandSignUp/draft.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** Who orders the new line. A guest who came by a link signs in over it: each customer gets a form of their own. */
export function CustomerProfile() {
  const customer = useAppSelector((state) => state.persist.profile.id);
  const isGuest = !useIsSignedIn();
  useSignInGate({ nextScreen: 'zelvoHomeCustomerProfile' }, isGuest);
  return <PersonalDetailsStep key={customer} isGuest={isGuest} />;
}

function PersonalDetailsStep({ isGuest }: { isGuest: boolean }) {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector((state) => state.persist.profile.email !== null);
  const { fromTacScreen } = useAppSelector(homeSignUpOf);
  const isFocused = useIsFocused();
  const applicant = useApplicantForm();
  const [hasSession, setHasSession] = useState(false);
  const [isSubmitting, setSubmitting] = useState(false);
  useBackKey(undefined, isSubmitting);

  useEffect(() => {
    dispatch(ensureDraftInfo());
    if (!isGuest) void dispatch(getJwtToken()).then(setHasSession);
  }, [dispatch, isGuest]);

  // While NEXT runs, the draft that this finds and deletes would be the order that is being begun.
  const lookForDraft = useEffectEvent(async () => {
    if (fromTacScreen || isSubmitting) return;
    await dispatch(getDraftOrder());
    dispatch(ensureDraftInfo());
  });
  useEffect(() => {
    if (isFocused && hasSession) void lookForDraft();
  }, [isFocused, hasSession]);

  const next = applicant.form.handleSubmit(async (values) => {
    if (isSubmitting) return;
    if (!applicant.phone.isVerified) return dialogBoxList('VERIFY_PHONE_TAC');
    setSubmitting(true);
    await dispatch(submitPersonalDetails(values, hasSession));
    setSubmitting(false);
  });

  return (
    <Container>
      <HeaderOstraHome currentPosition={2} />
      {isSubmitting ? (
        <LoadingActivityIndicator />
      ) : (
        <PageBody>
          <ContentTitle
            text={isKnown ? 'Verify your details' : 'Setting up your account'}
            description={
              isKnown ? "Let's confirm if this is you." : 'Make this zelvo yours by filling up a few details'
            }
          />
          <ApplicantFields {...applicant} />
          <TextLink onPress={() => void dispatch(backToInstallationAddress())}>Back to Installation Address</TextLink>
          <SpaceForSummary />
        </PageBody>
      )}
      <SwipeUpOrderSummary onPress={next} />
    </Container>
  );
}
