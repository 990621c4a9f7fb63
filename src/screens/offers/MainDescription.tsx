/*
 * Draws the top of an offer from its props alone; the parent decides what a press does and when
 * redeeming begins and ends.
 */
import { View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Spinkit } from '@/components/base/Spinkit';
import { ContentTitle } from '@/components/base/separators';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import type { SelectedAddon } from '@/store/addOns/setAddon';

/**
 * While isRedeeming is true a spinner takes the button's place, so a second press is impossible.
 * The box around them has a fixed height of 55, so the text and the list below do not jump at the
 * change.
 */
interface Props {
  offer: SelectedAddon;
  label: string;
  isRedeeming: boolean;
  onPress: () => void;
}

/** The head of an offer: its picture, what it promises, and the button that takes it. */
export const MainDescription = ({ offer, label, isRedeeming, onPress }: Props) => (
  <View>
    <Picture address={offer.campaignBannerurl ?? ''} style={{ aspectRatio: 1.2 }} />
    <View style={{ gap: 16, padding: 20 }}>
      <ContentTitle
        text={offer.campaignDescription ?? offer.campaignDetailTitle}
        description={offer.campaignDetailDescription}
      />
      <View style={{ height: 55, alignItems: 'center', justifyContent: 'center' }}>
        {isRedeeming ? <Spinkit /> : <ButtonGradient onPress={onPress}>{label}</ButtonGradient>}
      </View>
    </View>
  </View>
);
