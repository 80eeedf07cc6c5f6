import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';

/** A screen whose code is loaded when the member first opens it. */
export function lazyScreen<Name extends string, Props>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) {
  return lazy(async () => ({ default: (await load())[name] }));
}

/** For a navigator's `screenLayout`: the empty page while a screen's code is on its way. */
export function screenLayout({ children }: { children: ReactNode }) {
  return <Suspense fallback={null}>{children}</Suspense>;
}
