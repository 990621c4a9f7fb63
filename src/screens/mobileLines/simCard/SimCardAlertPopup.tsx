import { ScrollView, StyleSheet } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { Row } from '@/components/base/Row';
import { SheetTitle } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { View } from '@/components/base/View';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Overlay } from '@/components/overlays/Overlay';

export interface SimCardAlert {
  header: string;
  description: string;
  /** The label of its button. */
  btn1: string;
  /** What the button does once the pop-up is gone. Only a pop-up that leads on has a cross to decline by. */
  onProceed?: () => void;
}

export function SimCardAlertPopup({
  header,
  description,
  btn1,
  onProceed,
  onClose,
}: SimCardAlert & { onClose: () => void }) {
  const press = () => {
    onClose();
    onProceed?.();
  };
  return (
    <Overlay label={header}>
      <View type="Layout" style={styles.card}>
        <Row style={styles.words}>
          <SheetTitle style={{ flexShrink: 1 }}>{header}</SheetTitle>
          {onProceed && <IconButton label="Close" glyph="fa:times" glyphSize={22} color="#C0C0C0" onPress={onClose} />}
        </Row>
        <ScrollView alwaysBounceVertical={false} style={[styles.words, { flexGrow: 0 }]}>
          <Text type={{ textSize: 'Description' }} style={{ lineHeight: 21 }}>
            {description}
          </Text>
        </ScrollView>
        <ButtonGradient onPress={press}>{btn1}</ButtonGradient>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: '85%', maxWidth: 460, maxHeight: '80%', gap: 16, padding: 15, paddingTop: 20, borderRadius: 10 },
  words: { marginHorizontal: 5 },
});
