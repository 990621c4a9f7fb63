import type { SupportTexts } from '@/config/support/supportForm';
import type { SurveySubmission } from '@/services/api/ticketApi';

export interface HeldForm {
  reference: string;
  texts: Partial<SupportTexts>;
  /** The label is what the sender called the file. */
  files: { label: string; type: string; content: Buffer }[];
}

/** What customers and guests have told the operator. */
export const makeHelpDesk = () => ({
  forms: [] as HeldForm[],
  surveys: [] as { person: string; answers: SurveySubmission['SurveyDetailsInsertRequest'] }[],
});

/** The types that the help desk opens, by the bytes with which they begin. */
const beginnings = {
  'image/jpeg': '\xff\xd8\xff',
  'image/png': '\x89PNG\r\n',
  'image/gif': 'GIF8',
  'application/pdf': '%PDF-',
};

export const typeOfContent = (content: Buffer) =>
  Object.entries(beginnings).find(([, bytes]) => content.toString('latin1', 0, bytes.length) === bytes)?.[0];
