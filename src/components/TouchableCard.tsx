import { AnimatableView } from '@/components/AnimatableView';
import { Touchable, type TouchableProps } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';

/** A card in the colour of the page that fades in when it first shows. */
export function TouchableCard({ style, ...rest }: TouchableProps) {
  const { colors } = useTheme();
  const background = { backgroundColor: colors.backgroundColor1 };
  return (
    <AnimatableView animation="fadeIn" style={background}>
      <Touchable {...rest} style={[{ marginHorizontal: 10, marginTop: 18, marginBottom: 1 }, style, background]} />
    </AnimatableView>
  );
}
