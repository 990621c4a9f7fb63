import type { EventId } from '@/config/analytics/events';

interface ValueAddedService {
  /** The mobile system knows each by one of two codes. */
  codes: string[];
  /** The customer presses its check box. */
  tapped: EventId<never>;
  done: EventId;
  failed: EventId;
}

const valueAddedServices: ValueAddedService[] = [
  { codes: ['30000802', 'VASCW'], tapped: 'A43', done: 'A20', failed: 'A21' },
  { codes: ['30000804', 'VASIDD'], tapped: 'A44', done: 'A22', failed: 'A23' },
  { codes: ['30000784', 'VASIR'], tapped: 'A45', done: 'A24', failed: 'A25' },
];

/** The events of call waiting, direct dial abroad and roaming. Other services have none. */
export const valueAddedEvents = (code: string) => valueAddedServices.find(({ codes }) => codes.includes(code));
