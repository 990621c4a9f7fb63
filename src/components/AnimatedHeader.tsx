import { useEffect, useState } from 'react';
import { type Animated, StatusBar, View } from 'react-native';

import { animatedBanner, animatedHeader } from '@/components/animatedBanner';
import { useTopInset } from '@/components/Container';
import { Back } from '@/components/icons';
import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';
import { goBack } from '@/navigation/routes';

interface Props {
  caption?: string;
  /** The scroll offset of a page that opens with a banner: the header lets it show through until it has passed. */
  scrollA?: Animated.Value;
  onPress?: () => void;
}

export function AnimatedHeader({ caption, scrollA, onPress = goBack }: Props) {
  const { colors } = useTheme();
  const paddingTop = useTopInset();
  const height = animatedHeader + paddingTop;
  const [isOverBanner, setIsOverBanner] = useState(true);
  const isTransparent = scrollA !== undefined && isOverBanner;

  useEffect(() => {
    const listener = scrollA?.addListener(({ value }) => setIsOverBanner(value < animatedBanner - height));
    return () => {
      if (listener) scrollA?.removeListener(listener);
    };
  }, [scrollA, height]);

  return (
    <View
      style={{
        height,
        paddingTop,
        marginBottom: scrollA && -height,
        flexDirection: 'row',
        alignItems: 'center',
        paddingHorizontal: 15,
        backgroundColor: isTransparent ? '#0001' : colors.backgroundColor2,
        boxShadow: isTransparent ? undefined : '0 2px 6px rgba(0, 0, 0, 0.15)',
        zIndex: 1,
      }}
    >
      <StatusBar barStyle={isTransparent ? 'light-content' : 'dark-content'} />
      <Back onPress={onPress} />
      <Text
        role="heading"
        isBold
        type={{ textSize: 'Header', textColor: isTransparent ? 'white' : undefined }}
        numberOfLines={1}
        style={{ flex: 1, marginRight: 30, textAlign: 'center' }}
      >
        {caption}
      </Text>
    </View>
  );
}
