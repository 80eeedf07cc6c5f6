interface Extras {
  /** Also the subject of a mail. */
  title?: string;
  /** A data URI. */
  picture?: string;
}

export interface Share {
  /** Whether a picture can go along with a text. */
  takesPictures: boolean;
  /** Offers a text to the phone's other apps; rejects where the phone can't. */
  shareText: (message: string, extras?: Extras) => Promise<'shared' | 'dismissed'>;
}
