import { structuredScreens } from '@/ui/navigation/structuredScreens';

const PREFIX = 'kelvora://kapp/';

interface LinkedRoute {
  name: string;
  params?: { orderId: string };
}

/** Any web page can open this app with any URL: only the app's own URLs are stored and followed. */
export function isOwnLink(url: string): boolean {
  return url.startsWith(PREFIX);
}

/**
 * Returns the root route for one of the app's own deep links: "order/70" opens that order, "meal" the meal tracker.
 * Returns undefined for all others.
 */
export function readLinkedRoute(url: string): LinkedRoute | undefined {
  const [path = ''] = url.slice(PREFIX.length).split(/[?#]/);
  const [place, orderId, ...rest] = path.split('/').filter(Boolean);
  if (rest.length > 0) return undefined;
  if (place === 'order' && orderId !== undefined) {
    return { name: structuredScreens.orderDetails, params: { orderId: decode(orderId) } };
  }
  const isMeal = place === 'meal' && orderId === undefined;
  return isMeal ? { name: structuredScreens.mealTracker } : undefined;
}

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}
