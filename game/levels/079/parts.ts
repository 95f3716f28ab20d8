import { by, type Place } from '../../../engine';
import type { Fitting } from '../../gameform/machine/fittings';
import { left, right, sizes } from './sizes';

const TURN = { seconds: 0.5, angle: -120 };

const screw = ([x, y]: Place, waits: Place): Fitting => ({
  name: '螺丝autoMoveput',
  shows: 'screw',
  at: [right[0] + x, right[1] + y],
  size: sizes.screw,
  waits,
  small: 1.3,
  after: ['固定面板moveput'],
  then: (place) => place.run(by(TURN.seconds, { angle: TURN.angle })),
});

/** From the bottom of the tubs to their lids. */
export const fittings: readonly Fitting[] = [
  { name: '左转大moveput', shows: 'pulsator', at: left, size: sizes.pulsator, dirt: 'roundDirt', waits: [424, -92], small: 0.5 },
  { name: '右转大moveput', shows: 'basket', at: right, size: sizes.basket, dirt: 'roundDirt', waits: [572, -92], small: 0.53 },
  { name: '左转固定moveput', shows: 'leftCap', at: left, size: sizes.cap, waits: [390, -216], after: ['左转大moveput'] },
  { name: '右转固定moveput', shows: 'rightCap', at: right, size: sizes.cap, waits: [476, -216], after: ['右转大moveput'] },
  {
    name: '固定面板moveput',
    shows: 'frame',
    at: right,
    size: sizes.panel,
    waits: [424, 42],
    small: 0.4,
    after: ['左转固定moveput', '右转固定moveput'],
  },
  { name: '脱水盖moveput', shows: 'spinLid', at: right, size: sizes.spinLid, waits: [572, 42], small: 0.56, after: ['固定面板moveput'] },
  screw([-102, 134], [556, -216]),
  screw([102, -134], [624, -216]),
  { name: '左盖autoMoveput', shows: 'leftLid', at: left, size: sizes.leftLid, waits: [424, 190], small: 0.4, after: ['螺丝autoMoveput'] },
  {
    name: '右盖autoMoveput',
    shows: 'rightLid',
    at: right,
    size: sizes.rightLid,
    waits: [572, 190],
    small: 0.4,
    after: ['螺丝autoMoveput'],
  },
];
