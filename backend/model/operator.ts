import { makePeople } from './people';

/** The operator's whole business: all routes read and change this one model. It is the same at each start. */
export function makeOperator() {
  const people = makePeople();
  return {
    people,
    personOf: (id: string | undefined) => people.find((person) => person.id === id),
    /** Tokens of the journeys that have their own, by token. */
    journeyTokens: new Map<string, { person: string; journey: 'QUASOR-V2' | 'OSTRA-HOME-V2' }>(),
  };
}

export type Operator = ReturnType<typeof makeOperator>;
