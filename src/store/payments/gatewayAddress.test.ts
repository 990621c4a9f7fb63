/*
 * Checks how addresses for the payment gateways are put together, namely encoding, key order and
 * missing values, and how a page's address and title are recognised.
 */
import {
  gatewayAddress,
  ipay88Address,
  isAt,
  isErrorTitle,
  unprepared,
  vemuAddress,
} from '@/store/payments/gatewayAddress';

test('no value cuts the address or adds a field, and what the back end has encoded stays', () => {
  // Unencoded, the "#" in Name would end the query and "&Amount=0.01" would become a field. Email
  // is marked unprepared, so its "%41" must survive as typed and not turn into "A".
  const address = gatewayAddress('https://g.example/pay', {
    Name: 'Tan & Sons #1&Amount=0.01',
    Return: 'https%3A%2F%2Fa.example',
    Email: unprepared('a+b%41@example.com'),
    Remark: undefined,
  });
  // Spreading searchParams gives decoded pairs in order, so an extra, lost or doubly encoded field
  // would fail here.
  expect([...new URL(address).searchParams]).toEqual([
    ['Name', 'Tan & Sons #1&Amount=0.01'],
    ['Return', 'https://a.example'],
    ['Email', 'a+b%41@example.com'],
    ['Remark', ''],
  ]);
});

test('each gateway gets all of its keys in its order', () => {
  expect(vemuAddress({ VEMU_URL: 'v', MERCHANT_TRANID: 'T', CHILD_TRANSACTION: '[&quot;a b&quot;]' })).toBe(
    'v?AMOUNT=&CHILD_TRANSACTION=["a b"]&CURRENCYCODE=&CUSTEMAIL=&CUSTNAME=&DESCRIPTION=&LANG=&MERCHANTID=&MERCHANT_TRANID=T&RETURN_URL=&SIGNATURE=&TOTAL_CHILD_TRANSACTION=&PYMT_IND=&PYMT_CRITERIA=',
  );
  // The signature's "+" has to become %2B, as a bare one would be read back as a space.
  expect(ipay88Address({ paymentUrl: 'i', refNo: 'R', amountMoney: '1.50', signature: 'a+/=' })).toBe(
    'i?RefNo=R&MerchantCode=&PaymentId=&Amount=1.50&Currency=&ProdDesc=&UserName=&UserEmail=&UserContact=&Remark=&Lang=&Signature=a%2B%2F%3D&ResponseURL=&BackendURL=&ActionType=&TokenId=',
  );
});

test('an empty address begins no page, and an error title counts only in its own case', () => {
  expect(isAt('https://g.example/', '')).toBe(false);
  expect(['Oops: 404 Not Found', '404 not found', undefined].map(isErrorTitle)).toEqual([true, false, false]);
});
