import { type ComponentType, useEffect, useState } from 'react';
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
 * A screen whose code is loaded when the member first opens it; until then it is an empty page. React's own `lazy`
 * would leave it empty for 300 ms at least. Whoever opens it gives the parameters that it asks for; navigators only
 * pass them on.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<never>>>,
  name: Name,
): ComponentType<object> {
  let loaded: ComponentType<object> | undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: navigators make each of theirs once, as their module loads
  return function LazyScreen(props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [failure, setFailure] = useState<Error>();

    useEffect(() => {
      loadOnceConnected(load).then((module) => {
        loaded = module[name] as ComponentType<object>;
        setScreen(() => loaded);
      }, setFailure);
    }, []);

    if (failure) throw failure;
    return Screen ? <Screen {...props} /> : null;
  };
}
