/** What is held of each subject now; replaced whenever the subject begins anew. */
const editions = new Map<string, object>();

interface Load<Answer> {
  /** The list or the recipe that is asked for. */
  subject: string;
  /** A further page adds to what is held; any other answer replaces it. */
  isFurtherPage?: boolean;
  ask: () => Promise<Answer | undefined>;
  keep: (answer: Answer) => unknown;
  onFailure?: () => unknown;
  errorText?: string;
}

/**
 * Keeps an answer, or rejects after a failure, unless its subject has been asked for anew since:
 * the slow answer to an earlier query must not fill the list of a later one.
 */
export async function unlessOutdated<Answer>({
  subject,
  isFurtherPage = false,
  ask,
  keep,
  onFailure,
  errorText = "COULDN'T FETCH RECIPES",
}: Load<Answer>): Promise<void> {
  if (!isFurtherPage) editions.set(subject, {});
  const edition = editions.get(subject);
  const answer = await ask();
  if (editions.get(subject) !== edition) return;
  if (!answer) {
    onFailure?.();
    throw new Error(errorText);
  }
  // Further pages that were asked for meanwhile follow the old list, and would leave a gap in the new one.
  if (!isFurtherPage) editions.set(subject, {});
  await keep(answer);
}
