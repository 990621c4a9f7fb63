import { Parser } from 'htmlparser2';

interface StyledText {
  text: string;
  isBold: boolean;
  isItalic: boolean;
}

const bold = ['b', 'strong'];
const italic = ['i', 'em'];
const lines = ['br', 'p', 'div', 'li', 'tr', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
/** What stands in these is not meant to be read. */
const silent = ['script', 'style', 'template', 'title', 'textarea', 'iframe', 'noscript', 'object', 'svg'];

/** The words of an HTML fragment: bold, italic and line breaks are kept, everything else is dropped. */
export function readHtml(html: string): StyledText[] {
  const pieces: StyledText[] = [];
  const open: string[] = [];
  const isIn = (names: string[]) => open.some((name) => names.includes(name));

  const endLine = (tag: string) => {
    const last = pieces.at(-1);
    if (last && lines.includes(tag)) last.text = `${last.text.trimEnd()}\n`;
  };

  const parser = new Parser({
    onopentagname(tag) {
      endLine(tag);
      open.push(tag);
    },
    onclosetag(tag) {
      open.pop();
      endLine(tag);
    },
    ontext(words) {
      const last = pieces.at(-1);
      const tidy = words.replace(/\s+/g, ' ');
      const text = !last || /\s$/.test(last.text) ? tidy.trimStart() : tidy;
      if (!text || isIn(silent)) return;
      const style = { isBold: isIn(bold), isItalic: isIn(italic) };
      if (last?.isBold === style.isBold && last.isItalic === style.isItalic) last.text += text;
      else pieces.push({ text, ...style });
    },
  });
  parser.end(html);

  const last = pieces.at(-1);
  if (last) last.text = last.text.trimEnd();
  return pieces;
}
