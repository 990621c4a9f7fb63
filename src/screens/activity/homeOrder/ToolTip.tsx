/*
 * Draws the appointment pop-ups of a home order from one source of texts. The kind and the
 * appointment go into `homeOrderToolTipInfo`, and the labels that come back decide the buttons:
 * `buttonLabel` gives a single one, `btnRow1` a pair. No state is kept here, so the caller opens
 * and closes it by rendering it or not.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import { PopUp } from '@/components/overlays/PopUp';
import { homeOrderToolTipInfo, type ToolTipKind } from '@/store/activity/homeOrderToolTipInfo';

export interface Appointment {
  date?: string;
  from?: string;
  to?: string;
}

interface Props {
  kind: ToolTipKind;
  appointment: Appointment;
  /** By the cross, and by the second of two buttons. */
  onClose: () => void;
  /** By the main button, or the first of two. Without it that closes too. */
  pressOk?: () => void;
}

/** A pop-up about the appointment of a home order. */
export function ToolTip({ kind, appointment: { date, from, to }, onClose, pressOk = onClose }: Props) {
  const { header, subHeader, description, buttonLabel, btnRow1, btnRow2 } = homeOrderToolTipInfo(kind, date, from, to);
  const isInformation = kind === 'appointmentDate';
  // A screen can stay mounted beneath the one opened from it, and its pop-up would otherwise
  // remain over that next screen. No return may come before this line, since it calls a hook.
  if (!useIsFocused()) return null;

  const buttons = (
    <>
      {buttonLabel !== '' && (
        <ButtonGradient onPress={pressOk} style={styles.button}>
          {buttonLabel}
        </ButtonGradient>
      )}
      {btnRow1 && (
        <View style={styles.row}>
          <ButtonGradient onPress={pressOk} style={styles.half}>
            {btnRow1}
          </ButtonGradient>
          <ButtonGradient onPress={onClose} style={styles.half}>
            {btnRow2}
          </ButtonGradient>
        </View>
      )}
    </>
  );
  // For a cancellation `PopUp` gets no close handler, so the way out is the button, which runs
  // `onClose` when no `pressOk` is given.
  return (
    <PopUp
      title={header}
      fadesIn={isInformation}
      onClose={kind === 'cancelled' ? undefined : onClose}
      buttons={buttons}
    >
      {subHeader !== '' && <Paragraph isBold={isInformation}>{subHeader}</Paragraph>}
      {description !== '' && <Paragraph>{description}</Paragraph>}
    </PopUp>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 10 },
  row: { flexDirection: 'row' },
  half: { flex: 1, paddingHorizontal: 10 },
});
