/**
 * Fetches the address as a blob, for its size or a named form part.
 */
const read = async (uri: string) => (await fetch(uri)).blob();

export const sizeOf = async (uri: string): Promise<number> => (await read(uri)).size;

export const toFormPart = async (uri: string, name: string, type: string): Promise<Blob> =>
  new File([await read(uri)], name, { type });
