import { toPng } from './toPng';

/** A drop with its tip on the given point of the picture, and a sign in its head. */
const pin = ([width, height]: number[], [x, y]: number[], sign: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 3}" height="${height * 3}" viewBox="0 0 ${width} ${height}">
    <g transform="translate(${x} ${y})">
      <ellipse rx="13" ry="5" opacity=".22"/>
      <path d="M0 0C-6-12-25-27-25-45a25 25 0 0 1 50 0C25-27 6-12 0 0z" fill="#ff6624" stroke="#fff" stroke-width="2.5" stroke-linejoin="round"/>
      <g transform="translate(0 -45)" fill="#143e8c"><circle r="18" fill="#fff"/>${sign}</g>
    </g>
  </svg>`;

const house = '<path d="M0-11 12 0H8.5v9H2.5V2h-5v7h-6V0H-12z"/>';

const van = `<path d="M-12-7H5l4 5 3 1v6h-24z" stroke="#143e8c" stroke-linejoin="round"/><path d="M1-5h3.2l2.6 3.4H1z" fill="#fff"/>
  <g stroke="#fff" stroke-width="1.2"><circle cx="-6" cy="6" r="3.2"/><circle cx="6" cy="6" r="3.2"/></g>`;

const pins = new Map([
  ['ostra-smartmap-marker', pin([110, 140], [50, 110], house)],
  ['Orbel-Technician-Pin', pin([150, 150], [75, 75], van)],
]);

/** The pin for maps that the content site has under this name, if any. */
export function drawPin(name: string): Buffer | undefined {
  const drawing = pins.get(name);
  return drawing ? toPng(drawing) : undefined;
}
