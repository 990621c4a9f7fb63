import { splitLinks } from '@/utils/documents/links';

test.each<[string, string[]]>([
  ['See https://a.example/b?c=1 or visit www.example.com now', ['https://a.example/b?c=1', 'https://www.example.com']],
  ['https://a.example http://b.example', ['https://a.example', 'http://b.example']],
  ['One (HTTPS://A.example/x), two\nWWW.b.example.', ['HTTPS://A.example/x', 'https://WWW.b.example']],
  ['javascript:alert(1)//https://a.example', ['https://a.example']],
  ['Awww... so cute, www. and https:// lead nowhere', []],
  ['', []],
])('"%s" holds its web addresses, and loses nothing of its text', (text, addresses) => {
  const pieces = splitLinks(text);
  expect(pieces.flatMap(({ address }) => address ?? [])).toEqual(addresses);
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
});
