/*
 * Edits the billing address of the open account. The entry is turned into form values, the rows
 * lay out and check the fields, and a valid form goes through the connection check to the store.
 * The same rows serve for layout, for the check and for clearing hidden fields, so a field added
 * there takes part in all three.
 */
import { ContentTitle } from '@/components/base/separators';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import {
  AddressFields,
  type AddressRows,
  addressFields as field,
  missingIn,
  withoutHidden,
} from '@/components/forms/AddressFields';
import { useForm } from '@/components/forms/useForm';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { currentEntry } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { requestUpdateBillingAddress } from '@/store/accounts/edit/billingProfile.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { type Address, HIGH_RISE } from '@/utils/addresses';

/**
 * The entry holds no building type here, so it is derived from the floor: with floor '12' it is
 * HIGH_RISE, without one 'Landed'. Missing parts become '' so that each field begins with a text.
 */
const addressOf = (entry: AccountListEntry): Address => ({
  buildingName: entry.BuildingName ?? '',
  propertyType: entry.FloorNumber ? HIGH_RISE : 'Landed',
  houseNo: entry.ApartmentNumber ?? '',
  floor: entry.FloorNumber ?? '',
  section: entry.Section ?? '',
  street: entry.StreetName ?? '',
  streetType: entry.StreetType ?? '',
  postcode: entry.PostalCode ?? '',
  city: entry.City ?? '',
  state: entry.State ?? '',
});

/**
 * Each inner list is one row of the form. The building type brings its own message, as it is
 * selected and not typed.
 */
const rows: AddressRows = [
  [field.buildingName],
  [{ ...field.propertyType, missing: 'Please select this field' }, field.houseNo],
  [field.floor, field.section],
  [field.street, field.streetType],
  [field.postcode, field.city],
  [field.state],
];

/** Where the bills of the open account are sent by post. */
export function EditAddress() {
  const entry = useAppSelector(currentEntry);
  return (
    <Container>
      <Header />
      {entry ? <AddressForm entry={entry} /> : <CommonPage pageType="isEmptyPage" type="Layout" />}
    </Container>
  );
}

function AddressForm({ entry }: { entry: AccountListEntry }) {
  const dispatch = useAppDispatch();
  const form = useForm(addressOf(entry), missingIn(rows, 'Please insert this field'));
  // handleSubmit calls this only when the check finds nothing missing.
  const save = form.handleSubmit((typed) => {
    // A hidden field can still hold what was typed before: floor 12 followed by Landed would
    // otherwise send the 12.
    const address = withoutHidden(typed, rows);
    void internetConnectionCheck(() => void dispatch(requestUpdateBillingAddress(entry, address)));
  });

  return (
    <PageBody>
      <ContentTitle text="Edit Billing Address" />
      <AddressFields form={form} rows={rows} />
      <BottomGradientButton title="Save" onPress={save} style={{ marginTop: 12, marginHorizontal: -5 }} />
    </PageBody>
  );
}
