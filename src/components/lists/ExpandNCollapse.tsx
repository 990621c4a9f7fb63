import { type ReactNode, useState } from 'react';
import { LayoutAnimation, type StyleProp, type TextStyle, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text, type TextSize } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

interface Props {
  title: string;
  /** Whether it is open at first. */
  expand?: boolean;
  children: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  textSize?: TextSize;
}

/** A section that opens and closes under its title. */
export function ExpandNCollapse({ title, expand = false, children, titleStyle, textSize = 'Description' }: Props) {
  const { ink } = useTheme();
  const [isOpen, setIsOpen] = useState(expand);
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  return (
    <View>
      <Touchable
        aria-expanded={isOpen}
        onPress={toggle}
        style={{ flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 }}
      >
        <Text isBold type={{ textSize }} style={[{ flex: 1, color: ink }, titleStyle]}>
          {title}
        </Text>
        <Glyph name={isOpen ? 'fa:angle-up' : 'fa:angle-down'} size={22} color={ink} />
      </Touchable>
      {/* Hidden, not removed: what was typed or loaded inside is still there when it opens again. */}
      <View style={{ display: isOpen ? 'flex' : 'none' }}>{children}</View>
    </View>
  );
}
