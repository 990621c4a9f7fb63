import { appMetrics } from '@/platform/appMetrics';

/** The width for which the lines of the texts were broken by hand. */
const USUAL_WIDTH = 375;

/** Takes out the breaks in the middle of a sentence, which leave single words on their lines where there is less room. */
export const unbroken = (text: string) => text.replace(/ ?\n(?=[a-z])/g, ' ');

/** A text with such breaks, as it fits across this phone. */
export const reflow = (text: string) => (appMetrics.screenWidth < USUAL_WIDTH ? unbroken(text) : text);
