import type { ReactNode } from 'react';
import { Picture, usePictureSize } from '@/components/base/pictures/Picture';
import { SubTitleSeparator } from '@/components/base/separators';
import { ImageWithDescription } from '@/components/lists/ImageWithDescription';
import { PlanTitle } from '@/components/lists/planParts';
import { MoreInfo } from '@/components/offers/MoreInfo';
import { ScrollView } from '@/components/page/ScrollView';
import { contentAddress } from '@/config/backEnd/url';
import type { ChangePlanProduct } from '@/services/types/changePlan';

/** One plan in full. */
export function PlanDetail({ plan, children }: { plan: ChangePlanProduct; children?: ReactNode }) {
  const { displayName, banner } = plan.planDetailsApp[0];
  const address = contentAddress(banner);
  const { aspectRatio = 1.5 } = usePictureSize(address) ?? {};
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: 60 }}>
      <PlanTitle text={displayName} description={plan.group} />
      <Picture address={address} glyph="ionic:wifi" style={{ aspectRatio }} />
      <SubTitleSeparator header="What's in the plan" />
      {plan.planBundles?.map((item) => (
        <ImageWithDescription key={item.title} item={{ ...item, icon: contentAddress(item.icon) }} />
      ))}
      <MoreInfo faqLink={contentAddress(plan.faq)} tncLink={contentAddress(plan.tnc)} />
      {children}
    </ScrollView>
  );
}
