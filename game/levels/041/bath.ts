import { Mask, node, part, picture, toAndFro, type NodeSpec } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { drifts } from '../../gameform/tools/motions';

/** The middle of everything, and the height of the water when the tub is full. */
export const MIDDLE = -170;
export const SURFACE = -132;

const tub = { at: [MIDDLE, -203] } as const;
/** What is clipped while it rises; its child is the water itself. */
const pool = (name: string, shows: string): NodeSpec =>
  node(name, { at: [MIDDLE, -209], size: [580, 150], hidden: true, with: [part(Mask)] }, [picture('水', { shows, size: [580, 150] })]);

const flows = (way: number) => part(Lively, { does: drifts(1.4, { x: way }) });
const beckons = part(Lively, { does: toAndFro(0.5, { angle: 16 }, { angle: -16 }) });

export const behindCat: readonly NodeSpec[] = [
  picture('地毯', { shows: 'rug', at: [MIDDLE, -292], hidden: true }),
  picture('浴缸后', tub),
  pool('水后', 'waterBehind'),
];

/** The duck may be let go a little above the water, or in it. */
export const beforeCat: readonly NodeSpec[] = [
  pool('水前', 'waterBefore'),
  node('水动画', { at: [MIDDLE, -150], size: [560, 270], hidden: true }, [
    picture('ripple', { at: [-10, SURFACE + 138], with: [flows(24)] }),
    picture('ripple', { at: [14, SURFACE + 118], opacity: 130, with: [flows(-30)] }),
  ]),
  picture('浴缸前', tub),
  picture('水龙头', { id: 'tap', shows: 'tap', at: [MIDDLE - 262, -28] }, [
    picture('handle', { id: 'handle', at: [8, 76], with: [beckons] }),
    node('node', { at: [50, -22] }),
  ]),
];
