import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Modal } from '@/components/overlays/Modal';
import { useAppSelector } from '@/store/store';

/** The sheet of the screen that mounts it. Its body brings the control that closes it. */
export function ModalBottom() {
  const { colors } = useTheme();
  const sheet = useAppSelector((state) => state.app.modalBottom);
  if (!sheet.isVisible) return null;
  return (
    <Modal animation="fade">
      <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
        <AnimatableView
          animation="slideUp"
          duration={250}
          style={[styles.sheet, { backgroundColor: colors.backgroundColor2 }]}
        >
          <View style={styles.body}>
            {typeof sheet.body === 'string' ? (
              <Text type={{ textSize: 'Title' }} style={{ margin: 24 }}>
                {sheet.body}
              </Text>
            ) : (
              sheet.body
            )}
          </View>
          {sheet.enableBottomActionButton && (
            <BottomActionButton content={sheet.titleBottomActionButton} onPress={sheet.onPressBottomActionButton} />
          )}
        </AnimatableView>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  sheet: { height: '45%', borderTopLeftRadius: 25, borderTopRightRadius: 25, overflow: 'hidden' },
  body: { flex: 1, alignItems: 'center' },
});
