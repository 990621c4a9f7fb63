import { create } from 'qrcode';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** The dark squares as a path, and how many make a side; nothing for a code that is too long. */
function squaresOf(code: string): { path: string; size: number } | undefined {
  try {
    const { data, size } = create(code).modules;
    const squares = Array.from(data, (isDark, at) => (isDark ? `M${at % size} ${Math.floor(at / size)}h1v1h-1z` : ''));
    return { path: squares.join(''), size };
  } catch {
    return undefined;
  }
}

/** Black on white in both schemes, and with a margin: a scanner needs that. */
export function QrCode({ code }: { code: string }) {
  const squares = squaresOf(code);
  if (!squares) return null;
  return (
    <View role="img" aria-label="QR code" accessible style={styles.paper}>
      <Svg width={150} height={150} viewBox={`0 0 ${squares.size} ${squares.size}`}>
        <Path d={squares.path} fill="black" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ paper: { padding: 12, borderRadius: 8, backgroundColor: 'white' } });
