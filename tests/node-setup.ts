import { afterAll, vi } from 'vitest';

// PixiJS asks which browser it runs in while it loads; Node.js 20 has no answer of its own.
globalThis.navigator ??= { userAgent: 'node' } as Navigator;

// Test files follow each other in one process, which has read the libraries already. The game's own modules begin anew.
vi.resetModules();
afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
