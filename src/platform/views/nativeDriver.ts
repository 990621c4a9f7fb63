import { Platform } from 'react-native';

/** Whether animations can run beside the app's own work. A browser can't, and says so in the console when asked to. */
export const hasNativeDriver = Platform.OS !== 'web';
