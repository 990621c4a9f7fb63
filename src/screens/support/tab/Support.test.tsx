import { act, fireEvent, screen } from '@testing-library/react-native';
import { environment } from '@/config/backEnd/api';
import { mobileServices } from '@/platform/vendors/mobileServices';
import { told } from '@/platform/vendors/outsideServices';
import { navigationRef } from '@/routes/navigate';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { openScreen } from '@/testing/openScreen';

const opened = jest.spyOn(inAppBrowserService, 'open').mockResolvedValue();
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const route = () => navigationRef.getCurrentRoute();

beforeEach(() => opened.mockClear());

const tools = ['Fibre Coverage Checker', 'Internet Usage', 'Bill Insights', 'Relocate Zelvo'];
const [coverage, usage, bills] = tools;

test.each([
  ['a guest', {}, false, [coverage, usage]],
  ['a guest with Huawei services', {}, true, [usage]],
  ['a business', { signedInAs: 'maju', userType: 'business' }, false, [coverage, usage, bills]],
  ['a customer', { signedInAs: 'aina' }, false, tools],
] as const)('the tools of %s', async (_, options, isHMS, shown) => {
  jest.spyOn(mobileServices, 'hasHuawei').mockResolvedValueOnce(isHMS);
  await openScreen('Support', options);
  expect(tools.filter((caption) => screen.queryByText(caption))).toEqual(shown);
});

test('a customer chats by name, and moves house by way of the list of accounts', async () => {
  await openScreen('Support', { signedInAs: 'aina' });
  await press('Chat with Tavra');
  expect(opened.mock.calls).toEqual([[`${environment.chatbotURL}&name=Aina`]]);
  await press('Relocate Zelvo');
  expect(route()).toMatchObject({ name: 'HomeServices', params: { isMovingHome: true } });
});

test('a guest is asked to sign in for the chat, but not under an answer', async () => {
  await openScreen('Support');
  await press('Chat with Tavra');
  expect(opened).not.toHaveBeenCalled();
  await press('Login');
  expect(route()?.name).toBe('Login');

  await act(async () => navigationRef.goBack());
  await press('How do I change my plan?');
  expect(screen.getByText('On the Zelvo portal')).toBeTruthy();
  await press('Chat with Tavra');
  expect(opened.mock.calls).toEqual([[environment.chatbotURL]]);
});

test('the banner opens the same page as the row of Fixora, and only the row is logged', async () => {
  const logged = () => JSON.stringify(told.splice(0)).includes('TAP_ITEM_SELF_TROUBLE_SHOOT');
  await openScreen('Support');
  await press('Internet trouble?');
  expect(logged()).toBe(false);
  await press('Fixora');
  expect(logged()).toBe(true);
  expect(opened.mock.calls).toEqual(Array(2).fill([expect.stringMatching(/\/fixora$/)]));
});
