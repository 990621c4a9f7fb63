import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { PackPrice } from '@/screens/broadbandSignUp/PackPrice';
import type { HomePlan } from '@/services/types/broadbandSignUp';
import { setSelectedAddOnTvPack } from '@/store/broadbandSignUp/choices';
import { tvPacksOf } from '@/store/broadbandSignUp/homePlans';
import { useAppDispatch } from '@/store/store';
import { asText } from '@/utils/text';

interface Props {
  item: HomePlan;
  productIndex: number;
  /** At first the pack that comes with the plan, if one does. */
  selectedIndexTvPack: number;
  setSelectedIndexTvPack: (index: number) => void;
}

/** The TV packs that a plan comes with one of. Nothing for a plan without. */
export function TvPackAddon({ item, productIndex, selectedIndexTvPack, setSelectedIndexTvPack }: Props) {
  const dispatch = useAppDispatch();
  const packs = tvPacksOf(item);
  if (packs.length === 0) return null;
  const choose = (index: number) => {
    setSelectedIndexTvPack(index);
    dispatch(setSelectedAddOnTvPack(index, productIndex));
  };
  return (
    <View style={{ gap: 12 }}>
      <Text isBold type={{ textSize: 'Description' }}>
        Choose your preferred zelvo TV pack
      </Text>
      <View role="radiogroup" style={styles.packs}>
        {packs.map(({ productId, name, icon, price }, index) => (
          <Touchable
            key={`${productId} ${name}`}
            role="radio"
            aria-checked={index === selectedIndexTvPack}
            onPress={() => choose(index)}
            style={styles.pack}
          >
            <RadioButton dot size={18} isSelected={index === selectedIndexTvPack} />
            <Picture address={icon} glyph="ionic:tv-outline" glyphSize={24} style={styles.icon} />
            <Text type={{ textSize: 'Description2' }} style={{ textAlign: 'center' }}>
              {asText(name)}
            </Text>
            <PackPrice price={price} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  packs: { flexDirection: 'row', gap: 8 },
  pack: { flex: 1, alignItems: 'center', gap: 8 },
  icon: { width: 56, height: 56, borderRadius: 10 },
});
