import { File, Paths } from 'expo-file-system';
import { printAsync } from 'expo-print';
import { Share } from 'react-native';
import type { Printing } from './types';

const isWindowLost = (failure: unknown) =>
  failure instanceof Error && 'code' in failure && failure.code === 'ERR_VIEW_CONTROLLER_NOT_FOUND';

export const printing: Printing = {
  async print(address) {
    try {
      await printAsync({ uri: address });
    } catch (failure) {
      // The SDK looks for the app's window in a place where iOS may not list it. The share sheet finds it, and prints
      // too.
      if (!isWindowLost(failure)) throw failure;
      const label = new File(Paths.cache, 'label.pdf');
      await File.downloadFileAsync(address, label, { idempotent: true });
      await Share.share({ url: label.uri });
    }
  },
};
