import { useSystemAnswer } from '@/components/base/useSystemAnswer';
import { useTheme } from '@/components/base/useTheme';
import { appMetrics } from '@/platform/appMetrics';
import { areNotificationsEnabled } from '@/platform/permissions/notificationPermission';
import { openNotificationSettings } from '@/platform/permissions/openNotificationSettings';
import { ProfileLine } from '@/screens/identity/profile/ProfileLine';
import { Section } from '@/screens/identity/profile/Section';
import { logEvent } from '@/store/analytics/firebase.requests';
import { trackingPermission } from '@/store/analytics/trackingPermission';
import { useAppSelector } from '@/store/store';
import { showDialogDispatch } from '@/store/ui/app.dispatchers';
import { showAlert } from '@/store/ui/showAlert';
import { setAppTheme } from '@/store/ui/theme.requests';

function showNotificationDialog(isEnabled: boolean) {
  showDialogDispatch({
    type: 'confirm',
    title: isEnabled ? 'Disable Push Notification' : 'Enable Push Notification',
    body: { type: 'pushNotification', isEnabled },
    hasClose: true,
    buttonTitle: 'OPEN SETTINGS',
    onButtonPress: () => {
      void openNotificationSettings();
      logEvent('MP16');
    },
  });
  logEvent('MP03');
}

export function AppSettings() {
  const { scheme } = useTheme();
  const areEnabled = useSystemAnswer(areNotificationsEnabled);
  const { optin, mid, playerId } = useAppSelector((state) => state.persist.notification);
  const { forceLogoutFlag } = useAppSelector((state) => state.persist.forceAction);

  return (
    <Section title="App Settings">
      <ProfileLine
        caption="Push Notifications"
        icon="feather:bell"
        isOn={areEnabled}
        onPress={() => showNotificationDialog(areEnabled)}
        onLongPress={() => showAlert('Opt In Status', `status: ${optin}\nmid: ${mid}\nplayerId: \n${playerId}`)}
      />
      <ProfileLine
        caption="Dark Mode"
        icon="fa:adjust"
        isOn={scheme !== 'light'}
        onPress={setAppTheme}
        onLongPress={() => showAlert('Force Logout Flag Status', `status: ${forceLogoutFlag}`)}
      />
      {appMetrics.isIos && <TrackingLine />}
    </Section>
  );
}

/** Only the system's settings can change the answer. */
function TrackingLine() {
  const isAllowed = useSystemAnswer(trackingPermission.condition);
  const explain = () =>
    showAlert(
      "Allow myzelo to track your activity across other companies' apps and websites",
      'This will enable you to see more personalised ads in the future.',
      { label: 'Open Settings', onPress: trackingPermission.settings, dismissLabel: 'Dismiss' },
    );
  return <ProfileLine caption="Allow App Tracking" icon="fa:bar-chart" isOn={isAllowed} onPress={explain} />;
}
