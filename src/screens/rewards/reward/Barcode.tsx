import JsBarcode from 'jsbarcode';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Text } from '@/components/base/Text';

/** The library's names of the platform's symbologies. Every other one is drawn as Code 128. */
const formats = new Map<unknown, string>([
  ['Code 39', 'CODE39'],
  ['UPC', 'UPC'],
  ['EAN', 'EAN13'],
]);

/** A one for every dark stripe; nothing for a code that the symbology can't hold, such as letters in an EAN. */
function stripesOf(code: string, symbology: unknown): string {
  const drawn: { encodings?: { data: string }[] } = {};
  try {
    JsBarcode(drawn, code, { format: formats.get(symbology) ?? 'CODE128', flat: true });
  } catch {
    return '';
  }
  return (drawn.encodings ?? []).map(({ data }) => data).join('');
}

/** Black on white in both schemes, and with a margin: a scanner needs that. */
export function Barcode({ code, symbology }: { code: string; symbology?: string }) {
  const stripes = stripesOf(code, symbology);
  if (!stripes) return null;
  const bars = [...stripes.matchAll(/1+/g)].map(({ index, 0: { length } }) => `M${index} 0h${length}v1h-${length}z`);
  return (
    <View role="img" aria-label="Barcode" accessible style={styles.paper}>
      <View style={{ width: Math.min(stripes.length, 300), maxWidth: '100%' }}>
        <Svg width="100%" height={70} viewBox={`0 0 ${stripes.length} 1`} preserveAspectRatio="none">
          <Path d={bars.join('')} fill="black" />
        </Svg>
      </View>
      <Text type={{ textSize: 'SmallDescription', textColor: 'black' }}>{code}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  paper: {
    maxWidth: '100%',
    alignItems: 'center',
    gap: 4,
    padding: 12,
    paddingBottom: 8,
    borderRadius: 8,
    backgroundColor: 'white',
  },
});
