/*
 * Changes accounts and contact data through the operator's routes, then reads the result back
 * through other routes. Each test opens an operator of its own, and `as` gives an ask function
 * that sends requests in the name of one person. Two of them made from the same operator see each
 * other's changes, which is how an owner and a link holder are compared. Within a test the
 * requests build on one another, so their order is part of what is tested.
 */
import { quasorEncryptValue } from '@/utils/secrets/cipher';
import { openOperator } from '../testing/customer';

type Ask = ReturnType<ReturnType<typeof openOperator>['as']>;

/** What a customer's accounts are called, wherever they are listed. */
const namesOf = async (ask: Ask) => {
  // Needs somebody who has accounts: the list route answers 204 with nothing in it when none are
  // held, and there would be no `Response` to take apart.
  const { Response } = (await ask('getAccountMainV3')).body;
  const customers = [...Response.CustomerAccounts, ...Response.CustomerAccountsNonOwner];
  // A customer whose accounts are all closed comes without `BillingAccounts`, hence the default.
  // An account without a nickname stays in the result as undefined.
  const accounts = customers.flatMap(({ BillingAccounts = [] }) => BillingAccounts);
  return accounts.map(({ AccountLabel }) => AccountLabel);
};

/**
 * Gives the action of an answer or, when there is none, its HTTP status, so that one `toBe` can
 * expect either 'UPDATED' or 403.
 */
const settings = async (ask: Ask, body: Record<string, string>) => {
  const answer = await ask('requestNonOwnerAccount', { body });
  return answer.body.Response?.Action ?? answer.status;
};

describe('nicknames and links', () => {
  test('a new nickname is there everywhere, but not at those who share the account', async () => {
    const { as } = openOperator();
    const [aina, marco] = [as('aina'), as('marco')];
    const house = { BillingAccountNo: '1000100001', AccountLabel: 'Casa', v_id: 'N1', OperationType: 'UPDATE_OWNER' };
    // This account has no nickname yet, so there is no `v_id` to send and the operation is an ADD.
    // The other account already has nickname N1 and is updated by that id.
    const unnamed = { BillingAccountNo: '1000100002', AccountLabel: 'Penang', OperationType: 'ADD_OWNER' };
    expect(await settings(aina, house)).toBe('UPDATED');
    expect(await settings(aina, unnamed)).toBe('ADDED');

    expect(await namesOf(aina)).toEqual(expect.arrayContaining(['Casa', 'Penang']));
    const pinnable = (await aina('getFavouriteAccount')).body.response;
    // `toMatchObject` also compares the length of arrays. The tail is therefore compared with
    // itself, and just the first two entries, which follow the order of the accounts, are really
    // checked.
    expect(pinnable).toMatchObject([{ accountLabel: 'Casa' }, { accountLabel: 'Penang' }, ...pinnable.slice(2)]);
    // A link holder sees the label of the link, not the owner's nickname, so 'Casa' must not show
    // up here.
    expect(await namesOf(marco)).toEqual(['Flat in Petaling Jaya']);
    expect(await settings(marco, { ...house, OperationType: 'UPDATE_NONOWNER' })).toBe(403);
  });

  // The search tells whether a number exists, not whether linking will succeed: 1000100001 is
  // found and still ends in REJECTED, because the person has it already. The fourth column serves
  // the test's title alone, which is why the callback takes three parameters.
  test.each([
    ['1000100012', true, 'ADDED', 'ADDED'],
    ['1000100013', true, 'REJECTED', 'a refusing owner'],
    ['1000100014', true, 'LIMIT', 'a full profile'],
    ['1000100001', true, 'REJECTED', 'an account that is listed already'],
    ['9999999999', false, 'REJECTED', 'an unknown number'],
  ])('linking %s (found: %s) ends in %s: %s', async (accountNumber, isFound, action) => {
    const ask = openOperator().as('aina');
    const before = await namesOf(ask);
    const query = { accountNumber, accountLabel: 'Aunt', Relationship: 'Relative' };
    const found = (await ask('getNonOwnerAccountManageVerification', { query })).body.Response;
    expect(found.Verification).toBe(isFound);
    const link = { BillingAccountNo: accountNumber, AccountLabel: 'Aunt', Relationship: 'Relative' };
    expect(await settings(ask, { ...link, OperationType: 'ADD_NONOWNER' })).toBe(action);
    const after = action === 'ADDED' ? [...before, 'Aunt'] : before;
    // Links are listed in the order of the operator's accounts, so the new one may land before
    // older ones. Both sides are sorted to leave its place out of the comparison.
    expect((await namesOf(ask)).sort()).toEqual(after.sort());
  });

  test('an owner ends a link, and nobody ends that of somebody else', async () => {
    const { as } = openOperator();
    // A link is ended by its own id together with the account number. On this account L1 belongs
    // to marco and L2 to another person.
    const link = (v_id: string) => ({ BillingAccountNo: '1000100001', OperationType: 'REMOVE_NONOWNER', v_id });
    expect(await settings(as('marco'), link('L2'))).toBe(403);
    expect(await settings(as('aina'), link('L1'))).toBe('REMOVED');
    // L1 was all that marco had. Once it is gone `heldBy` finds nothing for him and the list
    // answers 204.
    expect((await as('marco')('getAccountMainV3')).status).toBe(204);
  });
});

describe('one-time codes', () => {
  const phone = '0111222333';
  const update = (MobileNo = phone) => ({
    body: {
      UpdateBillingProfileRequest: { SystemName: 'KELVA', BillingAccountNo: '1000100001', MobileNoFlag: 'Y', MobileNo },
    },
  });
  const send = async (ask: Ask, PhoneNumber = phone) => (await ask('requestTacNumber', { body: { PhoneNumber } })).body;
  const check = async (ask: Ask, Id: string, Part2: string) =>
    (await ask('verifyTacNumber', { body: { Id, Part2 } })).body.Response.Status;

  test('a contact number changes once for each code, and only to the number that was proved', async () => {
    // Sets the digits of the codes to be sent; the other tests leave this out and get 1234.
    const ask = openOperator({ codeDigits: '4711' }).as('aina');
    expect((await ask('requestUpdateBillingContactNumber', update())).status).toBe(403);
    const { Id } = (await send(ask)).Response;
    // A wrong try must not spoil the code: the right digits still work on the next line.
    expect(await check(ask, Id, '0000')).toBe(false);
    expect(await check(ask, Id, '4711')).toBe(true);
    // The proof belongs to the number that received the code. Being refused for another number
    // doesn't use it up, as the next request shows, while the successful change does: the same
    // request sent again gets 403.
    expect((await ask('requestUpdateBillingContactNumber', update('0199999999'))).status).toBe(403);
    expect((await ask('requestUpdateBillingContactNumber', update())).body.Response.SRNumber).toBeTruthy();
    expect((await ask('requestUpdateBillingContactNumber', update())).status).toBe(403);

    const profile = { RetrieveBillingProfileRequest: { BillingAccountNo: '1000100001' } };
    expect(JSON.stringify((await ask('retrieveBillingProfile', { body: profile })).body)).toContain(phone);
  });

  test('a code and its proof are worth nothing after ten minutes', async () => {
    const ask = openOperator().as('aina');
    const { Id } = (await send(ask)).Response;
    expect(await check(ask, Id, '1234')).toBe(true);
    // Leaves a second code unchecked, so that after the jump in time both cases are covered: a
    // code that nobody has entered yet, and a proof already earned for the first number.
    const other = (await send(ask, '0199999999')).Response;
    // The argument is worked out while the spy still passes calls through, so it is the real time
    // plus 600,000 ms, ten minutes. From then on the clock stands still at that moment until it is
    // restored.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 600_000);
    expect(await check(ask, other.Id, '1234')).toBe(false);
    expect((await ask('requestUpdateBillingContactNumber', update())).status).toBe(403);
    clock.mockRestore();
  });

  test('five wrong tries lock a code, and the fourth request of a day is refused', async () => {
    const ask = openOperator().as('aina');
    const { Id } = (await send(ask)).Response;
    for (let tries = 0; tries < 5; tries += 1) await check(ask, Id, '0000');
    // 1234 is the right code, but the five wrong tries before it have locked it.
    expect(await check(ask, Id, '1234')).toBe(false);
    // However the number is written, it is the same phone that gets them.
    await send(ask, '+60 111-222 333');
    await send(ask, '0060111222333');
    // Fourth request for the phone: the first was made at the top of the test, and the two above
    // write the same number as +60 and 0060 instead of the leading 0.
    expect(await send(ask)).toMatchObject({ Status: { Type: 'NOK' } });
  });
});

test('a phone gets its settings for the code that came to its line', async () => {
  const ask = openOperator().as('aina');
  const settingsOf = async (request: object) =>
    (await ask('requestPhoneSettings', { body: { PhoneSettingsRequest: request } })).body.Status?.Type;
  const forCode = (MSISDN: string, ActivationCode: string) =>
    settingsOf({ SendAPNSettingRequest: { MSISDN, ActivationCode } });
  expect(await settingsOf({ SendActivationCodeRequest: { MSISDN: '60123456789', Language: 'en' } })).toBe('OK');
  // This line is the same person's too, but the code was sent to 60123456789 and counts for that
  // line alone.
  expect(await forCode('60198877665', '1234')).toBe('NOK');
  expect(await forCode('60123456789', '0000')).toBe('NOK');
  expect(await forCode('60123456789', '1234')).toBe('OK');
  // No account of this person has this number. The answer then carries no status type at all,
  // neither OK nor NOK.
  expect(await settingsOf({ SendActivationCodeRequest: { MSISDN: '60112233445', Language: 'en' } })).toBeUndefined();
});

test('the details of a mobile account travel encrypted', async () => {
  const ask = openOperator().as('aina');
  const body = {
    caseCreationDetails: { billingAccountNo: quasorEncryptValue('4000400001') },
    accountProfileUpdate: {
      billContactInformation: { email: quasorEncryptValue('new@example.com'), streetName: 'Teratai', state: 1005 },
    },
  };
  expect((await ask('requestUpdateBillingProfile', { body })).body.response.caseId).toBeTruthy();

  const eligibility = { body: { BillingAccountNumber: quasorEncryptValue('205000640') } };
  const { Response: roaming } = (await ask('requestQuasorIREligibility', eligibility)).body
    .CheckDepositEligibilityResponse;
  // The number was sent encrypted and comes back plain. It is that of the customer, not of a
  // billing account.
  expect(roaming.CheckDepositResponse.DepositInfo).toEqual([{ AccountNumber: '205000640', EligibilityFlag: 'Y' }]);

  const { Response } = (await ask('getAccountMainV3')).body;
  // The mobile customers come last in the list, and the changed account belongs to the last but
  // one. The state was sent as 1005 and is listed by its name.
  expect(Response.CustomerAccounts.at(-2).BillingAccounts).toMatchObject([
    { InvoiceProfileIntegration: { EmailBillTo: 'new@example.com' }, StreetName: 'Teratai', State: 'NEGERI SEMBILAN' },
  ]);
});

test.each([
  ['requestActivateQuasorAddOn', 'SUB0123456789', '30000804', 'enabled'],
  ['requestDeactivateQuasorAddOn', 'SUB0123456789', '30000802', 'disabled'],
  // Needs a deposit, or can't be switched at all.
  ['requestActivateQuasorAddOn', 'SUB0123456789', '30000784', 'refused'],
  ['requestActivateQuasorAddOn', 'SUB0123456789', '30000801', 'refused'],
  ['requestActivateQuasorAddOn', 'SUB0198877665', '30000804', 'refused'],
] as const)('%s of %s for %s: %s', async (key, SubscriberId, OfferingId, outcome) => {
  // The last row of the table names a line of account 4000400002 together with number 4000400001,
  // and a line must belong to the account in the request.
  const ask = openOperator().as('aina');
  const { body } = await ask(key, { body: { BillingAccountNo: '4000400001', SubscriberId, OfferingId } });
  const { ServiceAccount } = (await ask('getServicesV6', { body: { billingAccountId: 'B4000400001' } })).body.Response;
  const addOn = ServiceAccount[0].SubscribedAddOns.find(({ Code }: { Code: string }) => Code === OfferingId);
  // A switch that worked is judged by the list of services asked for afterwards, not by its own
  // answer; a refusal is judged by the answer.
  if (outcome === 'refused')
    expect(body).toMatchObject({ Status: { Type: 'NOK' }, Response: { CreateVASResponse: { Status: 'FAIL' } } });
  else expect(addOn.IsActivated).toBe(outcome);
});
