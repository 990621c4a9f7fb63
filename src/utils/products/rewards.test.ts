import { environment } from '@/config/backEnd/api';
import { platformImage, priceOfRedemption } from '@/utils/products/rewards';

test.each<
  [flow: string, price: number, available: number, due: number | string | undefined, points: number, quantity: number]
>([
  ['default', 300, 80, undefined, 300, 1],
  ['download', 800, 500, undefined, 800, 8],
  ['download', 0, 500, undefined, 100, 1],
  ['multiple', 500, 900, undefined, 500, 5],
  ['multiple', 500, 350, undefined, 350, 3.5],
  ['multiple', 50, 80, undefined, 100, 1],
  ['account', 100, 900, 8.5, 850, 8.5],
  ['account', 100, 900, 8.2, 820, 8.2],
  ['account', 100, 500, '1,234.50', 500, 5],
  ['account', 100, 900, undefined, 100, 1],
  ['account', 100, 900, 'n/a', 100, 1],
  ['account', 100, 900, 0, 100, 1],
  ['account', 100, 900, -12.5, 100, 1],
  ['account', 100, 80, 0.5, 100, 1],
])(
  '%s at %d points, with %d and a bill of %s, costs %d as quantity %d',
  (flow, price, available, due, points, quantity) => {
    const bill = { account_id: 1, account_number: '1', total_due: due };
    expect(priceOfRedemption({ id: 1, redemption_flow: flow, point_value: price }, available, bill)).toEqual({
      points,
      quantity,
    });
  },
);

test.each([
  ['https://pictures.example/a.png', 'https://pictures.example/a.png'],
  ['/http/a.png', `${environment.tallixURL}/http/a.png`],
  ['a.png', `${environment.tallixURL}/a.png`],
  [null, undefined],
])('the picture %s lies at %s', (image, address) => expect(platformImage(image)).toBe(address));
