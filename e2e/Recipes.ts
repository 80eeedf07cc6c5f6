import { expect, type Locator } from '@playwright/test';
import type { MemberApp } from './MemberApp';

/** The recipes tab, and the lists that open in it. */
export class Recipes {
  constructor(private readonly app: MemberApp) {}

  /** Opens the app on the explore screen. */
  async open(email?: string) {
    await this.app.openSignedIn(email);
    await this.app.openTab('Verdalo');
    await this.app.element('explore-list').waitFor();
  }

  /** The first card of this recipe on the open screen, or in one of its rows. */
  card(name: string, within: Pick<Locator, 'getByRole'> = this.app.page): Locator {
    return within.getByRole('button', { name: new RegExp(`^${name}, `) }).first();
  }

  /** The carousel's slide, which can be pressed only while it is the one in view. */
  slide(name: string): Locator {
    return this.app.button(new RegExp(`^${name} collection\\.`));
  }

  /** The recipes of a collection, a chip, a search or the favourites. */
  get list(): Locator {
    return this.app.element('VRL0');
  }

  goBack() {
    return this.app.press(/^(Back|Back button|Atrás)$/);
  }

  /** Scrolls the list to its end, through all its pages. Returns the names of its recipes from top to bottom. */
  async namesToTheEnd(atLeast = 0): Promise<string[]> {
    await this.list.getByTestId('TC0').first().waitFor();
    const labels = await this.readToTheEnd(this.list, '[data-testid="TC0"]', atLeast);
    return labels.map((label) => label.slice(0, label.lastIndexOf(', ')));
  }

  /** Scrolls "Collections" to its end, and returns the names of its rows from top to bottom. */
  collectionsToTheEnd(): Promise<string[]> {
    return this.readToTheEnd(this.app.element('collections-list'), '[role="heading"]');
  }

  /** Reads the rows while scrolling, as a list renders only those near the screen. Their position identifies them. */
  private async readToTheEnd(list: Locator, selector: string, atLeast = 0): Promise<string[]> {
    const rows = new Map<number, string>();
    const readAndScroll = async () => {
      const { seen, isAtEnd } = await list.evaluate(readScreenful, selector);
      for (const { top, name } of seen) rows.set(top, name);
      // A list with a single page looks complete when only its first rows are rendered. `atLeast` waits for the others.
      return isAtEnd && rows.size >= atLeast;
    };
    await expect.poll(readAndScroll, { intervals: [150], timeout: 50_000 }).toBe(true);
    return [...rows].sort(([above], [below]) => above - below).map(([, name]) => name);
  }
}

/** Runs in the page. Scrolls on by a screen at most, and not past the last rendered row. */
function readScreenful(list: HTMLElement, selector: string) {
  const listTop = list.getBoundingClientRect().top - list.scrollTop;
  const seen = Array.from(list.querySelectorAll(selector), (row) => ({
    top: Math.round(row.getBoundingClientRect().top - listTop),
    name: row.getAttribute('aria-label') ?? row.textContent,
  }));
  const lastTop = seen.at(-1)?.top ?? 0;
  const isLastDrawn = list.scrollHeight - lastTop < 400;
  const isAtBottom = list.scrollTop + list.clientHeight >= list.scrollHeight - 1;
  const hasMore = list.querySelector('[data-testid="next-page"]') !== null;
  list.scrollTop = Math.min(list.scrollTop + list.clientHeight, lastTop);
  return { seen, isAtEnd: isLastDrawn && isAtBottom && !hasMore };
}
