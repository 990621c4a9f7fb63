import { DomUtils, parseDocument } from 'htmlparser2';

const { getElementsByTagName, textContent } = DomUtils;

/**
 * The items of an XML feed: what their elements say, by name. The parser knows neither document types nor entities of
 * the feed's own, so that no feed can make the app load or unfold anything.
 */
export const readFeed = (xml: string): Record<string, string>[] =>
  getElementsByTagName('item', parseDocument(xml, { xmlMode: true })).map((item) =>
    Object.fromEntries(getElementsByTagName('*', item).map((element) => [element.name, textContent(element).trim()])),
  );
