/*
 * Lists the navigation apps in a sheet and opens the chosen one with the way to the destination.
 * The parent decides when it is mounted and has to remove it in onClose, which a choice, Cancel
 * and the sheet itself call.
 */
import { StyleSheet } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { RightArrow } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { TouchableListItem } from '@/components/lists/TouchableListItem';
import { Sheet } from '@/components/overlays/Sheet';
import { ScrollView } from '@/components/page/ScrollView';
import { type Destination, type NavigationApp, navigationApps, showTheWay } from '@/platform/maps/navigationApps';

interface Props {
  destination: Destination;
  title?: string;
  message?: string;
  onClose: () => void;
}

/** Asks which app should show the way. */
export function NavigationAppChooser({
  destination,
  title = 'Show me the way',
  message = 'Choose an app to guide you',
  onClose,
}: Props) {
  const { iconColor } = useTheme();

  // Closes first and does not wait for the app to open, so the sheet goes away whatever comes of
  // the launch. The parent may clear its destination in onClose, as HotspotCards does; the prop
  // captured by this render still holds the old one for the next line.
  function choose(app: NavigationApp) {
    onClose();
    void showTheWay(app, destination);
  }

  return (
    <Sheet title={title} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.list}>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>{message}</Text>
        {navigationApps.map((app) => (
          <TouchableListItem key={app.name} isRow aria-label={app.name} onPress={() => choose(app)} style={{ gap: 12 }}>
            <Glyph name="feather:navigation" size={20} color={iconColor} />
            <Text isBold type={{ textSize: 'SubHeadline' }} style={{ flex: 1 }}>
              {app.name}
            </Text>
            <RightArrow isEnable />
          </TouchableListItem>
        ))}
      </ScrollView>
      <TextLink onPress={onClose}>Cancel</TextLink>
    </Sheet>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 20, paddingBottom: 12 } });
