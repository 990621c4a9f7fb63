import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { Alert } from 'react-native';

/** Whether the app may know where the phone is. Does not ask the customer. */
export const isLocationAllowed = async (): Promise<boolean> => (await getForegroundPermissionsAsync()).granted;

/** Why the app asks. */
interface Rationale {
  title: string;
  message: string;
}

const agreesTo = ({ title, message }: Rationale) =>
  new Promise<boolean>((resolve) => {
    const no = () => resolve(false);
    const buttons = [
      { text: 'Ask Me Later', onPress: no },
      { text: 'Cancel', onPress: no },
      { text: 'OK', onPress: () => resolve(true) },
    ];
    Alert.alert(title, message, buttons, { cancelable: true, onDismiss: no });
  });

// Not by `PermissionsAndroid`: with a rationale it asks for the precise position alone, which Android 12 may ignore.
async function ask(rationale?: Rationale): Promise<boolean> {
  if (rationale) {
    const { status, canAskAgain } = await getForegroundPermissionsAsync();
    if (status === 'denied' && canAskAgain && !(await agreesTo(rationale))) return false;
  }
  return (await requestForegroundPermissionsAsync()).granted;
}

let asking: Promise<boolean> | undefined;

/**
 * Asks the customer, if they have not answered yet. Whoever asks meanwhile shares the answer. On Android one who has
 * refused once can be asked again, after the rationale.
 */
export function askForLocation(rationale?: Rationale): Promise<boolean> {
  asking ??= ask(rationale).finally(() => {
    asking = undefined;
  });
  return asking;
}
