// Analytics, engagement, push, session capture and the like come from vendors whose packages need licences, keys and
// phones. Each has a typed interface of its own in this folder. The implementations that ship with the project keep
// what they are told here, where tests and curious developers can read it; nothing leaves the machine. A deployment
// puts the vendor's package behind the same interface.

interface Told {
  service: string;
  call: string;
  values: unknown[];
}

const MAX_TOLD = 500;

/** What the services were told, newest last. While developing: `outsideServices` in the browser's console. */
export const told: Told[] = [];

export function tell(service: string, call: string, ...values: unknown[]): void {
  told.push({ service, call, values });
  if (told.length > MAX_TOLD) told.shift();
}

/** The record names its customer, and goes with them. */
export const forgetTold = (): void => void told.splice(0);

if (__DEV__) Object.assign(globalThis, { outsideServices: told });
