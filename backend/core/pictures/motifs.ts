// The things that the pictures of campaigns show. Each is drawn around its own middle, about 300 wide and high. Their
// paints are those of `paints`.

const INK = '#0f2d6b';

/**
 * Runs from the upper left corner down and a little to the right. Its measures are fractions of
 * the shape that it fills, so a small button and a large wall both show the whole way from one
 * colour to the other.
 */
const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2=".4" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/**
 * The drawings name these by id, as in url(#fire), so they have to stand in the same SVG as the
 * motif that uses them, and a renamed id has to change in every drawing. The region of the filter
 * is widened by half the shape on each side, because a blur is cut off at its edge.
 */
export const paints = [
  gradient('white', '#ffffff', '#d5e0f2'),
  gradient('deep', '#2459bd', INK),
  gradient('fire', '#ffa45c', '#f2500f'),
  gradient('sky', '#a9d0ff', '#3d7fe6'),
  gradient('gold', '#ffe08a', '#ffab2e'),
  '<filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="9"/></filter>',
].join('');

/**
 * The drawing is scaled around its own middle first and moved afterwards, so x and y are not
 * scaled themselves. With at(-78, 30, 0.78, ...) a point at 100, 0 lands at 0, 30.
 */
const at = (x: number, y: number, scale: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

/**
 * Takes the full width, of which the ellipse needs half: 230 gives a radius of 115. It has no cx
 * and so lies in the middle. It has to come first in a drawing, since SVG paints later shapes over
 * earlier ones.
 */
const shadow = (width: number, y: number) =>
  `<ellipse cy="${y}" rx="${width / 2}" ry="13" fill="${INK}" opacity=".35" filter="url(#soft)"/>`;

/**
 * Here x and y are the upper left corner, unlike the middle that at and shadow go by. A box in the
 * centre therefore starts at minus half its width, as -140 with a width of 280.
 */
const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

/** Waves that leave a point upwards, in the colour that stands out from the ground. */
const waves = (y: number) =>
  [34, 62, 90]
    .map((radius, index) => {
      // The ends of the arc, as shares of its radius. The squares of 0.77 and 0.64 add up to about
      // 1, so both ends lie on the circle around the point, and the arc spans some 100 degrees.
      // The radius 62 gives about 48 to each side and 40 up.
      const [x, height] = [radius * 0.77, radius * 0.64];
      // The outer waves fade, from 1 over 0.75 to 0.5. The stroke takes its colour from the
      // surroundings, so whoever places the waves decides it by setting color; the 5G phone sets
      // white on its orange screen.
      return `<path d="M${-x} ${y - height}A${radius} ${radius} 0 0 1 ${x} ${y - height}" fill="none" stroke="currentColor" stroke-width="13" stroke-linecap="round" opacity="${1 - index * 0.25}"/>`;
    })
    .join('');

/**
 * The waves start just above the upper edge of the body. The outermost one peaks at -22 - 90 =
 * -112, as far above the middle as the body reaches below it, which keeps the whole drawing
 * centred.
 */
const accessPoint = `${shadow(130, 112)}${box(-48, -18, 96, 130, 34, 'url(#white)')}
  <ellipse cy="4" rx="34" ry="11" fill="#c3d1e8"/><circle cy="74" r="7" fill="#ff6624"/>${waves(-22)}`;

/**
 * The foot comes before the screen, which covers the top of its neck. The three tiles start at
 * -126, -39 and 48; with a width of 78 the last one ends at 126, so the row is centred with gaps
 * of 9.
 */
const television = `${shadow(230, 122)}${box(-26, 84, 52, 32, 4, '#c3d1e8')}${box(-70, 108, 140, 12, 6, 'url(#white)')}
  ${box(-150, -96, 300, 186, 16, INK)}${box(-140, -86, 280, 166, 9, 'url(#sky)')}
  ${['fire', 'gold', 'deep'].map((fill, index) => box(-126 + index * 87, 14, 78, 52, 7, `url(#${fill})`)).join('')}
  <circle cy="-36" r="31" fill="#fff"/><path d="M-9 -53L19 -36L-9 -19Z" fill="#ff6624"/>`;

/**
 * The content of the screen is drawn last and around the middle of the phone. It has to keep
 * within 59 to each side and 133 up and down, because nothing clips it. An empty text leaves a
 * plain orange screen.
 */
const phone = (screen: string) => `${shadow(120, 146)}${box(-68, -142, 136, 284, 26, INK)}
  ${box(-59, -133, 118, 266, 18, 'url(#fire)')}${box(-20, -126, 40, 10, 5, INK)}${screen}`;

/**
 * The roof is one thick line without a fill, not a surface, so its height and its pitch hang on
 * the three points of the path. The door ends at 118, at the foot of the wall; both have to move
 * together.
 */
const house = `${shadow(230, 122)}${box(-92, -20, 184, 138, 10, 'url(#white)')}
  <path d="M-122 -10L0 -118L122 -10" fill="none" stroke="url(#fire)" stroke-width="28" stroke-linecap="round" stroke-linejoin="round"/>
  ${box(-62, 14, 44, 44, 6, 'url(#gold)')}${box(14, 14, 52, 104, 6, 'url(#deep)')}<circle cx="54" cy="70" r="5" fill="#ffab2e"/>`;

/**
 * The remote control is drawn upright and then turned by 18 degrees as a group, around a point
 * close to its own middle. Its keys can so be placed in straight pairs, at 69 and 91, and still
 * follow the tilt.
 */
const setTopBox = `${shadow(260, 92)}${box(-130, 18, 260, 68, 20, 'url(#deep)')}${box(-130, 18, 260, 22, 11, '#4b7fe0')}
  <circle cx="-96" cy="62" r="7" fill="#ff6624"/><text x="96" y="70" font-size="25" text-anchor="end" fill="#fff">4K</text>
  <g transform="rotate(18 78 -40)">${box(52, -126, 56, 156, 22, 'url(#white)')}<circle cx="80" cy="-92" r="15" fill="url(#fire)"/>
  ${[-56, -34, -12].map((y) => `<circle cx="69" cy="${y}" r="6" fill="#9fb4d8"/><circle cx="91" cy="${y}" r="6" fill="#9fb4d8"/>`).join('')}</g>`;

/**
 * The band runs from the top of the lid at -52 to the foot of the box at 118, so it has to follow
 * them both. The bow is a single path of two loops that each start and end at 0, -54, in the
 * middle of the lid.
 */
const gift = `${shadow(210, 122)}${box(-92, -18, 184, 136, 10, 'url(#white)')}${box(-108, -52, 216, 46, 10, 'url(#white)')}
  ${box(-18, -52, 36, 170, 0, 'url(#fire)')}
  <path d="M0 -54C-20 -120 -96 -112 -78 -72C-70 -54 -30 -52 0 -54C20 -120 96 -112 78 -72C70 -54 30 -52 0 -54Z" fill="none" stroke="url(#fire)" stroke-width="17" stroke-linejoin="round"/>`;

/**
 * Just the data of a path, without an element, so that each user picks its own paint and size. Its
 * points reach about 22 from the middle: the medal scales it by 2.9 to some 64, well within the
 * blue disc of radius 94.
 */
const star = 'M0 -22L6.500 -7L22 -6L10 5L14 21L0 12L-14 21L-10 5L-22 -6L-6.500 -7Z';

/**
 * Each row holds x, y, the id of a paint and an angle. A piece is drawn around the origin, turned
 * there and then moved, so the angle does not shift its place. The places are fixed, which gives
 * the same picture every time, and they leave the middle free for the motif.
 */
const confetti = [
  [-140, -84, 'gold', 20],
  [132, -104, 'sky', 60],
  [-118, 40, 'sky', 80],
  [146, 10, 'gold', 10],
  [-56, -132, 'white', 45],
  [62, -142, 'fire', 30],
  [-152, -20, 'fire', 70],
  [138, 74, 'white', 50],
]
  .map(
    ([x, y, fill, turn]) =>
      `<rect x="-8" y="-5" width="17" height="10" rx="2" fill="url(#${fill})" transform="translate(${x} ${y}) rotate(${turn})"/>`,
  )
  .join('');

/**
 * The two parameters differ in kind: the shirt is the id of a paint, such as fire, the skin a
 * colour such as #ffd3b0. The head comes second and covers the top of the shoulders.
 */
const person = (shirt: string, skin: string) =>
  `<path d="M-62 112C-62 40 62 40 62 112Z" fill="url(#${shirt})"/><circle cy="-4" r="39" fill="${skin}"/>`;

/**
 * Stands on the ground at 116 whatever its height. The crown is shifted by half the height and 22
 * more, so its lower edge stays 22 above the ground and hides the top of the trunk, which is 30
 * high. A height of 120 gives a crown from -142 to -22, about 82 wide.
 */
const tree = (x: number, height: number) =>
  `<g transform="translate(${x} 116)">${box(-5, -30, 10, 34, 3, '#c3d1e8')}<ellipse cy="${-height / 2 - 22}" rx="${height * 0.34}" ry="${height / 2}" fill="url(#sky)"/></g>`;

/**
 * The flat base lies 20 units below the given point before scaling. At -84 with a scale of 0.8 it
 * comes to -68. The cloud lets a fifth of the ground show through.
 */
const cloud = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    '<path d="M-60 20A24 24 0 0 1 -46 -24A38 38 0 0 1 24 -34A30 30 0 0 1 62 20Z" fill="#fff" opacity=".8"/>',
  );

/**
 * The sheet reaches from -104 to 80 and so sits left of the middle. That makes room for the round
 * badge that the bill and the terms lay over its lower right corner, which reaches to 132. The
 * written lines are 36 apart.
 */
const paper = `${shadow(200, 132)}${box(-104, -128, 184, 256, 14, 'url(#white)')}
  ${[96, 128, 70, 110].map((width, line) => box(-80, -92 + line * 36, width, 13, 6, '#9fb4d8')).join('')}`;

/**
 * Fragments of SVG by name, joined once at load; each needs the paints around it, and some a color
 * for their waves or steam. What is joined later lies on top, so the home puts its clouds and
 * trees behind the house. The awning of the shop has six stripes of 44, from -132 to 132; the
 * remainder of -3 by 2 is -1, which counts as true, so odd stripes are white on both sides. In the
 * report each bar starts at 92 minus its height, so all of them stand on one line.
 */
export const motifs = {
  mesh: at(-78, 30, 0.78, accessPoint) + at(76, -6, 1.06, accessPoint),
  accessPoint: at(0, -4, 1.1, accessPoint),
  television,
  setTopBox,
  freeBox: at(0, 6, 1, setTopBox) + at(-78, -58, 2.2, `<path d="${star}" fill="url(#gold)"/>`),
  phone: phone(
    `<text y="6" font-size="56" text-anchor="middle" fill="#fff">5G</text>${at(0, -34, 0.5, `<g color="#fff">${waves(0)}</g>`)}${box(-34, 84, 68, 16, 8, '#fff')}`,
  ),
  phones:
    at(-52, 8, 0.84, `<g transform="rotate(-10)">${phone('')}</g>`) +
    at(
      48,
      0,
      0.96,
      `<g transform="rotate(7)">${phone(`<circle cy="-10" r="34" fill="url(#gold)"/>${box(-38, 50, 76, 12, 6, '#fff')}${box(-38, 72, 50, 12, 6, '#fff')}`)}</g>`,
    ),
  house,
  smartHouse: at(0, 24, 0.92, house) + at(0, -80, 0.62, waves(0)),
  /** A home with all that surrounds it. */
  home:
    cloud(-168, -84, 0.8) +
    cloud(176, -112, 0.6) +
    tree(-168, 120) +
    tree(-126, 78) +
    tree(160, 104) +
    at(0, 24, 0.92, house) +
    at(0, -80, 0.62, waves(0)),
  bundle:
    at(-44, 14, 0.88, house) +
    at(98, 24, 0.66, phone(`<text y="14" font-size="52" text-anchor="middle" fill="#fff">5G</text>`)),
  tablet: `${at(-16, 0, 0.86, television)}${at(104, 50, 0.5, phone(`<circle r="30" fill="url(#gold)"/>`))}`,
  cup: `${shadow(130, 132)}<path d="M-68 -68H68L50 130H-50Z" fill="url(#white)"/>${box(-80, -94, 160, 32, 12, 'url(#deep)')}${box(-62, -112, 124, 26, 10, 'url(#deep)')}
    <path d="M-63 -14H63L56 66H-56Z" fill="url(#fire)"/><path d="M0 48C-40 22 -26 -4 0 14C26 -4 40 22 0 48Z" fill="#fff"/>
    <path d="M-22 -126q-14 -16 0 -30M20 -126q-14 -16 0 -30" fill="none" stroke="currentColor" stroke-width="8" stroke-linecap="round" opacity=".7"/>`,
  shuttle: `<g transform="rotate(38)"><path d="M-34 44L-92 -112Q0 -150 92 -112L34 44Z" fill="url(#white)"/>
    ${[-60, -30, 0, 30, 60].map((x) => `<path d="M${x * 0.42} 44L${x * 1.25} -124" stroke="#9fb4d8" stroke-width="5"/>`).join('')}
    <path d="M-62 -26Q0 -48 62 -26M-48 10Q0 -8 48 10" fill="none" stroke="#ff6624" stroke-width="7"/>
    <path d="M-38 42H38V60A38 44 0 0 1 -38 60Z" fill="url(#fire)"/></g>
    <path d="M-150 -64H-92M-162 -24H-112M-146 16H-106" stroke="#fff" stroke-width="9" stroke-linecap="round" opacity=".55"/>`,
  gauge: `<path d="M-118 66A134 134 0 1 1 118 66" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="34" stroke-linecap="round"/>
    <path d="M-118 66A134 134 0 1 1 126 -45" fill="none" stroke="url(#gold)" stroke-width="34" stroke-linecap="round"/>
    <path d="M-12 -8L96 -62L8 14Z" fill="#fff"/><circle r="22" fill="#fff"/><circle r="9" fill="#ff6624"/>
    <text y="92" font-size="46" text-anchor="middle" fill="#fff">1 Gbps</text>`,
  friends: `${shadow(250, 116)}${at(66, 6, 1, person('deep', '#c58a63'))}${at(-56, 4, 1.08, person('fire', '#ffd3b0'))}
    ${at(6, -92, 1, '<path d="M0 34C-62 -6 -34 -46 0 -18C34 -46 62 -6 0 34Z" fill="url(#gold)"/>')}`,
  shop: `${shadow(260, 122)}${box(-118, -30, 236, 148, 8, 'url(#white)')}${box(-94, 24, 96, 62, 6, 'url(#sky)')}${box(28, 24, 60, 94, 6, 'url(#deep)')}
    ${[-3, -2, -1, 0, 1, 2]
      .map(
        (stripe) =>
          `<path d="M${stripe * 44} -92H${stripe * 44 + 44}V-22A22 22 0 0 1 ${stripe * 44} -22Z" fill="${stripe % 2 ? '#fff' : 'url(#fire)'}"/>`,
      )
      .join('')}`,
  gift: gift + confetti,
  gem: `${shadow(150, 132)}<path d="M-78 -96H78L132 -26L0 124L-132 -26Z" fill="url(#white)"/>
    <path d="M-46 -26H46L0 124ZM-78 -96L-46 -26H-132ZM78 -96L46 -26H132Z" fill="url(#sky)"/><path d="M0 -96L46 -26H-46Z" fill="#fff"/>`,
  medal: at(
    0,
    0,
    1,
    `<circle r="118" fill="url(#white)"/><circle r="94" fill="url(#deep)"/>${at(0, 0, 2.9, `<path d="${star}" fill="url(#gold)"/>`)}`,
  ),
  heart: `${shadow(150, 126)}${at(0, 10, 3.1, '<path d="M0 34C-82 -14 -34 -56 0 -22C34 -56 82 -14 0 34Z" fill="url(#fire)"/>')}${confetti}`,
  trees: cloud(-120, -96, 0.8) + cloud(136, -120, 0.6) + tree(-96, 130) + tree(104, 150) + tree(0, 210),
  bag: `${shadow(200, 130)}<path d="M-44 -50V-80A44 44 0 0 1 44 -80V-50" fill="none" stroke="url(#gold)" stroke-width="14"/>
    <path d="M-88 -62H88L104 128H-104Z" fill="url(#white)"/>${at(0, 36, 2.3, `<path d="${star}" fill="url(#fire)"/>`)}`,
  bill: `${paper}
    <circle cx="70" cy="70" r="62" fill="url(#gold)"/><text x="70" y="86" font-size="46" text-anchor="middle" fill="${INK}">RM</text>`,
  popcorn: `${shadow(170, 134)}${[
    [-58, -62],
    [-22, -84],
    [20, -88],
    [58, -62],
    [0, -54],
    [-36, -46],
    [38, -46],
    [92, -118],
    [-96, -104],
  ]
    .map(
      ([x, y]) =>
        `<circle cx="${x}" cy="${y}" r="27" fill="url(#gold)"/><circle cx="${(x ?? 0) - 6}" cy="${(y ?? 0) - 8}" r="14" fill="#fff3c9"/>`,
    )
    .join('')}<path d="M-90 -46H90L64 132H-64Z" fill="url(#white)"/>
    ${[-1, 0, 1].map((stripe) => `<path d="M${stripe * 60 - 15} -46H${stripe * 60 + 15}L${stripe * 43 + 11} 132H${stripe * 43 - 11}Z" fill="url(#fire)"/>`).join('')}`,
  gamepad: `${shadow(250, 112)}<path d="M-78 -70H78C128 -70 140 -10 146 44C152 104 98 112 72 66L60 44H-60L-72 66C-98 112 -152 104 -146 44C-140 -10 -128 -70 -78 -70Z" fill="url(#white)"/>
    ${box(-108, -24, 64, 22, 6, 'url(#deep)')}${box(-87, -45, 22, 64, 6, 'url(#deep)')}
    <circle cx="94" cy="-28" r="15" fill="url(#fire)"/><circle cx="62" cy="0" r="15" fill="url(#gold)"/>`,
  globe: `${shadow(170, 136)}<circle r="118" fill="url(#sky)"/>
    <g fill="none" stroke="#fff" stroke-width="7" opacity=".8"><ellipse rx="52" ry="115"/><path d="M-108 -42H108M-108 42H108"/></g>
    <path d="M74 -14C22 -72 34 -126 74 -126C114 -126 126 -72 74 -14Z" fill="url(#fire)"/><circle cx="74" cy="-88" r="15" fill="#fff"/>`,
  terms: `${paper}<circle cx="70" cy="70" r="62" fill="url(#fire)"/>
    <path d="M42 70L62 92L100 50" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"/>`,
  accountNumber: `${shadow(260, 132)}${box(-140, -128, 280, 256, 14, 'url(#white)')}${box(-116, -104, 70, 16, 8, 'url(#fire)')}
    <rect x="-8" y="-110" width="130" height="54" rx="8" fill="#fff" stroke="#ff6624" stroke-width="4"/>
    <g text-anchor="middle" fill="${INK}"><text x="57" y="-90" font-size="12">Account No.</text><text x="57" y="-68" font-size="19">1000123456</text></g>
    ${[232, 150, 200, 120].map((width, line) => box(-116, -24 + line * 34, width, 13, 6, '#9fb4d8')).join('')}`,
  chat: `<path d="M40 70L112 124L96 60Z" fill="#f2500f"/>${box(-40, -30, 184, 118, 30, 'url(#fire)')}
    <path d="M-100 0L-116 62L-44 8Z" fill="#d5e0f2"/>${box(-144, -112, 204, 130, 30, 'url(#white)')}
    ${[-88, -42, 4].map((x) => `<circle cx="${x}" cy="-47" r="14" fill="url(#deep)"/>`).join('')}`,
  report: `${shadow(240, 122)}${box(-120, -110, 240, 228, 18, 'url(#white)')}
    ${[52, 88, 70, 128].map((height, index) => box(-92 + index * 49, 92 - height, 36, height, 7, index === 3 ? 'url(#fire)' : 'url(#sky)')).join('')}
    ${box(-92, -86, 96, 13, 6, '#9fb4d8')}${at(92, -92, 1.9, `<path d="${star}" fill="url(#gold)"/>`)}`,
};
