import { Image, StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { navigate } from '@/routes/navigate';
import { useAppSelector } from '@/store/store';
import type { SubscribedAddon } from '@/utils/products/addOns';

/** Some come without a name. */
const nameOf = ({ name, category }: SubscribedAddon) => name || category;

function Addon({ addon, isLast }: { addon: SubscribedAddon; isLast: boolean }) {
  const { rule, iconColor } = useTheme();
  const { quantity, addonDate, deviceImage } = addon;
  const name = nameOf(addon);
  return (
    <View style={[styles.addon, !isLast && rule]}>
      <Image source={{ uri: deviceImage }} resizeMode="contain" style={styles.picture} />
      <View style={{ flex: 1, gap: 2 }}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {name}
        </Text>
        {quantity > 0 && <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{`x${quantity} Unit(s)`}</Text>}
        {addonDate && <Text type={{ textSize: 'Description2', textColor: 'blue' }}>{`Added on ${addonDate}`}</Text>}
      </View>
      <Touchable
        role="link"
        aria-label={`View ${name}`}
        hitSlop={12}
        onPress={() => navigate('SubscriptionDetails', { params: addon })}
        style={styles.view}
      >
        <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
          View
        </Text>
        <Glyph name="fa:angle-right" size={18} color={iconColor} />
      </Touchable>
    </View>
  );
}

/** What a fibre account has besides its plan. */
export function AddOnSubscribed() {
  const addons = useAppSelector((state) => state.addon.getAddon.subscribedAddon).filter(nameOf);
  if (addons.length === 0) return null;
  return (
    <View>
      <Text type={{ textSize: 'Description2', textColor: 'grey' }}>Subscribed Add On</Text>
      {addons.map((addon, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same device may have been added twice.
        <Addon key={index} addon={addon} isLast={index === addons.length - 1} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  addon: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  picture: { width: 70, height: 70, borderRadius: 8 },
  view: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
