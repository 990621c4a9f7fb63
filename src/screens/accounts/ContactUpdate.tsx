import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { joined } from '@/components/base/useReflow';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import { PopUp } from '@/components/overlays/PopUp';
import { askAboutNumber } from '@/screens/accounts/contactNumber';
import { openIdaasDashboardFromProfilev2 } from '@/store/identity/profile.identity';
import { setDateTimeUpdatedMobileNumber } from '@/store/identity/profile.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Asks once for the number by which the operator reaches the customer, when it is missing or old. */
export function ContactUpdate() {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.persist.profile);
  const question = askAboutNumber(user);
  const [isOpen, setIsOpen] = useState(question !== undefined);
  // The accounts are both a tab and a screen: only the one in front asks.
  const isFocused = useIsFocused();
  const phone = user.idaasData?.phone_number;
  const knownPhone = useRef(phone);

  useEffect(() => {
    if (phone === knownPhone.current) return;
    knownPhone.current = phone;
    if (user.token) dispatch(setDateTimeUpdatedMobileNumber());
  }, [dispatch, phone, user.token]);

  if (!isOpen || !question || !isFocused) return null;

  const closing = (action?: () => void) => () => {
    setIsOpen(false);
    action?.();
  };
  const confirm = closing(() => dispatch(setDateTimeUpdatedMobileNumber()));
  const update = closing(() => void dispatch(openIdaasDashboardFromProfilev2(user.userType)));
  const isMissing = question === 'missing';

  const buttons = isMissing ? (
    <>
      <ButtonGradient onPress={update}>Update My Number</ButtonGradient>
      <ButtonGradient type="Disabled" onPress={closing()}>
        Cancel
      </ButtonGradient>
    </>
  ) : (
    <>
      <ButtonGradient onPress={confirm}>Yes</ButtonGradient>
      <ButtonGradient onPress={update}>Update My Number</ButtonGradient>
    </>
  );
  return (
    <PopUp title="Contact Update" fadesIn onClose={isMissing ? closing() : confirm} buttons={buttons}>
      <Paragraph isBold>Update your phone number for better experience.</Paragraph>
      <Paragraph>
        {isMissing
          ? joined(
              "Looks like you don't have any registered number \nwith us. Update your number now for better experience.",
            )
          : 'Are you still using this phone number?'}
      </Paragraph>
      {!isMissing && (
        <Paragraph isBold type={{ textSize: 'Headline' }}>
          {phone}
        </Paragraph>
      )}
    </PopUp>
  );
}
