import { deliveryLines, feeOf, installationLine, itemPrice, totalPrice } from '@/screens/addOns/checkout/orderTexts';

test.each([
  ['24', 1, 'RM 20.00/month for 24 months', 'RM 20.00/month', 'RM 20.00 (for 24 months)', 'RM 20.00 (for 24 months)'],
  ['24', 0, 'FREE', 'FREE', 'FREE', 'FREE'],
  [
    '0',
    1,
    'RM 2,598.00 (One Time Payment)',
    'RM 2,598.00',
    'RM 2,598.00  (One Time Payment)',
    'RM 2,598.00 (One time charge)',
  ],
  [
    '2',
    1,
    'RM 2,598.00 (One Time Payment)',
    'RM 2,598.00',
    'RM 2,598.00  (One Time Payment)',
    'RM 2,598.00 (One time charge)',
  ],
  ['0', 0, 'RM 0.00 (One Time Payment)', 'RM 0.00', 'FREE', 'RM 0.00 (One time charge)'],
])('two units with the term %s at %i times the price', (contractTerm, times, ...texts) => {
  const order = { contractTerm, devicePrice: 1299 * times, monthlyCommitment: String(10 * times), totalQuantity: 2 };
  expect([itemPrice(order), totalPrice(order), feeOf(order, false).text, feeOf(order, true).text]).toEqual(texts);
});

const place = {
  unitNo: '7',
  streetType: 'JALAN',
  streetName: 'Mawar',
  city: 'Ipoh',
  postcode: '30000',
  state: 'PERAK',
  country: 'MALAYSIA',
};

test.each([
  [
    { floorNo: '3', buildingName: 'Menara', section: 'S2' },
    '7, Floor 3, Menara,|Mawar, S2,',
    '7, Floor 3, Menara, JALAN Mawar, S2',
  ],
  [{ floorNo: '', section: '' }, '7, Mawar,|, Ipoh,', '7, JALAN Mawar, Ipoh'],
  [{}, '7,|Mawar,', '7, JALAN Mawar, Ipoh'],
])('an address with %j', (more, delivery, installation) => {
  expect(deliveryLines({ ...place, ...more }).join('|')).toBe(`${delivery}|30000,|PERAK, MALAYSIA`);
  expect(installationLine({ ...place, ...more })).toBe(`${installation}, 30000, PERAK, MALAYSIA`);
});
