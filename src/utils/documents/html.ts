import { Parser } from 'htmlparser2';

export interface StyledText {
  text: string;
  isBold: boolean;
  isItalic: boolean;
  /** Where the words lead, as the HTML says it: nothing has checked that. */
  link?: string;
}

export interface Paragraph {
  pieces: StyledText[];
  /** 1 to 6 for a heading. */
  level?: number;
  /** How many lists it stands in. */
  depth: number;
  /** The number or bullet, for the first paragraph of a list's item. */
  marker?: string;
}

export interface HtmlPicture {
  address: string;
  description?: string;
  link?: string;
}

interface OpenTag {
  name: string;
  link?: string;
  /** Of a list: the number of its last item. */
  count: number;
}

const headings = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const bold = ['b', 'strong', 'th', ...headings];
const italic = ['i', 'em'];
const lists = ['ol', 'ul'];
const paragraphs = ['p', 'div', 'li', 'tr', 'blockquote', ...lists, ...headings];
const cells = ['td', 'th'];
/** What stands in these is not meant to be read. */
const silent = ['script', 'style', 'template', 'title', 'textarea', 'iframe', 'noscript', 'object', 'svg'];

/** What there is to read and see in an HTML fragment. Styles, scripts and all other attributes are dropped. */
export function readHtml(html: string): (Paragraph | HtmlPicture)[] {
  const blocks: (Paragraph | HtmlPicture)[] = [];
  const open: OpenTag[] = [];
  let pieces: StyledText[] = [];
  let marker: string | undefined;
  /** What parts the next words from the last: it counts only when words follow. */
  let gap = '';

  const within = (names: string[]) => open.filter(({ name }) => names.includes(name));
  const isIn = (names: string[]) => within(names).length > 0;
  const link = () => within(['a']).at(-1)?.link;

  function write(words: string) {
    const style = { isBold: isIn(bold), isItalic: isIn(italic), link: link() };
    const last = pieces.at(-1);
    if (!last) {
      const level = headings.indexOf(within(headings).at(-1)?.name ?? '') + 1 || undefined;
      blocks.push({ pieces, level, depth: within(lists).length, marker });
      marker = undefined;
    }
    const isAlike = last?.isBold === style.isBold && last.isItalic === style.isItalic && last.link === style.link;
    if (last) last.text += gap;
    if (isAlike) last.text += words;
    else pieces.push({ text: words, ...style });
    gap = '';
  }

  function beginItem() {
    const list = within(lists).at(-1);
    if (list) list.count += 1;
    marker = list?.name === 'ol' ? `${list.count}.` : '•';
  }

  new Parser({
    onopentag(name, { href, src, alt, start }) {
      open.push({ name, link: href?.trim() || undefined, count: (Number(start) || 1) - 1 });
      if (isIn(silent)) return;
      if (name === 'br') gap = `${gap.replace(' ', '')}\n`;
      if (name === 'li') beginItem();
      if (name === 'img' && src) blocks.push({ address: src, description: alt, link: link() });
      if (name === 'img' || paragraphs.includes(name)) pieces = [];
    },
    onclosetag(name) {
      open.pop();
      if (name === 'li') marker = undefined;
      if (cells.includes(name)) gap ||= ' ';
      if (paragraphs.includes(name)) pieces = [];
    },
    ontext(text) {
      if (isIn(silent)) return;
      if (/^\s/.test(text)) gap ||= ' ';
      const words = text.trim().replace(/\s+/g, ' ');
      if (words) write(words);
      if (/\s$/.test(text)) gap ||= ' ';
    },
  }).end(html);
  return blocks;
}
