import type { BroadbandUsage } from '@/services/api/internetUsageApi';

type Months = BroadbandUsage['timelineUsage'];
type Point = readonly [x: number, y: number];

/** A soft line through all points, which never swings beyond them. */
const curve = (points: Point[]) =>
  points
    .slice(1)
    .map(([x, y], index) => {
      const [fromX, fromY] = points[index] as Point;
      const middle = (fromX + x) / 2;
      return `C${middle} ${fromY} ${middle} ${y} ${x} ${y}`;
    })
    .join('');

const start = ([x, y]: Point) => `${x} ${y}`;

const between = (upper: Point[], lower: Point[]) => {
  const back = lower.toReversed();
  const [first] = upper;
  const [turn] = back;
  // A new customer has no months yet.
  return first && turn ? `M${start(first)}${curve(upper)}L${start(turn)}${curve(back)}Z` : '';
};

/** A path with anything but numbers in it ends the app on Android. */
const volume = (told: unknown) => Number(told) || 0;
const total = ({ download, upload }: Months[number]) => volume(download) + volume(upload);

/** The outlines of two areas, one upon the other: uploads at the foot, downloads on top of them. */
export function usageAreas(months: Months, { width, height }: { width: number; height: number }) {
  const highest = Math.max(1, ...months.map(total));
  const column = width / months.length;
  const line = (volumeOf: (month: Months[number]) => number): Point[] =>
    months.map((month, index) => [column * (index + 0.5), height * (1 - volumeOf(month) / highest)]);

  const top = line(total);
  const middle = line(({ upload }) => volume(upload));
  const foot = line(() => 0);
  return { downloads: between(top, middle), uploads: between(middle, foot), tops: top.map(([, y]) => y) };
}
