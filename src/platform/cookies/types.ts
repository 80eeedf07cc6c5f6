/** The cookies that back ends have set in their responses to the app's requests. */
export interface Cookies {
  clear: () => Promise<void>;
}
