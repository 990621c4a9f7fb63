import { useIsFocused } from '@react-navigation/native';
import { View as PlainView, ScrollView, StyleSheet } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { IconButton } from '@/components/base/pictures/icons';
import { SheetTitle } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { View } from '@/components/base/View';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Overlay } from '@/components/overlays/Overlay';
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
  const { colors } = useTheme();
  const { header, subHeader, description, buttonLabel, btnRow1, btnRow2 } = homeOrderToolTipInfo(kind, date, from, to);
  const isInformation = kind === 'appointmentDate';
  if (!useIsFocused()) return null;

  return (
    <Overlay label={header}>
      <AnimatableView animation="fadeIn" duration={isInformation ? 300 : 0} style={styles.place}>
        <View type="Layout" style={styles.box}>
          <SheetTitle style={styles.header}>{header}</SheetTitle>
          <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.texts}>
            {subHeader !== '' && (
              <Text isBold={isInformation} type={{ textSize: 'Description' }} style={styles.text}>
                {subHeader}
              </Text>
            )}
            {description !== '' && (
              <Text type={{ textSize: 'Description' }} style={styles.text}>
                {description}
              </Text>
            )}
          </ScrollView>
          {buttonLabel !== '' && (
            <ButtonGradient onPress={pressOk} style={styles.button}>
              {buttonLabel}
            </ButtonGradient>
          )}
          {btnRow1 && (
            <PlainView style={styles.row}>
              <ButtonGradient onPress={pressOk} style={styles.half}>
                {btnRow1}
              </ButtonGradient>
              <ButtonGradient onPress={onClose} style={styles.half}>
                {btnRow2}
              </ButtonGradient>
            </PlainView>
          )}
          {kind !== 'cancelled' && (
            <PlainView style={styles.cross}>
              <IconButton label="Close" glyph="fa:times" glyphSize={20} color={colors.color1} onPress={onClose} />
            </PlainView>
          )}
        </View>
      </AnimatableView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  place: { width: '85%', maxWidth: 400, maxHeight: '80%' },
  box: { flexShrink: 1, gap: 16, padding: 20, paddingTop: 30, borderRadius: 9 },
  header: { textAlign: 'center' },
  texts: { gap: 12 },
  text: { lineHeight: 20, textAlign: 'center' },
  button: { paddingHorizontal: 10 },
  row: { flexDirection: 'row' },
  half: { flex: 1, paddingHorizontal: 10 },
  cross: { position: 'absolute', top: 12, right: 14 },
});
