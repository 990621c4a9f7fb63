import { Fragment, useMemo } from 'react';
import { Text as PlainText, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Picture, usePictureSize } from '@/components/base/pictures/Picture';
import { Text, type TextSize } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { openWebPage } from '@/platform/openAddress';
import { type HtmlPicture, type Paragraph, readHtml, type StyledText } from '@/utils/documents/html';

type OpenLink = (address: string) => void;

interface PiecesProps {
  pieces: StyledText[];
  /** The typeface of the text around them. */
  face?: string;
  onLinkPress?: OpenLink;
}

/** Without a way to open them, links are words like any other. */
function Pieces({ pieces, face = 'Roboto-Regular', onLinkPress }: PiecesProps) {
  const { ink } = useTheme();
  return pieces.map(({ text, isBold, isItalic, link }, place) => {
    const open = link && onLinkPress ? () => onLinkPress(link) : undefined;
    return (
      <PlainText
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text are told apart by their places
        key={place}
        role={open && 'link'}
        onPress={open}
        style={[
          isBold && { fontFamily: face.replace('Regular', 'Bold') },
          isItalic && styles.italic,
          open && { color: ink },
        ]}
      >
        {text}
      </PlainText>
    );
  });
}

/** Only the words of what a feed says in HTML, for a place of a few lines; stands inside a text. */
export const HtmlWords = ({ children }: { children: string }) =>
  readHtml(children)
    .filter((block) => 'pieces' in block)
    .map(({ pieces }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: so are paragraphs
      <Fragment key={place}>
        {place > 0 && '\n'}
        <Pieces pieces={pieces.map((piece) => ({ ...piece, text: piece.text.replace(/\n+/g, '\n') }))} />
      </Fragment>
    ));

interface Props {
  children?: string | null;
  /** Face, size and colour of the texts. */
  style?: StyleProp<TextStyle>;
  /** Gets the address as the HTML has it. Without it, web pages open and nothing else does. */
  onLinkPress?: OpenLink;
}

/** What somebody else wrote in HTML: paragraphs, headings, lists, pictures and links, drawn as the app's own. */
export function HtmlText({ children, style, onLinkPress = openWebPage }: Props) {
  const blocks = useMemo(() => readHtml(typeof children === 'string' ? children : ''), [children]);
  return (
    <View style={styles.blocks}>
      {blocks.map((block, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: so are paragraphs
        <Fragment key={place}>
          {'pieces' in block ? (
            <Words {...block} style={style} onLinkPress={onLinkPress} />
          ) : (
            <Figure key={block.address} {...block} onLinkPress={onLinkPress} />
          )}
        </Fragment>
      ))}
    </View>
  );
}

const headingSizes: TextSize[] = ['BigTitle', 'Headline', 'Header'];
const INDENT = 24;

function Words({ pieces, level, depth, marker, style, onLinkPress }: Paragraph & Omit<Props, 'children'>) {
  const { fontSize, lineHeight, ...look } = StyleSheet.flatten(style) ?? {};
  const text = level
    ? { role: 'heading' as const, type: { textSize: headingSizes[level - 1] ?? 'SubHeadline' }, style: look }
    : { style: [look, { fontSize: fontSize ?? 14, lineHeight: lineHeight ?? (fontSize ?? 14) * 1.45 }] };
  return (
    <View style={[styles.row, { paddingLeft: Math.max(0, marker ? depth - 1 : depth) * INDENT }]}>
      {marker && (
        <Text {...text} style={[text.style, styles.marker]}>
          {marker}
        </Text>
      )}
      <Text {...text} style={[text.style, styles.words]}>
        <Pieces pieces={pieces} face={look.fontFamily} onLinkPress={onLinkPress} />
      </Text>
    </View>
  );
}

/** As large as it is, but no wider than its place. One that can't be had takes no room. */
function Figure({ address, description, link, onLinkPress }: HtmlPicture & { onLinkPress: OpenLink }) {
  const size = usePictureSize(address);
  if (!size) return null;
  const picture = <Picture address={address} style={[styles.picture, { aspectRatio: size.aspectRatio }]} />;
  const place = { 'aria-label': description, style: { maxWidth: size.width } };
  return link ? (
    <Touchable {...place} role="link" onPress={() => onLinkPress(link)}>
      {picture}
    </Touchable>
  ) : (
    <View {...place} role="img" accessible={Boolean(description)}>
      {picture}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  row: { flexDirection: 'row' },
  marker: { minWidth: INDENT, paddingRight: 4 },
  // A browser breaks a long address only in a text that may be narrower than it.
  words: { flex: 1, minWidth: 0 },
  italic: { fontStyle: 'italic' },
  picture: { width: '100%', backgroundColor: 'transparent' },
});
