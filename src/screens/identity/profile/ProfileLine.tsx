import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';

interface Props extends Pick<TouchableProps, 'onPress' | 'onLongPress' | 'disabled'> {
  caption: string;
  icon: GlyphName;
  hasRule?: boolean;
  /** Makes the row a switch. It shows this, whatever a press leads to. */
  isOn?: boolean;
  /** What stands at the right end. */
  children?: ReactNode;
}

/** A row of the Profile tab. Holding it for five seconds is for the support team. */
export function ProfileLine({ caption, icon, hasRule, isOn, children, ...press }: Props) {
  const { colors } = useTheme();
  const isSwitch = isOn !== undefined;
  return (
    <Touchable
      {...press}
      role={isSwitch ? 'switch' : 'button'}
      aria-checked={isOn}
      delayLongPress={5000}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 16,
        minHeight: 52,
        borderBottomWidth: hasRule ? 0.3 : 0,
        borderBottomColor: colors.horizontalLineColor,
      }}
    >
      <View style={{ width: 28, alignItems: 'center' }}>
        <Glyph name={icon} size={24} color={colors.imageIconColor} />
      </View>
      <Text type={{ textSize: 'Description' }} style={{ flex: 1 }}>
        {caption}
      </Text>
      {isSwitch && <Toggle isSelected={isOn} />}
      {children}
    </Touchable>
  );
}

/** Only shows the state: the row around it takes the presses. */
function Toggle({ isSelected }: { isSelected: boolean }) {
  const { strong } = useTheme();
  return (
    <View
      style={{
        width: 38,
        height: 22,
        padding: 2,
        borderRadius: 11,
        alignItems: isSelected ? 'flex-end' : 'flex-start',
        backgroundColor: isSelected ? strong : '#C0C0C0',
      }}
    >
      <View style={{ width: 18, height: 18, borderRadius: 9, backgroundColor: '#FFFFFF' }} />
    </View>
  );
}
