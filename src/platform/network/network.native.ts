import { fetch } from '@react-native-community/netinfo';

export async function isConnected(): Promise<boolean> {
  const state = await fetch();
  // Null while the phone can't tell.
  return state.isConnected === true;
}
