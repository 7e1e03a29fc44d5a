import type { Bench } from '../bench.ts';

/** The first start of the app: size, time and memory. */
export const start: Bench = {
  title: 'From an empty browser to the first screen',
  async measure({ page, devtools, url }) {
    let bytes = 0;
    await devtools.send('Network.enable');
    await devtools.send('Performance.enable');
    await page.setExtraHTTPHeaders({ 'accept-encoding': 'gzip' });
    devtools.on('Network.dataReceived', ({ encodedDataLength }) => {
      bytes += encodedDataLength;
    });

    await page.goto(url, { waitUntil: 'commit' });
    // The splash screen is gone, and the first text is shown.
    const drawn = await page.waitForFunction(() => {
      const text = document.querySelector('#root')?.textContent?.trim();
      return !document.querySelector('#start') && text ? performance.now() : undefined;
    });
    const loaded = bytes;
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    const metric = (name: string) => metrics.find((entry) => entry.name === name)?.value ?? 0;
    return [
      { what: 'loaded, compressed with gzip', value: loaded / 1000, unit: 'kB', atMost: 500 },
      { what: 'time until it is drawn', value: Number(await drawn.jsonValue()), unit: 'ms' },
      { what: 'of that, scripts', value: metric('ScriptDuration') * 1000, unit: 'ms' },
      { what: 'memory of the scripts', value: metric('JSHeapUsedSize') / 1_000_000, unit: 'MB' },
    ];
  },
};
