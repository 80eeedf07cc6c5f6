import { configure, fetch } from '@react-native-community/netinfo';

// Otherwise, from the first call of `isConnected` on, an iPhone would send a request to a Google site each minute to
// check whether it can be reached.
configure({ reachabilityShouldRun: () => false });

export async function isConnected(): Promise<boolean> {
  const state = await fetch();
  // Null while the phone can't tell.
  return state.isConnected === true;
}
