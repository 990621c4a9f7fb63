import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { ArrowRight } from '@/components/base/pictures/icons';
import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TouchableListItem } from '@/components/lists/TouchableListItem';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { goBack } from '@/routes/navigate';
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import { showInternetAccount } from '@/store/accounts/internetUsage.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Customers with several broadband services choose whose usage they see. */
export function AccountList() {
  const dispatch = useAppDispatch();
  const { iconColor } = useTheme();
  const { filtered_account_list: accounts, internetAccount: shown } = useAppSelector((state) => state.internetUsage);
  const navigation = useNavigation();
  const [awaited, setAwaited] = useState<FavouriteAccountEntry>();

  const choose = async (account: FavouriteAccountEntry) => {
    if (account.serviceId !== shown.serviceId) {
      setAwaited(account);
      await dispatch(showInternetAccount(account));
      setAwaited(undefined);
    }
    if (navigation.isFocused()) goBack();
  };

  return (
    <Container>
      <Header isSolid caption="Select zelvo fibre" />
      {accounts.length > 0 ? (
        <FlatList
          data={accounts}
          keyExtractor={({ billingAccountNo }) => billingAccountNo}
          contentContainerStyle={{ paddingHorizontal: 20 }}
          renderItem={({ item }) => (
            <TouchableListItem isRow disabled={awaited !== undefined} onPress={() => void choose(item)}>
              <View style={{ flex: 1, gap: 4 }}>
                <Text isBold type={{ textSize: 'SubHeadline' }}>
                  {item.accountLabel}
                </Text>
                <Text type={{ textSize: 'Description' }}>Account No.: {item.billingAccountNo}</Text>
                <Text type={{ textSize: 'Description' }}>username: {item.serviceId}</Text>
              </View>
              {item === awaited ? <Spinkit size={20} /> : <ArrowRight color={iconColor} />}
            </TouchableListItem>
          )}
        />
      ) : (
        <CommonPage pageType="isEmptyPage" type="Layout" />
      )}
    </Container>
  );
}
