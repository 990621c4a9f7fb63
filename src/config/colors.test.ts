/*
 * Checks that the app's text colours stand out enough from the grounds they are drawn on, in the
 * light and the dark scheme. It turns each colour into a luminance, compares these in pairs and
 * collects the names of the pairs that fall below 4.5 to 1.
 */
import { type ColorKey, colors, inks, type Scheme } from '@/config/colors';

/**
 * Takes only the form '#RRGGBB', as the slices at 1, 3 and 5 skip the '#'. '#808080' gives 128 /
 * 255 = 0.502 for each part, hence about 0.216.
 */
function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(color.slice(at, at + 2), 16) / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: string, other: string): number {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const grounds: ColorKey[] = ['backgroundColor1', 'backgroundColor2', 'cardColor', 'homeCardColor'];
const texts: ColorKey[] = [
  'color1',
  'color5',
  'textInputTextColor',
  'placeholderTextColor',
  'tabBarInactiveTextColor',
  'activeStatusText',
  'alertStatusText',
  'inActiveStatusText',
  'orangeColor',
];

test.each<Scheme>(['light', 'dark'])('texts of the %s scheme can be read on its pages and cards', (scheme) => {
  const table = colors[scheme];
  const shown = { ...inks[scheme], ...Object.fromEntries(texts.map((key) => [key, table[key]])) };
  const faint = Object.entries(shown).flatMap(([name, color]) =>
    grounds.filter((ground) => contrast(color, table[ground]) < 4.5).map((ground) => `${name} on ${ground}`),
  );
  expect(faint).toEqual([]);
});
