import { picture, type Node, type NodeSpec, type Point } from '../../../engine';
import { isOnThing } from '../tools/layer';
import { tool } from '../tools/scene';
import type { ToolRows } from '../tools/tool-row';

/** Foam gathers in the layer that the rinses wipe along. */
const foam = {
  name: 'bubbleNode',
  on: 'ticket6',
  room: 56,
  within: (point: Point, layer: Node) => isOnThing(layer.parent!.need('ticket5'), point),
};
/** Brushes fill what the soap has left free. */
const lather = { ...foam, room: 42 };
const spray = { name: 'ef_001', onlyNear: true };

export const carpetTools: ToolRows = {
  小水枪_1: { reach: [-150, 50], clip: { name: '水枪冲洗' }, effect: { name: 'ef_002', onlyNear: true }, feedsWater: true },
  吸水机_2: { clip: { name: '烘干机', fromStart: true, staysOn: true }, effect: { name: 'xichengqi', behind: true, onlyNear: true } },
  刮水器_3: { clip: { name: '刮水器' }, effect: { name: 'ef_003', behind: true, onlyNear: true }, feedsWater: true },
  水枪_4: { reach: [-100, 0], clip: { name: '高压水枪' }, effect: { name: 'ef_001', behind: true }, feedsWater: true },
  洒水壶_5: { reach: [-100, 0], clip: { name: '泡沫花洒' }, effect: spray, foam },
  清洁刷_6: { clip: { name: '清洁刷', fromStart: true }, effect: { name: 'ef_010', behind: true }, foam: lather },
  清洁剂_7: { reach: [-100, 0], clip: { name: '清洁剂' }, effect: spray, foam },
  滚轮打沫机_8: { clip: { name: '滚轮打磨机', fromStart: true }, effect: { name: 'ef_007', behind: true }, foam },
  打磨机_9: { heldAngle: 180, clip: { name: '打磨机' }, spins: 'rotationNode', foam: lather },
  杀菌药水_10: { reach: [-100, 0], clip: { name: '泡沫花洒' }, effect: { name: 'penwu_hong', onlyNear: true }, foam },
  花洒_11: { reach: [-90, -90], clip: { name: '清洁剂' }, effect: { name: 'ef_penwu', angle: 45, onlyNear: true }, foam },
};

/**
 * Large: there is only one on the tray at a time. Each is held by its handle, away from the work, but not so far that its tip
 * misses what lies at the lower edge of the screen.
 */
const nodes: Readonly<Record<string, NodeSpec>> = {
  小水枪_1: tool('小水枪_1', { shows: 'waterPistol', size: [200, 180], held: [44, -40], tip: [-92, 40], tipSize: [60, 60] }),
  吸水机_2: tool('吸水机_2', { shows: 'suction', size: [200, 220], held: [50, 50], tip: [-56, -62], tipSize: [90, 60] }),
  刮水器_3: tool('刮水器_3', { shows: 'squeegee', size: [200, 220], held: [48, -30], tip: [-30, 66], tipSize: [150, 40] }),
  水枪_4: tool('水枪_4', { shows: 'washer', size: [190, 240], held: [40, -36], tip: [-68, 92], tipSize: [60, 60] }),
  洒水壶_5: tool('洒水壶_5', { shows: 'wateringCan', size: [220, 180], held: [60, -10], tip: [-92, 34], tipSize: [60, 60] }),
  清洁刷_6: tool('清洁刷_6', { shows: 'scrubber', size: [210, 150], held: [0, 20], tip: [0, -40], tipSize: [150, 50] }),
  清洁剂_7: tool('清洁剂_7', { shows: 'cleaner', size: [130, 220], held: [10, -20], tip: [-40, 84], tipSize: [50, 50] }),
  滚轮打沫机_8: tool('滚轮打沫机_8', { shows: 'foamRoller', size: [200, 220], held: [56, -34], tip: [-36, 50], tipSize: [130, 70] }),
  打磨机_9: tool('打磨机_9', { shows: 'scrubMachine', size: [200, 230], held: [40, 80], tip: [-20, -60], tipSize: [130, 90] }, [
    picture('rotationNode', { shows: 'scrubHead', at: [-20, -60] }),
  ]),
  杀菌药水_10: tool('杀菌药水_10', { shows: 'disinfectant', size: [130, 220], held: [10, -20], tip: [-40, 84], tipSize: [50, 50] }),
  花洒_11: tool('花洒_11', { shows: 'foamShower', size: [170, 220], held: [50, -60], tip: [-34, 30], tipSize: [60, 60] }),
};

export const carpetToolNodes = (...names: readonly (keyof typeof carpetTools)[]): NodeSpec[] => names.map((name) => nodes[name]!);
