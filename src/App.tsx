import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Content } from '@/navigation/Content';
import '@/start';
import { store } from '@/store/store';

export function App() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <Provider store={store}>
          <Content />
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
