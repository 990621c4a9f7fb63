import type { CodedValue } from '@/services/types/lineServices';

// A form holds texts; a code goes back to the operator as it came.

export const toChoices = (list: CodedValue[]) =>
  list.map(({ value, valueId }) => ({ label: value, value: String(valueId) }));

export const findChosen = (list: CodedValue[], chosen: string) =>
  list.find(({ valueId }) => String(valueId) === chosen);
