import { afterEach, beforeAll, expect, vi } from 'vitest';
import { isExpected } from '../tools/expected-complaints';

/**
 * The game survives a handler that fails, and a picture, clip, effect or animation that is not there: it only says so in
 * the console. Here that fails the test in which it happens.
 */
export function expectNoComplaints(): void {
  const heard = new Set<string>();
  beforeAll(() => {
    for (const way of ['warn', 'error'] as const) {
      const say = console[way];
      vi.spyOn(console, way).mockImplementation((...words: unknown[]) => {
        say(...words);
        const text = words.map((word) => (word instanceof Error ? word.stack : String(word))).join(' ');
        if (!isExpected(text)) heard.add(text);
      });
    }
  });
  afterEach(() => {
    const complaints = [...heard];
    heard.clear();
    expect(complaints, 'what the game complained about').toEqual([]);
  });
}
