import { endpoints } from '@/config/backEnd/endpoints';
import { choose, expect, field, linkTo, openTab, press, restart, seen, start, startAs, test } from '../journey';

const png = Buffer.from('89504e470d0a1a0a00ff', 'hex');

test("a guest's support form is refused for one file and taken with another", async ({ page, backEnd }) => {
  const radio = (name: string) => page.getByRole('radio', { name, exact: true });
  async function upload(name: string, buffer: Buffer) {
    const choosing = page.waitForEvent('filechooser');
    await press(page, 'Upload File');
    await (await choosing).setFiles({ name, mimeType: 'image/png', buffer });
  }

  await start(page);
  await openTab(page, 'Support');
  await seen(page, 'Submit Feedback').click();
  for (const [name, choice] of Object.entries({
    'Product of Interest': 'zelvo Mobile only',
    'Enquiry Type': 'Technical',
    'Enquiry Details': 'Complaint',
    'Select State': 'PERAK',
  })) {
    await choose(page, name, choice);
  }
  for (const [name, text] of Object.entries({
    Name: 'Zoë Wong',
    'Account Number': '1000100012',
    'Mobile Number': '0198765432',
    'Email Address': 'zoe@example.com',
    'Address Line 1': '7',
    'Address Line 2': 'Jalan Ipoh',
    'Town/City': 'Ipoh',
    Postcode: '30000',
    Description: 'No signal at home',
  })) {
    await field(page, name).fill(text);
  }

  await page.getByRole('combobox', { name: 'Failure Date' }).click();
  await page.getByRole('radiogroup', { name: 'Year' }).evaluate((wheel) => wheel.scrollTo(0, 0));
  await expect(radio('2000')).toBeChecked();
  for (const name of ['March', '9']) {
    await radio(name).click();
    await expect(radio(name)).toBeChecked();
  }
  await seen(page, 'Done').click();

  await upload('Notes.png', Buffer.from('No picture at all'));
  await press(page, 'Submit');
  await expect(seen(page, /^Invalid file format uploaded/)).toBeVisible();
  await press(page, 'Okay');

  await page.getByRole('link', { name: 'Remove Notes.png' }).click();
  await upload('Signal.png', png);
  await expect(seen(page, 'signal.png')).toBeVisible();
  await press(page, 'Submit');
  await press(page, 'Back To Home');
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');

  const [, sent] = await backEnd.requestsTo(endpoints.submitFeedbackForm);
  expect(sent?.headers.authorization).toBeUndefined();
  expect(sent?.body).toMatchObject({
    name: 'Zoë Wong',
    accountNumber: '1000100012',
    failureDate: '09-03-2000',
    files: [{ fileName: 'Signal.png', type: 'image/png', content: png.toString('base64') }],
  });
});

test('a form is filled by the keyboard alone', async ({ page }) => {
  await start(page);
  await openTab(page, 'Support');
  await page.getByRole('button', { name: 'Submit Feedback' }).press('Enter');
  const pick = async (name: string, option: string) => {
    const list = page.getByRole('combobox', { name });
    await list.focus();
    await page.keyboard.down('Space');
    // Held down for long, it would press what it has opened.
    await expect(list).toHaveAttribute('aria-expanded', 'false');
    await page.keyboard.up('Space');
    await expect(page.getByRole('button', { name: 'Close' })).toBeFocused();
    await page.getByRole('radio', { name: option, exact: true }).press('Space');
    await expect(list).toContainText(option);
  };
  await pick('Product of Interest', 'zelvo Mobile only');
  await pick('Enquiry Type', 'Technical');
  await pick('Enquiry Details', 'Complaint');
  await page.getByRole('combobox', { name: 'Failure Date' }).press('Space');
  const done = page.getByRole('link', { name: 'Done' });
  await done.press('Enter');
  await expect(done).toHaveCount(0);
});

test('who answers the survey is not asked again', async ({ page, backEnd }) => {
  const ribbon = seen(page, /^JOM SHARE!/);
  await startAs(page);
  await openTab(page, 'Home');
  await expect(ribbon).toBeVisible();

  await restart(page, linkTo('survey'));
  await seen(page, '9').click();
  await seen(page, 'Ease of use').click();
  await press(page, 'SUBMIT FEEDBACK');
  await press(page, 'BACK TO HOME');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(ribbon).toBeHidden();
  const [sent] = await backEnd.requestsTo(endpoints.submitTnps);
  expect(sent?.body.SurveyDetailsInsertRequest).toMatchObject({ Rating: 9, Reason: 'Ease of use' });
});
