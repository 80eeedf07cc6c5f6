import { structuredScreens } from './structuredScreens';

interface NestedPath {
  /** Undefined for a group of screens that isn't a navigator of its own. */
  path?: string;
  params?: unknown;
}

interface RouteTable {
  readonly [entry: string]: string | RouteTable;
}

/**
 * Returns the path from the outermost navigator down to a screen, with one `{screen, params}` for each level.
 * Returns the target unchanged if the table doesn't have its name, or has it only as the `root` of a group.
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
