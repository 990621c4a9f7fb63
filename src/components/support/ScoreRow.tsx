/*
 * Asks for a score with a row of marks, the chosen number spelled out above it and three labels
 * beneath. A press hands the number to `onChange`, and the choice comes back as `value`; the row
 * holds no state. The `mark` component decides how a score looks: dots by default, or the exported
 * squares, which take the same props.
 */
import { View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Touchable } from '@/components/buttons/Touchable';
import { FieldError } from '@/components/forms/FormField';
import { RadioButton } from '@/components/forms/RadioButton';
import type { AnswerProps } from '@/components/support/useSurveyAnswers';

/**
 * The index serves as the score, so a length of 11 gives 0 to 10.
 */
const scores = Array.from({ length: 11 }, (_, score) => score);
/**
 * The order counts twice: `scoreLabel` picks by index, and the same list is laid out from left to
 * right under the marks.
 */
const labels = ['Not Likely', 'Neutral', 'Very Likely'] as const;
/**
 * Up to 6 is "Not Likely", 7 and 8 are "Neutral", 9 and 10 "Very Likely".
 */
const scoreLabel = (score: number) => labels[score <= 6 ? 0 : score <= 8 ? 1 : 2];

interface MarkProps {
  score: number;
  /**
   * Found by strict comparison with `value`, so 0 is a choice like the others, and undefined marks
   * none.
   */
  isChosen: boolean;
  onPress: () => void;
}

const Dot = ({ score, isChosen, onPress }: MarkProps) => (
  <Touchable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={{ flex: 1, alignItems: 'center', gap: 4, paddingVertical: 4 }}
  >
    <RadioButton dot size={18} isSelected={isChosen} />
    <Text isBold={isChosen} type={{ textSize: 'Description2' }}>
      {score}
    </Text>
  </Touchable>
);

/**
 * The slop adds 8 above and 8 below the height of 28, which makes 44 to touch. The sides get none,
 * because the neighbours begin there.
 */
export const ScoreSquare = ({ score, isChosen, onPress }: MarkProps) => (
  <ButtonGradient
    role="radio"
    aria-checked={isChosen}
    type={isChosen ? 'SolidSmallRoundedSquare' : 'SolidWhiteSmallRoundedSquare'}
    hitSlop={{ top: 8, bottom: 8 }}
    onPress={onPress}
    style={{ flex: 1, height: 28, marginHorizontal: 1.5, paddingHorizontal: 0 }}
  >
    {String(score)}
  </ButtonGradient>
);

/** How likely the customer is to recommend the operator, from 0 to 10. */
export const ScoreRow = ({
  value,
  onChange,
  isMissing,
  mark: Mark = Dot,
}: AnswerProps<number> & { mark?: typeof Dot }) => (
  <View style={{ gap: 4 }}>
    {/* Keeps its place, so that the row does not jump from under the finger. */}
    <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }} style={{ textAlign: 'center' }}>
      {value === undefined ? '\u00a0' : `${value} - ${scoreLabel(value)}`}
    </Text>
    <Row role="radiogroup" aria-label="Rating">
      {scores.map((score) => (
        <Mark key={score} score={score} isChosen={score === value} onPress={() => onChange(score)} />
      ))}
    </Row>
    <Row>
      {labels.map((label) => (
        <Text key={label} type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
          {label}
        </Text>
      ))}
    </Row>
    {isMissing && <FieldError>Please select your rating</FieldError>}
  </View>
);
