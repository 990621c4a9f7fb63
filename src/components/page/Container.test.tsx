import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, Platform, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Modal } from '@/components/overlays/Modal';
import { Container } from '@/components/page/Container';
import { freshStore } from '@/testing/openScreen';

const INSET = 48;

const show = (children: ReactNode) =>
  render(
    <Provider store={freshStore().store}>
      <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: INSET, left: 0 }}>{children}</SafeAreaInsetsContext>
    </Provider>,
  );

const button = <BottomActionButton content="START HERE" />;

test.each([
  ['by itself', button, INSET],
  ['in a container', <Container key="page">{button}</Container>, 0],
  [
    'in a sheet that a container opens',
    <Container key="page">
      <Modal>{button}</Modal>
    </Container>,
    INSET,
  ],
])("a bottom button is clear of the system's buttons, and only once: %s", (_, page, paddingBottom) => {
  show(page);
  expect(screen.getByRole('button')).toHaveStyle({ paddingBottom });
});

test('a page ends where the keyboard begins', async () => {
  show(<Container>{button}</Container>);
  const layout = { x: 0, y: 0, width: 390, height: 844 };
  await act(async () => fireEvent(screen.root, 'layout', { persist() {}, nativeEvent: { layout } }));
  const footAfter = async (event: string) => {
    const name = `keyboard${Platform.OS === 'ios' ? 'Will' : 'Did'}${event}`;
    await act(async () => DeviceEventEmitter.emit(name, { endCoordinates: { screenY: 500 } }));
    return layout.height - StyleSheet.flatten(screen.root.props.style).paddingBottom - INSET;
  };
  expect(await footAfter('Show')).toBe(500);
  expect(await footAfter('Hide')).toBe(844 - INSET);
});
