import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';
import { Back } from '@/components/base/pictures/icons';
import { animatedBanner } from '@/components/page/animatedBanner';
import { useTopInset } from '@/components/page/Container';
import { Caption, HeaderRow, headerHeight } from '@/components/page/HeaderRow';
import { StatusbarOverDark } from '@/components/page/Statusbar';
import { goBack } from '@/routes/navigate';

interface Props {
  caption?: string;
  /** The scroll offset of a page that opens with a banner: the header lets it show through until it has passed. */
  scrollA?: Animated.Value;
  onPress?: () => void;
}

export function AnimatedHeader({ caption, scrollA, onPress = goBack }: Props) {
  const height = headerHeight + useTopInset();
  const [isOverBanner, setIsOverBanner] = useState(true);
  const isTransparent = scrollA !== undefined && isOverBanner;

  useEffect(() => {
    const listener = scrollA?.addListener(({ value }) => setIsOverBanner(value < animatedBanner - height));
    return () => {
      if (listener) scrollA?.removeListener(listener);
    };
  }, [scrollA, height]);

  return (
    <>
      {isTransparent && <StatusbarOverDark />}
      <HeaderRow
        isSolid={!isTransparent}
        style={[scrollA && { marginBottom: -height }, isTransparent && { backgroundColor: '#0001' }]}
        left={<Back onPress={onPress} />}
        middle={<Caption color={isTransparent ? 'white' : undefined}>{caption}</Caption>}
      />
    </>
  );
}
