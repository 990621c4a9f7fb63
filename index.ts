import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from '@/App';
import { name } from './package.json';

AppRegistry.registerComponent(name, () => App);
// The native projects that Expo makes open the component under a name of their own.
registerRootComponent(App);
