import { expect, it } from 'vitest';
import { Node } from '../../../engine';
it('x', () => { expect(new Node().name).toBe(''); });
