import { usageAreas } from '@/screens/accounts/usage/usageAreas';

test('volumes that are missing or come as texts still give paths of numbers', () => {
  const months = [
    { monthYear: 'Jan', download: '7.5', upload: '2.5' },
    { monthYear: 'Feb', download: 5 },
  ];
  const { downloads, uploads, tops } = usageAreas(months as never, { width: 200, height: 100 });
  expect(downloads + uploads).toMatch(/^[MCLZ\d. ]+$/);
  expect(tops).toEqual([0, 50]);
});
