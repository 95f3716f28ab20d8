import { backOut, call, node, part, picture, screen, to, toAndFro, wait, type NodeSpec } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { Limb } from '../../gameform/care/patient-map';
import { twitch } from '../../gameform/level/moves';
import { ticket } from '../../gameform/tools/scene';

/** It hangs from a knee far above the screen, which is this far from the middle of its sole. */
export const REACH = 786;
const KNEE = 756;

/** The cow holds it out, from above. */
export class Hoof extends Limb {
  hide(): void {
    this.node.opacity = 0;
  }

  holdOut(then: () => void): void {
    this.node.y = KNEE + screen.height;
    this.node.opacity = 255;
    this.node.run(to(0.5, { y: KNEE }, backOut), call(then));
  }

  turnAway(): void {
    this.node.opacity = 255;
    this.node.run(wait(0.1), to(0.4, { angle: 90 }));
  }

  twitch(): void {
    twitch(this.node);
  }
}

/** The part that is worked on: what lies beyond its edges is done along with it. */
const size = [360, 400] as const;
const at = [0, -REACH] as const;
/** Of the nail, from the middle of the sole. */
const nail = [84, -80] as const;
/** What heals has to come to the sore. It spreads over the rest of the claw by itself. */
const around = { at: [nail[0], nail[1] - REACH], size: [130, 130] } as const;
const care = (name: string, shows: string, edge?: 'foam'): NodeSpec =>
  ticket(name, { ...around, edge }, [picture(shows, { at: [-nail[0], -nail[1]] })]);
const throbs = toAndFro(0.35, { scale: 1.12 }, { scale: 0.94 });
/** From its head down. */
const grip: NodeSpec = node('拔', { at: [nail[0], nail[1] + 30 - REACH], size: [90, 90] });

/** From the healthy horn upwards: what has grown too long, crust and mud; then what heals. */
export const hoof = (x: number): NodeSpec =>
  node('牛蹄', { id: 'catJoo', at: [x, KNEE], with: [part(Hoof)] }, [
    picture('leg', { at: [0, 366 - REACH] }),
    picture('hoof', { at }),
    picture('sore', { at: [nail[0], nail[1] - REACH] }),
    ticket('ticket4', { at, size, wiped: true }, [picture('old')]),
    ticket('ticket3', { at, size, edge: 'clean' }, [
      picture('pared'),
      picture('hole', { at: [nail[0], nail[1] - 18] }),
      picture('钉子', { at: [nail[0], nail[1] + 14] }),
    ]),
    picture('fringe', { at: [0, 20 - REACH] }),
    ticket('ticket2', { at, size, wiped: true }, [picture('crust')]),
    ticket('ticket1', { at, size, wiped: true }, [picture('muddy')]),
    care('ticket5', 'wet'),
    care('ticket6', 'foamy', 'foam'),
    // It takes two pulls.
    grip,
    grip,
    picture('伤口', { shows: 'ouch', at: [nail[0], nail[1] - REACH], with: [part(Lively, { does: throbs })] }),
    picture('绑带', { shows: 'bandage', at: [0, 128 - REACH], hidden: true }),
  ]);
