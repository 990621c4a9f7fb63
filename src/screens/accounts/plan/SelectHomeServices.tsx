import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountIcon } from '@/components/accounts/AccountIcon';
import { StatusTag } from '@/components/base/StatusTag';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { LoadingButtonGradient } from '@/components/buttons/ButtonGradient';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { navigate, useParams } from '@/routes/navigate';
import { getServiceDetails, setCurrentService } from '@/store/accounts/accountDetails.requests';
import { filterAccountsBySystem } from '@/store/accounts/accountInfoUtils';
import { billingsRequest } from '@/store/accounts/accountRequest';
import { type AccountListEntry, toCard } from '@/store/accounts/accountUtils';
import { setCurrentAccount } from '@/store/accounts/details.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const isSuspended = ({ ListOfServices = [] }: AccountListEntry) =>
  ListOfServices.some(({ Status }) => Status === 'Suspended');

/** Where somebody who looks into the catalogue picks the home whose plans they want to see. */
export function SelectHomeServices() {
  const dispatch = useAppDispatch();
  const { list_of_accounts: entries } = useAppSelector((state) => state.persist.cacheState.accounts);
  const { list_of_services: services } = useAppSelector((state) => state.accounts.accountDetails);
  const [isBusy, setBusy] = useState(false);
  const [pickedNumber, pick] = useState<string>();
  const offered = filterAccountsBySystem('KELVA', entries).filter(({ isNonOwnerAccount }) => !isNonOwnerAccount);
  const picked = offered.find(({ AccountNumber }) => AccountNumber === pickedNumber) ?? offered[0];

  const next = async (entry: AccountListEntry) => {
    const acctObj = toCard(entry);
    const named = billingsRequest(acctObj);
    setCurrentAccount(acctObj);
    const serviceObj = services.find(
      ({ ca }) => ca && 'BillingAccountNo' in ca && ca.BillingAccountNo === named.BillingAccountNo,
    );
    if (serviceObj) {
      setCurrentService({ serviceObj, acctObj });
      navigate('ChangePlanListAssessment');
      return;
    }
    // The next press finds them.
    setBusy(true);
    const outcome = await dispatch(getServiceDetails(named, false));
    setBusy(false);
    const hasFailed = outcome.ok ? !outcome.answer.Response?.ServiceAccount?.length : outcome.failure;
    if (hasFailed) dialogBoxList('FAILED_RETRIEVE_PRODUCT');
  };
  return (
    <Container>
      <Header caption={useParams('SelectService')?.title} />
      <ScrollView contentContainerStyle={{ padding: 15 }}>
        <ContentTitle text="Select your account" description="Here are your eligible Zelvo Home account(s)." />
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
      </ScrollView>
      <LoadingButtonGradient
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
