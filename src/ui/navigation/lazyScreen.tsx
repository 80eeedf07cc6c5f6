import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { isConnected } from '@/platform/network/network';

const RETRY_MS = 1000;

/** A browser fetches the code: without a connection the page stays empty until there is one again. */
async function loadOnceConnected<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load();
  } catch (failure) {
    if (await isConnected()) throw failure;
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return loadOnceConnected(load);
  }
}

/**
 * A screen whose code is loaded when the member first opens it. Whoever opens it gives the
 * parameters that it asks for; navigators only pass them on.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<never>>>,
  name: Name,
) {
  return lazy(async () => ({
    default: (await loadOnceConnected(load))[name] as ComponentType<object>,
  }));
}

/** For a navigator's `screenLayout`: the empty page while a screen's code is on its way. */
export function screenLayout({ children }: { children: ReactNode }) {
  return <Suspense fallback={null}>{children}</Suspense>;
}
