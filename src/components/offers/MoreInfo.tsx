import { View } from 'react-native';
import { SubTitleSeparator } from '@/components/base/separators';
import { DocumentRows } from '@/components/lists/DocumentRows';

/** Where a campaign says more about itself, as far as it does. */
export function MoreInfo({ faqLink, tncLink }: { faqLink: string; tncLink: string }) {
  const documents = [
    { icon: 'fa:question-circle', title: 'Frequently Asked Questions', link: faqLink } as const,
    { icon: 'fa:file-text', title: 'Terms and Conditions', link: tncLink } as const,
  ].filter(({ link }) => link);
  if (documents.length === 0) return null;
  return (
    <View style={{ marginBottom: 20 }}>
      <SubTitleSeparator header="More Info" />
      <DocumentRows rows={documents} />
    </View>
  );
}
