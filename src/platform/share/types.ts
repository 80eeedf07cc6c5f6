export interface Share {
  /** Offers a text to the phone's other apps; rejects where the phone can't. */
  shareText: (message: string) => Promise<'shared' | 'dismissed'>;
}
