import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { WithQuestionnaire } from '@/components/support/WithQuestionnaire';
import { type Filled, SurveyForm } from '@/screens/support/survey/SurveyForm';
import type { SurveySubmission } from '@/services/api/ticketApi';
import { useAppDispatch } from '@/store/store';
import { requestTNPSSubmitSurvey } from '@/store/support/ticket.requests';

/** The back end knows by the token who answers, and to which invitation. */
const toSubmission = ({ score, reason, comment, mobile }: Filled): SurveySubmission => ({
  SurveyDetailsInsertRequest: {
    Context: '',
    Journey: '',
    Activity: '',
    Rating: score,
    Question: '',
    Reason: reason,
    Comments: comment,
    AccountNo: '',
    Name: '',
    Mobile: mobile,
    Email: '',
    DatetimeCreated: '',
    ServiceID: '',
    ReferenceID: '',
  },
});

/** The satisfaction survey, to which links and messages lead. */
export function Survey() {
  const dispatch = useAppDispatch();
  const submit = (filled: Filled) => void dispatch(requestTNPSSubmitSurvey(toSubmission(filled)));
  return (
    <Container>
      <Header isSolid caption="Welcome to Survey" />
      <WithQuestionnaire>
        {(questionnaire) => <SurveyForm questionnaire={questionnaire} onSubmit={submit} />}
      </WithQuestionnaire>
    </Container>
  );
}
