import axios from 'axios';

const TIMEOUT_MS = 10_000;

/** Returns the picture as a data URI, or undefined after a failure. It is public, so the request carries no token. */
export async function getImageBase64(address: string): Promise<string | undefined> {
  try {
    const { data } = await axios.get<ArrayBuffer>(address, {
      responseType: 'arraybuffer',
      timeout: TIMEOUT_MS,
    });
    const bytes = Array.from(new Uint8Array(data), (byte) => String.fromCharCode(byte)).join('');
    const type = /\.(gif|png)($|[?#])/.exec(address)?.[1] ?? 'jpeg';
    return bytes ? `data:image/${type};base64,${btoa(bytes)}` : undefined;
  } catch (error) {
    console.warn(`The picture wasn't downloaded. ${String(error)}`);
    return undefined;
  }
}
