import { type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { CardView } from '@/components/lists/CardView';
import { type CartLine, isVerified } from '@/utils/products/mobileCart';

const firstUnverified = (lines: CartLine[]) => lines.find((line) => !isVerified(line))?.id;

/** Which card of a cart shows its editor: one at a time, at first that of the first line that is not verified. */
export function useOpenLine(lines: CartLine[]) {
  const [openId, setOpenId] = useState(firstUnverified(lines));
  const open = (id?: number) => {
    LayoutAnimation.configureNext(LayoutAnimation.create(200, 'linear', 'opacity'));
    setOpenId(id);
  };
  return {
    isOpen: ({ id }: CartLine) => id === openId,
    toggle: ({ id }: CartLine) => open(id === openId ? undefined : id),
    /** Moves on from a line that has just been verified. */
    openNext: ({ id }: CartLine) => open(firstUnverified(lines.filter((line) => line.id !== id))),
  };
}

/** The head of a card in a cart. */
export const Band = ({ children }: { children?: ReactNode }) => (
  <Row style={[styles.band, { backgroundColor: useTheme().colors.tableHeaderBg }]}>{children}</Row>
);

/** A line of a cart under its type and status. */
export function LineCard({ line, isOpen, children }: { line: CartLine; isOpen: boolean; children: ReactNode }) {
  const { iconColor } = useTheme();
  return (
    <CardView style={isOpen && { borderWidth: 1, borderColor: iconColor }}>
      <Band>
        <Text isBold type={{ textSize: 'Description2' }} style={styles.wide}>
          Postpaid plan - {line.type}
        </Text>
        <View style={[styles.dot, { backgroundColor: isVerified(line) ? '#3DBF3A' : '#FBBF00' }]} />
        <Text type={{ textSize: 'SmallDescription' }}>{line.status}</Text>
      </Band>
      <View style={styles.body}>{children}</View>
    </CardView>
  );
}

export const PlanName = ({ line }: { line: CartLine }) => (
  <Text isBold type={{ textSize: 'SubHeadline' }}>
    {line.planName}
  </Text>
);

/** A fact of a line, and what can be done about it. */
export const ActionRow = ({ text, action, onPress }: { text: string; action: string; onPress: () => void }) => (
  <Row style={styles.actionRow}>
    <Text type={{ textSize: 'Description' }} style={styles.wide}>
      {text}
    </Text>
    <TextLink onPress={onPress}>{action}</TextLink>
  </Row>
);

/** The number of a line, with the link that opens and shuts its editor. */
export function NumberRow({ line, isOpen, onToggle }: { line: CartLine; isOpen: boolean; onToggle: () => void }) {
  const [label, invitation] =
    line.type === 'New Number' ? ['New Number', 'Select Number'] : [`${line.type} Line`, 'Enter Number'];
  const opener = line.number ? 'Edit' : invitation;
  return <ActionRow text={`${label}: ${line.number || '-'}`} action={isOpen ? 'Cancel' : opener} onPress={onToggle} />;
}

const styles = StyleSheet.create({
  band: { gap: 6, minHeight: 38, paddingHorizontal: 15, borderTopLeftRadius: 9, borderTopRightRadius: 9 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  wide: { flex: 1 },
  body: { gap: 10, padding: 15 },
  actionRow: { marginRight: -8, marginVertical: -4 },
});
