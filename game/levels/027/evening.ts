import { Component, node, part, picture, wait, call, type Node, type NodeSpec, type Place } from '../../../engine';
import { Lite } from '../../core/lite';
import { reveal } from '../../gameform/level/moves';

/** When each comes, in seconds after the last thing has found its place. */
const SUNSET = 0.3;
const LAMP = 0.8;
const FAIRY_LIGHTS = 1.1;

/** Night falls, and one light after the other goes on. */
class Evening extends Component {
  night!: Node;
  dusk!: Node;
  lamplight!: Node;
  fairyLights!: Node;

  override onEnable(): void {
    const { night, dusk, lamplight, fairyLights } = this;
    this.bring(SUNSET, 0.9, night, dusk);
    this.bring(LAMP, 0.12, lamplight);
    this.bring(FAIRY_LIGHTS, 0.2, fairyLights);
    this.scheduleOnce(() => Lite.audio?.playAudio('开关'), LAMP);
  }

  private bring(after: number, seconds: number, ...nodes: Node[]): void {
    for (const one of nodes)
      this.node.run(
        wait(after),
        call(() => reveal(one, seconds)),
      );
  }
}

/** Lies over the whole room. */
export const evening = (lamp: Place): NodeSpec =>
  node(
    'lightAnim',
    { hidden: true, z: 2, with: [part(Evening, { night: '#night', dusk: '#dusk', lamplight: '#lamplight', fairyLights: '#fairyLights' })] },
    [
      picture('dusk', { at: lamp, hidden: true }),
      picture('lamplight', { at: lamp, hidden: true }),
      picture('fairyLights', { at: [-318, 262], hidden: true }),
    ],
  );
