let last: Promise<unknown> = Promise.resolve();

/**
 * Android asks the member one thing at a time. What is asked meanwhile never shows, and React Native waits for its answer
 * until the app ends.
 */
export function askInTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  last = answer.catch(() => undefined);
  return answer;
}
