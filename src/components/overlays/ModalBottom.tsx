import { KeyboardAvoidingView, View as PlainView, StyleSheet } from 'react-native';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Modal } from '@/components/overlays/Modal';
import { useAppSelector } from '@/store/store';

/** The sheet of the screen that mounts it. Its body brings the control that closes it. */
export function ModalBottom() {
  const sheet = useAppSelector((state) => state.app.modalBottom);
  if (!sheet.isVisible) return null;
  return (
    <>
      <PlainView style={[StyleSheet.absoluteFill, { backgroundColor: '#000000', opacity: 0.7 }]} />
      <Modal animation="slide">
        <KeyboardAvoidingView behavior="padding" style={styles.foot}>
          <View type="Layout" style={styles.sheet}>
            <PlainView style={styles.body}>
              {typeof sheet.body === 'string' ? (
                <Text type={{ textSize: 'Title' }} style={{ margin: 24 }}>
                  {sheet.body}
                </Text>
              ) : (
                sheet.body
              )}
            </PlainView>
            {sheet.enableBottomActionButton && (
              <BottomActionButton content={sheet.titleBottomActionButton} onPress={sheet.onPressBottomActionButton} />
            )}
          </View>
        </KeyboardAvoidingView>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  foot: { flex: 1, justifyContent: 'flex-end' },
  sheet: { height: '45%', borderTopLeftRadius: 25, borderTopRightRadius: 25, overflow: 'hidden' },
  body: { flex: 1, alignItems: 'center' },
});
