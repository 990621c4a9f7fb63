import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/** So many lines are drawn at first, and added at a time. */
const STEP = 6;

/** They are added when less than this share of the page's height is left to scroll. */
const AHEAD = 0.5;

/**
 * An account may have hundreds of lines, and each asks for its offers when it is drawn. More of them are drawn as
 * the end of the page comes near, so nothing may stand under them while some are missing.
 */
export function useLinesInView(total: number) {
  const [count, setCount] = useState(STEP);
  // The list is emptied when it is loaded anew, from the top of the page.
  if (total === 0 && count > STEP) setCount(STEP);

  const page = useRef({ offset: 0, height: 0, contentHeight: 0 }).current;
  const look = (seen: Partial<typeof page>) => {
    Object.assign(page, seen);
    const { offset, height, contentHeight } = page;
    // In a browser nothing has a height while another screen is in front.
    if (count >= total || contentHeight === 0 || contentHeight - offset > height * (1 + AHEAD)) return;
    setCount(count + STEP);
    // The end is somewhere else once they are drawn.
    page.contentHeight = 0;
  };
  const scrolling: ScrollViewProps = {
    scrollEventThrottle: 50,
    onScroll: ({ nativeEvent }) => look({ offset: nativeEvent.contentOffset.y }),
    onLayout: ({ nativeEvent }) => look({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_, contentHeight) => look({ contentHeight }),
  };
  return { count, hasAll: count >= total, scrolling };
}
