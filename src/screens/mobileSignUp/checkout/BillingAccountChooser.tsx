/*
 * Lets the customer put the monthly bill on an existing billing account and reports the picked
 * number through onSelect. Accounts come from the persisted cache and are requested on mount if it
 * yields no billing number and an ID is known; a spinner stands in while they load. The answer and
 * the picked number live in local state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { PickerComponent } from '@/components/forms/pickers/PickerComponent';
import { RadioRow } from '@/components/forms/RadioRow';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { toOptions } from '@/config/options';
import { getAccountMainV3 } from '@/store/accounts/details.requests';
import { useAppSelector } from '@/store/store';

/** Asks whether a new line goes on a bill that the customer has already. No step of the checkout asks this so far. */
export function BillingAccountChooser({ onSelect }: { onSelect?: (accountNumber: string) => void }) {
  const accounts = useAppSelector(({ persist }) => persist.cacheState.accounts.list_of_accounts);
  const hasId = useAppSelector(({ persist }) => persist.profile.idValue != null);
  const isLoading = useAppSelector(({ accounts }) => accounts.details.isLoading);
  const [isCharged, setCharged] = useState(false);
  const [chosen, setChosen] = useState('');
  // Accounts without a customer account or billing number add no option: of two accounts with one
  // number between them, the picker shows one.
  const numbers = accounts.flatMap(({ CustomerAccount }) => CustomerAccount?.BillingAccountNo ?? []);
  // Without numbers both answers are disabled, and as the answer starts at No, the picker is
  // disabled too.
  const hasNone = numbers.length === 0;

  const loadMissing = useEffectEvent(() => hasNone && hasId && getAccountMainV3());
  useEffect(() => void loadMissing(), []);

  function choose(number: string) {
    setChosen(number);
    // The placeholder has the value '', which resets the picker but is not reported as an account.
    if (number) onSelect?.(number);
  }

  if (isLoading) return <LoadingActivityIndicator size={30} />;
  return (
    <View style={{ gap: 8 }}>
      <Text isBold type={{ textSize: 'Description' }}>
        Would you like us to charge the monthly bill to your existing account?
      </Text>
      <Row role="radiogroup">
        <RadioRow title="Yes" isSelected={isCharged} disabled={hasNone} onPress={() => setCharged(true)} />
        <RadioRow title="No" isSelected={!isCharged} disabled={hasNone} onPress={() => setCharged(false)} />
      </Row>
      <PickerComponent
        placeholder={{ label: 'Select Billing Account No.', value: '' }}
        data={toOptions(numbers)}
        selectedValue={chosen}
        disabled={!isCharged}
        onValueChange={choose}
      />
    </View>
  );
}
