import { expect, it, vi } from 'vitest';
import { seedRandom } from '../../engine';
import { measure, shareRight, together } from './measure';

it('reads at least 95 of 100 digits of each kind, in all hands', { timeout: 60_000 }, () => {
  vi.spyOn(console, 'log').mockReturnValue();
  seedRandom(1);
  const readings = measure(10);
  const shares = Array.from({ length: 10 }, (_, digit) => shareRight(together(readings, String(digit))));
  seedRandom(null);
  for (const [digit, share] of shares.entries()) expect(share, `digit ${digit}`).toBeGreaterThanOrEqual(0.95);
});
