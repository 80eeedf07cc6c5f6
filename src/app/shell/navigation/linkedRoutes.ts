import { structuredScreens } from '@/ui/navigation/structuredScreens';

const PREFIX = 'kelvora://kapp/';

interface LinkedRoute {
  name: string;
  params?: { orderId: string };
}

/** Any page can start this app with any address: only our own are kept and followed. */
export function isOwnLink(url: string): boolean {
  return url.startsWith(PREFIX);
}

/** The root route behind one of them: "order/70" leads to that order, "meal" to the meals, all others nowhere. */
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
