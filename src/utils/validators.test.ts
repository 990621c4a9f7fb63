import {
  cardExpiryDate,
  cardOwnerId,
  creditCardNumber,
  email,
  isValidImage,
  isValidImageURL,
  ostraValidator,
  passportLengthValidator,
  paymentValidator,
  phoneNumber,
  textboxValidator,
  token,
  validatePhoneNumber,
} from '@/utils/validators';

test.each([
  ['New NRIC', ['900101-14-5678'], ['900101145678', '900101-14-56789']],
  ['Old IC', ['a123456', '12345678'], ['12345', '123456789']],
  ['Passport', ['c01x00t47'], ['C01 X00', 'C01-X']],
  ['Military', ['AB1234', 'ABC12345', 't1234'], ['AB12345', 'ABC1234', 'T123']],
  ['Police', ['t1234', 'AB12', 'AB/C123', 'AB/123456'], ['T1', 'AB/C12', 'AB/12345']],
  ['BRN', ['LLP12345678-LGN', 'AB1234567-C', '001234567-C', 'AB/1-C', '1234567-A'], ['LLP1234567-LGN', '12345678-A']],
  ['constructor', ['anything'], ['   ']],
])('%s numbers: %j are valid, %j are not', (type, valid, invalid) => {
  expect(valid.filter((number) => !cardOwnerId(number, type).isValid)).toEqual([]);
  expect(invalid.filter((number) => cardOwnerId(number, type).isValid)).toEqual([]);
  expect(cardOwnerId('', type)).toEqual({ isValid: false, message: 'Cannot blank' });
});

const passport = (number: string) => passportLengthValidator(number).isValid;
const mail = (text: string) => email(text).isValid;
const phone = (text: string) => phoneNumber(text).isValid;
const { isValidPostcode, isNumberPostcode, isValidFullName, isValidEmail } = textboxValidator;

test.each([
  ['passport', passport, ['A1234567'], ['00000000', 'A123456', 'A12345678901234567890']],
  ['e-mail', mail, ['Aina.R@mail.example.com', '"a b"@[127.0.0.1]'], ['a@b', 'a b@c.de', 'a@b@c.de', 'a..b@c.de']],
  ['phone', phone, ['0123456789'], ['012345678', '012-3456789']],
  ['e-mail in a text', isValidEmail, ['A@b.co'], ['a@b', '@b.co']],
  ['postcode', isValidPostcode, ['53100'], ['5310', '531000', '5310a', '']],
  ['postcode being typed', isNumberPostcode, ['', '5310'], ['531000', 'a']],
  ['name', isValidFullName, ["Nor'Ain @ Aina bt. Abd-Rahman"], ['', 'Aina 2!']],
  ['identity card', ostraValidator.isValidIDNumber, ['900101-14-5678'], ['900101-17-5678', '900101145678']],
  ['identity card without dashes', textboxValidator.isValidMyKAD, ['900101145678', '900101145678x'], ['90010114567']],
  ['police number', textboxValidator.isValidPolice, ['rf/123456'], ['', 'RF/1234567', 'RF-1']],
  ['business number', textboxValidator.isValidBRN, ['', '2019/01-234'], ['1234567-A']],
  ['amount', paymentValidator.isValidAmount, ['1', '1000.00'], ['', '0.99', '1000.01', 'ten']],
  ['expiry that has passed', token.checkExpired, ['2020-01-01T00:00:00Z'], ['2999-01-01T00:00:00Z']],
  ['picture', isValidImage, ['a.jpeg', 'https://a.example/b.webp'], ['a.PNG', 'a.png?b', 'apng']],
  ['mobile', validatePhoneNumber, ['123456789', '1123456789'], ['112345678', '151234567', '213456789', '12345678', '']],
])('%s: %j are valid, %j are not', (_, isValid, valid, invalid) => {
  expect(valid.filter((text) => !isValid(text))).toEqual([]);
  expect(invalid.filter(isValid)).toEqual([]);
});

test.each([
  ['4111 1111 1111 1111', 'Visa'],
  ['5500000000000004', 'Mastercard'],
  ['5600000000000004', ''],
  ['340000000000009', ''],
])('the card %s is of type %p', (number, cardType) =>
  expect(creditCardNumber(number)).toMatchObject({ isValid: cardType !== '', cardType }),
);

test.each([
  ['03/25', 'No Error'],
  ['0325', 'No Error'],
  ['02/25', 'Expiry date must be a future date'],
  ['12/99', 'Expiry date must be a future date'],
  ['13/20', 'Invalid Expiry Date'],
  ['00/30', 'Invalid Expiry Date'],
  ['12/3', 'Please fill up this field'],
])('on the last evening of March 2025 the expiry %s gives: %s', (text, errorMessage) => {
  jest.useFakeTimers({ now: new Date(2025, 2, 31, 23, 59) });
  expect(cardExpiryDate(text)).toEqual({ valid: errorMessage === 'No Error', errorMessage });
  jest.useRealTimers();
});

test.each([
  ['1234', '12.34'],
  ['12.345', '123.45'],
  ['1,234.50', '1234.50'],
  ['-5', '-0.05'],
  ['-0', '0.00'],
  ['7-8', '0.07'],
  ['', '0.00'],
  ['RM -.--', '0.00'],
])('the typed amount %p reads %s', (typed, amount) => expect(paymentValidator.getFormattedAmount(typed)).toBe(amount));

test.each([
  ['0.50', '0.50', true],
  ['0.51', '0.50', false],
  ['1.00', '0.50', false],
  ['1.00', '120.00', true],
  ['0.99', '120.00', false],
  ['5000.00', '120.00', true],
  ['1.00', '0.00', true],
  ['1.00', '-20.00', true],
  ['-5.00', '-20.00', false],
  ['', '0.00', false],
])('to pay %p of %p is allowed: %p', (entered, due, isAllowed) =>
  expect(paymentValidator.validAmount(entered, due)).toBe(isAllowed),
);

test('a picture is only asked for over a secure address', async () => {
  const ask = jest.fn(async (url: string) => {
    if (url.includes('lost')) throw new TypeError('Network request failed');
    return new Response(null, { headers: { 'content-type': url.includes('page') ? 'text/html' : 'image/png' } });
  });
  global.fetch = ask as unknown as typeof fetch;
  const urls = [
    'https://a.example/p.png',
    'https://a.example/page',
    'https://a.example/lost',
    'http://a.example/p.png',
  ];
  expect(await Promise.all(urls.map(isValidImageURL))).toEqual([true, false, false, false]);
  expect(ask).toHaveBeenCalledTimes(3);
});
