import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountRow } from '@/components/accounts/AccountRow';
import { AutopayEnableTag, BillAlertTag, LinkedAccountTag } from '@/components/accounts/tags';
import { Unbilled } from '@/components/accounts/Unbilled';
import { Row } from '@/components/base/Row';
import { StatusTag } from '@/components/base/StatusTag';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { TextLink } from '@/components/buttons/TextLink';
import { RadioButton } from '@/components/forms/RadioButton';
import { TouchableCard } from '@/components/lists/TouchableCard';
import { Sheet } from '@/components/overlays/Sheet';
import { PageBody } from '@/components/page/PageBody';
import { AmountBox } from '@/screens/payments/pay/AmountBox';
import { BELOW_MINIMUM } from '@/screens/payments/pay/amountRules';
import type { BillChoice, PayableAccount } from '@/screens/payments/pay/useBillChoice';
import { toCard } from '@/store/accounts/accountUtils';
import { amountOf, showRinggit, toPriceFormat } from '@/utils/price';

interface IdentityProps {
  account: PayableAccount;
  /** What stands at the end of the tags, and at the end of the name. */
  selector?: ReactNode;
  link?: ReactNode;
}

function Identity({ account, selector, link }: IdentityProps) {
  const { status, SystemName, invoiceProfileIntegration, isNonOwnerAccount, nickname, amount } = toCard(account);
  return (
    <View style={{ gap: 10 }}>
      <Row>
        <View style={styles.tags}>
          <StatusTag status={status} />
          <AutopayEnableTag systemName={SystemName} invoice={invoiceProfileIntegration} />
          {isNonOwnerAccount && <LinkedAccountTag />}
          {(amountOf(amount) ?? 0) > 0 && <BillAlertTag />}
        </View>
        {selector}
      </Row>
      <AccountRow kind={nickname ? account.kind : undefined} label={nickname} number={account.AccountNumber}>
        {link}
      </AccountRow>
      {status === 'Suspended' && (
        <Text type={{ textSize: 'SmallDescription', textColor: 'red' }}>
          Pay full bill amount to reactivate service
        </Text>
      )}
    </View>
  );
}

function noteOn(due: number | undefined, dueDate: string) {
  if (due === undefined) return undefined;
  if (due <= 0) return { text: due < 0 ? 'Paid extra' : 'All clear', color: 'grey' } as const;
  return dueDate === '-' ? undefined : ({ text: `Pay before ${dueDate}`, color: 'red' } as const);
}

function BillAmountSheet({ account, onDone }: { account: PayableAccount; onDone: () => void }) {
  const { amount, unbillAmount, dueDate } = toCard(account);
  const note = noteOn(amountOf(amount), dueDate);
  return (
    <Sheet title="Payable Amount">
      <PageBody gap={20}>
        <Identity account={account} />
        <View style={{ gap: 2 }}>
          <Text type={{ textSize: 'Description', textColor: 'grey' }}>Payable Amount</Text>
          <Text isBold type={{ textSize: 'BigTitle' }}>
            {showRinggit(amount)}
          </Text>
          {note && <Text type={{ textSize: 'SmallDescription', textColor: note.color }}>{note.text}</Text>}
        </View>
        <Unbilled amount={unbillAmount || 0} />
        <ButtonGradient onPress={onDone} style={{ margin: 0 }}>
          OK
        </ButtonGradient>
      </PageBody>
    </Sheet>
  );
}

interface Props extends BillChoice {
  onToggle: () => void;
  onEnter: (text: string) => void;
}

/** One account of the Pay screen: whether it is paid, and with how much. */
export function PayCard({ account, amount, isChosen, isValid, onToggle, onEnter }: Props) {
  const { accent, colors } = useTheme();
  const [isBillShown, setIsBillShown] = useState(false);
  const name = [account.AccountLabel, account.AccountNumber].filter(Boolean).join(' ');
  return (
    <>
      {/* A screen reader reaches the controls inside only when the card is none itself. */}
      <TouchableCard
        role="group"
        aria-label={name}
        accessible={false}
        tabIndex={-1}
        onPress={onToggle}
        style={[styles.card, { borderColor: isChosen ? accent : colors.horizontalLineColor }]}
      >
        <Identity
          account={account}
          selector={<RadioButton label={name} isSelected={isChosen} onPress={onToggle} />}
          link={<TextLink onPress={() => setIsBillShown(true)}>view bill amount</TextLink>}
        />
        <AmountBox
          name={`Amount for ${name}`}
          value={toPriceFormat(amount)}
          onChange={onEnter}
          error={isChosen && !isValid && `${BELOW_MINIMUM} `}
        />
      </TouchableCard>
      {isBillShown && <BillAmountSheet account={account} onDone={() => setIsBillShown(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    marginHorizontal: 15,
    marginTop: 0,
    marginBottom: 12,
    borderWidth: 1.5,
    borderRadius: 10,
  },
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
});
