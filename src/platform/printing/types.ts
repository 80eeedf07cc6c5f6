export interface Printing {
  /** Offers the document at this URL for printing. An iPhone also rejects when the member cancels. */
  print: (address: string) => Promise<void>;
}
