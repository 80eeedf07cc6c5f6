let last: Promise<unknown> = Promise.resolve();

/**
 * Queues permission prompts. Android shows one at a time: a second one that is requested meanwhile never appears, and
 * its promise stays pending until the app ends.
 */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  last = answer.catch(() => undefined);
  return answer;
}
