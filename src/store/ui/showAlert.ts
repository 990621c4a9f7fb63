import { Alert, Platform } from 'react-native';

import { showDialogDispatch } from '@/store/ui/app.dispatchers';

interface AlertAction {
  label: string;
  onPress: () => void;
  dismissLabel: string;
}

/** The platform's own alert. A browser has none that fits an app, so there the app's dialog says it. */
export function showAlert(title: string, message = '', action?: AlertAction): void {
  if (Platform.OS === 'web') {
    showDialogDispatch({
      type: '',
      title,
      body: message || ' ',
      hasClose: Boolean(action),
      buttonTitle: action?.label ?? 'OK',
      onButtonPress: action?.onPress,
    });
    return;
  }
  const dismiss = { text: action?.dismissLabel ?? 'OK', style: 'cancel' as const };
  Alert.alert(title, message, action ? [dismiss, { text: action.label, onPress: action.onPress }] : [dismiss]);
}
