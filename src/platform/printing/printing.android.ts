import { File, Paths } from 'expo-file-system';
import { printAsync } from 'expo-print';
import type { Printing } from './types';

export const printing: Printing = {
  async print(address) {
    // Download the label first: the SDK would do so beneath its open dialog, and crash the app if that fails.
    const label = new File(Paths.cache, 'label.pdf');
    await File.downloadFileAsync(address, label, { idempotent: true });
    await printAsync({ uri: label.uri });
  },
};
