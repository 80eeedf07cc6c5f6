import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';

/**
 * A screen whose code is loaded when the member first opens it. Whoever opens it gives the
 * parameters that it asks for; navigators only pass them on.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<never>>>,
  name: Name,
) {
  return lazy(async () => ({ default: (await load())[name] as ComponentType<object> }));
}

/** For a navigator's `screenLayout`: the empty page while a screen's code is on its way. */
export function screenLayout({ children }: { children: ReactNode }) {
  return <Suspense fallback={null}>{children}</Suspense>;
}
