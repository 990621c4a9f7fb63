import { StatusBar } from 'react-native';

import { colors } from '@/config/colors';

/** Dark in both schemes. A screen with something dark under it mounts a status bar of its own. */
export const Statusbar = () => <StatusBar barStyle={colors.light.statusBarColor as 'dark-content'} />;
