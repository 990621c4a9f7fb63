import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarStyle } from 'react-native';

import { useTheme } from '@/components/base/useTheme';

/** The system's clock and signs, in the colour that stands out from the scheme's background. */
export const Statusbar = () => <StatusBar barStyle={useTheme().colors.statusBarColor as StatusBarStyle} />;

/** For a page that has something dark under the status bar in both schemes. It holds while that page is in front. */
export const StatusbarOverDark = () => useIsFocused() && <StatusBar barStyle="light-content" />;

/** Likewise for something light, such as a map. */
export const StatusbarOverLight = () => useIsFocused() && <StatusBar barStyle="dark-content" />;
