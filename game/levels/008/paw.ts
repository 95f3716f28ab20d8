import { part, picture, type NodeSpec } from '../../../engine';
import { ticket } from '../../gameform/tools/scene';
import { Gestures } from './gestures';
import { size } from './outline';

const [width, height] = size;

/** The paw turns about its elbow, far below the screen: from there it is this far to the middle of its picture. */
export const REACH = height / 2 + 300;

/** A place in the picture, from its upper left corner, as the paw's children have it. */
const onPaw = (x: number, y: number): [number, number] => [x - width / 2, REACH + height / 2 - y];

/** From the root of a claw to its middle. */
const ROOT = 34;

/** Where the claws leave the toes, and how they lean. */
const claws = [
  [77, 152, 28],
  [208, 53, 6],
  [364, 53, -6],
  [495, 152, -28],
] as const;

const claw = ([x, y, angle]: (typeof claws)[number]): NodeSpec => {
  const [left, bottom] = onPaw(x, y);
  const radians = (angle * Math.PI) / 180;
  const at = [left - Math.sin(radians) * ROOT, bottom + Math.cos(radians) * ROOT] as const;
  return picture('指甲1', { shows: 'claw', at, angle, scale: [x < width / 2 ? 1 : -1, 1] });
};

/** The part that is worked on: what lies beyond its edges is done along with it. */
const worked = { at: onPaw(286, 285), size: [400, 350] } as const;
/** From the middle of that to the middle of the picture. */
const offset = [0, -25] as const;
const whole = { at: onPaw(286, 310), size } as const;

/** From the skin upwards: dry pads, dirt, foam and cream, and over all the hair. */
export const paw = (x: number, y: number): NodeSpec =>
  picture('猫脚', { id: 'catJoo', shows: 'paw', at: [x, y - REACH], anchor: [0.5, 0.5 - REACH / height], with: [part(Gestures)] }, [
    picture('leg', { at: onPaw(286, 620 + 210) }),
    picture('dryPads', { at: whole.at }),
    ticket('dirt', { ...whole, wiped: true }, [picture('dirt')]),
    ticket('foam', { ...whole, wiped: true }, []),
    ticket('cream', { ...whole, edge: 'foam' }, [picture('cream', { opacity: 215 })]),
    ...claws.map(claw),
    ticket('ticket1', { ...worked, wiped: true, edge: 'hair' }, [picture('hair', { at: offset })]),
    ticket('ticket2', worked, []),
  ]);
