import type { Page } from '@playwright/test';

/** Calls a method of an object that a module of the app exports, to cause what no customer can cause at will. */
export const inApp = (
  page: Page,
  name: 'orderEnded' | 'navigationRef',
  method: string,
  ...given: unknown[]
) =>
  page.evaluate(
    async ([exported, how, ...args]) => {
      const line = new RegExp(`^__d.*(?:e\\.${exported}=|"${exported}",).*\\},(\\d+),\\[.*$`, 'm');
      for (const { src } of [...document.scripts]) {
        const [, id] = line.exec(src && (await (await fetch(src)).text())) ?? [];
        // biome-ignore lint/suspicious/noExplicitAny: `__r` is the bundle's function that returns a module
        if (id) return void (window as any).__r(Number(id))[exported][how](...args);
      }
      throw new Error(`The app has no ${exported}`);
    },
    [name, method, ...given] as [string, string, ...unknown[]],
  );
