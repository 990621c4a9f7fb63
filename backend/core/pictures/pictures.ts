/*
 * Turns short descriptions of pictures into SVG markup and, through toPng, into PNG bytes. A table
 * gives each picture's name a format, a ground, a motif and its words; `draw` looks up the
 * measures and colours for these and writes the markup. Callers reach it by a name from the table,
 * by three loose parts, or by a look that stays SVG for a page. The first two ways share one store
 * of finished PNGs, keyed by the content of the description, so equal descriptions cost one
 * drawing. Names and parts that come in as plain strings have to pass the checks here before they
 * are drawn.
 */
import { motifs, paints } from './motifs';
import { toPng } from './toPng';

/** What a picture is drawn on: its colours from one corner to the other, that of its rings, and that of its words. */
const grounds = {
  orange: { colours: ['#ff9147', '#ee4a0b'], rings: '#ffd9b8', ink: '#fff', waves: '#fff' },
  blue: { colours: ['#2f7df0', '#143e8c'], rings: '#8fc1ff', ink: '#fff', waves: '#fff' },
  night: { colours: ['#24489c', '#081c48'], rings: '#5b8cff', ink: '#fff', waves: '#fff' },
  peach: { colours: ['#fff4ec', '#ffc9a3'], rings: '#fff', ink: '#143e8c', waves: '#ff6624' },
  ice: { colours: ['#f1f7ff', '#b3d0fb'], rings: '#fff', ink: '#143e8c', waves: '#ff6624' },
  silver: { colours: ['#f6f7f9', '#b4bcc8'], rings: '#fff', ink: '#143e8c', waves: '#ff6624' },
  gold: { colours: ['#fff0bd', '#eab040'], rings: '#fff', ink: '#143e8c', waves: '#ff6624' },
};

/**
 * Sizes of pictures. Lists cut them to their own shape, so that words and motif keep away from the edges. `room` is what
 * the words have; each line after the first is smaller by `step`. The motif lies by `drop` below the centre, the words
 * by `lift` above it.
 */
const formats = {
  tile: { width: 700, height: 480, left: 108, room: 232, biggest: 76, step: 1, middle: 476, scale: 0.86 },
  banner: { width: 1050, height: 300, left: 124, room: 570, biggest: 72, step: 0.56, middle: 820, scale: 0.82 },
  greeting: { width: 1050, height: 480, left: 96, room: 450, biggest: 84, step: 0.56, middle: 790, scale: 1.05 },
  scene: { width: 1280, height: 574, left: 0, room: 0, biggest: 0, step: 1, middle: 640, scale: 1.3 },
  reward: { width: 1200, height: 500, left: 0, room: 0, biggest: 0, step: 1, middle: 600, scale: 1.1 },
  tier: { width: 900, height: 400, left: 0, room: 0, biggest: 0, step: 1, middle: 760, scale: 0.7 },
  story: { width: 780, height: 1560, left: 0, room: 0, biggest: 0, step: 1, middle: 390, scale: 1.3, drop: 290 },
  device: { width: 640, height: 640, left: 0, room: 0, biggest: 0, step: 1, middle: 320, scale: 1.5 },
  guide: {
    width: 780,
    height: 1000,
    left: 70,
    room: 640,
    biggest: 56,
    step: 0.6,
    middle: 390,
    scale: 2.2,
    drop: 110,
    lift: 370,
  },
};

/**
 * The whole input of a drawing. It holds nothing but strings, so its JSON can serve as its key in
 * the store. The three names are tied to the tables, so a new row there is at once allowed here.
 */
export interface Picture {
  format: keyof typeof formats;
  ground: keyof typeof grounds;
  motif: keyof typeof motifs;
  /**
   * One entry for each line, from the top down. Formats whose `room` and `biggest` are 0 have no
   * place for words, so their pictures leave this empty.
   */
  words: string[];
}

/** What a picture without words shows. */
export type Look = `${Picture['ground']}-${Picture['motif']}`;

/**
 * Takes the format first and the rest later, so that one maker can serve many rows. Without words
 * the rest parameter gives an empty list, not undefined, and `draw` can map over it.
 */
const make =
  (format: Picture['format']) =>
  (ground: Picture['ground'], motif: Picture['motif'], ...words: string[]): Picture => ({
    format,
    ground,
    motif,
    words,
  });

const [tile, banner, greeting, device] = [make('tile'), make('banner'), make('greeting'), make('device')];

/**
 * The keys are also the file names in `pictureOf`: `mesh` lies at `/campaigns/mesh.png`, so
 * renaming a key moves its address. `satisfies` checks every row but keeps the exact keys, which
 * `PictureName` is made of; a plain `Record<string, Picture>` annotation would widen them to any
 * string.
 */
const pictures = {
  mesh: tile('orange', 'mesh', 'Every', 'room'),
  'plus-box': tile('ice', 'setTopBox', 'All in', 'one'),
  'smart-device': tile('blue', 'tablet', 'On your', 'bill'),
  'smart-home': tile('peach', 'smartHouse', 'Home', 'knows'),
  packs: tile('night', 'television', '70+', 'channels'),
  bundle: tile('blue', 'bundle', 'RM 30', 'off'),
  'five-g': tile('ice', 'phone', 'Ready', 'for 5G'),
  'free-box': tile('orange', 'freeBox', 'RM 0'),
  phone: tile('ice', 'phones', 'From', 'RM 29'),
  wifi: tile('blue', 'mesh', 'No dead', 'corner'),
  postpaid: tile('orange', 'phone', '100 GB', 'RM 69'),
  coffee: tile('peach', 'cup', 'Free', 'Friday'),
  sports: tile('night', 'shuttle', 'Live', 'in 4K'),
  fibre: tile('orange', 'gauge', 'Twice', 'as fast'),
  refer: tile('ice', 'friends', 'RM 50', 'each'),
  business: tile('blue', 'shop', 'Open', 'online'),
  draw: tile('night', 'gift', 'Win', 'daily'),
  prizes: tile('ice', 'phones', '30', 'phones'),
  air: tile('ice', 'accessPoint', 'Plug', 'and surf'),
  home: tile('peach', 'house', 'From', 'RM 89'),
  moving: tile('ice', 'smartHouse', 'Take it', 'along'),
  gaming: tile('night', 'gamepad', '500+', 'games'),
  abroad: tile('peach', 'globe', 'Far yet', 'near'),
  terms: tile('ice', 'terms', 'Good to', 'know'),
  'banner-refer': banner('peach', 'friends', 'Bring a friend', 'RM 50 for each of you'),
  'banner-business': banner('blue', 'shop', 'Your shop, online', 'Website, payments and fibre'),
  'banner-movies': banner('night', 'popcorn', 'Film night', 'Ten new films every week'),
  'banner-draw': banner('orange', 'gift', 'Spin, scratch, win', 'A prize every day this month'),
  'banner-report': banner('blue', 'report', 'Your half-year', 'See what your points did'),
  'banner-guarantee.jpg': banner('ice', 'house', '24-hour guarantee', 'Claim your RM50 rebate'),
  greeting: greeting('peach', 'home', 'Welcome home', 'Everything in one place'),
  'greeting-business': greeting('ice', 'shop', 'All set', 'Your firm at a glance'),
  'rewards-business': tile('blue', 'gift', 'Coming', 'soon'),
  'device-mesh': device('ice', 'mesh'),
  'device-box': device('ice', 'setTopBox'),
  'device-phone': device('ice', 'phone'),
  'device-phone-night': device('night', 'phone'),
  'device-phone-gold': device('gold', 'phone'),
  'device-phones': device('silver', 'phones'),
  'banner-ultimate': banner('night', 'phones', 'Ultimate Plans', 'Unlimited 5G from RM 99'),
  'banner-value': banner('orange', 'phone', 'Value Plans', '5G from RM 39'),
  'banner-device': banner('ice', 'phones', 'Device Plans', 'A new phone with your plan'),
  'plan-day': make('scene')('orange', 'phone'),
  'plan-night': make('scene')('night', 'phones'),
  'device-router': device('ice', 'accessPoint'),
  'device-tablet': device('ice', 'tablet'),
  'device-television': device('ice', 'television'),
  'device-house': device('peach', 'smartHouse'),
  'more-for-you-liga-exclusive_1280x856.jpg': make('scene')('night', 'shuttle'),
  'pack-family': device('peach', 'friends'),
  'pack-sports': device('blue', 'shuttle'),
  'pack-kids': device('gold', 'gift'),
  'pack-movies': device('night', 'popcorn'),
  'pack-plus': device('orange', 'television'),
  'pack-ultimate': device('night', 'television'),
  'pack-ultimate-plus': device('night', 'medal'),
  'pack-ultimate-max': device('night', 'gem'),
  'pack-staff': device('silver', 'television'),
  'pack-staff-plus': device('silver', 'medal'),
  'pack-staff-max': device('silver', 'gem'),
  // By the names of their files at the content sites.
  'productscreen-zpb': device('ice', 'setTopBox'),
  'banner-spin-playnow': banner('orange', 'gift', 'Spin the wheel', 'Play now and win'),
  'how to find zelvo account number_updated': make('guide')(
    'ice',
    'accountNumber',
    'Your account number',
    'It is at the top of your bill',
  ),
  'Zelvo TV -Vertical': device('orange', 'television'),
  'device-home': device('orange', 'home'),
} satisfies Record<string, Picture>;

export type PictureName = keyof typeof pictures;

/** The width of a letter of this font, as a share of its height, rounded up. */
const LETTER = 0.58;

function draw({ format, ground, motif, words }: Picture): string {
  // The zeros come first so that a format with its own `drop` or `lift` overrides them; spread the
  // other way round, `story` would lose its 290.
  const { width, height, left, room, biggest, step, middle, scale, drop, lift } = {
    drop: 0,
    lift: 0,
    ...formats[format],
  };
  const { colours, rings, ink, waves } = grounds[ground];
  const shares = words.map((_, line) => (line === 0 ? 1 : step));
  // The largest size at which every line still fits into `room`, capped by `biggest`. For
  // `greeting`, 'Welcome home' allows 450 / (12 × 0.58) ≈ 64.7, but the 23 letters of the second
  // line allow only 450 / (23 × 0.56 × 0.58) ≈ 60.2, so that is the size for both. Without words
  // only `biggest` is left.
  const size = Math.min(biggest, ...words.map((word, line) => room / (word.length * (shares[line] ?? 1) * LETTER)));
  // How far each baseline lies below the one before. A smaller line gets back 0.36 of what it
  // lacks, so it doesn't stick to the line above: with a step of 0.56 it moves down by 0.7184 of
  // the size, not 0.56.
  const lines = shares.map((share) => size * (share + (1 - share) * 0.36));
  // Centres the lines, then raises them a little. For `mesh`, with two lines of 76, this is (480 -
  // 152) / 2 - 11.4 = 152.6. The first `dy` is added to it, so the first baseline is at 228.6 and
  // the second at 304.6.
  const top = (height - lines.reduce((sum, line) => sum + line, 0)) / 2 - size * 0.15 - lift;

  // The root has a viewBox but no width or height, which lets an inlined picture take the size of
  // its place. Rings and motif share one group, so they move and scale together, and the rings
  // come first to lie beneath. Words go in as they are and must already be valid XML text.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
    <defs>
      <linearGradient id="ground" x2="1" y2="1">
        <stop stop-color="${colours[0]}"/><stop offset="1" stop-color="${colours[1]}"/>
      </linearGradient>
      ${paints}
    </defs>
    <rect width="${width}" height="${height}" fill="url(#ground)"/>
    <g transform="translate(${middle} ${height / 2 + drop}) scale(${scale})" color="${waves}">
      ${[170, 255, 350, 455].map((radius) => `<circle r="${radius}" fill="${rings}" opacity=".12"/>`).join('')}
      ${motifs[motif]}
    </g>
    <text y="${top}" fill="${ink}" font-weight="800" letter-spacing="-.012em">
      ${words
        .map(
          (word, line) =>
            `<tspan x="${left}" dy="${lines[line]}" font-size="${size * (shares[line] ?? 1)}">${word}</tspan>`,
        )
        .join('')}
    </text>
  </svg>`;
}

/**
 * Looks at own keys only: with `in`, inherited names such as `toString` would pass as pictures. A
 * string has to pass here before it may go to `drawPicture`.
 */
export const isPicture = (name: string): name is PictureName => Object.hasOwn(pictures, name);

/**
 * Kept as long as the process runs and never emptied. It can't grow without end, since only rows
 * of the table and combinations of known parts get in. Callers receive the stored Buffer itself
 * and must not write to it.
 */
const drawn = new Map<string, Buffer>();

/** Nothing else is answered while a picture is drawn, and so each is drawn once. */
function pngOf(picture: Picture): Buffer {
  // The order of properties counts in this text. `make` and `drawParts` both write format, ground,
  // motif, words, so the parts `device`, `ice`, `phone` find the PNG of `device-phone`.
  const key = JSON.stringify(picture);
  // When drawing throws, nothing has been stored yet, and the next call tries again.
  const png = drawn.get(key) ?? toPng(draw(picture));
  drawn.set(key, png);
  return png;
}

export const drawPicture = (name: PictureName) => pngOf(pictures[name]);

/** For the back end's own pages: it fills its place, whatever shape that has. */
export function inlinePicture(look: Look): string {
  // 'night-phone' becomes `night` and `phone`. Only the first two pieces are used, so no ground or
  // motif may have a hyphen in its name.
  const [ground, motif] = look.split('-') as [Picture['ground'], Picture['motif']];
  // A string pattern replaces just the first match, which is the root tag. `slice` scales the
  // scene until it covers its place and cuts off what hangs over, evenly on both sides. The result
  // skips the store, as that holds only PNGs.
  return draw({ format: 'scene', ground, motif, words: [] }).replace(
    '<svg',
    '<svg class="picture" aria-hidden="true" font-weight="800" preserveAspectRatio="xMidYMid slice"',
  );
}

/** A picture without words, by the names of its parts; nothing when one of them is unknown. */
export function drawParts(format = '', ground = '', motif = ''): Buffer | undefined {
  const isKnown = Object.hasOwn(formats, format) && Object.hasOwn(grounds, ground) && Object.hasOwn(motifs, motif);
  // The cast holds only because all three names were checked just before.
  return isKnown ? pngOf({ format, ground, motif, words: [] } as Picture) : undefined;
}

/** Where a picture lies at the public site. */
export const pictureOf = (name: PictureName) => `/campaigns/${name}.png`;
