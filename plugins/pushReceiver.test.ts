/** @jest-environment node */
import { readFileSync } from 'node:fs';
import type { ExportedConfig } from 'expo/config-plugins';
import withoutPushReceiver from './withoutPushReceiver';

test("Android hands no push message to the SDK's receivers, however often the project is made", async () => {
  const sdk = 'node_modules/@react-native-firebase/messaging/android/src/main/AndroidManifest.xml';
  const declared = readFileSync(sdk, 'utf8').matchAll(/<receiver\s+android:name="\.(\w+)"/g);
  const { mods }: ExportedConfig = withoutPushReceiver({ name: 'KELVORA', slug: 'kelvora' });
  const application = { $: { 'android:name': '.MainApplication' }, receiver: [] };
  const manifest = { $: {}, application: [application] };
  const project = { modRequest: {}, modResults: { manifest } } as never;
  await mods?.android?.manifest?.(project);
  await mods?.android?.manifest?.(project);
  expect(application.receiver).toEqual(
    [...declared].map(([, name]) => ({
      $: { 'android:name': `io.invertase.firebase.messaging.${name}`, 'tools:node': 'remove' },
    })),
  );
});
