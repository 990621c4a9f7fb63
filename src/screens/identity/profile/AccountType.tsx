import { useRef } from 'react';
import { View } from 'react-native';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { navigate } from '@/routes/navigate';
import { changeAccountType } from '@/screens/identity/profile/changeAccountType';
import { Section, SectionTitle } from '@/screens/identity/profile/Section';
import { useAppDispatch } from '@/store/store';

const options = [
  {
    type: 'personal',
    caption: 'Personal',
    explanation: 'This will retrieve your zelvo accounts registered with your personal ID or passport.',
  },
  {
    type: 'business',
    caption: 'Business or Organisation Account',
    explanation:
      'This will retrieve your zelvo accounts registered with your Business Registration Number (BRN) or other registered reference ID.',
  },
] as const;

/** So many presses on the heading before the one that opens the diagnostics. */
const SECRET_PRESSES = 10;

export function AccountType() {
  const dispatch = useAppDispatch();
  const { userType } = useTheme();
  const secretCount = useRef(0);

  const countPress = () => {
    if (secretCount.current === SECRET_PRESSES) {
      navigate('Secret');
      secretCount.current = 0;
    } else {
      secretCount.current += 1;
    }
  };

  return (
    <Section
      title={
        <Touchable role="none" pressedOpacity={1} onPress={countPress}>
          <SectionTitle>Account Type</SectionTitle>
        </Touchable>
      }
    >
      <View role="radiogroup" aria-label="Account Type">
        {options.map(({ type, caption, explanation }) => (
          <Touchable
            key={type}
            role="radio"
            aria-label={caption}
            aria-checked={userType === type}
            onPress={() => dispatch(changeAccountType(type))}
            style={{ paddingVertical: 8 }}
          >
            <Row>
              <Text type={{ textSize: 'Description' }} style={{ flexShrink: 1 }}>
                {caption}
              </Text>
              <RadioButton dot isSelected={userType === type} />
            </Row>
            <Text
              type={{ textSize: 'SmallDescription', textColor: 'grey' }}
              style={{ marginRight: 56, lineHeight: 16 }}
            >
              {explanation}
            </Text>
          </Touchable>
        ))}
      </View>
    </Section>
  );
}
