import { Mask, node, part, picture, type NodeSpec, type Place } from '../../../engine';

/** The plug looks out of its pore; its room ends where the pore does. */
const PLUG = [30, 54] as const;
const ROOM = 80;
const PORE = [46, 46] as const;

/** A big blackhead, with what tools make of it: see skin.ts. */
export const blackhead = (at: Place, scale: number): NodeSpec =>
  node('大黑头', { at, scale, size: [44, 44] }, [
    picture('黑头挤', { shows: 'opened', size: [60, 60], hidden: true }),
    picture('pore', { size: PORE }),
    node('大黑头油脂', { at: [0, ROOM / 2 - 10], size: [ROOM, ROOM], with: [part(Mask)] }, [
      node('node', { at: [0, -36] }, [picture('油脂1', { size: PLUG }), picture('油脂2', { size: PLUG, hidden: true })]),
    ]),
    picture('rim', { size: PORE }),
  ]);

export const pimple = (at: Place): NodeSpec => picture('痘痘', { at }, [picture('大黑头', { shows: 'pus', at: [0, 44], hidden: true })]);
