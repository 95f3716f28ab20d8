import { afterEach, expect, it, vi } from 'vitest';
import { fetchUrl } from './fetch-file';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const untilAborted = (signal?: AbortSignal | null): Promise<never> =>
  new Promise((_, fail) => signal!.addEventListener('abort', () => fail(new Error('aborted'))));

it('asks the server itself when a request goes silent, and has patience with one that waits while others come', async () => {
  vi.useFakeTimers();
  // Whatever the cache may answer waits for the browser's own request, which is the silent one.
  const asked = vi.spyOn(globalThis, 'fetch').mockImplementation((url, options) => {
    if (url === 'other') return Promise.resolve(new Response('here'));
    return options?.cache === 'reload' ? Promise.resolve(new Response('at last')) : untilAborted(options?.signal);
  });
  const file = fetchUrl('file');
  await vi.advanceTimersByTimeAsync(6000);
  await fetchUrl('other');
  await vi.advanceTimersByTimeAsync(6000);
  expect(asked).toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(6000);
  expect(await (await file).text()).toBe('at last');
});
