import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { Button } from '@/components/buttons/Button';
import { settings } from '@/config/settings';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/** Stands in the place of a usage that could not be loaded. */
export const UsageError = () => (
  <View role="alert" style={styles.error}>
    <Glyph name="ionic:sad-outline" size={48} color="#292929" />
    <Text isBold type={{ textSize: 'Description', textColor: 'black' }}>
      Unexpected error occurred.
    </Text>
    <Text type={{ textSize: 'Description', textColor: 'black' }}>Please try again later</Text>
  </View>
);

export const TestConnectionBox = () => (
  <View style={{ alignItems: 'center', gap: 6 }}>
    <Text type={{ textSize: 'Description', textColor: 'white' }}>Are you connected to zelvo?</Text>
    <Button onPress={() => void inAppBrowserService.open(settings.speedTestPage)}>Test Connection</Button>
  </View>
);

const styles = StyleSheet.create({
  error: { alignItems: 'center', gap: 6, padding: 30, borderRadius: 12, backgroundColor: '#FFFFFFE6' },
});
