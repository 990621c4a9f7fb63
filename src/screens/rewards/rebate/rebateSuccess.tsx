import { Intro } from '@/components/base/separators';
import { ReferenceCard } from '@/components/page/RequestSubmitted';
import { useBackKey } from '@/routes/backKey';
import { closeScreens, navigate, openRoutes, resetStack, useParams } from '@/routes/navigate';
import { RebatePage, RebateScreen } from '@/screens/rewards/rebate/RebatePage';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import { useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

/** Tells by which number a claim is known. */
function RebateSuccess() {
  const { referenceNumber } = useParams('RebateSuccess');
  const isLoading = useAppSelector((state) => state.persist.profile.isLoading);
  const account = useAppSelector(openAccountNumber) ? 'AccountSummary' : 'AccountScreen';

  // The claim below would go out again.
  useBackKey(() => {
    // Laid over this screen, the account's own way back would lead here again.
    if (!openRoutes().includes(account)) closeScreens();
    navigate(account);
  });

  return (
    <RebateScreen isLoading={isLoading}>
      <RebatePage
        title="Congratulations!"
        text="Your claim has been successfully received"
        button={{ title: 'Back to Home', onPress: () => resetStack() }}
      >
        <ReferenceCard label="REFERENCE NO." refId={asText(referenceNumber)} />
        <Intro>
          We will immediately process the adjustment for you. You should be able to see deducted bill amount in your
          next month bill
        </Intro>
      </RebatePage>
    </RebateScreen>
  );
}

export { RebateSuccess as rebateSuccess };
