import { readHtml, type StyledText } from '@/utils/documents/html';

/** Bold as *words*, italic as _words_, a link as [words](address). */
function mark({ text, isBold, isItalic, link }: StyledText) {
  const slanted = isItalic ? `_${text}_` : text;
  const words = isBold ? `*${slanted}*` : slanted;
  return link ? `[${words}](${link})` : words;
}

const read = (html: string) =>
  readHtml(html).map((block) =>
    'pieces' in block
      ? '#'.repeat(block.level ?? 0) + '>'.repeat(block.depth) + (block.marker ?? '') + block.pieces.map(mark).join('')
      : `!${block.address}`,
  );

test.each([
  ['plain words', 'Wi-Fi &amp; TV for < RM 50 &lt;a month&gt;', ['Wi-Fi & TV for < RM 50 <a month>']],
  ['bold and italic', 'From <b>RM <i>20</i></b> a <em>month</em>', ['From *RM **_20 _*a _month_']],
  ['paragraphs', '<h2>One</h2>\n <p>&nbsp;</p><p>Two <br/><br> three </p>four', ['##*One*', 'Two\n\nthree', 'four']],
  [
    'lists in lists',
    '<ol start="3"><li><p>Pay</p><p>at once</p><ul><li>by card</li></ul></li> <li>Wait</ol>Done',
    ['>3.Pay', '>at once', '>>•by card', '>4.Wait', 'Done'],
  ],
  ['a table', '<table><tr><td>Plan</td><td>RM 89</td></tr><tr><td>TV</td></tr></table>', ['Plan RM 89', 'TV']],
  [
    'pictures and links',
    'See<img src=a.png onerror="steal()"><a href="/tnc">terms</a>.',
    ['See', '!a.png', '[terms](/tnc).'],
  ],
  ['scripts and styles', 'A<script>alert("<b>1</b>")</script><style>b { }</style><b onclick="steal()">B</b>', ['A*B*']],
  ['what nobody closed', '<b>Bold <noscript><img src=spy.png>no', ['*Bold*']],
  ['nothing', ' <br> ', []],
])('of an HTML fragment, %s', (_, html, blocks) => {
  expect(read(html)).toEqual(blocks);
});
