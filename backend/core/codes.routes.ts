import type { SentCode } from '@/services/types/accountChanges';
import type { Routes } from '../types';
import { capitalOk, capitalRefuse } from './answers';

/** One-time codes, with which customers prove that a number is theirs. */
export const codeRoutes: Routes = {
  requestTacNumber({ operator, body }) {
    const code: SentCode | undefined = operator.codes.send(String(body.PhoneNumber ?? ''));
    return code ? capitalOk(code) : capitalRefuse(403, 'Too many codes today');
  },
  verifyTacNumber: ({ operator, body }) => capitalOk({ Status: operator.codes.checkById(body.Id, body.Part2) }),
};
