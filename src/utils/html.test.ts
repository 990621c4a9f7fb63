import { readHtml } from '@/utils/html';

/** Bold as *words*, italic as _words_. */
const read = (html: string) =>
  readHtml(html)
    .flatMap(({ text, isBold, isItalic }) => [isBold && '*', isItalic && '_', text, isItalic && '_', isBold && '*'])
    .filter(Boolean)
    .join('');

test.each([
  ['plain words, whatever they hold', 'Wi-Fi &amp; TV for < RM 50 &lt;a month&gt;', 'Wi-Fi & TV for < RM 50 <a month>'],
  ['bold and italic', 'From <b>RM <i>20</i></b> a <em>month</em>', 'From *RM **_20_* a _month_'],
  ['lines', '<p>One</p>\n <p>Two<br/><br>three </p>', 'One\nTwo\nthree'],
  ['scripts and styles', 'A<script>alert("<b>1</b>")</script><style>b { }</style><b onclick="steal()">B</b>', 'A*B*'],
  ['pictures and links', '<img src=x onerror="steal()"><a href="javascript:steal()">More</a>', 'More'],
  ['what nobody closed', '<b>Bold <svg><title>no', '*Bold*'],
  ['nothing', ' <br> ', ''],
])('of an HTML fragment, %s', (_, html, words) => {
  expect(read(html)).toBe(words);
});
