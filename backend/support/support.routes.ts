/*
 * Takes in support forms and survey answers and keeps them at the operator's help desk. Forms are
 * checked in full before anything is stored. For surveys, one handler tells whether the customer
 * is invited, another gives the questions, and submitting the answers ends the invitation.
 */
import { alwaysSent, MAX_FILE_BYTES, MAX_FILES, reportParts, WRONG_FILE_TYPE } from '@/config/support/supportForm';
import type { SurveyInvitation, SurveySubmission, TnpsQuestion } from '@/services/api/ticketApi';
import { ok, refuse } from '../core/answers';
import type { UploadedFile } from '../core/multipart';
import { type PictureName, pictureOf } from '../core/pictures/pictures';
import type { Operator } from '../operator';
import type { Routes } from '../types';
import { type HeldForm, typeOfContent } from './helpDesk';

/**
 * Built for each request, because the addresses of the pictures depend on the operator's site.
 */
function questionnaire({ atSite }: Operator): TnpsQuestion[] {
  const pictured = (description: string, name: PictureName) => ({ description, imageUrl: atSite(pictureOf(name)) });
  return [
    { question: 'How likely are you to recommend myzelvo to your family and friends?' },
    {
      question: 'What is the main reason for your rating?',
      reasons: [
        pictured('App design', 'device-phone'),
        pictured('Ease of use', 'device-tablet'),
        pictured('Reliability', 'device-router'),
        pictured('Others', 'device-house'),
      ],
    },
    { question: 'What could we do better?' },
    { question: 'May we call you about your answers?' },
  ];
}

export const supportRoutes: Routes = {
  // Anybody may send it, under any name: it is filed under no account, and a file's name and type count for nothing.
  submitFeedbackForm({ operator, body }) {
    const sent: UploadedFile[] = body.files ?? [];
    // Only the type is checked here: an empty string counts as sent.
    if (alwaysSent.some((name) => typeof body[name] !== 'string')) return refuse(400, 'The form is incomplete');
    if (!Array.isArray(sent) || sent.length > MAX_FILES) return refuse(400, `At most ${MAX_FILES} files`);

    const files: HeldForm['files'] = [];
    for (const file of sent) {
      // Decoding base64 skips what it can't read instead of throwing. A missing entry or content
      // becomes the text "undefined", whose bytes match no known type, so it is refused below
      // before its name is read.
      const content = Buffer.from(String(file?.content), 'base64');
      const type = typeOfContent(content);
      // The limit holds for the decoded bytes, not for the base64 text, which is about a third
      // longer. A file that is both too large and of an unknown type gets the 413.
      if (content.length > MAX_FILE_BYTES) return refuse(413, 'A file is too large');
      if (!type) return refuse(400, WRONG_FILE_TYPE);
      files.push({ label: String(file.fileName), type, content });
    }
    // Keeps known fields that hold text; other fields of the body are dropped without a refusal.
    const given = [...alwaysSent, ...reportParts].filter((name) => typeof body[name] === 'string');
    // Taken after the last check, so a refused form uses up no reference.
    const reference = operator.newReference('FB');
    const texts = Object.fromEntries(given.map((name) => [name, body[name]]));
    operator.helpDesk.forms.push({ reference, texts, files });
    return ok({ reference });
  },

  // The customer's number is put behind the address.
  checkEligibility: ({ person, operator }) =>
    ok({
      Eligibility: operator.invitedToSurvey.has(person.id) ? 'Y' : 'N',
      surveyUrl: operator.atSite('/survey/'),
    } satisfies SurveyInvitation),

  getQuestionnaire: ({ operator }) => ok(questionnaire(operator)),

  submitTnps({ person, operator, body }) {
    const answers = (body as Partial<SurveySubmission>).SurveyDetailsInsertRequest;
    // Whole numbers from 0 to 10. A rating of 0 is valid, while the text "7" is not, since
    // isInteger does not convert.
    const isScore = (rating: number) => Number.isInteger(rating) && rating >= 0 && rating <= 10;
    if (!answers?.Reason || !isScore(answers.Rating)) return refuse(400, 'A survey needs a rating and a reason');
    operator.helpDesk.surveys.push({ person: person.id, answers });
    // From now on checkEligibility answers N for this customer.
    operator.invitedToSurvey.delete(person.id);
    return ok({ ReferenceID: operator.newReference('NPS') });
  },
};
