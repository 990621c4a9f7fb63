import { useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountIcon } from '@/components/accounts/AccountIcon';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { goBack, navigate, resetStack, useParams } from '@/routes/navigate';
import { Waiting } from '@/screens/rewards/notices';
import { resetRewardItemById } from '@/store/rewards/catalogue.requests';
import { knowMembership } from '@/store/rewards/membership.requests';
import { getTallixCustomerBills } from '@/store/rewards/redemption.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { patterns, readDay } from '@/utils/dates';
import { showRinggit } from '@/utils/price';
import type { CustomerBill } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

function BillRow({ bill, isChosen, onPress }: { bill: CustomerBill; isChosen: boolean; onPress: () => void }) {
  const { rule } = useTheme();
  const number = asText(bill.account_number);
  const lines = [
    `Account No.: ${number}`,
    `Bill Date: ${readDay(bill.bill_date)?.format(patterns.dueDate) ?? ''}`,
    `Total Amount Due: ${showRinggit(bill.total_due)}`,
  ];
  return (
    <Touchable role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.row, rule]}>
      <AccountIcon kind={bill.source === 'QUASOR' ? 'Postpaid' : 'Home'} />
      <View style={styles.texts}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {asText(bill.account_label) || number}
        </Text>
        {lines.map((line) => (
          <Text key={line} type={{ textSize: 'Description2', textColor: 'grey' }}>
            {line}
          </Text>
        ))}
      </View>
      <RadioButton dot isSelected={isChosen} />
    </Touchable>
  );
}

/** Asks which bill a rebate shall go to. */
export function SelectAccount() {
  const dispatch = useAppDispatch();
  const { rewardsItem } = useParams('SelectAccountScreen');
  const { tallixCustomerBills, isBillNotAvailable, hasError } = useAppSelector((state) => state.rewards.rewards);
  const isInStory = useNavigationState(({ routes }) => routes.some(({ name }) => name === 'PersonalizedRewardsStory'));
  // For which reward the store's bills are: at first they are those of an earlier one, or of an add-on order.
  const [loadedFor, setLoadedFor] = useState<typeof rewardsItem>();
  const [chosen, setChosen] = useState(0);
  const isLoading = loadedFor !== rewardsItem;
  const bills = isLoading ? [] : tallixCustomerBills;
  const accountData = bills[chosen];

  useEffect(() => {
    let isCurrent = true;
    setChosen(0);
    dispatch(resetRewardItemById());
    void dispatch(knowMembership()).then(async () => {
      if (isCurrent) await dispatch(getTallixCustomerBills(rewardsItem.redemption_scope));
      if (isCurrent) setLoadedFor(rewardsItem);
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, rewardsItem]);

  const close = () => (isInStory ? resetStack('PersonalizedRewardsStory') : goBack());
  const emptyPage = isBillNotAvailable && !hasError ? 'isBillNotAvailable' : 'isErrorFetchBillArchival';

  return (
    <Container>
      <Header caption="Select your account" isSolid isBorderless isClose onPress={close} />
      <PageBody gap={8}>
        <ContentTitle
          text="Select your account"
          description="Your bill rebate will be reflected on your upcoming bill. "
        />
        {isLoading && <Waiting height={300} />}
        {!isLoading && bills.length === 0 && <CommonPage pageType={emptyPage} type="Layout" />}
        <View role="radiogroup">
          {bills.map((bill, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a bill is chosen by its place
            <BillRow key={place} bill={bill} isChosen={place === chosen} onPress={() => setChosen(place)} />
          ))}
        </View>
      </PageBody>
      <BottomActionButton
        content="CONFIRM"
        isInactive={!accountData}
        onPress={() => navigate('RewardsDetailsScreen', { rewardsItem, accountData })}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  texts: { flex: 1, gap: 3 },
});
