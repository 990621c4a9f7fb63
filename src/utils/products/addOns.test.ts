import { cardPrice, titlePrice, unitPrice } from '@/utils/products/addOns';

test.each([
  ['0', 1299, 'RM1,299.00 (One Time Payment)', 'RM 1,299.00 (One Time Payment)', 'RM1,299.00', 'once'],
  ['2', '288', 'RM288.00 (One Time Payment)', 'RM 288.00 (One Time Payment)', 'RM288.00', 'once'],
  ['12', 948, 'RM 79.00/months for 12 months', 'RM 79.00/month for 12 months', 'RM79.00/month', 'for 12 months'],
  ['0', 0, 'RM0.00 (One Time Payment)', 'FREE OF CHARGE', 'FREE', undefined],
])('the prices of term %s and a device price of %s', (contractTerm, devicePrice, card, title, amount, note) => {
  const device = { contractTerm, devicePrice, monthlyCommitment: 79 };
  expect([cardPrice(device), titlePrice(device), unitPrice(device, 'once')]).toEqual([card, title, { amount, note }]);
});
