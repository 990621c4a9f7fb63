import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { ContentTitle, Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { FramedInput } from '@/components/forms/FramedInput';
import { useForm } from '@/components/forms/useForm';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { ensureDraftInfo } from '@/store/broadbandSignUp/choices';
import { requestOstraHomeTac } from '@/store/broadbandSignUp/code.requests';
import { resetTacVerification } from '@/store/broadbandSignUp/ostraHome.actions';
import { useAppDispatch } from '@/store/store';

function check({ Mobile }: { Mobile: string }) {
  if (!/\d{9}/.test(Mobile)) return { Mobile: 'Invalid Mobile Number' };
  return Mobile.length > 10 ? { Mobile: 'to long' } : {};
}

/** Takes the number to which a code is to go. */
export function OtpEnterMobile() {
  const dispatch = useAppDispatch();
  const { values, errors, handleChange, handleSubmit } = useForm({ Mobile: '' }, check, 'atOnce');

  useEffect(() => dispatch(ensureDraftInfo()), [dispatch]);

  const request = handleSubmit(({ Mobile }) => {
    dispatch(resetTacVerification());
    void dispatch(requestOstraHomeTac({ MobileNumber: `60${Mobile}` }));
  });

  return (
    <Container>
      <Header />
      <PageBody>
        <ContentTitle text="Let's Get Started" />
        <CardView style={styles.card}>
          <SectionHeading>Enter your mobile number to proceed</SectionHeading>
          <Intro>Please enter your mobile number, so you can easily review and track your order progress</Intro>
          <FieldRow>
            <FormField label="MOBILE NUMBER" error={errors.Mobile}>
              <Row style={styles.number}>
                <Text isBold type={{ textSize: 'SubHeadline' }}>
                  +60
                </Text>
                <View style={styles.box}>
                  <FramedInput
                    aria-label="MOBILE NUMBER"
                    placeholder="eg: 1110001000"
                    keyboardType="number-pad"
                    value={values.Mobile}
                    onChangeText={handleChange('Mobile')}
                    isWrong={Boolean(errors.Mobile)}
                  />
                </View>
              </Row>
            </FormField>
          </FieldRow>
        </CardView>
      </PageBody>
      <BottomGradientButton title="Request Code" onPress={request} />
    </Container>
  );
}

const styles = StyleSheet.create({
  card: { ...cardOutset, gap: 12, padding: 15 },
  number: { gap: 10 },
  box: { flex: 1 },
});
