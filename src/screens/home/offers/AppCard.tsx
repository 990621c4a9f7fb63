import { View } from 'react-native';
import type { GlyphName } from '@/components/base/pictures/Glyph';
import { NormalSeparator } from '@/components/base/separators';
import { GlyphCard } from '@/components/lists/GlyphCard';
import { URL } from '@/config/backEnd/url';
import { ASSETS } from '@/config/look/assets';
import { settings } from '@/config/settings';
import { openWifiMap } from '@/screens/home/openService';
import { logEvent } from '@/store/analytics/firebase.requests';
import { type AppThunk, useAppDispatch } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { openSisterApp } from '@/store/ui/openSisterApp';

interface Card {
  title: string;
  description: string;
  picture: GlyphName;
  open: (title: string) => AppThunk<unknown>;
}

const cards: Card[] = [
  {
    title: 'Connect with Zelvo Mobile Postpaid App!',
    description: 'For effortless Zelvo Mobile plan management, bill payments, and a smoother mobile experience.',
    picture: ASSETS.mobilePostpaid,
    open: (title) => openSisterApp(settings.mobileApp, title),
  },
  {
    title: 'Zelvo TV',
    description: 'Subscribers get to enjoy 3 streaming apps on us',
    picture: ASSETS.tv,
    open: (title) => openSisterApp(settings.tvApp, title),
  },
  {
    title: 'wifi@Zelvo',
    description: "Simply find the nearest hotspot and get connected to wifi@Zelvo - it's free for all!",
    picture: ASSETS.wifiLocator,
    open: (title) => (_, getState) => {
      logEvent('H31', { info: title });
      openWifiMap(getState().persist);
    },
  },
  {
    title: 'New Ultimate Packs',
    description: 'Watch 70+ channels and access up to 10 streaming apps, now comes with Netflix.',
    picture: ASSETS.tvPacks,
    open: (title) => () => {
      logEvent('H31', { info: title });
      return inAppBrowserService.open(`${URL.drupalHostname}/tv/offerings/tv-packs`);
    },
  },
];

/** What the operator has besides this app. */
export function AppCard() {
  const dispatch = useAppDispatch();
  return (
    <View>
      <NormalSeparator header="Get More From Zelvo" />
      <View style={{ gap: 10, marginHorizontal: 15 }}>
        {cards.map(({ title, description, picture, open }) => (
          <GlyphCard
            key={title}
            glyph={picture}
            title={title}
            description={description}
            onPress={() => {
              logEvent('H16', { campaignName: title });
              void dispatch(open(title));
            }}
          />
        ))}
      </View>
    </View>
  );
}
