import dayjs from 'dayjs';

import { formatDate } from '@/utils/dates';

const REQUESTS_A_DAY = 3;

interface FiledForm {
  person: string;
  form: string;
  day: string;
  fields: Record<string, unknown>;
}

/** The wishes of customers that the staff follow up by hand. */
export function makeWebForms() {
  const filed: FiledForm[] = [];
  return {
    filed,
    /** Whether it was taken: the staff take only so many of one kind from a customer in a day. */
    file(person: string, form: string, fields: FiledForm['fields']): boolean {
      const day = formatDate(dayjs());
      const today = filed.filter((other) => other.person === person && other.form === form && other.day === day);
      if (today.length >= REQUESTS_A_DAY) return false;
      filed.push({ person, form, day, fields });
      return true;
    },
  };
}
