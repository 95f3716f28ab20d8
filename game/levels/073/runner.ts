import {
  Armature,
  BoxCollider,
  call,
  Component,
  make,
  Node,
  part,
  picture,
  to,
  together,
  type CollisionListener,
  type Place,
} from '../../../engine';
import { Lite } from '../../core/lite';
import { MoveControl } from '../../core/mover/move-control';
import type { Stage } from './stage';

const SPEED = 300;
const JUMP = 1300;
const GRAVITY = -60;
/** From the trunk that it climbs, and from the trunk's edge to its bark. */
const CLIMB = { up: 50, off: 50, bark: 28 };
const STONE = { above: 400, speed: 1500, gone: -900 };
const INTO_GOAL = 0.5;
const DAZED = 1;

type Way = -1 | 0 | 1;

/** The cat that the player steers. What it touches is told to its stage. */
export class Runner extends Component implements CollisionListener {
  stage!: Stage;
  /** It rests, eats, or is on its way into a goal. */
  isBusy = false;
  isHit = false;
  /** Trigger pieces that it has touched. */
  triggers = 0;
  bundle = '';
  private way: Way = 0;
  private canJump = true;
  private wantsJump = false;
  private isClimbing = false;

  appear(stage: Stage, [x, y]: Place, scale: number): void {
    const { node, mover } = this;
    this.stage = stage;
    node.stopActions();
    this.unscheduleAll();
    node.moveInto(stage.node);
    Object.assign(node, { active: true, position: { x, y }, scale, angle: 0, opacity: 255 });
    Object.assign(this, { isBusy: false, isHit: false, triggers: 0, wantsJump: false, isClimbing: false, canJump: true });
    mover.gravity = GRAVITY;
    mover.setVelocity(0, 0);
    Object.assign(this.look, { y: 0, scaleY: Math.abs(this.look.scaleY) });
    this.does('daiji');
  }

  go(way: Way): void {
    this.way = way;
  }

  jump(): void {
    if (this.canJump && !this.isClimbing && !this.isBusy && !this.isHit) this.wantsJump = true;
  }

  does(what: string): void {
    const figure = this.look.getComponent(Armature)!;
    if (figure.playing !== what) figure.play(what, Infinity);
  }

  /** Stands where it is, whatever is held. */
  rest(): void {
    this.isBusy = true;
    this.mover.setVelocity(0, 0);
  }

  /** Out of the blue, onto its head. */
  callStone(): void {
    const { x, y, parent } = this.node;
    const collider = part(BoxCollider, { group: 'enemy_bullet', size: { width: 60, height: 60 } });
    parent!.addChild(make(picture('stone', { at: [x, y + STONE.above], z: 20, with: [collider, part(Stone)] }), this.bundle));
  }

  override update(): void {
    if (this.isBusy || this.isHit || MoveControl.isPaused()) return;
    // On a phone that drops many frames it may fall through the ground.
    if (this.node.y < STONE.gone) {
      this.isHit = true;
      this.stage.restart();
      return;
    }
    const { mover, way, look } = this;
    const { x, y } = mover.velocity;
    if (way !== 0) look.scaleX = -way * Math.abs(look.scaleX);
    this.does(way === 0 ? 'daiji' : 'zou');
    if (this.isClimbing) {
      mover.setVelocity(0, way * SPEED);
      return;
    }
    if (mover.onGround && Math.abs(y) < 10) this.canJump = true;
    const jumps = this.wantsJump;
    this.wantsJump = false;
    mover.setVelocity(way === 0 && x === 0 ? 0 : way * SPEED, jumps ? JUMP : y);
    if (!jumps) return;
    this.canJump = false;
    Lite.audio?.playAudio('猫跳');
    this.stage.jumped();
  }

  onCollisionEnter({ group, node: other }: BoxCollider): void {
    if (group === 'enemy_bullet') this.die();
    else if (this.isBusy || this.isHit) return;
    else if (group === 'enemy') {
      this.callStone();
      this.stage.met(other);
    } else if (group === 'buffer') {
      this.triggers += 1;
      this.stage.triggered(this.triggers);
    } else if (group === 'end') this.enter(other);
    else if (other.name === 'trunk' && !this.isClimbing) this.climb(other);
    else if (other.name === 'root' && this.isClimbing) this.climbDown();
  }

  private climb(trunk: Node): void {
    const { node, mover } = this;
    this.isClimbing = true;
    mover.setVelocity(0, 0);
    mover.gravity = 0;
    Object.assign(node, { angle: 90, x: trunk.x - trunk.width / 2, y: node.y + CLIMB.up });
    this.look.y = -CLIMB.bark;
  }

  private climbDown(): void {
    const { node, mover } = this;
    this.isClimbing = false;
    mover.gravity = GRAVITY;
    Object.assign(node, { angle: 0, x: node.x - CLIMB.off });
    this.look.y = 0;
  }

  private die(): void {
    if (this.isHit) return;
    this.isHit = true;
    const { look, mover } = this;
    mover.setVelocity(0, 0);
    this.does('dizzy');
    const { scaleY } = look;
    look.run(to(0.05, { scaleY: scaleY * 0.35 }), to(0.2, { scaleY: scaleY * 1.1 }), to(0.1, { scaleY }));
    Lite.audio?.playAudio('石头杀猫', false, () => Lite.audio?.playAudio('猫嗝屁'));
    this.scheduleOnce(() => this.stage.restart(), DAZED);
  }

  private enter(goal: Node): void {
    const { node, mover, stage } = this;
    this.rest();
    mover.gravity = 0;
    const place = node.parent!.toLocal(goal.worldPosition);
    node.run(
      together(to(INTO_GOAL, place), to(INTO_GOAL, { scale: 0 })),
      call(() => {
        // A stone that has hit it on the last metre comes too late to begin anew.
        this.unscheduleAll();
        stage.done();
      }),
    );
  }

  private get mover(): MoveControl {
    return this.getComponent(MoveControl)!;
  }
  private get look(): Node {
    return this.node.need('look');
  }
}

class Stone extends Component {
  override update(dt: number): void {
    if (MoveControl.isPaused()) return;
    this.node.y -= STONE.speed * dt;
    if (this.node.y < STONE.gone) this.node.destroy();
  }

  onCollisionEnter({ group }: BoxCollider): void {
    if (group === 'role') this.scheduleOnce(() => this.node.destroy());
  }
}
