interface Piece {
  text: string;
  /** The web page that this piece leads to. */
  address?: string;
}

/** A web address, with or without its scheme. A full stop or a bracket behind it belongs to the sentence. */
const LINK = /(https?:\/\/|\bwww\.)[^\s.][^\s]*[^\s.,;:!?'")\]>]/gi;

/** A text in pieces, so that the web addresses in it can be pressed. */
export function splitLinks(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const { 0: link, 1: start = '', index } of text.matchAll(LINK)) {
    if (index > end) pieces.push({ text: text.slice(end, index) });
    pieces.push({ text: link, address: start.toLowerCase() === 'www.' ? `https://${link}` : link });
    end = index + link.length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}

/** An address with its blanks and other signs encoded. What is encoded already stays as it is. */
export const encodeAddress = (address: string) => encodeURI(address).replace(/%25([\da-f]{2})/gi, '%$1');
