/*
 * Draws the free-text answer of a survey: a controlled field, its error and a count of what is
 * left. It holds no state; the text comes in as `value`, and edits go out through `onChange`.
 */
import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { FieldError } from '@/components/forms/FormField';
import { FramedInput } from '@/components/forms/FramedInput';
import type { AnswerProps } from '@/components/support/useSurveyAnswers';

/**
 * The limit of the field and the counter share this number, so they agree: a text of 45 characters
 * leaves 155.
 */
const MAX_LENGTH = 200;

/** What the customer has to say in their own words. */
export const CommentBox = ({
  placeholder,
  value = '',
  onChange,
  isMissing,
}: AnswerProps<string> & { placeholder: string }) => (
  <View style={{ gap: 4 }}>
    <FramedInput
      multiline
      aria-label="Comment"
      placeholder={placeholder}
      maxLength={MAX_LENGTH}
      height={100}
      value={value}
      onChangeText={onChange}
      isWrong={isMissing}
    />
    {isMissing && <FieldError>Please fill up this field</FieldError>}
    <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }} style={{ textAlign: 'right' }}>
      {MAX_LENGTH - value.length} characters left
    </Text>
  </View>
);
