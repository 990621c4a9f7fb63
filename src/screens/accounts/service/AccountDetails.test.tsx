import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { environment } from '@/config/backEnd/api';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, navigationRef } from '@/routes/navigate';
import type { RouteParams } from '@/routes/params';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import { toCard } from '@/store/accounts/accountUtils';
import { getAccountMainV3v3, setCurrentAccount } from '@/store/accounts/details.requests';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { store } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { openLine } from '@/testing/openLine';
import { openScreen } from '@/testing/openScreen';
import { here } from '@/testing/shown';
import { simOf } from '../../../../backend/accounts/services';

const FIBRE = '1000100001';
const MOBILE = '4000400001';
const PIN = 'SIM Pin Code (PIN)';
const PUK = 'SIM Pin Unlock Code (PUK)';

const LINE = '0123456789';

function cardOf(number: string) {
  const accounts = store.getState().persist.cacheState.accounts.list_of_accounts;
  return toCard(accounts.find(({ AccountNumber }) => AccountNumber === number) as (typeof accounts)[number]);
}

type Opened = Awaited<ReturnType<typeof openScreen>>;
type Operator = Opened['gateway']['operator'];
type Account = Operator['accounts'][number];

/** Opens the first service of an account, which may be prepared. */
async function openService(
  number: string,
  {
    prepare,
    params,
  }: { prepare?: (account: Account, operator: Operator) => void; params?: RouteParams['AccountDetails'] } = {},
) {
  const { gateway } = await openScreen('About', {
    signedInAs: 'aina',
    prepare: ({ operator }) =>
      prepare?.(operator.accounts.find((account) => account.number === number) as Account, operator),
  });
  await act(() => store.dispatch(getAccountMainV3v3()));
  const card = cardOf(number);
  await act(async () => {
    setCurrentAccount(card);
    setCurrentService({ serviceObj: card.ListOfServices?.[0] as never, acctObj: card });
    navigate('AccountDetails', params);
  });
  return { gateway, store };
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const box = (name: string, line = LINE) => screen.getByRole('checkbox', { name: `${name}, ${line}` });
const callWaiting = () => box('Call Waiting');

test('a fibre service shows what it is, what came with it and the ways on', async () => {
  await openService(FIBRE);
  for (const text of ['aina.rahman@zelvo', 'UPGRADE TV PACK', 'MY ENTERTAINMENT', 'Mesh Wi-Fi']) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
  expect(screen.queryByText('Phone Settings')).toBeNull();
  press('MY ENTERTAINMENT');
  await waitFor(() => expect(here()).toBe('MainEntertainment'));
});

test('Netflix can be activated where the plan comes with it', async () => {
  await openService(FIBRE, {
    prepare: (account, { streaming }) => {
      Object.assign(account.services[0] as object, { ProdPromName: 'zelvo Home 500Mbps with Netflix' });
      streaming.of(account).apps = [];
    },
  });
  expect(await screen.findByText('ACTIVATE NETFLIX')).toBeTruthy();
});

test('who came for streaming goes on to it once, and can come back', async () => {
  await openService(FIBRE, { params: 'HomeScreen' });
  await waitFor(() => expect(here()).toBe('MainEntertainment'));
  await act(async () => navigationRef.goBack());
  expect(await screen.findByText('MY ENTERTAINMENT')).toBeTruthy();
  expect(here()).toBe('AccountDetails');
});

test('a mobile line shows what is left, and the codes of its SIM card only when asked', async () => {
  await openService(MOBILE);
  for (const text of ['+60123456789', 'Balance: 36.0 GB', 'Family hotspot']) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
  const { pin1, puk1 } = simOf('896000123456789');
  for (const [row, code] of [
    [PIN, pin1],
    [PUK, puk1],
  ] as const) {
    expect(screen.queryByText(code)).toBeNull();
    press(row);
    expect(await screen.findByText(code)).toBeTruthy();
    press('Okay');
  }
});

test('the codes of one SIM card do not stand in for those of the next', async () => {
  const { gateway, store } = await openService(MOBILE);
  await waitFor(() => expect(store.getState().accounts.accountDetails.currentPhoneSettings.pin1).toBeTruthy());
  const { serviceObj, acctObj } = store.getState().accounts.accountDetails.currentService;
  gateway.plan(endpoints.requestQuasorPhoneSettings, { status: 500 });
  await act(async () =>
    setCurrentService({ acctObj, serviceObj: { ...serviceObj, ServiceID: '0198877665', ICCID: '896000198877665' } }),
  );
  for (const row of [PIN, PUK]) {
    fireEvent.press(await screen.findByText(row));
    expect(store.getState().app.dialog.body).toMatchObject({ type: 'PHONE_SETTINGS_ERROR' });
    press('Okay');
  }
});

test('an add-on without a name goes by its kind', async () => {
  await openService(FIBRE, {
    prepare: ({ home }) =>
      Object.assign(home?.subscribed.subscribeAddon[0] as object, { name: null, category: 'MESH' }),
  });
  expect(await screen.findByRole('link', { name: 'View MESH' })).toBeTruthy();
});

test('closes for maintenance, and opens again when that is over', async () => {
  const { gateway } = await openService(FIBRE);
  const reopen = async () => {
    await act(async () => navigationRef.goBack());
    await act(async () => navigate('AccountDetails'));
  };
  gateway.operator.underMaintenance.add('AccountDetails');
  await reopen();
  expect(await screen.findByText(/undergoing\s+maintenance/)).toBeTruthy();
  // Some services write no in another way.
  const response = [{ navigation: 'AccountDetails', status: 'N' }];
  gateway.plan(endpoints.checkScreenMaintenance, { body: { response } });
  await reopen();
  expect(await screen.findByText('aina.rahman@zelvo')).toBeTruthy();
});

describe('a value-added service', () => {
  test('is switched off after a yes, once, and ticked no longer', async () => {
    const { gateway } = await openService(MOBILE);
    fireEvent.press(callWaiting());
    fireEvent.press(await screen.findByText('Yes, Confirm'));
    expect(callWaiting()).toBeChecked();
    expect(await screen.findByText(/successfully unsubscribe Call Waiting for \+60123456789/)).toBeTruthy();
    expect(callWaiting()).not.toBeChecked();
    expect(gateway.requestsTo(endpoints.requestDeactivateQuasorAddOn)).toHaveLength(1);
  });

  test.each([
    [
      'the reason',
      { Response: { CreateVASResponse: { Status: 'FAIL', validateResults: [{ reason: 'Barred' }] } } },
      'Barred',
    ],
    ['the message', { Response: { CreateVASResponse: { Status: 'FAIL', validateResults: [] } } }, 'Refused'],
    ['that it failed', {}, "Something went wrong. Let's give it another shot."],
  ])('stays on when the operator says no, and tells %s', async (_, body, text) => {
    const { gateway } = await openService(MOBILE);
    gateway.plan(endpoints.requestDeactivateQuasorAddOn, {
      body: { Status: { Type: 'NOK', Message: 'Refused' }, ...body },
    });
    fireEvent.press(callWaiting());
    fireEvent.press(await screen.findByText('Yes, Confirm'));
    expect(await screen.findByText(text)).toBeTruthy();
    expect(callWaiting()).toBeChecked();
  });

  test('stays as it is without a connection', async () => {
    const { gateway } = await openService(MOBILE);
    fireEvent.press(callWaiting());
    await screen.findByText('Yes, Confirm');
    gateway.disconnect();
    press('Yes, Confirm');
    expect(await screen.findByText('Unable to proceed')).toBeTruthy();
    expect(callWaiting()).toBeChecked();
  });

  test('waits while an order is under way', async () => {
    await openService(MOBILE, {
      prepare: (account) => {
        account.openOrder = 'ORDER1';
      },
    });
    const browse = jest.spyOn(inAppBrowserService, 'open').mockResolvedValue();
    fireEvent.press(callWaiting());
    fireEvent.press(await screen.findByText('Chat with Us'));
    expect(browse).toHaveBeenCalledWith(expect.stringContaining(environment.chatbotURL));
    expect(screen.queryByText('Yes, Confirm')).toBeNull();
  });

  test('of another line of the group changes there alone', async () => {
    const { gateway } = await openService(MOBILE, {
      prepare: (account) => {
        account.needsRoamingDeposit = false;
      },
    });
    fireEvent.press(box('International Roaming', '0123456702'));
    fireEvent.press(await screen.findByText('Yes, Confirm'));
    expect(await screen.findByText(/subscribe to International Roaming for \+60123456702/)).toBeTruthy();
    expect(screen.getAllByRole('checkbox', { name: /International Roaming/, checked: true })).toHaveLength(1);
    expect(box('International Roaming', '0123456702')).toBeChecked();
    expect(gateway.requestsTo(endpoints.requestActivateQuasorAddOn).map(({ body }) => body)).toMatchObject([
      { BillingAccountNo: MOBILE, SubscriberId: 'SUB0123456702' },
    ]);
  });

  test('that needs a deposit leads to the payment, and stays off until then', async () => {
    const { gateway } = await openService(MOBILE);
    fireEvent.press(box('International Roaming'));
    fireEvent.press(await screen.findByText('Yes, Confirm'));
    fireEvent.press(await screen.findByText('Make Payment'));
    await waitFor(() => expect(here()).toBe('PaymentGatewayVemuScreen'));
    expect(gateway.requestsTo(endpoints.requestActivateQuasorAddOn)).toHaveLength(0);
  });
});

describe('the settings for mobile internet', () => {
  test('come for the right code, not for a wrong one, and not for one whose dialog is closed', async () => {
    const { gateway, store } = await openService(MOBILE);
    const askWith = async (code: string) => {
      press('Request from APN Settings');
      fireEvent.press(await screen.findByText('Request Tac'));
      fireEvent.changeText(await screen.findByLabelText('TAC Number'), code);
      fireEvent(await screen.findByDisplayValue(code), 'blur');
    };
    await askWith('5555');
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await askWith('9999');
    press('SUBMIT');
    fireEvent.press(await screen.findByText('Okay'));
    await askWith('1234');
    press('SUBMIT');
    await waitFor(() => expect(store.getState().app.dialog.isVisible).toBe(false));
    const sent = gateway
      .requestsTo(endpoints.requestPhoneSettings)
      .flatMap(({ body }) => body.PhoneSettingsRequest.SendAPNSettingRequest ?? []);
    expect(sent).toEqual(['9999', '1234'].map((ActivationCode) => ({ MSISDN: '60123456789', ActivationCode })));
  });

  test('blame the daily limit only when the operator does', async () => {
    const { gateway } = await openService(MOBILE);
    press('Request from APN Settings');
    await screen.findByText('Request Tac');
    gateway.disconnect();
    press('Request Tac');
    expect(await screen.findByText('Unable to proceed')).toBeTruthy();
  });
});

test('a message that leads to the service picked last works on its account, whichever was open', async () => {
  const { gateway } = await openLine('AccountSummary', LINE);
  await act(async () => setCurrentAccount(cardOf(FIBRE)));
  await act(async () => openNamedRoute('AccountDetails'));
  fireEvent.press(await screen.findByRole('checkbox', { name: /Call Waiting/ }));
  fireEvent.press(await screen.findByText('Yes, Confirm'));
  await screen.findByText(/Call Waiting.*0123456789/);
  const [sent] = [
    ...gateway.requestsTo(endpoints.requestActivateQuasorAddOn),
    ...gateway.requestsTo(endpoints.requestDeactivateQuasorAddOn),
  ];
  expect(sent?.body).toMatchObject({ BillingAccountNo: MOBILE, SubscriberId: `SUB${LINE}` });
});
