import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { FramedInput } from '@/components/forms/FramedInput';
import { PageBody } from '@/components/page/PageBody';
import { CommentBox } from '@/components/support/CommentBox';
import { ReasonTiles } from '@/components/support/ReasonTiles';
import { ScoreRow } from '@/components/support/ScoreRow';
import { type SurveyAnswers, useSurveyAnswers } from '@/components/support/useSurveyAnswers';
import type { TnpsQuestion } from '@/services/api/ticketApi';

export type Filled = SurveyAnswers & { mobile: string };

interface Props {
  questionnaire: readonly TnpsQuestion[];
  onSubmit: (filled: Filled) => void;
}

export function SurveyForm({ questionnaire, onSubmit }: Props) {
  const { score, reason, comment, handleSubmit } = useSurveyAnswers();
  const [mobile, setMobile] = useState('');
  const [ofScore, ofReason, ofComment, ofMobile] = questionnaire;
  const reasons = questionnaire.find((entry) => entry.reasons)?.reasons ?? [];

  return (
    <>
      <PageBody gap={20}>
        <ContentTitle text="Hi, thanks for using myzelvo" />
        <Slot entry={ofScore} hint="PLEASE RATE 0 TO 10">
          <ScoreRow {...score} />
        </Slot>
        <Slot entry={ofReason} hint="PLEASE SELECT ONE ANSWER">
          <ReasonTiles {...reason} reasons={reasons} />
        </Slot>
        <Slot entry={ofComment}>
          <CommentBox {...comment} placeholder={'Compulsory if choose "Others"'} />
        </Slot>
        <Slot entry={ofMobile}>
          <FramedInput
            aria-label="Mobile Number"
            placeholder="Mobile Number (Optional)"
            keyboardType="phone-pad"
            value={mobile}
            onChangeText={setMobile}
          />
        </Slot>
      </PageBody>
      <BottomActionButton
        content="SUBMIT FEEDBACK"
        onPress={handleSubmit((answers) => onSubmit({ ...answers, mobile }))}
      />
    </>
  );
}

const Slot = ({ entry, hint, children }: { entry?: TnpsQuestion; hint?: string; children: ReactNode }) => (
  <View style={{ gap: 8 }}>
    {entry?.question ? (
      <Text role="heading" isBold type={{ textSize: 'SubHeadline2' }} style={{ lineHeight: 21 }}>
        {entry.question}
      </Text>
    ) : null}
    {hint && (
      <Text isBold type={{ textSize: 'Reference', textColor: 'grey' }}>
        {hint}
      </Text>
    )}
    {children}
  </View>
);
