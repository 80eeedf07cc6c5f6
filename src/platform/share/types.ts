interface Extras {
  /** Also the subject of a mail. */
  title?: string;
  /** A data URI. */
  picture?: string;
}

export interface Share {
  /** Offers a text to the phone's other apps; rejects where the phone can't. */
  shareText: (message: string, extras?: Extras) => Promise<'shared' | 'dismissed'>;
}
