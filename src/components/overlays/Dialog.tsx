import { View as PlainView, ScrollView, StyleSheet } from 'react-native';
import type { GlyphName } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { DialogBodyView } from '@/components/overlays/DialogBodyView';
import { Overlay } from '@/components/overlays/Overlay';
import { appMetrics } from '@/platform/appMetrics';
import { useAppSelector } from '@/store/store';
import type { DialogOptions } from '@/store/ui/app';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';

const attention: [GlyphName, string] = ['fa:exclamation', '#FF6600'];
const marks: Partial<Record<DialogOptions['type'], [GlyphName, string]>> = {
  error: ['fa:times', '#E02020'],
  success: ['fa:check', '#2B9A28'],
};

function Mark({ type }: Pick<DialogOptions, 'type'>) {
  const [glyph, color] = marks[type] ?? attention;
  return (
    <PlainView style={styles.mark}>
      <GlyphDisc name={glyph} size={48} color={color} fill={`${color}1f`} />
    </PlainView>
  );
}

function Body({ body }: Pick<DialogOptions, 'body'>) {
  if (typeof body === 'object') return <DialogBodyView {...body} />;
  return (
    <Text type={{ textSize: 'SubHeadline' }} style={styles.text}>
      {body || 'Something went wrong. Please try again.'}
    </Text>
  );
}

/** The one dialog of the app. Only its own controls or an action close it. */
export function Dialog() {
  const dialog = useAppSelector((state) => state.app.dialog);
  const { isVisible, type, title, body, hasClose, buttonTitle, onButtonPress, isAutoDismissal } = dialog;
  if (!isVisible) return null;

  const press = () => {
    // Closed first, so that an action can open the next dialog.
    if (isAutoDismissal || !onButtonPress) closeDialogDispatch();
    onButtonPress?.();
  };
  return (
    <Overlay label={title}>
      <View type="Layout" style={[styles.box, { width: appMetrics.isTablet ? '60%' : '80%' }]}>
        <Mark type={type} />
        {title !== '' && (
          <Text role="heading" isBold style={styles.title}>
            {title}
          </Text>
        )}
        <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled" style={styles.body}>
          <Body body={body} />
        </ScrollView>
        <PlainView style={styles.button}>
          <ButtonGradient onPress={press}>{buttonTitle || 'Okay'}</ButtonGradient>
        </PlainView>
        {hasClose && (
          <PlainView style={styles.close}>
            <IconButton label="Close" glyph="fa:times" glyphSize={25} color="#C0C0C0" onPress={closeDialogDispatch} />
          </PlainView>
        )}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: {
    maxHeight: '80%',
    marginTop: 50,
    borderRadius: 10,
    paddingTop: 20,
    paddingBottom: 10,
  },
  mark: { alignItems: 'center', marginBottom: 12 },
  title: { marginHorizontal: 20, marginBottom: 15, fontSize: 16, textAlign: 'center' },
  body: { flexGrow: 0 },
  text: { marginHorizontal: 24, marginBottom: 24, fontSize: 14, textAlign: 'center' },
  button: { marginHorizontal: 16 },
  close: { position: 'absolute', top: 10, right: 10 },
});
