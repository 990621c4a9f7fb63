import {
  checkMaxDevice,
  getDevicePriceTotalAmount,
  getUpfrontTotalAmount,
  sortPlansByPrice,
} from '@/utils/products/orders';

test('adds up a cart, whose lines may carry amounts as text, unless one of them is not known', () => {
  const lines = [
    { planUpfrontPayment: 100, planDevicePrice: 1299.9 },
    { planUpfrontPayment: '1,050.50', planDevicePrice: '99.90' },
  ];
  expect(getUpfrontTotalAmount(lines)).toBe(1150.5);
  expect(getDevicePriceTotalAmount(lines, { PlanCategory: 'Device' })).toBe(1398);
  expect(getDevicePriceTotalAmount(lines, { PlanCategory: 'SIM Only' })).toBe(0);
  expect([getUpfrontTotalAmount([...lines, {}]), getDevicePriceTotalAmount([{}], { PlanCategory: 'Device' })]).toEqual([
    Number.NaN,
    Number.NaN,
  ]);
});

test('sorts fees by their value, numbers and texts alike', () => {
  const plans = [{ PlanFee: '99.90' }, { PlanFee: 120.5 }, { PlanFee: '1000' }];
  expect(plans.sort(sortPlansByPrice).map(({ PlanFee }) => PlanFee)).toEqual(['1000', 120.5, '99.90']);
});

test.each([
  [2, 1, true],
  [2, 2, false],
  [1, 0, true],
  [1, 1, false],
  [0, 0, false],
  [3, 0, false],
  ['2', '1', true],
  ['2', 2, false],
  [2, undefined, false],
  [undefined, '', null],
])('with %p lines and %p devices, one more is allowed: %p', (lines, taken, isAllowed) =>
  expect(checkMaxDevice(lines, taken)).toBe(isAllowed),
);
