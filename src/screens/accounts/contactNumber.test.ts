/*
 * Checks which question askAboutNumber puts to a customer, from the age of the number and of its
 * confirmation. Dates are counted back from today, so the rows do not go stale.
 */
import dayjs from 'dayjs';

import { askAboutNumber } from '@/screens/accounts/contactNumber';
import type { UserProfile } from '@/store/identity/profile';
import { formatDate } from '@/utils/dates';

const daysAgo = (days: number) => dayjs().subtract(days, 'day');

// Columns: title, age of the number in days, age of its confirmation, expected question. Exactly
// 180 days still asks nothing, because the limit itself is not past.
test.each<[string, number | null, number | null, ReturnType<typeof askAboutNumber>]>([
  ['without a number', null, null, 'missing'],
  ['with a number of 200 days ago', 200, null, 'stillUsed'],
  ['with one of 100 days ago', 100, null, undefined],
  ['with one of 180 days ago', 180, null, undefined],
  ['with an old one that was confirmed lately', 300, 10, undefined],
  ['with one whose confirmation is old too', 300, 200, 'stillUsed'],
])('a customer %s', (_, stamped, confirmed, question) => {
  const user = {
    token: 'token',
    idaasData:
      stamped === null ? {} : { phone_number: '0123456789', phone_number_timestamp: daysAgo(stamped).toISOString() },
    updatedDateTimeMobileNumber: confirmed && formatDate(daysAgo(confirmed)),
  } as UserProfile;
  expect(askAboutNumber(user)).toBe(question);
  // Without a token no row may lead to a question.
  expect(askAboutNumber({ ...user, token: null })).toBeUndefined();
});
