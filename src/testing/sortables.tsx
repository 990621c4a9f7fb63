import { Fragment } from 'react';
import type { SortableGridProps } from 'react-native-sortables';

// Stands in for the list that can be reordered, where nobody can drag:
//
//   jest.mock('react-native-sortables', () => require('@/testing/sortables'));

let shown: SortableGridProps<unknown>;

function Grid<Item>(props: SortableGridProps<Item>) {
  shown = props as unknown as typeof shown;
  return props.data.map((item, index) => (
    <Fragment key={props.keyExtractor?.(item)}>{props.renderItem({ item, index })}</Fragment>
  ));
}

export default { Grid };

/** Moves an item of the list to another place. */
export function drag(fromIndex: number, toIndex: number): void {
  const data = [...shown.data];
  data.splice(toIndex, 0, ...data.splice(fromIndex, 1));
  shown.onDragEnd?.({ fromIndex, toIndex, data, key: '', indexToKey: [], keyToIndex: {} });
}
