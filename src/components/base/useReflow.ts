import { useWindowDimensions } from 'react-native';

/** The lines of our texts were broken by hand for a phone that is at least this wide. */
const USUAL_WIDTH = 375;

const asWritten = (text: string) => text;
/** Without the breaks within a sentence. A pop-up is too narrow for them on any phone. */
export const joined = (text: string) => text.replace(/ ?\n(?=[a-z])/g, ' ');

/** On a narrower phone a break within a sentence would leave a word alone on its line: there the sentence runs on. */
export const useReflow = () => (useWindowDimensions().width < USUAL_WIDTH ? joined : asWritten);
