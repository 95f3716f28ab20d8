import { afterEach, expect, it } from 'vitest';
import { platform } from './platform';
import { setTtHost, ttHost, type TtHost } from './tt-host';

afterEach(() => setTtHost(undefined));

it('takes one answer to a request and drops the rest', () => {
  const host: Partial<TtHost> = {
    login({ success, fail }) {
      success?.({ code: 'a' });
      success?.({ code: 'b' });
      fail?.({});
    },
  };
  setTtHost(host as TtHost);
  const heard: string[] = [];
  ttHost?.login({ success: ({ code }) => heard.push(code), fail: () => heard.push('failed') });
  expect(heard).toEqual(['a']);
  expect(platform.name).toBe('tt');
});
