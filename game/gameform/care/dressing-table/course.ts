import { oneByOne, type Course } from '../../course/step';
import { fade, reveal } from '../../level/moves';
import type { dressingTableMap } from './map';

const shut = (map: dressingTableMap): void => map.face.closeEyes();
const look = (map: dressingTableMap): void => map.face.openEyes();
const clear = (map: dressingTableMap, ...names: string[]): void => map.named(...names).forEach((part) => fade(part));

/** What care comes first is anybody's guess. */
const lit = true;

/** From a tired face to a party one. Some tools lie on the tray together, then there is one at a time. */
export const course: Course<dressingTableMap> = [
  { tool: '神仙水', puts: '神仙水滴', lit, lays: ['神仙水', '眼膜', '唇膏笔', '喷雾', '美瞳'], after: shut },
  {
    paints: '神仙水ticket',
    lit,
    after(map) {
      look(map);
      clear(map, '泛红', '神仙水ticket', '神仙水滴');
      map.named('脸').forEach((skin) => reveal(skin));
    },
  },
  { tool: '眼膜', puts: '眼膜', lit, after: (map) => clear(map, '眼袋', '眼膜') },
  { tool: '唇膏笔', paints: '润唇ticket', brush: 56, lit, after: shut },
  {
    tool: '喷雾',
    touches: '脸',
    does: () => {},
    atRelease: true,
    along: 'dew',
    lit,
    after(map) {
      look(map);
      clear(map, 'dew');
    },
  },
  { tool: '美瞳', puts: '美瞳', lit },
  ...oneByOne<dressingTableMap>(
    { tool: '粉底液', puts: '粉底液滴', after: shut },
    {
      tool: '粉底刷',
      paints: '粉底刷ticket',
      brush: 110,
      after(map) {
        look(map);
        for (const drop of map.named('粉底液滴')) drop.active = false;
      },
    },
    { tool: '画眉', paints: '画眉ticket', brush: 46, after: (map) => clear(map, 'browsThin') },
    {
      tool: '眼影',
      paints: ['眼影1ticket', '眼影2ticket', '眼影3ticket'],
      brush: 70,
      after: (map) => map.wearWhenShut('shutColours'),
    },
    { tool: '睫毛', puts: '睫毛', after: (map) => map.wearWhenShut('shutLashes') },
    { tool: '腮红', paints: '腮红1ticket', brush: 80, shown: 80 },
    { tool: '口红', paints: '口红ticket', brush: 52 },
    { tool: '耳环', puts: '耳环', after: (map) => map.loosen() },
  ),
  { placed: '发箍', after: (map) => map.unveil() },
];
