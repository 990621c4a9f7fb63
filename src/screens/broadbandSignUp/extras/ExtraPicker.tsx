import type { UnknownAction } from '@reduxjs/toolkit';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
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
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { navigate } from '@/routes/navigate';
import { PackPrice } from '@/screens/broadbandSignUp/PackPrice';
import type { HomeAddonProduct } from '@/services/types/broadbandSignUp';
import { setDraftInfo } from '@/store/broadbandSignUp/choices';
import { isInStock, loadExtras } from '@/store/broadbandSignUp/extras';
import { isTvPack } from '@/store/broadbandSignUp/homePlans';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

interface Props {
  title: string;
  text: string;
  list: HomeAddonProduct[] | null;
  choice: Partial<HomeAddonProduct> | null;
  /** By which the choice is found in the list. */
  knownBy: 'deviceId' | 'marketingName';
  select: (entry: HomeAddonProduct) => UnknownAction;
  onConfirm?: () => void;
  /** Stands below a list that has entries. */
  children?: ReactNode;
}

/**
 * One kind of extras to pick from. Every pick is stored at once, and so is the first entry when there was none. Only a TV
 * pack waits for its tap.
 */
export function ExtraPicker({ title, text, list, choice, knownBy, select, onConfirm, children }: Props) {
  const dispatch = useAppDispatch();
  const { isLoading, hasError } = useAppSelector(homeSignUpOf);
  const chosen = list?.find((entry) => entry[knownBy] !== undefined && entry[knownBy] === choice?.[knownBy]);
  const shown = isLoading || hasError ? null : list;

  function pick(entry: HomeAddonProduct) {
    dispatch(select(entry));
    dispatch(setDraftInfo());
  }

  const begin = useEffectEvent(() => {
    const first = list?.find(isInStock);
    if (!choice && first && !isTvPack(first)) pick(first);
  });
  useEffect(() => begin(), []);

  function confirm() {
    onConfirm?.();
    navigate('zelvoHomeAddOn');
  }

  return (
    <Container>
      <Header />
      <PageBody>
        <ContentTitle text={title} description={text} />
        {isLoading && !hasError && <LoadingActivityIndicator />}
        {hasError && <CommonPage isInset onPressCallApiAgain={() => void dispatch(loadExtras())} />}
        {!isLoading && !hasError && !list && <CommonPage isInset pageType="isEmptyPage" />}
        {shown && (
          <View role="radiogroup">
            {shown.map((entry) => (
              <Entry
                key={entry.deviceId ?? entry.productId ?? entry.marketingName}
                entry={entry}
                isSelected={entry === chosen}
                onPress={() => pick(entry)}
              />
            ))}
          </View>
        )}
        {Boolean(shown?.length) && children}
      </PageBody>
      {shown && <BottomActionButton content="CONFIRM" onPress={confirm} />}
    </Container>
  );
}

function Entry({ entry, isSelected, onPress }: { entry: HomeAddonProduct; isSelected: boolean; onPress: () => void }) {
  const { rule, inks } = useTheme();
  const isSoldOut = !isInStock(entry);
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={isSoldOut}
      onPress={onPress}
      style={[styles.entry, rule]}
    >
      <Picture address={entry.icon} glyphSize={24} style={styles.icon} />
      <View style={styles.texts}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {asText(entry.marketingName)}
        </Text>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{asText(entry.marketingDesc)}</Text>
        {isTvPack(entry) && <PackPrice price={entry.monthlyRc} />}
        {(isSoldOut || entry.stockAvailable === 'Low Stock') && (
          <Text isBold type={{ textSize: 'SmallDescription' }} style={{ color: isSoldOut ? inks.red : '#FF6600' }}>
            {isSoldOut ? 'OUT OF STOCK' : 'LOW STOCK'}
          </Text>
        )}
      </View>
      <RadioButton isSelected={isSelected} shouldDisable={isSoldOut} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  icon: { width: 56, height: 56, borderRadius: 10 },
  texts: { flex: 1, gap: 3 },
});
