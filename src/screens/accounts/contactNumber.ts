import type { UserProfile } from '@/store/identity/profile';
import { daysDiffBetweenDates, differenceBetweenDates, formatDate } from '@/utils/dates';

const ASKS_AFTER_DAYS = 180;

/** What to ask customers about the number by which the operator reaches them: for one, or whether it is still theirs. */
export function askAboutNumber({
  token,
  idaasData,
  updatedDateTimeMobileNumber: confirmed,
}: UserProfile): 'missing' | 'stillUsed' | undefined {
  if (!token) return undefined;
  const { phone_number, phone_number_timestamp } = idaasData ?? {};
  if (!phone_number) return 'missing';
  const stamped = formatDate(phone_number_timestamp);
  const days = confirmed
    ? differenceBetweenDates(confirmed, stamped)
    : daysDiffBetweenDates(formatDate(new Date()), stamped);
  return days > ASKS_AFTER_DAYS ? 'stillUsed' : undefined;
}
