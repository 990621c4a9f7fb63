import { useState } from 'react';

import { useTheme } from '@/components/base/useTheme';
import { TextInput } from '@/components/forms/TextInput';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import { useAppSelector } from '@/store/store';
import type { OwnBodies } from '@/store/ui/dialogBody';
import { digitsOf } from '@/utils/formatters';

const LENGTH = 4;

/** Takes a code sent by SMS. Leaving the field sends nothing: closing the dialog leaves it too. */
export function TacEntry({ callback }: OwnBodies['TAC']) {
  const { colors } = useTheme();
  const submit = useAppSelector((state) => state.app.dialog.onButtonPress);
  const [tac, setTac] = useState('');
  const [isInvalidTAC, setIsInvalidTAC] = useState(false);

  const type = (text: string) => {
    const digits = digitsOf(text);
    setTac(digits);
    callback(digits.length === LENGTH ? digits : undefined);
  };
  const leave = () => {
    const isComplete = tac.length === LENGTH;
    setIsInvalidTAC(!isComplete);
    if (!isComplete) setTac('');
  };
  return (
    <>
      <Paragraph type={{ textColor: 'grey' }}>Enter TAC Number</Paragraph>
      <TextInput
        autoFocus
        secureTextEntry
        aria-label="TAC Number"
        inputMode="numeric"
        maxLength={LENGTH}
        value={tac}
        onChangeText={type}
        onSubmitEditing={() => submit?.()}
        onBlur={leave}
        style={{
          width: 120,
          alignSelf: 'center',
          paddingVertical: 8,
          borderBottomWidth: 1,
          borderBottomColor: colors.color1,
          fontSize: 25,
          textAlign: 'center',
        }}
      />
      {isInvalidTAC && (
        <Paragraph role="alert" type={{ textColor: 'red' }} style={{ marginTop: 4, fontSize: 10 }}>
          Doesn't look like a valid TAC number
        </Paragraph>
      )}
    </>
  );
}
