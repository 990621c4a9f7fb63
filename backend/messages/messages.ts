import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';

import type { MessageUpdate, ServerMessage } from '@/services/api/notificationApi';
import type { Account } from '../accounts/accounts';
import { type AtSite, sitePages } from '../core/sitePages';
import { billReminder } from '../home/greetings';
import type { Person } from '../identity/people';

const message = (title: string, details: string, hoursAgo = 0, read = false): ServerMessage => ({
  id: randomUUID(),
  title,
  details,
  createdAt: dayjs().subtract(hoursAgo, 'hour').format('DD MMM, YYYY, hh:mm A'),
  read,
});

/** What a customer finds in the inbox at first. */
function firstMessages(person: Person, accounts: Account[], atSite: AtSite): ServerMessage[] {
  const reminder = billReminder(person, accounts);
  const welcome = message(
    'Welcome',
    `Hello ${person.claims.nickname}, news about your services will be here.`,
    700,
    true,
  );
  if (!reminder) return [welcome];
  return [
    message('Billing', `Your bill is ready. ${reminder}`, 3),
    message(
      'Marketing',
      `${sitePages.sports.title}: the badminton season begins on zelvo TV. Have a look at ${atSite(sitePages.sports.path)} or visit www.example.com for the programme.`,
      22,
    ),
    message(
      'Assurance',
      'We are working on the network in your area tonight from 1 am to 4 am. You may be offline for some minutes.',
      50,
    ),
    message('Rewards', 'A cup of coffee is waiting for you. Your voucher is in the app under Rewards.', 95),
    message('Billing', 'Thank you, we have received your payment.', 310, true),
    welcome,
  ];
}

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

/**
 * The push messages that the back end keeps. They are read and deleted without a sign-in, by the id that the push service
 * gave the device: it must be one that nobody can guess.
 */
export function makeMessages(people: Person[], accounts: Account[], atSite: AtSite) {
  const kept = new Map(people.map((person) => [person.id, firstMessages(person, accounts, atSite)]));
  const owners = new Map<string, string>();

  /** Whose device this is. Whoever is signed in as somebody else has nothing to do with it. */
  const ownerOf = (device: string, reader?: Person) => {
    const owner = owners.get(device);
    return reader && reader.id !== owner ? undefined : owner;
  };
  const messagesOf = (owner: string | undefined) => kept.get(owner ?? '') ?? [];

  return {
    /** Gives a device to the customer who is signed in on it. */
    register(device: string, person: Person): boolean {
      const isSafe = UUID.test(device);
      if (isSafe) owners.set(device, person.id);
      return isSafe;
    },
    listFor: (device: string, reader?: Person) => messagesOf(ownerOf(device, reader)),
    update(device: string, reader: Person | undefined, change: MessageUpdate) {
      const owner = ownerOf(device, reader);
      if (!owner) return;
      const actionOn = ({ id }: ServerMessage) =>
        change.action === 'deleteAll'
          ? 'delete'
          : change.notificationDetails.find(({ notificationId }) => notificationId === id)?.action;
      const left = messagesOf(owner).filter((one) => actionOn(one) !== 'delete');
      kept.set(
        owner,
        left.map((one) => (actionOn(one) === 'read' ? { ...one, read: true } : one)),
      );
    },
    /** Sends a message to all devices. Gives its id. */
    send(title: string, details: string): string {
      const sent = message(title, details);
      for (const owner of new Set(owners.values())) kept.set(owner, [sent, ...messagesOf(owner)]);
      return sent.id;
    },
  };
}
