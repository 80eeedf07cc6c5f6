import { structuredScreens } from '@/ui/navigation/structuredScreens';

const PREFIX = 'kelvora://kapp/';

interface LinkedRoute {
  name: string;
  params?: Record<string, string>;
}

/** Which root route each link leads to; a name behind a colon becomes a parameter. */
const PATHS = [
  { path: 'order/:orderId', name: structuredScreens.orderDetails },
  { path: 'meal', name: structuredScreens.mealTracker },
];

/** Any page can start this app with any address: only our own are kept and followed. */
export function isOwnLink(url: string): boolean {
  return url.startsWith(PREFIX);
}

export function readLinkedRoute(url: string): LinkedRoute | undefined {
  if (!isOwnLink(url)) return undefined;
  const [path = ''] = url.slice(PREFIX.length).split(/[?#]/);
  const segments = path.split('/').filter(Boolean);

  for (const route of PATHS) {
    const pattern = route.path.split('/');
    const isMatch =
      pattern.length === segments.length &&
      pattern.every((part, index) => part.startsWith(':') || part === segments[index]);
    if (!isMatch) continue;
    const params = pattern.flatMap((part, index) =>
      part.startsWith(':') ? [[part.slice(1), decode(segments[index] ?? '')]] : [],
    );
    return params.length > 0
      ? { name: route.name, params: Object.fromEntries(params) }
      : { name: route.name };
  }
  return undefined;
}

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}
