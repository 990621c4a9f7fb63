import type { GatewayAnswer } from '../types';

/** The envelope of most services. */
export const ok = (response: unknown): GatewayAnswer => ({
  status: 200,
  body: { status: { code: 200, type: 'OK' }, response },
});

/** The older envelope. */
export const capitalOk = (Response: unknown): GatewayAnswer => ({
  status: 200,
  body: { Status: { Code: 200, Type: 'OK', Message: 'Success' }, Response },
});

/** A no in the older envelope, which comes with the status of a yes. */
export const capitalRefuse = (Code: number, Message: string, Response?: unknown): GatewayAnswer => ({
  status: 200,
  body: { Status: { Code, Type: 'NOK', Message, Errors: [{ Code: String(Code), Message }] }, Response },
});

/** The same as some systems word it: the reason is a bare text. */
export const capitalDecline = (Code: number, reason: string, status = 200): GatewayAnswer => ({
  status,
  body: { Status: { Code, Type: 'NOK', Errors: [reason] } },
});

/** A body without an envelope. */
export const plain = (body?: unknown, status = 200): GatewayAnswer => ({ status, body });

/** A failure as the gateway words it. */
export const refuse = (status: number, message: string, code = String(status)): GatewayAnswer => ({
  status,
  body: { status: { code: status, type: 'NOK', errors: [{ code, message }] } },
});
