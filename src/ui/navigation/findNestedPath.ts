import { structuredScreens } from './structuredScreens';

interface NestedPath {
  /** Absent for a group of screens that is no navigator of its own. */
  path?: string;
  params?: unknown;
}

interface RouteTable {
  readonly [entry: string]: string | RouteTable;
}

/**
 * The way from the outermost navigator down to a screen, one `{screen, params}` for each level.
 * A name that no table holds as a screen comes back as it is, and so does one that the screen shares with its group.
 */
export function findNestedPath(
  target: NestedPath,
  table: RouteTable = structuredScreens,
  key = '',
): NestedPath {
  let isFound = false;
  let nested: NestedPath = {};
  for (const [entry, value] of Object.entries(table)) {
    if (typeof value === 'string') {
      isFound = value === target.path;
    } else {
      nested = findNestedPath(target, value, entry);
      isFound = nested.path !== target.path;
    }
    if (isFound) break;
  }
  if (!isFound) return target;

  const screen = nested.path ?? target.path;
  const params = nested.params ?? target.params;
  if (key === '') return { path: screen, params };
  return { path: table.root as string | undefined, params: { screen, params } };
}
