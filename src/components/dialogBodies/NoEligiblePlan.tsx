import { Paragraph } from '@/components/dialogBodies/Paragraph';
import { TextLink } from '@/components/TextLink';
import { navigate } from '@/navigation/routes';
import { closeDialogDispatch } from '@/store/app.dispatchers';
import type { OwnBodies } from '@/store/dialogBody';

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
