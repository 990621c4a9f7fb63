/*
 * Checks a posted form against the configured ones and files its fields for the person who sent
 * them.
 */
import { webForms } from '@/config/addOns/webForms';
import type { FrelWebformRequest } from '@/services/types/webForms';
import type { Routes } from '../types';
import { ok, plain, refuse } from './answers';

/** One path serves all web forms. */
export const webFormRoutes: Routes = {
  requestRelocation({ body, person, operator }) {
    const { webformId, frelPrefix, data }: Partial<FrelWebformRequest> = body ?? {};
    const form = Object.values(webForms).find((known) => known.webformId === webformId);
    if (!form || form.frelPrefix !== frelPrefix) return refuse(400, 'No such web form');
    if (!Array.isArray(data) || !data.every((field) => field?.key && typeof (field.value ?? '') === 'string')) {
      return refuse(400, 'The data of a web form is a list of keys with texts');
    }
    // A missing or null value becomes an empty text, and a key that occurs twice keeps its last
    // value.
    const fields = Object.fromEntries(data.map(({ key, value }) => [key, value ?? '']));
    // `file` answers false once the day's quota is used up, so a fourth request gets a bare 202
    // without a `frelId`.
    if (!operator.webForms.file(person.id, form.webformId, fields)) return plain(undefined, 202);
    return ok({ frelId: operator.newReference(form.frelPrefix) });
  },
};
