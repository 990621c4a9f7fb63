// Phones have their own way back, which the navigation follows by itself.

export const recordDepth = (_depth: number): void => undefined;

export const onBrowserBack = (_goBack: () => void, _taker: () => (() => unknown) | undefined) => ({
  remove: () => undefined,
});
