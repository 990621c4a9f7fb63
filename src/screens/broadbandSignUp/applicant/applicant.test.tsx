import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes } from '@/routes/navigate';
import { type Applicant, checkApplicant } from '@/screens/broadbandSignUp/applicant/applicantRules';
import { setFromSmartDeviceCheckoutScreen } from '@/store/broadbandSignUp/ostraHome.actions';
import { setSelectedSmartMapAddress } from '@/store/broadbandSignUp/places/smartMap';
import { store } from '@/store/store';
import { chooseFlat, chooseHomePlan, homePlans } from '@/testing/homeSignUp';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';
import { reach } from '@/testing/shown';
import { holdTheClock, settle } from '@/testing/time';
import { decryptValue } from '@/utils/secrets/cipher';

const press = async (text: string) => {
  const found = await screen.findByText(text);
  await act(async () => fireEvent.press(found));
};
const type = (label: string, text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const stepsSent = (gateway: Network) => gateway.requestsTo(endpoints.ostraHomeCreateOrder).map(({ body }) => body);

async function openDetails(signedInAs: string, prepare?: (gateway: Network) => void) {
  const { gateway } = await openScreen('Home', { signedInAs, prepare });
  await act(() => chooseHomePlan(homePlans.plain));
  await act(async () => navigate('zelvoHomeCustomerProfile'));
  return gateway;
}

test.each<[Partial<Applicant>, string | undefined]>([
  [{ idType: 'Company w/o BRN', idValue: '' }, undefined],
  [{ idType: 'MY PR', idValue: 'anything' }, undefined],
  [{ idType: 'Police', idValue: 'rf/123456' }, undefined],
  [{ idValue: '' }, 'Please insert this field'],
  [{ idValue: '900101145678' }, 'Invalid format. (e.g: 999999-99-9999)'],
  [{ idType: 'Passport', idValue: 'A123456' }, expect.stringContaining('between 8-20 characters')],
  [{ idType: '' }, 'Please select this field'],
  [{ email: '' }, 'Please fill up this field'],
  [{ email: 'nora@example' }, expect.stringContaining('Email format is')],
  [{ phoneNumber: '' }, 'Invalid Mobile Number'],
  [{ phoneNumber: '6012345678901' }, 'Mobile number to long'],
])('the details %j are answered with %s', (typed, message) => {
  const document = { idType: 'New NRIC', idValue: '900101-14-5678', country: '', date_of_birth: '' };
  const applicant = { name: 'Nora', email: 'nora@example.com', phoneNumber: '0123456789', ...document, ...typed };
  expect(Object.values(checkApplicant(applicant, {})).find(Boolean)).toEqual(message);
});

describe('the personal details', () => {
  test('NEXT waits until an old draft is deleted, and begins one order however often it is pressed', async () => {
    let release = () => {};
    const gateway = await openDetails('ravi', ({ hold }) => {
      release = hold(endpoints.deleteOstraHomeDraftOrder);
    });
    const next = await screen.findByText('NEXT');
    await act(async () => fireEvent.press(next));
    await act(async () => fireEvent.press(next));
    await settle();
    expect(stepsSent(gateway)).toEqual([]);
    release();
    await reach('zelvoHomeAddOn');
    expect(stepsSent(gateway)).toMatchObject([
      { OrderProgress: 'START', Data: { ProductDetails: { PlanID: homePlans.plain } } },
      { OrderProgress: 'PERSONAL DETAILS', OrderId: store.getState().ostraHome.order.orderId },
    ]);
    expect(store.getState().ostraHome.order.orderId).toBe(gateway.operator.homeSignUps.drafts.get('ravi')?.OrderId);
  });

  test('a session token that comes late does not cost the order that was begun without it', async () => {
    let giveToken = () => {};
    const gateway = await openDetails('aina', ({ hold }) => {
      giveToken = hold(endpoints.getJwtToken);
    });
    gateway.plan(endpoints.ostraHomeCreateOrder, {});
    const saveDetails = gateway.hold(endpoints.ostraHomeCreateOrder);
    await press('NEXT');
    await waitFor(() => expect(stepsSent(gateway)).toHaveLength(2));
    giveToken();
    await settle();
    saveDetails();
    await reach('zelvoHomeAddOn');
    expect(gateway.requestsTo(endpoints.deleteOstraHomeDraftOrder)).toEqual([]);
  });

  test('a locked number that fails the check, and a missing session, keep nobody from ordering', async () => {
    const gateway = await openDetails('hafiz');
    gateway.plan(endpoints.ostraHomeCreateOrder, { status: 500 });
    await press('NEXT');
    await press('Okay');
    expect(stepsSent(gateway)).toHaveLength(1);
    await press('NEXT');
    await reach('zelvoHomeAddOn');
  });

  test('who has no identity number types it; somebody under 18 is refused and keeps the form', async () => {
    const gateway = await openDetails('nora');
    await press('NEXT');
    expect(screen.getByText('Please select this field')).toBeTruthy();
    expect(stepsSent(gateway)).toEqual([]);
    await press('Please select ID Type');
    await press('New NRIC');
    const ofChild = `${String(new Date().getFullYear() - 10).slice(2)}0101-14-5678`;
    await type('ID NUMBER', ofChild);
    await press('NEXT');
    expect(await screen.findByText(/You must be 18 years/)).toBeTruthy();
    expect(decryptValue(stepsSent(gateway)[1].Data.PersonalDetails.IdNumber)).toBe(ofChild);
    expect(screen.getByDisplayValue(ofChild, { includeHiddenElements: true })).toBeTruthy();
    await press('Back To Home');
    await reach('Home');
  });

  test('a changed number needs its code, and the order takes the number that the good code went to', async () => {
    holdTheClock();
    const gateway = await openDetails('aina');
    // Somebody gave up at the code of an add-on's checkout.
    act(() => void store.dispatch(setFromSmartDeviceCheckoutScreen(true)));
    await press('Change');
    expect(screen.queryByText('Verify')).toBeNull();
    await type('PHONE NUMBER', '0198765432');
    await press('NEXT');
    await screen.findByText('Please verify your phone number to proceed');
    await press('Okay');
    await press('Verify');
    await screen.findByText(/A code has been sent to 60198765432\./);
    await type('Code', '000');
    expect(gateway.requestsTo(endpoints.verifyOstraHomeTac)).toEqual([]);
    await type('Code', '0000');
    await screen.findByText('Wrong TAC');
    await press('Okay');

    expect(screen.queryByText('Request Code')).toBeNull();
    await act(async () => jest.advanceTimersByTime(180_000));
    await press('Request Code');
    await type('MOBILE NUMBER', '17111222233');
    await press('Request Code');
    expect(screen.getByText('to long')).toBeTruthy();
    await type('MOBILE NUMBER', '171112222');
    await press('Request Code');
    await screen.findByText(/Request new code in 1[78]\d seconds/);
    expect(screen.getByLabelText('Code').props.value).toBe('');
    await type('Code', '1234');

    await screen.findByDisplayValue('60171112222');
    await press('NEXT');
    await reach('zelvoHomeAddOn');
    expect(stepsSent(gateway).map(({ MobileNumber }) => MobileNumber)).toEqual(['60171112222', '60171112222']);
  });
});

test('whoever has asked for too many codes is sent Home', async () => {
  const gateway = await openDetails('aina');
  gateway.plan(endpoints.requestOstraHomeTac, { body: { Response: { FeFlag: false } } });
  await press('Change');
  await type('PHONE NUMBER', '0198765432');
  await press('Verify');
  await screen.findByText(/exceeded the number of TAC request/);
  await press('Okay');
  await reach('Home');
});

test.each([
  ['zelvoHomeOtpVerifyCode', 'zelvoHomeOtpEnterMobile'],
  ['zelvoHomeDraftOrder', 'SearchAddress'],
] as const)('opened with nothing to show, %s gives its place to %s', async (route, next) => {
  await openScreen(route, { signedInAs: 'aina' });
  await waitFor(() => expect(openRoutes()).toEqual(['Tab', next]));
});

describe('a saved draft', () => {
  async function openDraft() {
    const { gateway } = await openScreen('zelvoHomeCustomerProfile', { signedInAs: 'ravi' });
    await press('NEXT');
    await screen.findByText('C-08-03, Residensi Sastria, Jalan Kenanga, 46200 Petaling Jaya');
    return gateway;
  }

  test('tells its monthly total as soon as it is found', async () => {
    await openScreen('zelvoHomeCustomerProfile', { signedInAs: 'ravi' });
    expect(await screen.findByText('RM 239')).toBeTruthy();
  });

  test('is continued with its plan, address and extras, but not without the plans', async () => {
    const gateway = await openDraft();
    gateway.plan(endpoints.getOstraHomeProductList, { status: 500 });
    await press('Continue');
    await press('Okay');
    await press('Continue');
    await reach('zelvoHomeCustomerProfile');
    await waitFor(() => expect(store.getState().ostraHome.ostraHome.draftOrder).toBeNull());
    // The way to another code must not cost the extras.
    await act(async () => navigate('zelvoHomeOtpEnterMobile'));
    await act(async () => navigate('zelvoHomeCustomerProfile'));
    for (const amount of ['RM 239', 'RM 129', 'RM 49', 'RM 15', 'RM 46']) expect(screen.getByText(amount)).toBeTruthy();
    await press('NEXT');
    await reach('zelvoHomeAddOn');
    expect(stepsSent(gateway).at(-1).Data).toMatchObject({
      ProductDetails: { PlanID: homePlans.withOptions },
      InstallationAddress: { AddressId: 'G700803', Unit: 'C-08-03' },
    });
  });

  test('keeps its extras when their catalogue does not come', async () => {
    const gateway = await openDraft();
    gateway.plan(endpoints.getProductAddOn, { status: 500 });
    for (const text of ['Continue', 'NEXT', 'Okay', 'NEXT']) await press(text);
    await reach('zelvoHomeReviewOrder');
    for (const text of ['IDD-WORLD-24', 'RM 239']) expect(await screen.findByText(text)).toBeTruthy();
    expect(stepsSent(gateway).at(-1).Data.Addons).toMatchObject({
      VoicePlan: { InternationalPlan: { ProductID: 'IDD-WORLD', Price: '15' } },
      Devices: { SmartDevices: [{ DeviceId: 'HOME-TV-43' }] },
      EntertainmentPlan: { ProductID: 'PACK-OLZEN', Price: 46 },
    });
  });

  test('keeps its own house, though another was chosen before', async () => {
    await openDraft();
    act(chooseFlat);
    store.dispatch(setSelectedSmartMapAddress({ FormattedAddress: 'Lorong Melur 4', Street: 'Lorong Melur 4' }));
    await press('Continue');
    await reach('zelvoHomeCustomerProfile');
    const { ostraHome, ostra } = store.getState();
    expect(ostraHome.address.installationAddress?.houseNo).toBe('C-08-03');
    expect(ostra.smartMap.selectedAddress?.street).toBe('Jalan Kenanga');
  });

  test.each([
    ['Create New', 'SearchAddress'],
    ['Continue', 'zelvoHomeCustomerProfile'],
  ])('that is gone without the app having heard of it does not keep "%s" from going on', async (button, next) => {
    const gateway = await openDraft();
    gateway.operator.homeSignUps.drafts.delete('ravi');
    await press(button);
    await reach(next);
    await waitFor(() => expect(store.getState().ostraHome.order.orderId).toBeNull());
  });

  test('is found for a guest who signs in on the way', async () => {
    const { gateway } = await openScreen('zelvoHomeCustomerProfile');
    gateway.whoSignsIn = 'ravi';
    await press('LOGIN');
    await screen.findByDisplayValue('Ravi Kumar');
    await press('NEXT');
    expect(await screen.findByText('Welcome Back')).toBeTruthy();
  });

  test('goes with "Create New", and stays when that fails', async () => {
    const gateway = await openDraft();
    gateway.plan(endpoints.deleteOstraHomeDraftOrder, { status: 500 });
    await press('Create New');
    await press('Okay');
    expect(openRoutes().at(-1)).toBe('zelvoHomeDraftOrder');
    await press('Create New');
    await reach('SearchAddress');
    expect(gateway.operator.homeSignUps.drafts.has('ravi')).toBe(false);
  });
});
