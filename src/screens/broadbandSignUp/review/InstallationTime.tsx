import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Touchable } from '@/components/buttons/Touchable';
import { useChoiceFrame } from '@/components/forms/Choice';
import { RadioButton } from '@/components/forms/RadioButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import type { InstallationSlot } from '@/config/broadbandSignUp/installationTimes';
import { navigate } from '@/routes/navigate';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { setInstallationTime } from '@/store/broadbandSignUp/ostraHome.actions';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The days on which the line should be installed. The choice counts only with "Confirm". */
export function InstallationTime() {
  const dispatch = useAppDispatch();
  const { installationSlots, selectedInstallationSlot } = useAppSelector(homeSignUpOf);
  const [chosen, setChosen] = useState(selectedInstallationSlot);

  function confirm() {
    dispatch(setInstallationTime(chosen));
    navigate('zelvoHomeReviewOrder');
  }

  return (
    <Container>
      <Header />
      <PageBody>
        <ContentTitle
          text="Preferred Installation Time"
          description="Which Day(s) would you prefer? Please select your preferred slot for your installation day. The actual date and time slot will be emailed to you after the order is confirmed. You may reschedule the appointment date later via our Zelvo Portal."
        />
        {installationSlots?.map((slot, index) => (
          <TimeCard key={slot.dayType} {...slot} isChosen={index === chosen} onPress={() => setChosen(index)} />
        ))}
      </PageBody>
      <BottomGradientButton title="Confirm" onPress={confirm} />
    </Container>
  );
}

function TimeCard({
  dayType,
  days,
  time,
  isChosen,
  onPress,
}: InstallationSlot & { isChosen: boolean; onPress: () => void }) {
  const frame = useChoiceFrame(isChosen);
  return (
    <Touchable role="radio" aria-checked={isChosen} onPress={onPress} style={[styles.card, cardOutset, frame]}>
      <View style={styles.texts}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {dayType}
        </Text>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>{days}</Text>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>{time}</Text>
      </View>
      <RadioButton isSelected={isChosen} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 15 },
  texts: { flex: 1, gap: 3 },
});
