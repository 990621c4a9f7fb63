import { Platform, View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';

type Step = [picture: GlyphName, text: string];

const OFF = 'fa:toggle-off';
const ON = 'fa:toggle-on';

/** From this version of Android on, the system names the switch after what it allows, not after what it blocks. */
const ANDROID_8 = 26;

/** How the customer changes the permission for notifications in the settings of this phone. */
export function notificationSteps(
  isEnabled: boolean,
  { OS, Version }: Pick<typeof Platform, 'OS' | 'Version'>,
): Step[] {
  if (OS === 'ios') {
    return [
      ['fa:cog', 'Tap Notifications'],
      isEnabled ? [ON, 'Set Allow Notifications to OFF'] : [OFF, 'Set Allow Notifications to ON'],
    ];
  }
  if (OS === 'android' && Number(Version) < ANDROID_8) {
    return [isEnabled ? [OFF, 'Turn ON Block all'] : [ON, 'Turn OFF Block all']];
  }
  return [isEnabled ? [ON, 'Turn OFF Notification'] : [OFF, 'Turn ON Notifications']];
}

export function NotificationSteps({ isEnabled }: { isEnabled: boolean }) {
  const { iconColor } = useTheme();
  return (
    <View style={{ alignSelf: 'center', gap: 12, paddingVertical: 16 }}>
      <Text isBold type={{ textSize: 'Heading' }}>
        Steps:
      </Text>
      {notificationSteps(isEnabled, Platform).map(([picture, text], index) => (
        <View key={text} style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
          <Text type={{ textSize: 'Heading' }}>{index + 1}.</Text>
          <View style={{ width: 32, alignItems: 'center' }}>
            <Glyph name={picture} size={26} color={iconColor} />
          </View>
          <Text type={{ textSize: 'Heading' }}>{text}</Text>
        </View>
      ))}
    </View>
  );
}
