/*
 * Shows a heading and a single card that opens the television app through openSisterApp, with the
 * app's details taken from the settings.
 */
import { View } from 'react-native';

import { NormalSeparator } from '@/components/base/separators';
import { GlyphCard } from '@/components/lists/GlyphCard';
import { ASSETS } from '@/config/look/assets';
import { settings } from '@/config/settings';
import { useAppDispatch } from '@/store/store';
import { openSisterApp } from '@/store/ui/openSisterApp';

/** Leads to the operator's television app. */
export function FunApp() {
  // The press does not wait for the dispatched thunk, and the component keeps no state, so the
  // card looks the same while the other app is being opened.
  const dispatch = useAppDispatch();
  return (
    <View>
      <NormalSeparator header="Need More Entertainment? Download viewlo@Zelvo App" />
      <View style={{ marginHorizontal: 15 }}>
        <GlyphCard
          glyph={ASSETS.tv}
          title="viewlo@Zelvo"
          description="Enjoy free and premium entertainment content on the go."
          onPress={() => void dispatch(openSisterApp(settings.tvApp, null))}
        />
      </View>
    </View>
  );
}
