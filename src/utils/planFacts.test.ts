import { featuresOf } from '@/utils/planFacts';

test.each([
  ['[{"type":"Screen","desc":"6.5\\" display"}]', [{ type: 'Screen', desc: '6.5" display' }]],
  ['[{\\"type\\":\\"Data\\"},null]', [{ type: 'Data' }]],
  ['[{"type":', []],
  ['{"type":"Data"}', []],
  [null, []],
])('the features %s are read as %j', (text, features) => {
  expect(featuresOf(text)).toEqual(features);
});
