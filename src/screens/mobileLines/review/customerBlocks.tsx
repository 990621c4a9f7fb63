/*
 * Shows who an order is for and where it goes, read from the profile held in the store, so that a
 * page places these blocks without passing the data along. The address can be given a way to edit
 * it; the personal details cannot.
 */
import { LabelValue } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { TextLink } from '@/components/buttons/TextLink';
import { Block, FoldedBlock, Words } from '@/screens/mobileLines/review/orderText';
import { useAppSelector } from '@/store/store';

/**
 * A number that starts with +, 6 or 0 is shown as it is; any other gets a 0 in front, so 123456789
 * reads 0123456789.
 */
export function PersonalDetails() {
  const profile = useAppSelector(({ accounts }) => accounts.registerProfile.registerProfile);
  const { fullName, contactNo, email, idType, idValue } = profile;
  return (
    <FoldedBlock title="Personal Details">
      <LabelValue label="FULL NAME">{fullName}</LabelValue>
      <LabelValue label="MOBILE NUMBER">{/^[+60]/.test(contactNo) ? contactNo : `0${contactNo}`}</LabelValue>
      <LabelValue label="EMAIL ADDRESS">{email}</LabelValue>
      <LabelValue label="ID INFORMATION">{`${idType}\n${idValue}`}</LabelValue>
    </FoldedBlock>
  );
}

/**
 * Without `onEdit` the block is read-only: no link, and no negative margin on its title row. Empty
 * address lines are dropped before joining, so an empty `billAddr2` leaves no blank line. Postcode
 * and city form one line that stays, since its comma keeps it from being empty.
 */
export function DeliveryAddress({ onEdit }: { onEdit?: () => void }) {
  const { deliveryAddress, alternateContact } = useAppSelector(({ accounts }) => accounts.registerProfile);
  const { billAddr1, billAddr2, billPostcode, billCity, billState } = deliveryAddress;
  return (
    <Block>
      <Row style={onEdit && { marginVertical: -8 }}>
        <SectionHeading>Delivery Address</SectionHeading>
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
