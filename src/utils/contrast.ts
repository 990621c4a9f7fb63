// Colours are written as "#RRGGBB".

function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(color.slice(at, at + 2), 16) / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** From 1 for the same colour to 21 for black and white. */
export function contrast(one: string, other: string): number {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const LEAST_CONTRAST = 3;

/** The colour of a text on a bright ground: the wanted one, or black where that would be lost in it. */
export const readableOn = (ground: string, wanted: string) =>
  contrast(ground, wanted) < LEAST_CONTRAST ? '#000000' : wanted;
