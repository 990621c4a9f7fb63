import { AgreementPage } from '@/components/mobileLines/AgreementPage';
import { Container } from '@/components/page/Container';
import { agreements } from '@/config/agreements';
import { goBack } from '@/routes/navigate';
import { setUserAgreement } from '@/store/mobileLines/plan/postpaidCOP';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The agreement of an existing customer's order. Its tick is that of the review. */
export function VerdoUserAgreement() {
  const dispatch = useAppDispatch();
  const isTicked = useAppSelector(({ accounts }) => accounts.postpaidCOP.userAgreementChecked);
  const hasError = useAppSelector(({ accounts }) => accounts.registerProfile.hasError);
  return (
    <Container>
      <AgreementPage
        documents={agreements.plan}
        isTicked={isTicked}
        onToggle={() => dispatch(setUserAgreement())}
        onAgree={() => hasError || goBack()}
      />
    </Container>
  );
}
