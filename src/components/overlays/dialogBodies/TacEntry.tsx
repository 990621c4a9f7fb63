import { useState } from 'react';
import { useTheme } from '@/components/base/useTheme';
import { TextInput } from '@/components/forms/TextInput';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import type { OwnBodies } from '@/store/ui/dialogBody';

const LENGTH = 4;

/** Takes a code sent by SMS. It goes out when the field is left, which the dialog's button does by closing the keyboard. */
export function TacEntry({ callback }: OwnBodies['TAC']) {
  const { colors } = useTheme();
  const [tac, setTac] = useState('');
  const [isInvalidTAC, setIsInvalidTAC] = useState(false);

  const leave = () => {
    const isComplete = tac.length === LENGTH;
    setIsInvalidTAC(!isComplete);
    if (isComplete) callback(tac);
    else setTac('');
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
        onChangeText={(text) => setTac(text.replace(/\D/g, ''))}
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
