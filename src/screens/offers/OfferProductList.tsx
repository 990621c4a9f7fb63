/*
 * Lists the models of an offer under a title, with a loading or failed part when there is
 * something to wait for or retry. The parent owns the loading: this component only reads models
 * and onRetry, and a press on a row goes to openModel.
 */
import { StyleSheet, View } from 'react-native';

import { RightArrow } from '@/components/base/pictures/icons';
import { Picture } from '@/components/base/pictures/Picture';
import { TitleSection } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { FailedPart } from '@/components/page/states/FailedPart';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { darkBand } from '@/config/look/colors';
import { openWebPage } from '@/platform/openAddress';
import { TealiumService } from '@/platform/vendors/tealiumService';
import type { AddonDevice } from '@/services/types/addOns';

/**
 * Tracks the press for mesh devices even if the model has no page; the page opens only when
 * deviceSpec holds an address.
 */
function openModel({ deviceName, deviceSpec }: AddonDevice, category: string): void {
  if (category === 'MESH') {
    TealiumService.trackEvent('click_mesh_product', { device_name: deviceName, screen_name: 'Mesh Wi-Fi' });
  }
  if (deviceSpec) void openWebPage(deviceSpec);
}

/**
 * Together, models and onRetry give the state: no models means loading, onRetry adds the failed
 * part, and models without onRetry are a plain list.
 */
interface Props {
  title: string;
  /** Absent while they load. */
  models?: AddonDevice[];
  /**
   * Affects only the tracking of a press, not what is drawn.
   */
  category: string;
  /** Given when they did not load. */
  onRetry?: () => void;
}

/** The devices of an offer. Each leads to its own page, where it has one. */
export function OfferProductList({ title, models, category, onRetry }: Props) {
  const { rule } = useTheme();
  // An offer that loaded without devices shows nothing, not even the title. If the load failed,
  // the empty list still gets its title, so that the retry has a place.
  if (models?.length === 0 && !onRetry) return null;
  // The dividing rule is left off the last row: of three models, those at index 0 and 1 have it.
  // The arrow appears only on rows with a page to open, though the others can be pressed as well.
  return (
    <View>
      <TitleSection name={`Explore on ${title} Models`} color={darkBand} />
      {!models && <LoadingActivityIndicator />}
      {onRetry && <FailedPart onRetry={onRetry} />}
      {models?.map((model, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and the list changes only as a whole.
          key={index}
          onPress={() => openModel(model, category)}
          style={[styles.row, index < models.length - 1 && rule]}
        >
          <Picture address={model.deviceImage} glyph="ionic:hardware-chip-outline" style={styles.picture} />
          <View style={{ flex: 1, gap: 4 }}>
            <Text isBold numberOfLines={1} type={{ textSize: 'SubHeadline' }}>
              {model.displayName}
            </Text>
            <Text numberOfLines={2} type={{ textSize: 'Description2', textColor: 'grey' }} style={{ lineHeight: 18 }}>
              {model.deviceSummary}
            </Text>
          </View>
          {Boolean(model.deviceSpec) && <RightArrow isEnable />}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The picture has a fixed size of 72 by 72, so rows keep their shape while images load or when the
 * glyph is shown instead.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 20, paddingVertical: 12 },
  picture: { width: 72, height: 72, borderRadius: 10 },
});
