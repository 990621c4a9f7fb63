import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rule, SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { LoadingButtonGradient } from '@/components/buttons/ButtonGradient';
import { CommentBox } from '@/components/support/CommentBox';
import { ReasonTiles } from '@/components/support/ReasonTiles';
import { ScoreRow, ScoreSquare } from '@/components/support/ScoreRow';
import { useSurveyAnswers } from '@/components/support/useSurveyAnswers';
import { WithQuestionnaire } from '@/components/support/WithQuestionnaire';
import type { TnpsQuestion } from '@/services/api/ticketApi';
import { rateOrder } from '@/store/broadbandSignUp/rating.requests';
import { useAppDispatch } from '@/store/store';

/** Asks how the ordering went. */
export const OrderSubmittedSurvey = () => (
  <View style={styles.survey}>
    <WithQuestionnaire isInset>
      {(questionnaire) => <OrderSurveyForm questionnaire={questionnaire} />}
    </WithQuestionnaire>
  </View>
);

function OrderSurveyForm({ questionnaire }: { questionnaire: readonly TnpsQuestion[] }) {
  const dispatch = useAppDispatch();
  const { score, reason, comment, handleSubmit } = useSurveyAnswers();
  const [isSending, setSending] = useState(false);
  const [ofScore, ofReason, ofComment] = questionnaire.map(({ question }) => question);
  const reasons = questionnaire.filter((entry) => entry.reasons).at(-1)?.reasons ?? [];

  const submit = handleSubmit(async (answers) => {
    setSending(true);
    await dispatch(rateOrder({ question: ofComment ?? '', rating: answers.score, comment: answers.comment }));
    setSending(false);
  });

  return (
    <>
      <SectionHeading>Share Your Feedback</SectionHeading>
      <Question number="1." question={ofScore} hint="(Please rate from 0-10)">
        <ScoreRow {...score} mark={ScoreSquare} />
      </Question>
      <Rule />
      <Question number="2." question={ofReason} hint="(Please select one answer)">
        <ReasonTiles {...reason} reasons={reasons} />
      </Question>
      <Rule />
      <Question number="3." question={ofComment} hint="(Compulsary if you choose others)">
        <CommentBox {...comment} placeholder="Enter your reason" />
      </Question>
      <LoadingButtonGradient
        style={{ margin: 0 }}
        label="Submit Feedback"
        loading={isSending}
        disabled={isSending}
        onPress={submit}
      />
    </>
  );
}

interface QuestionProps {
  number: string;
  question?: string;
  hint: string;
  /** Takes the answer. */
  children: ReactNode;
}

const Question = ({ number, question, hint, children }: QuestionProps) => (
  <View style={styles.question}>
    <View style={styles.numbered}>
      <Text isBold type={{ textSize: 'Description' }} style={styles.number}>
        {number}
      </Text>
      <View style={styles.words}>
        <Text isBold type={{ textSize: 'Description' }}>
          {question}
        </Text>
        <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>{hint}</Text>
      </View>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  survey: { gap: 16, paddingHorizontal: 20, paddingVertical: 16 },
  question: { gap: 10 },
  numbered: { flexDirection: 'row' },
  number: { minWidth: 22 },
  words: { flex: 1, gap: 3 },
});
