import { base64, base64urlnopad } from '@scure/base';

export const decodeBase64 = (text: string) => new TextDecoder().decode(base64.decode(text));

/** A value from outside as a text to show. What is neither a text nor a number, or is not there, reads as nothing. */
export const asText = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** Puts the values into the `{name}` places of a text. Events write them with `String`: as "undefined", if need be. */
export const fill = (text: string, values: Record<string, unknown>, write = asText) =>
  text.replace(/\{(\w+)\}/g, (_, name: string) => write(values[name]));

/** The names of the places in a text, so that a call without their values does not compile. */
export type Places<Text extends string> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Places<Rest>
  : never;

/** The form of base64 that tokens use: other letters for "+" and "/", and no padding. */
export const decodeBase64Url = (text: string) => new TextDecoder().decode(base64urlnopad.decode(text));

/** The last part of an address. */
export const fileNameOf = (address = '') => address.slice(address.lastIndexOf('/') + 1);

/** A text as the name of a file: without what could lead to another folder or upset the file system. */
export const toFileName = (text: string) => text.replace(/[^\p{L}\p{N} ._&-]+/gu, '-');

/** For sorting plain names and ISO days, whatever their case. The first `localeCompare` of a run stalls a slow phone. */
export function compareTexts(one: string, other: string): number {
  const [first, second] = [asText(one).toLowerCase(), asText(other).toLowerCase()];
  return first === second ? 0 : first < second ? -1 : 1;
}
