import { useState } from 'react';
import { View } from 'react-native';
import { Row } from '@/components/base/Row';
import { TextLink } from '@/components/buttons/TextLink';
import { FieldError, FieldLabel } from '@/components/forms/FormField';
import { FramedInput } from '@/components/forms/FramedInput';
import { verifiedNumber } from '@/screens/addOns/checkout/checkout';
import { requestOstraHomeTac } from '@/store/broadbandSignUp/code.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  resetTacVerification,
  setFromSmartDeviceCheckoutScreen,
  setOrderMobileNumber,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The number that the courier calls, proved by a code. */
export function VerifyMobile() {
  const dispatch = useAppDispatch();
  const verified = useAppSelector(verifiedNumber);
  const [number, setNumber] = useState(useAppSelector((state) => homeSignUpOf(state).MobileNumber) ?? '');
  // A second code may have gone to another number than the one that was typed here.
  if (verified && verified !== number) setNumber(verified);
  const isValid = Boolean(verified) || /^\d{10,11}$/.test(number);

  function verify() {
    if (!isValid) return;
    dispatch(setOrderMobileNumber(number));
    dispatch(setFromSmartDeviceCheckoutScreen(true));
    dispatch(resetTacVerification());
    void dispatch(requestOstraHomeTac({ MobileNumber: number }));
  }

  return (
    <View style={{ gap: 6, marginTop: 10 }}>
      <FieldLabel aria-hidden={false}>Mobile Number (For Delivery Purpose)</FieldLabel>
      <Row style={{ gap: 10 }}>
        <View style={{ flex: 1 }}>
          <FramedInput
            aria-label="Mobile Number"
            placeholder="Mobile Number"
            keyboardType="phone-pad"
            // Android would cut a longer number that is only shown.
            maxLength={verified ? undefined : 11}
            autoFocus={!verified}
            editable={!verified}
            value={number}
            onChangeText={setNumber}
          />
        </View>
        <TextLink onPress={verified ? () => dispatch(resetTacVerification()) : verify}>
          {verified ? 'Change' : 'Verify'}
        </TextLink>
      </Row>
      {!isValid && <FieldError>Enter a valid mobile number</FieldError>}
    </View>
  );
}
