import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/base/pictures/Picture';
import { Rule } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { Touchable } from '@/components/buttons/Touchable';
import { CardView } from '@/components/lists/CardView';
import { navigate } from '@/routes/navigate';
import {
  type DeviceChoice,
  type DeviceModelEntry,
  getAvailableColors,
  getAvailableContracts,
  getAvailableStorages,
  type StockedDevice,
  TAG_LINE,
  variantFor,
} from '@/screens/mobileLines/devices/catalogue';
import { setDeviceDetails } from '@/store/mobileLines/device/deviceAddOn';
import { useAppDispatch } from '@/store/store';
import { amountAs, amountOf, wholeRinggit } from '@/utils/price';

interface OptionsProps {
  title: string;
  isChosen: boolean;
  /** Stands beside the title. */
  chosenName?: string;
  children: ReactNode;
}

const Options = ({ title, isChosen, chosenName, children }: OptionsProps) => (
  <View style={styles.group}>
    <View style={styles.options}>
      <Text isBold type={{ textSize: 'Description' }}>
        {title}
      </Text>
      <Text type={{ textSize: 'Description', textColor: 'grey' }}>{chosenName}</Text>
    </View>
    <View role="radiogroup" aria-label={title} style={styles.options}>
      {children}
    </View>
    {!isChosen && <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>Please choose one</Text>}
  </View>
);

interface OptionProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

function DeviceColorSelection({ label, color, isChosen, onPress }: OptionProps & { color: string }) {
  const { iconColor, colors } = useTheme();
  return (
    <Touchable
      role="radio"
      aria-label={label}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.ring, { borderColor: isChosen ? iconColor : 'transparent' }]}
    >
      <View style={[styles.swatch, { backgroundColor: color, borderColor: colors.color7 }]} />
    </Touchable>
  );
}

function Chip({ label, isChosen, isOffered, onPress }: OptionProps & { isOffered: boolean }) {
  const { strong, iconColor, colors } = useTheme();
  const open = { borderColor: iconColor, backgroundColor: isChosen ? strong : 'transparent' };
  const greyed = { borderColor: 'transparent', backgroundColor: colors.selectorButtonDisableBg };
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      disabled={!isOffered}
      onPress={onPress}
      style={[styles.chip, isOffered ? open : greyed]}
    >
      <Text
        isBold
        type={{ textSize: 'Description', textColor: isChosen ? 'white' : isOffered ? 'userTypeColor' : 'grey' }}
      >
        {label}
      </Text>
    </Touchable>
  );
}

function Offer({ device, isChangeOfPlan }: { device: StockedDevice['DeviceInfo']; isChangeOfPlan: boolean }) {
  const { colors, inks } = useTheme();
  const [stock, color] = device.stock > 0 ? ['In Stock', colors.statusVerifiedGreen] : ['No Stock', inks.red];
  return (
    <View style={styles.offer}>
      <Text
        isBold
        type={{ textSize: 'Description' }}
        style={{ flexShrink: 1, color: isChangeOfPlan ? inks.grey : color }}
      >
        {isChangeOfPlan ? 'Device stock is\nsubject to availability' : stock}
      </Text>
      <View style={styles.price}>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>Device Price</Text>
        <Text isBold type={{ textSize: 'Headline', textColor: 'userTypeColor' }}>
          {amountAs(device.price, (price) => `RM ${Math.trunc(price)}`)}
        </Text>
        {amountOf(device.rrpPrice) !== undefined && (
          <Text type={{ textSize: 'Description2', textColor: 'grey' }} style={styles.struck}>
            RRP: RM {wholeRinggit(device.rrpPrice)}
          </Text>
        )}
      </View>
    </View>
  );
}

interface Props {
  entry: DeviceModelEntry;
  models: DeviceModelEntry[];
  /** Then the stock is not known, and is checked when the device is added. */
  isChangeOfPlan: boolean;
  onAdd: (device: StockedDevice) => void;
}

/** One model. Its colour decides which capacities there are, and both decide the contracts. */
export function DeviceCard({ entry, models, isChangeOfPlan, onAdd }: Props) {
  const dispatch = useAppDispatch();
  const { strong, colors } = useTheme();
  const [choice, setChoice] = useState<DeviceChoice>({});
  const { color, storageSize, contractDuration } = choice;
  const first = entry.variants[0];
  const matched = contractDuration === undefined ? undefined : variantFor(entry, choice);
  const toAdd = matched && (isChangeOfPlan || matched.DeviceInfo.stock > 0) ? matched : undefined;

  const chip = (label: string, isChosen: boolean, next: DeviceChoice) => (
    <Chip
      key={label}
      label={label}
      isChosen={isChosen}
      isOffered={variantFor(entry, next) !== undefined}
      onPress={() => setChoice(next)}
    />
  );
  const showDetails = () => {
    dispatch(setDeviceDetails(variantFor(entry, choice) ?? first ?? null));
    navigate('DeviceDetails');
  };

  return (
    <CardView>
      <Picture
        address={first?.DeviceInfo.imageUrl_1}
        glyph="feather:alert-circle"
        fit="contain"
        style={styles.picture}
      />
      <View role="group" aria-label={first?.DeviceInfo.name} style={styles.body}>
        <ContentTitle text={first?.DeviceInfo.name ?? ''} description={TAG_LINE} />
        <Options title="Choose colour" chosenName={color} isChosen={color !== undefined}>
          {getAvailableColors(entry.model, models).map((option) => (
            <DeviceColorSelection
              key={option.color}
              label={option.color}
              color={option.colorCode}
              isChosen={option.color === color}
              onPress={() => setChoice({ color: option.color })}
            />
          ))}
        </Options>
        <Options title="Choose device capacity" isChosen={storageSize !== undefined}>
          {getAvailableStorages(entry.model, models).map(({ storageSize: size }) =>
            chip(size, size === storageSize, { color, storageSize: size }),
          )}
        </Options>
        <Options title="Choose contract" isChosen={contractDuration !== undefined}>
          {getAvailableContracts(entry.model, models).map(({ contractDuration: months }) =>
            chip(`${months} months`, months === contractDuration, { color, storageSize, contractDuration: months }),
          )}
        </Options>
        {matched && <Offer device={matched.DeviceInfo} isChangeOfPlan={isChangeOfPlan} />}
        <Touchable
          disabled={!toAdd}
          onPress={() => toAdd && onAdd(toAdd)}
          style={[
            styles.add,
            toAdd ? { borderColor: strong, backgroundColor: strong } : { borderColor: colors.color7 },
          ]}
        >
          <Text isBold type={{ textSize: 'SubHeadline', textColor: toAdd ? 'white' : 'grey' }}>
            ADD DEVICE
          </Text>
        </Touchable>
        {!isChangeOfPlan && (
          <View style={styles.group}>
            <Rule />
            <TextLink onPress={showDetails}>View Device Details</TextLink>
          </View>
        )}
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  picture: { width: 170, height: 170, alignSelf: 'center', marginTop: 15, borderRadius: 10 },
  body: { gap: 16, padding: 15 },
  group: { gap: 8 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  ring: { padding: 3, borderWidth: 2, borderRadius: 21 },
  swatch: { width: 32, height: 32, borderWidth: 1, borderRadius: 16 },
  chip: { minHeight: 38, justifyContent: 'center', paddingHorizontal: 16, borderWidth: 1, borderRadius: 5 },
  offer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  price: { alignItems: 'flex-end', gap: 2 },
  struck: { textDecorationLine: 'line-through' },
  add: { minHeight: 45, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 5 },
});
