/**
 * Returns an SVG image with the name in white on orange.
 */
export const draw = (name: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 480"><rect width="720" height="480" fill="#ff6624"/><text x="60" y="240" font-size="60" fill="#fff">${name}</text></svg>`;
