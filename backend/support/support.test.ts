/*
 * Checks which files the support form accepts, sending requests through the gateway to a new
 * operator in each test.
 */
import { alwaysSent, WRONG_FILE_TYPE } from '@/config/support/supportForm';
import { openOperator } from '../testing/customer';

const texts = Object.fromEntries(alwaysSent.map((name) => [name, 'x']));
/**
 * Padded with spaces up to the size. In latin1 each character is one byte, so the length is exact
 * and \xff stays a single byte.
 */
const file = (content: string, size = content.length) => ({
  fileName: '../photo.png',
  type: 'image/png',
  content: Buffer.from(content.padEnd(size), 'latin1').toString('base64'),
});

// Each row breaks one rule only: the large file begins like a real GIF, and the six files each
// begin like a PDF.
test.each([
  ['a program that is called a picture', [file('MZ')], WRONG_FILE_TYPE],
  ['a file that is too large', [file('GIF89a', 1_000_001)], 'A file is too large'],
  ['six files', Array(6).fill(file('%PDF-')), 'At most 5 files'],
])('a support form with %s is refused whole', async (_, files, message) => {
  const { operator, as } = openOperator();
  const { body } = await as('nobody')('submitFeedbackForm', { body: { ...texts, files } });
  expect(body.status.errors[0].message).toBe(message);
  // Not even the texts are kept when a file is refused.
  expect(operator.helpDesk.forms).toEqual([]);
});

test('a file has the type of its content', async () => {
  const { operator, as } = openOperator();
  // The file claims to be a PNG but begins like a JPEG. Its 1,000,000 bytes are just within the
  // limit; the table above has one byte more.
  await as('nobody')('submitFeedbackForm', { body: { ...texts, files: [file('\xff\xd8\xff', 1_000_000)] } });
  expect(operator.helpDesk.forms[0]?.files.map(({ type }) => type)).toEqual(['image/jpeg']);
});
