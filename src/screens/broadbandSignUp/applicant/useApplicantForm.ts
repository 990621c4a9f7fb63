import { useEffect, useEffectEvent, useState } from 'react';

import { useForm } from '@/components/forms/useForm';
import {
  checkApplicant,
  checkPhone,
  initialApplicant,
  locksOf,
} from '@/screens/broadbandSignUp/applicant/applicantRules';
import { logEvent } from '@/store/analytics/firebase.requests';
import { requestOstraHomeTac } from '@/store/broadbandSignUp/code.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { resetTacVerification, setFromSmartDeviceCheckoutScreen } from '@/store/broadbandSignUp/ostraHome.actions';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The form of personal details. Its number is the profile's, untouched, or has to be proved by a code. */
export function useApplicantForm() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.persist.profile);
  const { guestUser, tacVerification, MobileNumber } = useAppSelector(homeSignUpOf);
  const initial = initialApplicant(profile, guestUser);
  // "open" is a verified number that may be edited: the first key makes it "unverified".
  const [phoneState, setPhoneState] = useState<'locked' | 'open' | 'unverified'>(
    initial.phoneNumber ? 'locked' : 'unverified',
  );
  const locks = { ...locksOf(profile), phoneNumber: phoneState === 'locked' };
  const form = useForm(initial, (values) => checkApplicant(values, locks), 'atOnce');
  const { phoneNumber } = form.values;
  const setNumber = form.handleChange('phoneNumber');

  // A code that was asked for again may have gone to another number than the one in the field.
  const takeProvenNumber = useEffectEvent(() => {
    if (MobileNumber === null) return;
    setNumber(MobileNumber);
    setPhoneState('locked');
  });
  useEffect(() => {
    if (tacVerification?.FeFlag) takeProvenNumber();
  }, [tacVerification]);

  function verify() {
    logEvent('QX25');
    const number = phoneNumber.startsWith('6') ? phoneNumber : `6${phoneNumber}`;
    setNumber(number);
    dispatch(setFromSmartDeviceCheckoutScreen(false));
    dispatch(resetTacVerification());
    void dispatch(requestOstraHomeTac({ MobileNumber: number }));
  }

  const phone = {
    isVerified: phoneState !== 'unverified',
    canVerify: phoneState === 'unverified' && !checkPhone(phoneNumber),
    unlock: () => setPhoneState('open'),
    verify,
    type(number: string) {
      setNumber(number);
      setPhoneState('unverified');
    },
  };
  return { form, locks, phone };
}
