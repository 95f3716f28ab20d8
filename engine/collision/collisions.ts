import { everyFrame } from '../frame';
import type { Box } from '../scene/matrix';
import { tell } from '../scene/tell';
import type { BoxCollider } from './box-collider';

/** What components of a node with a collider may have. */
export interface CollisionListener {
  onCollisionEnter?(other: BoxCollider, self: BoxCollider): void;
  /** In every further frame of the overlap. */
  onCollisionStay?(other: BoxCollider, self: BoxCollider): void;
  /** Also when one of the two was switched off or is gone. */
  onCollisionExit?(other: BoxCollider, self: BoxCollider): void;
}

/** Compares all colliders once per frame, after everything has moved. */
class Collisions {
  private readonly colliders: BoxCollider[] = [];
  private meeting: Map<string, Set<string>> | null = null;

  constructor() {
    everyFrame(() => this.update());
  }

  /** From here on only these pairs of groups meet; null lets every group meet every other and its own. */
  setPairs(pairs: readonly (readonly [string, string])[] | null): void {
    this.meeting = pairs && new Map(pairs.flat().map((group) => [group, new Set<string>()]));
    for (const [one, other] of pairs ?? []) {
      this.meeting!.get(one)!.add(other);
      this.meeting!.get(other)!.add(one);
    }
  }

  add(collider: BoxCollider): void {
    if (!this.colliders.includes(collider)) this.colliders.push(collider);
  }

  private update(): void {
    const { colliders } = this;
    if (colliders.length === 0) return;
    this.dropResting();
    for (const collider of colliders) if (collider.life.running) collider.follow();
    // What a listener adds has its turn in the next frame.
    for (let last = 1, end = colliders.length; last < end; last++) {
      for (let first = 0; first < last; first++) this.compare(colliders[first]!, colliders[last]!);
    }
  }

  /** One that was switched off stays until the others have heard that it left. */
  private dropResting(): void {
    let kept = 0;
    for (const collider of this.colliders) {
      if (collider.life.running || collider.touching.size > 0) this.colliders[kept++] = collider;
    }
    this.colliders.length = kept;
  }

  private compare(one: BoxCollider, other: BoxCollider): void {
    const overlap = one.life.running && other.life.running && overlaps(one.worldBox, other.worldBox) && this.meet(one, other);
    if (!overlap && one.touching.size === 0) return;
    const touched = one.touching.has(other);
    if (overlap) {
      one.touching.add(other);
      other.touching.add(one);
      tellBoth(touched ? 'onCollisionStay' : 'onCollisionEnter', one, other);
    } else if (touched) {
      one.touching.delete(other);
      other.touching.delete(one);
      tellBoth('onCollisionExit', one, other);
    }
  }

  private meet(one: BoxCollider, other: BoxCollider): boolean {
    return one.node !== other.node && (!this.meeting || this.meeting.get(one.group)?.has(other.group) === true);
  }
}

function overlaps(one: Box, other: Box): boolean {
  return one.x <= other.x + other.width && other.x <= one.x + one.width && one.y <= other.y + other.height && other.y <= one.y + one.height;
}

function tellBoth(event: keyof CollisionListener, one: BoxCollider, other: BoxCollider): void {
  tell(one.node, event, other, one);
  tell(other.node, event, one, other);
}

export const collisions = new Collisions();
