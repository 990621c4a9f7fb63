import { endpoints } from '@/config/backEnd/endpoints';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { prefillOf } from '@/store/mobileLines/checkout/prefill';
import {
  getBranchList,
  initRegisterData,
  retrieveQuasorDeliveryInfo,
} from '@/store/mobileLines/checkout/profile.requests';
import { store } from '@/store/store';
import { chooseAccount } from '@/testing/openAccount';
import { freshStore } from '@/testing/openScreen';
import { dialog } from '@/testing/shown';

const record = () => store.getState().accounts.registerProfile;
const refusal = { body: { Status: { Code: 400, Type: 'NOK' } } };

test('a refused profile is a failure whose dialog loads it again, with the address of the open account', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await chooseAccount('4000400001');
  gateway.plan(endpoints.retrieveQuasorPersonalDetails, refusal);
  expect(await store.dispatch(initRegisterData())).toBe(false);
  expect(record()).toMatchObject({ hasError: true, registerProfile: { fullName: '' } });

  dialog().onButtonPress?.();
  await new Promise<void>((resolve) => store.subscribe(() => record().registerFormValidated && resolve()));
  const address = {
    billAddr1: 'B-11-02 Floor 11, Residensi Sastria, Seksyen 13,',
    billAddr2: 'Jalan Kenanga,',
    billState: 'SELANGOR',
  };
  expect(record()).toMatchObject({
    hasError: false,
    registerProfile: { fullName: 'Aina binti Rahman', idType: 'NRIC', gender: 'Female', dob: '01 January 1990' },
    billingAddress: address,
    deliveryAddress: address,
    alternateContact: '0123456789',
  });
});

test('nothing is asked for an account that has no billing address', async () => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  await chooseAccount('4000400011');
  expect(await store.dispatch(initRegisterData())).toBe(false);
  expect(gateway.requestsTo(endpoints.retrieveQuasorPersonalDetails)).toEqual([]);
  expect(dialog().body).toMatchObject({ type: 'GENERIC_ERROR_DIALOG' });
});

describe('the prefill', () => {
  const user = { name: 'Marco', email: null, idType: 'Passport', idValue: 'C01' };
  const known = { OrbelPrimaryCustomerIDType: 'Passport' };
  const account = (caPhone: string, City = 'Ipoh') => ({
    entry: { CustomerAccount: { idType: 'Passport', idValue: 'C02', caPhone } } as AccountListEntry,
    invoice: { City, PostalCode: '30000', State: 'PERAK' },
  });

  test.each(['+60123456789', '60123456789', '123456789', '0123456789'])(
    'has the number %s in its local form',
    (phone) => {
      const { personal, alternateContact } = prefillOf(known, account(phone), user);
      expect([personal.contactNo, alternateContact, personal.existingUser]).toEqual(['0123456789', '0123456789', true]);
    },
  );

  test('offers no address that lacks its city, and nothing of the account to a customer who is not on file', () => {
    expect(prefillOf(known, account('012', ''), user)).toMatchObject({
      personal: { existingUser: false, existingUserDataNotComplete: true, idValue: 'C02' },
      address: { billPostcode: '' },
    });
    expect(prefillOf({}, account('012'), user)).toMatchObject({
      personal: { idValue: 'C01', email: '', contactNo: '' },
      address: { billPostcode: '' },
    });
  });
});

test.each([
  ['46200', undefined, undefined],
  ['99999', undefined, 'OSTRA_POSTCODE_INVALID'],
  [
    '46200',
    { body: { status: { errors: [{ message: 'CANNOT DELIVER TO SELECTED ADDRESS' }] } } },
    'OSTRA_POSTCODE_INVALID',
  ],
  ['46200', { status: 500 }, 'GENERIC_ERROR_DIALOG'],
])('the delivery check of %s, answered with %j, shows %s', async (billPostcode, answer, shown) => {
  const { gateway } = freshStore({ signedInAs: 'aina' });
  if (answer) gateway.plan(endpoints.retrieveQuasorDeliveryInfo, answer);
  expect(await store.dispatch(retrieveQuasorDeliveryInfo({ billPostcode }))).toBe(!shown);
  expect(record().deliveryInfo === null).toBe(Boolean(shown));
  expect(dialog().body).toEqual(shown ? expect.objectContaining({ type: shown }) : '');
});

test.each([
  ['N.SEMBILAN', 1, false],
  ['PERLIS', 0, true],
  ['LABUAN', 0, false],
])('%s lists %i branches', async (name, count, isTold) => {
  freshStore({ signedInAs: 'aina' });
  await store.dispatch(getBranchList(name));
  expect([record().storeList.length, dialog().isVisible]).toEqual([count, isTold]);
});
