import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View as PlainView, StyleSheet } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { Close } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { SheetTitle } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Overlay } from '@/components/overlays/Overlay';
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

  return (
    <Overlay label="Contact Update">
      <AnimatableView animation="fadeIn" duration={300} style={styles.place}>
        <View type="Layout" style={styles.box}>
          <Row>
            <SheetTitle>Contact Update</SheetTitle>
            <Close onPress={isMissing ? closing() : confirm} />
          </Row>
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            Update your phone number for better experience.
          </Text>
          <Text type={{ textSize: 'Description' }}>
            {isMissing
              ? "Looks like you don't have any registered number \nwith us. Update your number now for better experience."
              : 'Are you still using this phone number?'}
          </Text>
          {!isMissing && (
            <Text isBold type={{ textSize: 'Headline' }}>
              {phone}
            </Text>
          )}
          {isMissing ? (
            <PlainView>
              <ButtonGradient onPress={update}>Update My Number</ButtonGradient>
              <ButtonGradient type="Disabled" onPress={closing()}>
                Cancel
              </ButtonGradient>
            </PlainView>
          ) : (
            <PlainView>
              <ButtonGradient onPress={confirm}>Yes</ButtonGradient>
              <ButtonGradient onPress={update}>Update My Number</ButtonGradient>
            </PlainView>
          )}
        </View>
      </AnimatableView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  place: { width: '88%', maxWidth: 400 },
  box: { gap: 14, padding: 20, borderRadius: 10 },
});
