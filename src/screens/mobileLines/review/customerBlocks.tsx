import { View } from 'react-native';

import { LabelValue } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { ExpandNCollapse } from '@/components/lists/ExpandNCollapse';
import { Block, Heading, Words } from '@/screens/mobileLines/review/orderText';
import { useAppSelector } from '@/store/store';

export function PersonalDetails() {
  const { rule } = useTheme();
  const profile = useAppSelector(({ accounts }) => accounts.registerProfile.registerProfile);
  const { fullName, contactNo, email, idType, idValue } = profile;
  return (
    <View style={[{ marginTop: -12, paddingBottom: 4 }, rule]}>
      <ExpandNCollapse title="Personal Details" textSize="SubHeadline">
        <View style={{ gap: 12, paddingBottom: 12 }}>
          <LabelValue label="FULL NAME">{fullName}</LabelValue>
          <LabelValue label="MOBILE NUMBER">{/^[+60]/.test(contactNo) ? contactNo : `0${contactNo}`}</LabelValue>
          <LabelValue label="EMAIL ADDRESS">{email}</LabelValue>
          <LabelValue label="ID INFORMATION">{`${idType}\n${idValue}`}</LabelValue>
        </View>
      </ExpandNCollapse>
    </View>
  );
}

export function DeliveryAddress({ onEdit }: { onEdit?: () => void }) {
  const { deliveryAddress, alternateContact } = useAppSelector(({ accounts }) => accounts.registerProfile);
  const { billAddr1, billAddr2, billPostcode, billCity, billState } = deliveryAddress;
  return (
    <Block>
      <Row>
        <Heading>Delivery Address</Heading>
        {onEdit && (
          <TextLink align="right" onPress={onEdit}>
            Edit
          </TextLink>
        )}
      </Row>
      <Words>{[billAddr1, billAddr2, `${billPostcode}, ${billCity}`, billState].filter(Boolean).join('\n')}</Words>
      <Words>{`Alternate Contact Number : ${alternateContact}`}</Words>
    </Block>
  );
}
