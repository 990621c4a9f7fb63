import { type EndpointKey, endpoints } from '@/config/backEnd/endpoints';
import { endPointsQuasorCustomHeader } from '@/config/backEnd/requestRules';
import { makeGateway } from '../gateway';
import { makeOperator, type OperatorSettings } from '../operator';

interface Sent {
  query?: Record<string, string>;
  /** With a body it is a POST. */
  body?: unknown;
  headers?: Record<string, string>;
}

// What a test reads of an answer is what it tests.
// biome-ignore lint/suspicious/noExplicitAny: see above
type Body = any;

/** An operator of its own, and the requests of its customers as their apps would send them. */
export function openOperator(settings?: Partial<OperatorSettings>) {
  const operator = makeOperator(settings);
  const gateway = makeGateway({ operator, keys: ['key'], whoHas: async (token) => token });

  const as =
    (person: string) =>
    async (key: EndpointKey, { query = {}, body, headers = {} }: Sent = {}) => {
      const path = endpoints[key];
      const isJourney = endPointsQuasorCustomHeader.includes(path);
      if (isJourney) operator.journeyTokens.issue(person, 'QUASOR-V2', 'journey');
      const answer = await gateway.answer({
        method: body ? 'POST' : 'GET',
        path,
        query,
        headers: {
          'x-gravitee-api-key': 'key',
          authorization: `Bearer ${isJourney ? 'journey' : person}`,
          scope: 'CONSUMER',
          'x-client-journey': isJourney ? 'QUASOR-V2' : undefined,
          ...headers,
        },
        body: body ?? {},
      });
      if (answer === 'cut') throw new Error('The connection was cut');
      return { status: answer.status, body: answer.body as Body };
    };
  return { operator, as };
}
