/** Test files run side by side in one browser: each has a storage of its own, lest the cat of one takes the countdown out of another. */
const texts = new Map<string, string>();
const own: Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'> = {
  getItem: (key) => texts.get(key) ?? null,
  setItem: (key, text) => void texts.set(key, text),
  removeItem: (key) => void texts.delete(key),
  clear: () => texts.clear(),
};
Object.defineProperty(globalThis, 'localStorage', { value: own });
