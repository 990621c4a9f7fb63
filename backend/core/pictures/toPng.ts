import { Resvg } from '@resvg/resvg-js';

const fontFiles = [
  require.resolve('@expo-google-fonts/hanken-grotesk/800ExtraBold/HankenGrotesk_800ExtraBold.ttf'),
  require.resolve('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
];

/** A drawing as a picture that phones can show: they draw no SVG files. */
export const toPng = (svg: string): Buffer =>
  new Resvg(svg, { font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Hanken Grotesk' } }).render().asPng();
