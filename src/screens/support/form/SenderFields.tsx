/*
 * Works out what the app knows of the writer and shows it, asking only for the rest. `useSender`
 * reads the profile and the accounts from the store, and `SenderFields` turns each value into
 * plain text, a text box or a picker. The difference that carries it all is between undefined,
 * which means ask, and an empty string, which means known to be blank. The form's check and the
 * sending use the same `Sender`, so they agree with what is on screen.
 */
import type { ComponentProps } from 'react';

import { Text } from '@/components/base/Text';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { FormBoundPicker } from '@/components/forms/pickers/FormBoundPicker';
import type { Form } from '@/components/forms/useForm';
import { toOptions } from '@/config/options';
import type { SupportTexts } from '@/config/support/supportForm';
import type { Sender } from '@/screens/support/form/supportFields';
import { useAppSelector } from '@/store/store';

export function useSender(): Sender {
  // Both selectors stand before the early return because hooks must run in the same order on each
  // render.
  const { token, name, email, idaasData } = useAppSelector((state) => state.persist.profile);
  const accounts = useAppSelector((state) => state.persist.cacheState.accounts.list_of_accounts);
  // A guest has nothing known and no accounts, so all four fields become text boxes.
  if (token === null) return { isGuest: true, accounts: [], known: {} };
  // Only a single account can be filled in without asking. With none `only` is undefined and the
  // number is typed; with two or more it is undefined as well and a picker appears.
  const [only] = accounts.length === 1 ? accounts : [];
  // For a customer these two are always set, if only to an empty string, so they are shown and not
  // asked for.
  const known: Sender['known'] = { name: name ?? '', email: email ?? '' };
  if (only) known.accountNumber = only.AccountNumber;
  // An empty number is left out like a missing one, which makes the field a text box.
  if (idaasData?.phone_number) known.mobileNumber = idaasData.phone_number;
  return { isGuest: false, accounts, known };
}

interface Props {
  form: Form<SupportTexts>;
  sender: Sender;
}

/** Who writes, and about which account. */
export function SenderFields({ form, sender }: Props) {
  const { accounts } = sender;
  // Used only when there are not several accounts, so the first is the only one. It follows the
  // number, as in '1000100001 (My House)', and is dropped when it merely repeats the number.
  const nickname = accounts[0]?.AccountLabel;
  const field = { form, sender };
  return (
    <>
      <KnownOrTyped {...field} fieldName="name" label="Name" />
      {accounts.length > 1 ? (
        <FieldRow>
          <FormBoundPicker
            form={form}
            fieldName="accountNumber"
            label="Account Number"
            placeholder="Select Account Number"
            data={toOptions(accounts.map(({ AccountNumber }) => AccountNumber))}
          />
        </FieldRow>
      ) : (
        <KnownOrTyped
          {...field}
          fieldName="accountNumber"
          label="Account Number"
          note={nickname && nickname !== sender.known.accountNumber ? ` (${nickname})` : undefined}
        />
      )}
      <KnownOrTyped
        {...field}
        fieldName="mobileNumber"
        label="Mobile Number"
        placeholder="eg: 0123456789"
        keyboardType="phone-pad"
      />
      <KnownOrTyped {...field} fieldName="email" label="Email Address" keyboardType="email-address" />
    </>
  );
}

/**
 * Picked from the props of the text box, so the two cannot drift apart.
 */
type BoxProps = Pick<ComponentProps<typeof FormBoundTextBox>, 'label' | 'placeholder' | 'keyboardType'>;

/**
 * `sender` and `note` are taken out, so `box` holds just what the text box needs, `form` and
 * `fieldName` included.
 */
function KnownOrTyped({
  sender,
  note,
  ...box
}: Props & BoxProps & { fieldName: keyof Sender['known']; note?: string }) {
  // Tested against undefined and not for truth: an empty string must stay text, shown as '-',
  // where a plain truth test would turn it into a box.
  const known = sender.known[box.fieldName];
  return (
    <FieldRow>
      {known === undefined ? (
        <FormBoundTextBox {...box} />
      ) : (
        <FormField label={box.label}>
          <Text type={{ textSize: 'Description' }}>
            <Text isBold type={{ textSize: 'Description' }}>
              {known || '-'}
            </Text>
            {note}
          </Text>
        </FormField>
      )}
    </FieldRow>
  );
}
