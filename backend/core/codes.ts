import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';

const REQUESTS_A_DAY = 3;
const WRONG_TRIES = 5;
const LIFE_MS = 10 * 60_000;

/** The part of every code that the app shows by itself. */
export const FIRST_PART = 'ZV';

interface Code {
  id: string;
  sentAt: number;
  requests: number;
  wrongTries: number;
  state: 'sent' | 'verified' | 'used';
}

/** The same line, however its number is written: with the country's prefix or without, with blanks or hyphens. */
export const lineOf = (number: string) => number.replace(/\D/g, '').replace(/^(00)?60+/, '0');

const isAlive = ({ sentAt }: Code) => Date.now() - sentAt < LIFE_MS;

/**
 * One-time codes by message. They are asked for without a token, so all limits are those of the number: three codes a
 * day, ten minutes and five wrong tries for each. `digits` are the part that the customer types; `print` stands for the message.
 */
export function makeCodes({ digits, print }: { digits: string; print: (text: string) => void }) {
  const codes = new Map<string, Code>();

  const check = (code: Code | undefined, typed: unknown) => {
    if (code?.state !== 'sent' || !isAlive(code) || code.wrongTries >= WRONG_TRIES) return false;
    if (typed === digits) code.state = 'verified';
    else code.wrongTries += 1;
    return code.state === 'verified';
  };

  return {
    /** Sends a new code; the one before it is worth nothing then. Gives nothing when the number had enough today. */
    send(number: string) {
      const before = codes.get(lineOf(number));
      const requests = before && dayjs(before.sentAt).isSame(dayjs(), 'day') ? before.requests + 1 : 1;
      if (requests > REQUESTS_A_DAY) return undefined;
      const id = randomUUID();
      codes.set(lineOf(number), { id, sentAt: Date.now(), requests, wrongTries: 0, state: 'sent' });
      print(`Message to ${number}: your code is ${FIRST_PART}-${digits}`);
      return { Id: id, Part1: FIRST_PART };
    },
    checkById: (id: unknown, typed: unknown) =>
      check(
        [...codes.values()].find((code) => code.id === id),
        typed,
      ),
    checkByNumber: (number: string, typed: unknown) => check(codes.get(lineOf(number)), typed),
    /** Whether somebody has proved that the number is theirs. It counts once. */
    takeProof(number: string) {
      const code = codes.get(lineOf(number));
      if (code?.state !== 'verified' || !isAlive(code)) return false;
      code.state = 'used';
      return true;
    },
  };
}
