import { TextLink } from '@/components/buttons/TextLink';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import { navigate } from '@/routes/navigate';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import type { OwnBodies } from '@/store/ui/dialogBody';

const Questions = ({ about, uri }: { about: string; uri: string }) => {
  const open = () => {
    closeDialogDispatch();
    navigate('PdfView', { uri, cache: true, caption: 'FAQ' });
  };
  return <TextLink onPress={open}>{`Frequently Asked Questions (${about})`}</TextLink>;
};

/** Why a campaign has nothing for this customer. */
export const NoEligiblePlan = ({ dialogParams }: OwnBodies['campaignPayToNothing']) => (
  <>
    <Paragraph type={{ textSize: 'SmallDescription' }}>
      Looks like you have no eligible plan to enjoy this promotion.
    </Paragraph>
    <Paragraph type={{ textSize: 'SmallDescription' }}>Need more info?</Paragraph>
    <Questions about="Zelvo Home" uri={dialogParams.faqTncLinkConsumer} />
    <Questions about="Zelvo Biz" uri={dialogParams.faqTncLinkBusiness} />
  </>
);
