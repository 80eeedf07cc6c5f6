export async function isConnected(): Promise<boolean> {
  return window.navigator.onLine;
}
