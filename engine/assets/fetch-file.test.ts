import { afterEach, expect, it, vi } from 'vitest';
import { fetchUrl } from './fetch-file';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const untilAborted = (signal?: AbortSignal | null): Promise<never> =>
  new Promise((_, fail) => signal!.addEventListener('abort', () => fail(new Error('aborted'))));

it('asks again when a request goes silent, and has patience with one that waits while others come', async () => {
  vi.useFakeTimers();
  const asked = vi.spyOn(globalThis, 'fetch').mockImplementation((url, options) => {
    if (url === 'other') return Promise.resolve(new Response('here'));
    return asked.mock.calls.filter(([file]) => file === url).length === 1
      ? untilAborted(options?.signal)
      : Promise.resolve(new Response('at last'));
  });
  const file = fetchUrl('file');
  await vi.advanceTimersByTimeAsync(6000);
  await fetchUrl('other');
  await vi.advanceTimersByTimeAsync(6000);
  expect(asked).toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(6000);
  expect(await (await file).text()).toBe('at last');
});
