import { useState } from 'react';

export interface SurveyAnswers {
  score: number;
  /** The description of the chosen one. */
  reason: string;
  comment: string;
}

/** What the three questions of every survey hold: spread the parts on `ScoreRow`, `ReasonTiles` and `CommentBox`. */
export function useSurveyAnswers() {
  const [score, setScore] = useState<number>();
  const [reason, setReason] = useState<string>();
  const [comment, setComment] = useState('');
  const [isAttempted, setAttempted] = useState(false);
  const lacksComment = /others/i.test(reason ?? '') && comment === '';

  return {
    score: { value: score, onChange: setScore, isMissing: isAttempted && score === undefined },
    reason: {
      value: reason,
      onChange(chosen: string) {
        setReason(chosen);
        setAttempted(false);
      },
      isMissing: isAttempted && reason === undefined,
    },
    comment: { value: comment, onChange: setComment, isMissing: isAttempted && lacksComment },
    /** Runs the action when all is answered; shows what is missing when something is. */
    handleSubmit: (action: (answers: SurveyAnswers) => void) => () => {
      setAttempted(true);
      if (score !== undefined && reason !== undefined && !lacksComment) action({ score, reason, comment });
    },
  };
}

export interface AnswerProps<Value> {
  value?: Value;
  onChange: (value: Value) => void;
  isMissing: boolean;
}
