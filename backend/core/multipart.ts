import express, { type RequestHandler } from 'express';

export interface UploadedFile {
  /** Both as the sender tells them. */
  fileName: string;
  type: string;
  /** In base64. */
  content: string;
}

/** A form as the body that routes read: its texts by name, and under the name of its files their list. */
export async function readForm(
  form: Iterable<[string, string | File]>,
): Promise<Record<string, string | UploadedFile[]>> {
  const parts = new Map<string, string | UploadedFile[]>();
  for (const [name, part] of form) {
    if (typeof part === 'string') {
      parts.set(name, part);
      continue;
    }
    const before = parts.get(name);
    const file = { fileName: part.name, type: part.type, content: Buffer.from(await part.bytes()).toString('base64') };
    parts.set(name, [...(Array.isArray(before) ? before : []), file]);
  }
  return Object.fromEntries(parts);
}

const parse: RequestHandler = async (request, response, next) => {
  if (!Buffer.isBuffer(request.body)) return next();
  const headers = { 'Content-Type': request.headers['content-type'] ?? '' };
  const form = await new Response(new Uint8Array(request.body), { headers }).formData().catch(() => undefined);
  if (!form) return void response.sendStatus(400);
  // React Native's types hide those of Node.
  request.body = await readForm(form as unknown as FormData);
  next();
};

/** Reads the body of a request that brings files. */
export const multipart = [express.raw({ type: 'multipart/form-data', limit: '10mb' }), parse];
