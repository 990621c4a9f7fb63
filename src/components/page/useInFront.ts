import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** A value of the state that stands still while another screen lies over this one, and works on something else. */
export function useInFront<Value extends object>(value: Value): Value {
  const isFocused = useIsFocused();
  const [seen, setSeen] = useState(value);
  if (isFocused && seen !== value) setSeen(value);
  return isFocused ? value : seen;
}
