import { StatusBar, useWindowDimensions } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { Illustration } from '@/components/base/pictures/Illustration';
import { Mark } from '@/components/base/pictures/Logo';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { environment } from '@/config/backEnd/api';
import type { MaintenanceEntry } from '@/services/api/maintenanceApi';
import { useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { patterns, showDate } from '@/utils/dates';

const SIX_HOURS_MS = 6 * 3600 * 1000;

interface PageProps {
  isUnplanned: boolean;
  headline: string;
  body: string;
  color: string;
  backgroundColor: string;
}

function MaintenancePage({ isUnplanned, headline, body, color, backgroundColor }: PageProps) {
  const { height } = useWindowDimensions();
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  return (
    <Container backgroundColor={backgroundColor} style={{ ...centred, padding: 20 }}>
      <StatusBar hidden />
      {!isUnplanned && (
        <AnimatableView animation="zoomIn" style={{ height: '10%', ...centred }}>
          <Mark size={height * 0.1} />
        </AnimatableView>
      )}
      <AnimatableView animation="fadeIn" style={{ height: '40%', ...centred }}>
        <Illustration
          name={isUnplanned ? 'ionic:cloud-offline-outline' : 'ionic:construct-outline'}
          size={height * 0.3}
        />
      </AnimatableView>
      <Text role="heading" type={{ textSize: 'Headline' }} isBold style={{ color, textAlign: 'center' }}>
        {headline}
      </Text>
      <Text type={{ textSize: 'SubHeadline' }} style={{ color, textAlign: 'center', marginVertical: 20 }}>
        {body}
      </Text>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Text type={{ textSize: 'SubHeadline' }} style={{ color }}>
          Need assistance?{' '}
        </Text>
        <AnimatableView animation="pulse" duration={2000} isEndless>
          <Touchable role="link" hitSlop={15} onPress={() => void inAppBrowserService.open(environment.chatbotURL)}>
            <Text type={{ textSize: 'SubHeadline' }} isBold style={{ color: '#FB6201' }}>
              Chat with us
            </Text>
          </Touchable>
        </AnimatableView>
      </View>
    </Container>
  );
}

const isUnplannedMode = (entry?: MaintenanceEntry | null) => entry?.maintenanceMode === 'UNPLANNED';

/** Stands for one feature that is under maintenance. */
export function Maintenance({ data }: { data: MaintenanceEntry }) {
  const { colors } = useTheme();
  const isUnplanned = isUnplannedMode(data);
  const time = showDate(data.estimateTimeToResolve, patterns.dateAndClock);
  const lead = isUnplanned ? "We'll be back online by" : 'We should be back online on';
  return (
    <MaintenancePage
      isUnplanned={isUnplanned}
      headline={'We are currently undergoing\nmaintenance at the moment'}
      body={`${time ? `${lead}\n${time}\n\n` : ''}Thank you for your patience.`}
      color={colors.color1}
      backgroundColor={colors.backgroundColor2}
    />
  );
}

/** Stands for the whole app: with the entry that says so, or for as long as the app's own clock or the back end says. */
export function MaintenanceGeneral({ maintenanceInfo }: { maintenanceInfo?: MaintenanceEntry | null }) {
  const { colors } = useTheme();
  const maintenanceEnd = useAppSelector((state) => state.app.maintenanceEnd);
  const end = maintenanceInfo
    ? maintenanceInfo.estimateTimeToResolve
    : new Date(maintenanceEnd ? maintenanceEnd * 1000 : Date.now() + SIX_HOURS_MS);
  const time = showDate(end, patterns.dateAndHour);

  if (isUnplannedMode(maintenanceInfo)) {
    return (
      <MaintenancePage
        isUnplanned
        headline="We are sorry for this"
        body={`Sorry, we are currently experiencing an unexpected error.\nWe should be back online soon.\n${time ? `${time}\n` : ''}Please try again later.`}
        color={colors.color1}
        backgroundColor={colors.backgroundColor2}
      />
    );
  }
  return (
    <MaintenancePage
      isUnplanned={false}
      headline="We are currently undergoing maintenance at the moment"
      body={`${time ? `We'll be back online by\n${time}\n\n` : ''}During this downtime, bill payment can be made via Online Banking, Jom Pay, Boost, and Touch N Go.\n\nThank you for your patience.`}
      color="white"
      backgroundColor="#1C2237"
    />
  );
}
