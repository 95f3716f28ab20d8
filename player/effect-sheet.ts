import { instantiate, label, node, picture, prefab, scenes, Component, type NodeSpec, type Prefab } from '../engine';
import { effectPrefabs } from '../game/gameform/prefabs/effects';
import { startAfresh, wipe } from '../game/gameform/tools/layer';
import { bubbleLooks } from '../game/gameform/tools/level-bub';
import { shower, steam, warmAir } from '../game/gameform/tools/jets';
import { ticket } from '../game/gameform/tools/scene';
import { EDGES, type EdgeKind } from '../game/gameform/wipe/edges';
import { wait } from './clock';

const CELL = { width: 166, height: 180, columns: 8 };
const SCALE = 0.55;

/** Made by levels: as their code makes them. */
const samples: Prefab[] = [
  shower('shower', { from: [40, 60], to: [-30, -60] }),
  shower("runs: 'brown'", { from: [40, 60], to: [-30, -60] }, { runs: [0xd8a878, 0xb88450] }),
  shower('strength: 2', { from: [90, 70], to: [-50, -50] }, { strength: 2, width: 20 }),
  warmAir('warmAir', { from: [80, 0], to: [-80, 0] }),
  steam('steam', [0, -40]),
];

const name = (text: string): NodeSpec =>
  label('name', { text, at: [0, -78], size: [CELL.width - 8, 24], fontSize: 18, color: 0x5a3a20, outline: 4, outlineColor: 0x9cc9cc });

const border = (edge: EdgeKind): NodeSpec =>
  ticket(edge, { size: [150, 100], wiped: true, edge }, [picture('dirt', { shows: 'white', size: [150, 100], color: 0xb08a66 })]);

const puffs = (color: number): NodeSpec[] =>
  bubbleLooks([color]).spriteF[0]!.map(({ picture: shows }, index) =>
    picture('foam', { shows, color, at: [(index - 1) * 36, (index % 2) * 26 - 8], scale: 0.9 }),
  );

class Sheet extends Component {}

/** All shared effects at once, with the borders of wiped layers and the foam: for whoever looks for the right one. */
export async function effectSheet(): Promise<void> {
  const effects = [...effectPrefabs.filter(({ root }) => root.name !== 'shaokaoyanwu'), ...samples];
  const cells: NodeSpec[][] = [
    ...effects.map(({ root }) => [node('effect', { at: [0, 16], scale: SCALE }, [root]), name(root.name)]),
    ...(Object.keys(EDGES) as EdgeKind[]).map((edge) => [border(edge), name(`edge: '${edge}'`)]),
    ...[0xffffff, 0xe6d9ff].map((color) => [...puffs(color), name(`foam 0x${color.toString(16)}`)]),
  ];
  const { columns, width, height } = CELL;
  const sheet = prefab('sheet', Sheet, {}, [
    picture('ground', { shows: 'white', size: [1600, 800], color: 0x9cc9cc }),
    ...cells.map((parts, index) =>
      node('cell', { at: [((index % columns) - (columns - 1) / 2) * width, 285 - Math.floor(index / columns) * height] }, parts),
    ),
  ]);
  sheet.bundle = 'gameform';
  const root = instantiate(sheet);
  root.zIndex = 10_000;
  scenes.canvas!.addChild(root);
  for (const kind of Object.keys(EDGES)) {
    const layer = root.find(kind)!;
    startAfresh(layer, 44);
    for (const [x, y] of [
      [-90, -20],
      [-20, 10],
      [40, -10],
      [44, -12],
    ] as const)
      wipe(layer, layer.toWorld({ x, y }));
  }
  await wait(1);
}
