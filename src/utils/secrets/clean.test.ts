import { clean } from '@/utils/secrets/clean';

test('leaves out keys, codes and the numbers of cards and people, wherever they stand', () => {
  const secrets = {
    ...{ Authorization: 'Bearer s', 'X-Gravitee-Api-Key': 's', 'set-cookie': 's', refresh_token: 's', JWTToken: 's' },
    ...{ AutopayTokenID: 's', TacCode: 's', Part2: 's', ActivationCode: 's', pin1: 's', puk1: 's', ccNumber: 's' },
    ...{
      idValue: 's',
      PrimaryIdValue: 's',
      ccOwnerIdNumber: 's',
      OrbelCustomerIDNumber: 's',
      passport_number: 's',
      encryptedCustomerId: 's',
      playerId: 's',
      code_value: 's',
      codeVoucher: 's',
    },
  };
  const kept = { AccountNumber: '1', transId: 't', token_expiry_details: 'd', status: { code: 200 }, list: [1, null] };
  expect(clean({ ...secrets, ...kept, list: [1, null, secrets] })).toEqual({ ...kept, list: [1, null, {}] });
});

test.each([
  ['Go to https://a.example/b?code=s#s now', 'Go to https://a.example/b now'],
  ['zo.ravivez:/oauth2redirect?code=s', 'zo.ravivez:/oauth2redirect'],
  ['Is it 10:30? "Yes"', 'Is it 10:30? "Yes"'],
  ['The token "Bearer s.s" (eyJhbGci.eyJzdWI.c2ln) is over', 'The token "" () is over'],
  ['No customer 900101-14-5678 on 2026-10-20', 'No customer  on 2026-10-20'],
])('of the text %s leaves %s', (text, left) => expect(clean(text)).toBe(left));

test('leaves out the fields of forms', () => {
  const form = new FormData();
  form.append('idValue', '900101-14-5678');
  expect(clean({ form })).toEqual({ form: {} });
});

test('leaves out a position and the values of a web form', () => {
  const query = { latitude: 3.1, longitude: 101.6, pageNumber: 0 };
  const data = [{ key: 'CustomerName', value: 'Aina' }];
  expect(clean({ query, data })).toEqual({ query: { pageNumber: 0 }, data: [{ key: 'CustomerName' }] });
});
