import { useEffect, useRef } from 'react';
import type { ScrollView as PlainScrollView } from 'react-native';

import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { ScrollView } from '@/components/page/ScrollView';

interface Props<Choice extends string> {
  choices: readonly Choice[];
  chosen?: Choice;
  onChoose: (choice: Choice) => void;
}

export const chipShape = { height: 32, paddingHorizontal: 14, borderRadius: 16 };

/** The end of the chip before the chosen one stays in sight. */
const LEAD = 60;

/** One of several, each on a chip. The row scrolls when there are more than fit, and follows a new choice. */
export function FilterChips<Choice extends string>({ choices, chosen, onChoose }: Props<Choice>) {
  const row = useRef<PlainScrollView>(null);
  const lefts = useRef(new Map<Choice | undefined, number>()).current;

  useEffect(() => {
    const left = lefts.get(chosen);
    if (left !== undefined) row.current?.scrollTo({ x: Math.max(left - LEAD, 0) });
  }, [lefts, chosen]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 15, paddingVertical: 10 }}
    >
      {choices.map((choice) => (
        <ButtonGradient
          key={choice}
          onLayout={({ nativeEvent }) => lefts.set(choice, nativeEvent.layout.x)}
          type={choice === chosen ? 'Filter' : 'FilterWhite'}
          aria-pressed={choice === chosen}
          hitSlop={10}
          onPress={() => onChoose(choice)}
          style={chipShape}
        >
          {choice}
        </ButtonGradient>
      ))}
    </ScrollView>
  );
}
