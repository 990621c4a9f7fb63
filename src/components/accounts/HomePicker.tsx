import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountIcon } from '@/components/accounts/AccountIcon';
import { StatusTag } from '@/components/base/StatusTag';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { useWayOut } from '@/routes/wayOut';
import { getServiceDetails, setCurrentService } from '@/store/accounts/accountDetails.requests';
import { billingsRequest } from '@/store/accounts/accountRequest';
import { type AccountCard, type AccountListEntry, toCard } from '@/store/accounts/accountUtils';
import { setCurrentAccount } from '@/store/accounts/details.requests';
import { type AppThunk, useAppDispatch } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const isSuspended = ({ ListOfServices = [] }: AccountListEntry) =>
  ListOfServices.some(({ Status }) => Status === 'Suspended');

/** Makes the first service of an account the current one, if its services are loaded. */
const pickService =
  (acctObj: AccountCard): AppThunk<boolean> =>
  (_, getState) => {
    const { BillingAccountNo } = billingsRequest(acctObj);
    const serviceObj = getState().accounts.accountDetails.list_of_services.find(
      ({ ca }) => ca && 'BillingAccountNo' in ca && ca.BillingAccountNo === BillingAccountNo,
    );
    if (serviceObj) setCurrentService({ serviceObj, acctObj });
    return serviceObj !== undefined;
  };

interface Props {
  caption?: string;
  title?: string;
  description: string;
  offered: AccountListEntry[];
  /** A press that had to load the services stays on the page: the next one goes on. */
  staysAfterLoading?: boolean;
  /** The account has become the current one. */
  onAccount?: () => void;
  /** So has its first service. */
  onService: () => void;
}

/** The page on which a customer picks one of their fibre accounts, to go on with it and its first service. */
export function HomePicker({
  caption,
  title = 'Select your account',
  description,
  offered,
  staysAfterLoading,
  onAccount,
  onService,
}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isBusy, setBusy] = useState(false);
  const [pickedNumber, pick] = useState<string>();
  // Nothing is lost with a home that was picked to look at.
  useWayOut(undefined);
  const picked = offered.find(({ AccountNumber }) => AccountNumber === pickedNumber) ?? offered[0];

  const next = async (entry: AccountListEntry) => {
    const card = toCard(entry);
    setCurrentAccount(card);
    onAccount?.();
    if (dispatch(pickService(card))) return onService();

    setBusy(true);
    const outcome = await dispatch(getServiceDetails(billingsRequest(card), false));
    setBusy(false);
    if (!navigation.isFocused() || !(outcome.ok || outcome.failure)) return;
    if (!dispatch(pickService(card))) dialogBoxList('FAILED_RETRIEVE_PRODUCT');
    else if (!staysAfterLoading) onService();
  };
  return (
    <Container>
      <Header caption={caption} />
      <PageBody gap={4}>
        <ContentTitle text={title} description={description} />
        <View role="radiogroup">
          {offered.map((entry) => (
            <Row
              key={entry.AccountNumber}
              entry={entry}
              isSelected={entry === picked}
              onPress={() => pick(entry.AccountNumber)}
            />
          ))}
        </View>
      </PageBody>
      <BottomLoadingButton
        label="NEXT"
        loading={isBusy}
        disabled={isBusy || !picked || isSuspended(picked)}
        onPress={() => picked && void next(picked)}
      />
    </Container>
  );
}

function Row({ entry, isSelected, onPress }: { entry: AccountListEntry; isSelected: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  const { AccountNumber, StreetName = '', PostalCode = '', City = '', State = '' } = entry;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, { borderBottomColor: colors.horizontalLineColor }]}
    >
      <AccountIcon kind="Fibre" />
      <View style={{ flex: 1, gap: 2 }}>
        <View style={styles.number}>
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            {AccountNumber}
          </Text>
          {isSuspended(entry) && <StatusTag status="Suspended" />}
        </View>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>
          {`${StreetName},\n${PostalCode} ${City},\n${State}`}
        </Text>
      </View>
      <RadioButton dot isSelected={isSelected} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16, borderBottomWidth: 0.5 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
