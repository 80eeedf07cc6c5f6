/** The cookies that back ends have set in their answers to the app's requests. */
export interface Cookies {
  clear: () => Promise<void>;
}
