import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/base/inlineText';
import { Text } from '@/components/base/Text';
import { CheckBox } from '@/components/forms/CheckBox';
import { navigate } from '@/routes/navigate';

interface DocumentLink {
  text: string;
  /** The address of a PDF. */
  uri: string;
  caption: string;
  /** Unless told otherwise a copy is kept. */
  cache?: boolean;
}

/** To a document that opens in another way. */
interface OtherLink {
  text: string;
  onPress: () => void;
}

/** What a customer agrees to, in pieces: some lead to the document that they are about. */
export type Consent = readonly (string | DocumentLink | OtherLink)[];

const Piece = ({ piece }: { piece: Consent[number] }) =>
  typeof piece === 'string' ? (
    piece
  ) : (
    <Link
      onPress={() =>
        'onPress' in piece
          ? piece.onPress()
          : navigate('PdfView', { uri: piece.uri, cache: piece.cache ?? true, caption: piece.caption })
      }
      isUnderlined
    >
      {piece.text}
    </Link>
  );

interface Props {
  consents: readonly Consent[];
  /** The places of those that were given. */
  given: readonly number[];
  onChange: (given: number[]) => void;
  /** Of the boxes. */
  size?: number;
  isBold?: boolean;
  /** A press on a text ticks nothing. */
  isBoxOnly?: boolean;
}

/** Consents to tick, each by its box or its text. */
export const Consents = ({ consents, given, onChange, size, isBold, isBoxOnly }: Props) =>
  consents.map((consent, place) => {
    const isGiven = given.includes(place);
    const toggle = () => onChange(isGiven ? given.filter((other) => other !== place) : [...given, place]);
    const text = consent.map((piece) => (typeof piece === 'string' ? piece : piece.text)).join('');
    return (
      <View key={text} style={styles.row}>
        <View style={styles.box}>
          <CheckBox size={size} isSelected={isGiven} label={text} onPress={toggle} />
        </View>
        <Text
          isBold={isBold}
          type={{ textSize: 'SmallDescription' }}
          onPress={isBoxOnly ? undefined : toggle}
          style={styles.text}
        >
          {consent.map((piece, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same comma may stand between several links
            <Piece key={at} piece={piece} />
          ))}
        </Text>
      </View>
    );
  });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, minHeight: 48, paddingVertical: 6 },
  box: { height: 25, justifyContent: 'center' },
  text: { flex: 1, paddingVertical: 3, lineHeight: 19 },
});
