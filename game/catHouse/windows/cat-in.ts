import { Armature, type Node } from '../../../engine';

/** The cat that acts in a window; what it has in its arms is its bone "thing". */
export const catIn = (window: Node): Armature => window.findComponent(Armature)!;
