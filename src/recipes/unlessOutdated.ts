import type { Thunk } from '@/core/store/storeAccess';

/** Resolves once its answer, or a newer one, is stored; rejects after a failure, which the client has shown. */
export type Load = Thunk<Promise<void>>;

/** The outcome of the load with which each subject last began anew. */
const beginnings = new Map<string, Promise<void>>();

interface Question<Answer> {
  /** The list or the recipe that is asked for. */
  subject: string;
  /** A further page adds to what is held; any other answer replaces it. */
  isFurtherPage?: boolean;
  ask: () => Promise<{ data?: Answer }>;
  keep: (answer: Answer) => unknown;
  onFailure?: () => unknown;
  errorText?: string;
}

/**
 * Keeps an answer, or rejects after a failure. The slow answer to an earlier query must not fill the list of a
 * later one: a load whose subject has been asked for anew since ends as the newer one does.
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
      // A list tells only once that its end was reached. It has to offer another try, or would wait there for ever.
      if (isFurtherPage) throw new Error(errorText);
      return beginnings.get(subject);
    }
    if (!answer) {
      onFailure?.();
      throw new Error(errorText);
    }
    // Further pages that were asked for meanwhile follow the old list, and would leave a gap in the new one.
    if (!isFurtherPage) beginnings.set(subject, Promise.resolve());
    await keep(answer);
  });
  if (!isFurtherPage) beginnings.set(subject, outcome);
  const beginning = beginnings.get(subject);
  return outcome;
}
