import { appStorage } from '@/core/storage/appStorage';

/** The history is kept per phone, not per member. */
const SEARCH = 'KELVORA::SEARCH_RESULTS';
const MOST_KEPT = 20;

/** Returns undefined if the stored history can't be read. */
async function read(): Promise<string[] | undefined> {
  try {
    const stored: unknown = JSON.parse((await appStorage.getItem(SEARCH)) ?? '[]');
    if (!Array.isArray(stored)) return undefined;
    return [...new Set(stored)].filter((entry) => typeof entry === 'string');
  } catch {
    return undefined;
  }
}

async function getSearch(): Promise<string[]> {
  return (await read()) ?? [];
}

async function setSearch(query: string): Promise<string[]> {
  const earlier = await read();
  // Don't overwrite a history that couldn't be read: the next read may succeed.
  if (earlier) {
    const queries = [query, ...earlier.filter((entry) => entry !== query)];
    await appStorage.setItem(SEARCH, JSON.stringify(queries.slice(0, MOST_KEPT)));
  }
  return getSearch();
}

async function clearSearch(): Promise<string[]> {
  await appStorage.removeItem(SEARCH);
  return [];
}

/** The recent searches, the newest first. Each function returns the list as it is afterwards. */
export const Storage = { getSearch, setSearch, clearSearch };
