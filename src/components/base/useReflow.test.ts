import { joined } from '@/components/base/useReflow';

test.each([
  ['after adding this \naccount, except:', 'after adding this account, except:'],
  ['or for others,\nanytime', 'or for others, anytime'],
  ['for 24 months.\nOnly for citizens', 'for 24 months.\nOnly for citizens'],
  ['for the number\n0123456789', 'for the number\n0123456789'],
])('only a break in the middle of a sentence goes: %j', (text, flowing) => {
  expect(joined(text)).toBe(flowing);
});
