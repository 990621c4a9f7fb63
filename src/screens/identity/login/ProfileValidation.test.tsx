import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { openScreen } from '@/testing/openScreen';

const path = endpoints.requestValidateServiceNo;

async function validate(detail: string) {
  fireEvent.changeText(await screen.findByLabelText('Account Number, eg: 1234567890 or A60012345678'), detail);
  fireEvent.press(screen.getByRole('button', { name: 'VALIDATE' }));
}

test('proves a service by one of its details, however it is typed', async () => {
  const { gateway, store } = await openScreen('ProfileValidation', { signedInAs: 'hafiz' });
  const isValidated = () => store.getState().persist.profile.isValidated;
  const sent = () => gateway.requestsTo(path).map(({ body }) => body);

  for (const tooShort of ['1234', '     ']) await validate(tooShort);
  expect(sent()).toEqual([]);

  await validate('99 999');
  expect(await screen.findByText(/couldn't find your ID number/)).toBeTruthy();
  fireEvent.press(screen.getByText('Try Again'));

  gateway.plan(path, { status: 500 });
  await validate('1234567890');
  expect(await screen.findByText('Something went wrong.')).toBeTruthy();
  fireEvent.press(screen.getByText('Try Again'));
  expect(isValidated()).toBe(false);

  await validate('12345 67890');
  expect(await screen.findByText('Your profile has been verified. Enjoy!')).toBeTruthy();
  expect(isValidated()).toBe(true);
  expect(sent()).toEqual([{ service_id: '99999' }, { service_id: '1234567890' }, { service_id: '1234567890' }]);
  fireEvent.press(screen.getByText('Okay'));
  await waitFor(() => expect(screen.queryByText('Confirm your ID')).toBeNull());
});

test('offers to repeat a back-end sign-in that failed', async () => {
  await openScreen('ProfileValidation', {
    signedInAs: 'hafiz',
    saved: { profile: { isLoginSB: false } },
    prepare: ({ plan }) => plan(endpoints.requestLoginSB, { status: 500 }),
  });
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText('Confirm your ID')).toBeTruthy();
});
