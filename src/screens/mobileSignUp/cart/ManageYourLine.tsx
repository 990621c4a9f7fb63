import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { PillButton } from '@/components/buttons/PillButton';
import { LocalNumberField } from '@/components/forms/LocalNumberField';
import { PortInField } from '@/components/mobileLines/cart/PortInField';
import { replaceScreen } from '@/routes/navigate';
import { type LineEditorProps, verifyNumber } from '@/screens/mobileSignUp/cart/verification';
import { setNewNumber, signUpLines } from '@/store/mobileSignUp/managePlan';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { isNumberOfAnother } from '@/utils/products/mobileCart';
import { textboxValidator } from '@/utils/validators';

const isWellFormed = (digits: string) =>
  textboxValidator[digits.startsWith('11') ? 'isValidMobileNumber8' : 'isValidMobileNumber7'](digits);

/** Takes and verifies the number that a line brings over. That of a principal line is typed twice. */
export function ManageYourLine({ selectedItemManage: line, onPressVerify }: LineEditorProps) {
  const dispatch = useAppDispatch();
  const lines = useAppSelector(signUpLines);
  const [digits, setDigits] = useState(line.number?.slice(1) ?? '');
  const [retyped, setRetyped] = useState(digits);
  // Neither box complains before it was in use.
  const [isJudged, setJudged] = useState(false);
  const [isMismatch, setMismatch] = useState(false);

  const isPrincipal = line.type === 'Principal';
  const isTaken = isNumberOfAnother(lines, { id: line.id, number: `0${digits}` });
  const isValid = isWellFormed(digits) && !isTaken;
  const isConfirmed = digits !== '' && retyped === digits;

  const type = (typed: string) => {
    setDigits(typed);
    setJudged(true);
    if (retyped) setMismatch(retyped !== typed);
  };
  const retype = (typed: string) => {
    setRetyped(typed);
    setMismatch(typed !== digits);
    if (typed === digits) dispatch(setNewNumber(`60${digits}`));
  };
  const verify = async () => {
    if (await dispatch(verifyNumber(line, `0${digits}`))) onPressVerify();
  };

  return (
    <View style={{ gap: 12 }}>
      <PortInField
        isPrincipal={line.type !== 'Supplementary'}
        digits={digits}
        isValid={isValid || !isJudged}
        isTaken={isTaken}
        onChangeDigits={type}
        onFocus={() => setJudged(true)}
      />
      {isPrincipal && (
        <LocalNumberField
          labelText="RE-TYPE PRINCIPAL NUMBER"
          placeholder="+60  |  Re-type principal number"
          digits={retyped}
          validTextState={!isMismatch}
          errorText={digits ? 'Number mismatched! Please re-enter.' : 'Please enter your principal mobile number first'}
          verified={isConfirmed}
          onChangeDigits={retype}
          onFocus={() => setMismatch(retyped !== digits)}
        />
      )}
      <PillButton
        buttonText="VERIFY"
        disabled={!line.planName || !isValid || (isPrincipal && !isConfirmed)}
        onPress={verify}
      />
    </View>
  );
}

/** As a route it has no line: those are in the cart. */
export function ManageYourLineScreen() {
  useEffect(() => replaceScreen('ManagePlanOstra'), []);
  return null;
}
