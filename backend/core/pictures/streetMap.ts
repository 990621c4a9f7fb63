import { toPng } from './toPng';

// A town without end. Its blocks are the cells of a bent grid, each as wide as a tile of zoom 18, and what stands on
// one follows from its place alone: so tiles fit their neighbours, and every zoom shows the same town.

type Point = [number, number];

const TILE = 256;
const BLOCK_ZOOM = 18;
const TURN = 0.3;
/** In blocks: by this the default place of the settings lies on the Jalan Kenanga of its address. */
const SHIFT: Point = [2, 0.24];

/** How far the grid swings out, and over how many blocks. */
const waves = [
  [0.16, 1.3],
  [1.1, 5.7],
  [7, 41],
  [50, 330],
  [400, 2900],
];

/** From narrow to wide: on every how many lines of the grid, how wide at zoom 18, colour and edge. */
const roads = [
  { every: 1, width: 20, colour: '#fff', edge: '#d9d6cf' },
  { every: 4, width: 28, colour: '#fff', edge: '#cfcbc2' },
  { every: 8, width: 34, colour: '#fdf0bf', edge: '#e6d08c' },
  { every: 32, width: 42, colour: '#fbd49a', edge: '#e3ac5f' },
];

const names = [
  ...['Melati', 'Cempaka', 'Kenanga', 'Mawar', 'Seroja', 'Dahlia', 'Meranti', 'Cengal', 'Jati', 'Nilam', 'Delima'],
  ...['Baiduri', 'Merpati', 'Kenari', 'Helang', 'Pelangi', 'Bayu', 'Mentari', 'Bahagia', 'Sentosa', 'Harmoni'],
];

/** A number from 0 to 1 that is always the same for the same whole numbers. */
function chance(...numbers: number[]): number {
  let mixed = 2166136261;
  for (const number of numbers) {
    mixed = Math.imul(mixed ^ number, 0x85ebca6b);
    mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
    mixed ^= mixed >>> 16;
  }
  return (mixed >>> 0) / 2 ** 32;
}

const swing = (along: number) => waves.reduce((sum, [far, length]) => sum + far * Math.sin(along / length), 0);

const turned = ([x, y]: Point, by: number): Point => [
  x * Math.cos(by) - y * Math.sin(by),
  x * Math.sin(by) + y * Math.cos(by),
];

function toWorld([u, v]: Point): Point {
  const x = u + swing(v);
  const [across, down] = turned([x, v - swing(x)], TURN);
  return [across + SHIFT[0], down + SHIFT[1]];
}

function toGrid([across, down]: Point): Point {
  const [x, y] = turned([across - SHIFT[0], down - SHIFT[1]], -TURN);
  const v = y + swing(x);
  return [x - swing(v), v];
}

const multiples = (step: number, from: number, to: number) =>
  Array.from(
    { length: Math.ceil(to / step) - Math.floor(from / step) + 1 },
    (_, at) => (Math.floor(from / step) + at) * step,
  );

export function drawTile(zoom: number, column: number, row: number): Buffer {
  const blocksPerTile = 2 ** (BLOCK_ZOOM - zoom);
  /** From afar only every so many lines of the grid are drawn. */
  const step = Math.max(1, blocksPerTile / 8);
  const [middleU, middleV] = toGrid([(column + 0.5) * blocksPerTile, (row + 0.5) * blocksPerTile]);
  const reach = blocksPerTile * 1.2 + 0.5;
  const cells = (size: number) =>
    multiples(size, middleU - reach, middleU + reach).flatMap((u) =>
      multiples(size, middleV - reach, middleV + reach).map((v): Point => [u, v]),
    );

  function pixel(point: Point): Point {
    const [x, y] = toWorld(point);
    return [(x / blocksPerTile - column) * TILE, (y / blocksPerTile - row) * TILE];
  }

  /** A line through points of the grid, which bends with it in so many pieces from one to the next. */
  const path = (points: Point[], pieces = 4) =>
    `M${points
      .slice(1)
      .flatMap(([u, v], at) => {
        const [fromU, fromV] = points[at];
        return multiples(1 / pieces, 0, 1).map((share) =>
          pixel([fromU + (u - fromU) * share, fromV + (v - fromV) * share]),
        );
      })
      .map((point) => point.map((part) => part.toFixed(1)))
      .join(' ')}`;

  const box = ([u, v]: Point, width: number, height: number, pieces?: number) =>
    `${path(
      [
        [u, v],
        [u + width, v],
        [u + width, v + height],
        [u, v + height],
        [u, v],
      ],
      pieces,
    )}z`;

  // A park covers a square of blocks; the larger ones are the rarer.
  const parkSizes = [1, 2, 8, 64, 512];
  const isPark = ([u, v]: Point, size: number) =>
    chance(size, Math.floor(u / size), Math.floor(v / size)) < (size > 8 ? 0.1 : 0.045);
  const isGreen = (point: Point) => parkSizes.some((size) => size <= 8 && isPark(point, size));
  const parks = parkSizes
    .filter((size) => size * 2 >= step)
    .reverse()
    .flatMap((size) =>
      cells(size)
        .filter((cell) => isPark(cell, size))
        .map((cell) => `<path d="${box(cell, size, size, 8)}" fill="${size > 8 ? '#e3ebd8' : '#cbe6bb'}"/>`),
    );

  // A river winds along every so many rows of blocks.
  const RIVER_EVERY = 24;
  const riverAt = (u: number, line: number) => line + 2.2 * Math.sin(u / 2.3 + line) + 0.5 * Math.sin(u * 1.1);
  const isAtRiver = ([u, v]: Point) => Math.abs(v - riverAt(u, Math.round(v / RIVER_EVERY) * RIVER_EVERY)) < 0.5;
  const rivers = multiples(Math.max(RIVER_EVERY, step * 6), middleV - reach, middleV + reach).map((line) =>
    path(
      multiples(step / 8, middleU - reach, middleU + reach).map((u) => [u, riverAt(u, line)]),
      1,
    ),
  );

  /** Four rows of houses on a block, or four larger buildings. */
  function buildingsOn([u, v]: Point): string[] {
    const [across, down] = chance(3, u, v) < 0.3 ? [2, 2] : chance(4, u, v) < 0.5 ? [6, 4] : [4, 6];
    return multiples(1, 0, across * down - 1).flatMap((plot) => {
      const [width, height] = [0.8 / across, 0.8 / down];
      const corner: Point = [u + 0.11 + (plot % across) * width, v + 0.11 + Math.floor(plot / across) * height];
      if (chance(5, u, v, plot) < 0.15 || isAtRiver([corner[0] + width / 2, corner[1] + height / 2])) return [];
      const share = (salt: number) => 0.62 + 0.26 * chance(salt, u, v, plot);
      return box(corner, width * share(6), height * share(7), 1);
    });
  }
  const buildings =
    zoom < 16
      ? []
      : cells(1)
          .filter((cell) => !isGreen(cell))
          .flatMap(buildingsOn);

  // From afar the wider roads take the looks of the narrower ones, or the whole map would be highways.
  const rarity = Math.max(1, step / 4);
  const streets = cells(step).flatMap(([u, v]) =>
    [0, 1].flatMap((way) => {
      const line = way ? u : v;
      const kind = roads.findLastIndex(({ every }) => line % (every * rarity) === 0);
      const end: Point = way ? [u, v + step] : [u + step, v];
      const middle: Point = [(u + end[0]) / 2, (v + end[1]) / 2];
      const isInPark = isGreen(middle) && isGreen([middle[0] - 0.1, middle[1] - 0.1]);
      const isLeftOut = line % 4 !== 0 && (chance(8, u, v, way) < 0.2 || isInPark || isAtRiver(middle));
      return isLeftOut ? [] : { start: [u, v] as Point, middle, end, way, line, kind };
    }),
  );
  const widthOf = (width: number) => Math.max(width / 14, width * 0.56 ** (BLOCK_ZOOM - zoom));
  const strokes = (paint: 'edge' | 'colour', more: number) =>
    roads.map((road, kind) => {
      const lines = streets.filter((street) => street.kind === kind).map(({ start, end }) => path([start, end]));
      return `<path d="${lines.join('')}" stroke="${road[paint]}" stroke-width="${widthOf(road.width) + more}"/>`;
    });

  const label = (text: string, [x, y]: Point, degrees: number, size: number) =>
    `<text transform="translate(${x} ${y}) rotate(${degrees})" y="${size / 3}" font-size="${size}">${text}</text>`;
  const nameOf = (...place: number[]) => names[Math.floor(chance(...place) * names.length)];
  const streetNames = streets
    .filter(
      ({ start: [u, v], kind }) =>
        zoom >= 18 || (zoom >= 16 && (u + v) % (zoom === 17 ? 2 : 4) === 0 && zoom + kind >= 17),
    )
    .map(({ start, middle, end, way, line, kind }) => {
      const [[x, y], [toX, toY]] = [pixel(start), pixel(end)];
      const degrees = (Math.atan((toY - y) / (toX - x)) * 180) / Math.PI;
      const name = kind ? `Jalan ${nameOf(way, line)}` : `Lorong ${nameOf(way, line >> 2)} ${line & 3}`;
      return label(name, pixel(middle), degrees, zoom >= 18 ? 12 : 10);
    });
  const quarter = step * 8;
  const quarterNames = (zoom < 16 ? cells(quarter) : []).map(([u, v]) => {
    const at = pixel([u + quarter * (0.3 + 0.4 * chance(9, u, v)), v + quarter * (0.3 + 0.4 * chance(10, u, v))]);
    return label(`${zoom > 12 ? 'TAMAN' : 'BANDAR'} ${nameOf(quarter, u, v).toUpperCase()}`, at, 0, 11);
  });

  return toPng(`<svg xmlns="http://www.w3.org/2000/svg" width="${TILE * 2}" height="${TILE * 2}" viewBox="0 0 ${TILE} ${TILE}">
    <rect width="${TILE}" height="${TILE}" fill="#f1efea"/>
    ${parks.join('')}
    <path d="${buildings.join('')}" fill="#e2ded6" stroke="#d5d0c6" stroke-width=".6"/>
    <g fill="none" stroke-linecap="round" stroke-linejoin="round">
      <path d="${rivers.join('')}" stroke="#aad3f0" stroke-width="${Math.max(2, (0.36 * TILE) / blocksPerTile)}"/>
      ${strokes('edge', zoom > 14 ? 1.6 : 0.8).join('')}
      ${strokes('colour', 0).join('')}
    </g>
    <g font-family="Roboto" text-anchor="middle" fill="#66635d" stroke="#fff" stroke-width="2.5" stroke-linejoin="round" paint-order="stroke">
      ${[...streetNames, ...quarterNames].join('')}
    </g>
  </svg>`);
}
