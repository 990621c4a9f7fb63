import { AnimatableView } from '@/components/base/AnimatableView';
import { useTheme } from '@/components/base/useTheme';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';

/** A flat card to press, in the colour of the page. It fades in when it first shows. */
export function TouchableCard({ style, ...rest }: TouchableProps) {
  const ground = { backgroundColor: useTheme().colors.backgroundColor1 };
  return (
    <AnimatableView animation="fadeIn" style={ground}>
      <Touchable {...rest} style={[{ marginHorizontal: 10, marginTop: 18, marginBottom: 1 }, style, ground]} />
    </AnimatableView>
  );
}
