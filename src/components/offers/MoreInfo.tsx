import { View } from 'react-native';
import { SubTitleSeparator } from '@/components/base/separators';
import { Line } from '@/components/lists/Line';

/** Where a campaign says more about itself. */
export const MoreInfo = ({ faqLink, tncLink }: { faqLink: string; tncLink: string }) => (
  <View style={{ marginBottom: 20 }}>
    <SubTitleSeparator header="More Info" />
    <Line icon="fa:question-circle" title="Frequently Asked Questions" link={faqLink} />
    <Line icon="fa:file-text" title="Terms and Conditions" link={tncLink} />
  </View>
);
