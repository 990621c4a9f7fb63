import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { ScrollView } from '@/components/page/ScrollView';

interface Props<Choice extends string> {
  choices: readonly Choice[];
  chosen?: Choice;
  onChoose: (choice: Choice) => void;
}

/** One of several, each on a chip. The row scrolls when there are more than fit. */
export const FilterChips = <Choice extends string>({ choices, chosen, onChoose }: Props<Choice>) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ padding: 10 }}>
    {choices.map((choice) => (
      <ButtonGradient
        key={choice}
        type={choice === chosen ? 'Filter' : 'FilterWhite'}
        aria-pressed={choice === chosen}
        hitSlop={10}
        onPress={() => onChoose(choice)}
        style={{ height: 32, paddingHorizontal: 14, borderRadius: 16 }}
      >
        {choice}
      </ButtonGradient>
    ))}
  </ScrollView>
);
