import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { openRoutes } from '@/routes/navigate';
import { loginAction } from '@/store/identity/profile.signIn';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';

const press = async (text: string) => {
  const found = await screen.findByText(text);
  await act(async () => fireEvent.press(found));
};
const messages = () => screen.queryAllByText(/^Please /).map(({ props }) => props.children);

test('every answer is asked for, goes out as given, and ends the invitation', async () => {
  const { gateway, store } = await openScreen('Survey', { signedInAs: 'aina' });
  await press('SUBMIT FEEDBACK');
  expect(messages()).toEqual(['Please select your rating', 'Please select a reason']);
  await press('Others');
  expect(messages()).toEqual([]);
  for (const line of ['9 - Very Likely', '8 - Neutral', '7 - Neutral', '6 - Not Likely', '0 - Not Likely']) {
    await press(line.charAt(0));
    expect(screen.getByText(line)).toBeTruthy();
  }
  await press('SUBMIT FEEDBACK');
  expect(messages()).toEqual(['Please fill up this field']);
  expect(gateway.requestsTo(endpoints.submitTnps)).toEqual([]);
  expect(store.getState().persist.greetings.tnps.tnpsEligible).toBe(true);

  fireEvent.changeText(screen.getByLabelText('Comment'), 'Too slow');
  fireEvent.changeText(screen.getByLabelText('Mobile Number'), '019 876');
  expect(screen.getByText('192 characters left')).toBeTruthy();
  await press('SUBMIT FEEDBACK');
  expect(await screen.findByText('Thank You!')).toBeTruthy();
  expect(gateway.operator.helpDesk.surveys).toMatchObject([
    { person: 'aina', answers: { Rating: 0, Reason: 'Others', Comments: 'Too slow', Mobile: '019 876' } },
  ]);
  expect(store.getState().persist.greetings.tnps).toMatchObject({ tnpsEligible: false, surveyUrl: null });

  await pressBackKey();
  expect(openRoutes()).toEqual(['Tab']);
});

test('a survey that is refused with the status of a yes stays, and can be sent again', async () => {
  const { gateway } = await openScreen('Survey', { signedInAs: 'aina' });
  gateway.plan(endpoints.submitTnps, { body: { status: { code: 200, type: 'NOK' } } });
  for (const text of ['10', 'Ease of use', 'SUBMIT FEEDBACK', 'Okay']) await press(text);
  expect(screen.queryByText('Thank You!')).toBeNull();
  await press('SUBMIT FEEDBACK');
  expect(await screen.findByText('Thank You!')).toBeTruthy();
  expect(gateway.operator.helpDesk.surveys).toMatchObject([{ answers: { Rating: 10, Reason: 'Ease of use' } }]);
});

test('an answer without questions is a failure; one with gaps gives the reasons of the first that has some', async () => {
  const response = [null, { reasons: [null, { description: 'Speed' }] }, { reasons: [{ description: 'Price' }] }];
  await openScreen('Survey', {
    signedInAs: 'aina',
    prepare({ plan }) {
      plan(endpoints.getQuestionnaire, { body: { response: {} } });
      plan(endpoints.getQuestionnaire, { body: { response } });
    },
  });
  await press('TRY AGAIN');
  expect(await screen.findByText('Speed')).toBeTruthy();
  expect(screen.queryByText('Price')).toBeNull();
});

test('a guest who follows the link gets the questions once they have signed in, and no blank form before', async () => {
  const { gateway, store } = await openScreen('Survey');
  await screen.findByText('Login Now');
  await act(async () => store.dispatch(loginAction('', 'personal')));
  await waitFor(() => expect(store.getState().app.login.isLoading).toBe(false));
  expect(screen.getByText('Login Now')).toBeTruthy();

  gateway.whoSignsIn = 'aina';
  await act(async () => store.dispatch(loginAction('', 'personal')));
  expect(await screen.findByText('Ease of use')).toBeTruthy();
});
