import type { Node } from '../../../engine';

/** What a level tells each of its things. Absent flags count as false. */
export interface ItemData {
  /** The slots that it may take, tried in this order; the first one's angle is that of the drop area. */
  targetNodeArr?: Node[];
  /** Over this area it stands as it will stand in its slot. */
  areaNode?: Node | null;
  /** Of the node whose count it feeds: the level's, or a container's. */
  uuid?: string;
  /** Another thing that it goes onto, or into. */
  bindNode?: Node | null;
}
