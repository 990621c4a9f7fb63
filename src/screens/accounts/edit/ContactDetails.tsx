/*
 * Shows the billing address, billing e-mail and contact number of one account, and decides for
 * each whether it can be changed. The system behind the account settles this: a fixed one gets
 * read-only boxes, the others get an EditableField or, for the address, a way to a screen of its
 * own. EditableField does the checking and asking, and the save functions here hand its text to
 * the store and return the outcome.
 */
import { useEffect, useState } from 'react';

import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { EditableField } from '@/screens/accounts/edit/EditableField';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { updateBillingEmail } from '@/store/accounts/edit/billingProfile.requests';
import { changeContactNumber, setPhoneNo } from '@/store/accounts/edit/contactNumber.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import * as validators from '@/utils/validators';

interface Props {
  entry: AccountListEntry;
}

/** Where the bills of an account go, and how its owner is reached. */
export const ContactDetails = ({ entry }: Props) => (
  <>
    <BillingAddress entry={entry} />
    <BillingEmail entry={entry} />
    <ContactNumber entry={entry} />
  </>
);

/** This system takes no changes. */
const isFixed = ({ CustomerAccount }: AccountListEntry) => CustomerAccount.SystemName === 'ZAZIDU';

interface FixedProps {
  label: string;
  value: string;
  info?: string;
}

const Fixed = ({ label, value, info }: FixedProps) => (
  <CustomTextBox labelText={label} textBoxValue={value} textBoxInfo={info} editable={false} />
);

/**
 * Joins the parts into one line, such as "NO. 12 Wisma, JALAN Teratai, 43000 KAJANG, SELANGOR".
 * The defaults keep the word "undefined" out of the text when a part is not there.
 */
function addressText(entry: AccountListEntry): string {
  const { ApartmentNumber, BuildingName = '', StreetType = '', StreetName = '' } = entry;
  const { PostalCode = '', City = '', State = '' } = entry;
  const apartment = ApartmentNumber ? `NO. ${ApartmentNumber}` : '';
  return `${apartment} ${BuildingName}, ${StreetType} ${StreetName}, ${PostalCode} ${City}, ${State}`;
}

function BillingAddress({ entry }: Props) {
  // The height follows the length of the text: the 51 characters of "NO. 12 Wisma, JALAN Teratai,
  // 43000 KAJANG, SELANGOR" get 55, and from 75 characters on the box is 85 high.
  const text = addressText(entry);
  return (
    <CustomTextBox
      labelText="BILLING ADDRESS"
      textBoxValue={text}
      textBoxHeight={text.length < 75 ? 55 : 85}
      multiline
      editable={false}
      redirectScreen={isFixed(entry) ? undefined : 'AccountEditAddress'}
    />
  );
}

function BillingEmail({ entry }: Props) {
  const dispatch = useAppDispatch();
  // An account without an invoice profile begins with an empty e-mail, which can still be filled
  // in.
  const { EmailBillTo = '' } = entry.InvoiceProfileIntegration ?? {};
  if (isFixed(entry)) return <Fixed label="BILLING EMAIL" value={EmailBillTo} />;
  return (
    <EditableField
      labelText="BILLING EMAIL"
      keyboardType="email-address"
      saved={EmailBillTo}
      errorText="Invalid format. Please check your email format"
      check={validators.email}
      question={() => 'Are you sure you want to update your billing email address?'}
      events={{ edit: 'MA05', confirm: 'MA06' }}
      save={(email) => dispatch(updateBillingEmail(entry, email))}
    />
  );
}

function ContactNumber({ entry }: Props) {
  const dispatch = useAppDispatch();
  // useState keeps the card of the first render. Later changes of current_account therefore do not
  // run the effect below again, which depends on this value.
  const [card] = useState(useAppSelector((state) => state.accounts.details.current_account));
  // With || an empty string also falls through: a number in the store wins, then the one of the
  // entry, then ''.
  const number = useAppSelector((state) => state.accounts.details.currentPhoneNo) || entry.MobileNumber || '';

  // Stands before the early returns because hooks must run in the same order on each render. The
  // void keeps React from taking the result of dispatch for a cleanup function.
  useEffect(() => void dispatch(setPhoneNo(card)), [dispatch, card]);

  const label = 'CONTACT NUMBER';
  if (isFixed(entry)) return <Fixed label={label} value={number} />;
  if (entry.CustomerAccount.SystemName === 'DORVAN') {
    const info = 'Chat with our Live Chat agents to change your contact number.';
    // Without a number there is nothing to show, so the whole box is left out.
    return number !== '' && <Fixed label={label} value={number} info={info} />;
  }
  // EditableField copies its saved text into state only when it mounts. A new key mounts it
  // afresh, which is how a number that arrives later gets into the box.
  return (
    <EditableField
      // A number that has come, or that was confirmed by its code, takes the place of whatever stands there.
      key={number}
      labelText={label}
      keyboardType="number-pad"
      saved={number}
      errorText="Invalid format. Please check your contact number format"
      check={validators.phoneNumber}
      question={(text) => `Are you sure you want to update your contact number to ${text}?`}
      events={{ edit: 'MA09', confirm: 'MA10' }}
      save={(text) => dispatch(changeContactNumber(entry, text))}
    />
  );
}
