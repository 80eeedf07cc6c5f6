import type { Thunk } from '@/core/store/storeAccess';

/** Resolves once its response, or a newer one, is in the store. Rejects after a failure, which the client has shown. */
export type Load = Thunk<Promise<void>>;

/** For each subject, the outcome of its newest load. Further pages don't count. */
const beginnings = new Map<string, Promise<void>>();

interface Question<Answer> {
  /** The list or the recipe that is asked for. */
  subject: string;
  /** True for a further page, which is added to the list in the store. Any other response replaces what is there. */
  isFurtherPage?: boolean;
  ask: () => Promise<{ data?: Answer }>;
  keep: (answer: Answer) => unknown;
  onFailure?: () => unknown;
  errorText?: string;
}

/**
 * Stores the response, or rejects after a failure. Drops a stale response, so that a slow search can't fill the list of
 * a later one: if the subject has been requested again since, the older load settles as the newer one does.
 */
export function unlessOutdated<Answer>({
  subject,
  isFurtherPage = false,
  ask,
  keep,
  onFailure,
  errorText = "COULDN'T FETCH RECIPES",
}: Question<Answer>): Promise<void> {
  const outcome: Promise<void> = ask().then(async ({ data: answer }) => {
    if (beginnings.get(subject) !== beginning) {
      // A list may report its end only once. Reject, so that it offers a retry instead of waiting for ever.
      if (isFurtherPage) throw new Error(errorText);
      return beginnings.get(subject);
    }
    if (!answer) {
      onFailure?.();
      throw new Error(errorText);
    }
    // Make further pages requested meanwhile stale: they continue the old list, and would leave a gap in the new one.
    if (!isFurtherPage) beginnings.set(subject, Promise.resolve());
    await keep(answer);
  });
  if (!isFurtherPage) beginnings.set(subject, outcome);
  const beginning = beginnings.get(subject);
  return outcome;
}
