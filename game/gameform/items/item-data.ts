import type { Node, Point } from '../../../engine';

/** What a level tells each of its things. Absent flags count as false. */
export interface ItemData {
  /** The slots that it may take, tried in this order; the first one's angle is that of the drop area. */
  targetNodeArr?: Node[];
  /** Over this area it stands as it will stand in its slot. */
  areaNode?: Node | null;
  /** Of the node whose count it feeds: the level's, or a container's. */
  uuid?: string;
  /** Let go where nothing takes it, it goes home. */
  isRecoverPos?: boolean;
  /** Moves in here once it is placed. */
  initParent?: Node | null;
  /** Can be picked up again once it is placed. */
  isPutOverCanMove?: boolean;
  /** Anywhere on it the thing finds its slot. */
  detectNode?: Node | null;
  bindNode?: Node | null;
  bindAddPos?: Point;
  bookNode?: Node | null;
}
