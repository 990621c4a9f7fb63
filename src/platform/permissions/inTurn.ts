let last: Promise<unknown> = Promise.resolve();

/** Asks once the question before it is answered: iOS drops the one about tracking while another is open. */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  last = answer.catch(() => undefined);
  return answer;
}
