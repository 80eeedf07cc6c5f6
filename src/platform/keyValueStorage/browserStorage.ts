/** A part of the browser's storage that is kept apart from the others by its prefix. */
export function browserStorage(prefix: string) {
  return {
    async getItem(key: string) {
      return window.localStorage.getItem(prefix + key);
    },
    async setItem(key: string, value: string) {
      window.localStorage.setItem(prefix + key, value);
    },
    async removeItem(key: string) {
      window.localStorage.removeItem(prefix + key);
    },
  };
}
