/*
 * Guards the legibility of text in two places: the scheme colours on pages and cards, and the
 * labels on the tags and bands of activities. Both rest on the shared contrast helpers, with 4.5
 * to 1 as the least for scheme texts and tags.
 */
import { tagColors } from '@/config/activity';
import { type ColorKey, colors, inks, type Scheme } from '@/config/look/colors';
import { contrast, readableOn } from '@/utils/contrast';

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

test('texts on the tags and bands of activities can be read', () => {
  const pale = tagColors.map(([, tag]) => tag).filter(({ fill }) => fill.startsWith('#'));
  // The two expected values also fix how many tags have a hex fill, so adding one fails here until
  // the list grows.
  expect(pale.map(({ fill, color }) => contrast(fill, color) >= 4.5)).toEqual([true, true]);
  // White is the preferred ink. By the WCAG formula it reaches about 3.4 to 1 on the red and
  // stays, but only 1.4 on the yellow and 1.9 on the grey, where black takes over.
  const [yellow, grey, red] = ['#FED550', '#BBBBBB', '#FC4759'].map((band) => readableOn(band, '#ffffff'));
  expect([yellow, grey, red]).toEqual(['#000000', '#000000', '#ffffff']);
});
