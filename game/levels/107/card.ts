import { Component, to, type Node } from '../../../engine';
import { showPicture } from '../../gameform/level/changes';
import { colour, stamp } from './wax';
import { colourOf, recipes } from './recipes';

function tickOff(thing: Node): void {
  const mark = thing.need('tick');
  Object.assign(mark, { active: true, scale: 1.6 });
  mark.run(to(0.2, { scale: 1 }));
}

/** The order that is being worked on. */
export class Card extends Component {
  private melts: readonly number[] = [];

  write(number: number): void {
    const { melts, pen } = recipes[number - 1]!;
    const seal = this.node.need('seal');
    this.melts = melts;
    colour(seal, melts.map(colourOf));
    stamp(seal, number, Boolean(pen));
    this.pen.active = Boolean(pen);
    this.pen.need('tick').active = false;
    if (pen) showPicture(this.pen.need('look'), pen);
    for (const [index, cube] of this.cubes.entries()) {
      cube.active = index < melts.length;
      if (cube.active) Object.assign(cube, { color: colourOf(melts[index]!), opacity: 255 });
      cube.need('tick').active = false;
    }
  }

  tick(cube: number): void {
    const shown = this.cubes[this.melts.indexOf(cube)];
    if (shown) tickOff(shown);
  }

  tickPen(): void {
    tickOff(this.pen);
  }

  private get pen(): Node {
    return this.node.need('pen');
  }

  private get cubes(): readonly Node[] {
    return this.node.children.filter(({ name }) => name === 'cube');
  }
}
