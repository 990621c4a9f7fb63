import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SubTitleSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { ImageWithDescription } from '@/components/lists/ImageWithDescription';
import { MoreInfo } from '@/components/offers/MoreInfo';
import { ScrollView } from '@/components/page/ScrollView';
import { contentAddress } from '@/config/backEnd/url';
import type { ChangePlanProduct } from '@/services/types/changePlan';

/** One plan in full. */
export function PlanDetail({ plan, children }: { plan: ChangePlanProduct; children?: ReactNode }) {
  const { displayName, banner } = plan.planDetailsApp[0];
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: 60 }}>
      <View style={styles.title}>
        <Text role="heading" isBold type={{ textSize: 'Headline' }}>
          {displayName}
        </Text>
        <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>{plan.group}</Text>
      </View>
      <Image aria-hidden source={{ uri: contentAddress(banner) }} resizeMode="contain" style={styles.banner} />
      <SubTitleSeparator header="What's in the plan" />
      {plan.planBundles?.map((item) => (
        <ImageWithDescription key={item.title} item={{ ...item, icon: contentAddress(item.icon) }} />
      ))}
      <MoreInfo faqLink={contentAddress(plan.faq)} tncLink={contentAddress(plan.tnc)} />
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  title: { gap: 2, paddingHorizontal: 15, paddingBottom: 12 },
  banner: { width: '100%', height: 220 },
});
