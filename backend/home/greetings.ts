/*
 * Composes the texts and pictures of the greeting banner for one person. `greetings` asks
 * `billReminder` about the favourite account and places its sentence between the welcome and the
 * news, or leaves that entry out when nothing is due. The news, its link and the picture depend on
 * whether the customer is a business.
 */
import type { GreetingItem } from '@/services/types/home';
import { type Account, balanceCents, favouriteOf } from '../accounts/accounts';
import { groupedAmount } from '../core/money';
import { pictureOf } from '../core/pictures/pictures';
import { type AtSite, sitePages } from '../core/sitePages';
import type { Person } from '../identity/people';

/** What the operator writes about the favourite account, while there is something to pay. */
export function billReminder(person: Person, accounts: Account[]): string | undefined {
  // Without a favourite both names are undefined, the balance counts as 0 and no reminder is made.
  const { account, link } = favouriteOf(person, accounts) ?? {};
  const cents = account ? balanceCents(account) : 0;
  // A balance of zero or below, such as after paying too much, gives no reminder.
  if (!account || cents <= 0) return undefined;
  // The customer's own label goes before the account's nickname, and the number is the last
  // resort.
  const name = link?.label ?? account.nickname?.text ?? account.number;
  const day = account.bills[0]?.dueDate.format('D MMMM');
  return `RM ${groupedAmount(cents)} for ${name} is due on ${day}.`;
}

interface Greeted {
  person: Person;
  accounts: Account[];
  isBusiness: boolean;
  atSite: AtSite;
}

/** The messages of the greeting banner, the one in front first. */
export function greetings({ person, accounts, isBusiness, atSite }: Greeted): GreetingItem[] {
  const reminder = billReminder(person, accounts);
  // Text and page are chosen as a pair, so the news cannot link to the page of the other audience.
  const [news, { path }] = isBusiness
    ? ['A website for your shop is ready in a day.', sitePages.business]
    : ['The badminton finals are live on zelvo TV.', sitePages.sports];
  return [
    {
      category: 'GREETINGS',
      type: 'IMAGE',
      imageUrl: atSite(pictureOf(isBusiness ? 'greeting-business' : 'greeting')),
      lovPath: 'DEFAULT',
    },
    {
      category: 'GREETINGS',
      type: 'COPYTEXT',
      personalizedMessage: `Good to see you, ${person.claims.nickname}. Everything of yours is in one place here.`,
      lovPath: 'null',
    },
    ...(reminder ? [{ category: 'BILLING', type: 'COPYTEXT', personalizedMessage: reminder, lovPath: 'DEFAULT' }] : []),
    { category: 'NEW', type: 'COPYTEXT', personalizedMessage: news, lovPath: atSite(path) },
  ];
}
