import type { Page } from 'playwright-core';

/**
 * Opens a page of the app to which no button leads yet. It takes hold of the lobby's own navigation, so that the
 * app needs no entry that only tests use.
 */
export async function openRoute(page: Page, name: string, params?: object): Promise<void> {
  await page.evaluate(
    ([route, given]) => {
      interface Node {
        memoizedProps?: {
          route?: { name: string };
          navigation?: { push(name: string, params?: object): void };
        };
        child?: Node;
        sibling?: Node;
      }
      const root = document.getElementById('root') as unknown as Record<string, Node>;
      const key = Object.keys(root).find((property) => property.startsWith('__reactContainer'));
      const waiting = [root[key ?? '']];
      while (waiting.length) {
        const node = waiting.pop();
        if (!node) continue;
        const { route: shown, navigation } = node.memoizedProps ?? {};
        if (shown?.name === 'drawer' && navigation) return navigation.push(route, given);
        waiting.push(node.sibling, node.child);
      }
      throw new Error('the lobby is not open');
    },
    [name, params] as const,
  );
}
