import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { fire, steaming } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Flame } from './flame';
import { levelMap102 } from './map';
import { inStalk, skewers, threaded } from './places';

const KEBAB = [120, 350] as const;
const jar = (name: string, shows: string, at: Place): NodeSpec =>
  tool(name, { shows, at, size: [104, 170], held: [0, -20], tip: [0, 76], hidden: true });
const spice = (name: string, shows: string): NodeSpec => ticket(name, { at: [-90, -54], size: [520, 230] }, [picture(shows)]);

/** Bamboo grubs, from the stalk to the fire. */
export const level102 = levelScene(
  102,
  levelMap102,
  { roleNode: '#part1', stalk: '#stalk', tile: '#tile', skewers: '#skewers', kebabs: '#kebabs', treat: '#treat' },
  'grove',
  [
    node('part1', { id: 'part1' }, [
      picture('stalk', { id: 'stalk', at: [0, 60] }),
      ...inStalk.map(({ at: [x, y], angle }) => picture('竹虫', { shows: 'dirtyGrub', at: [x, y + 66], angle })),
      picture('竹子2', { shows: 'shell', at: [0, 68] }),
      picture('刀1', { shows: 'mark', at: [326, 64] }),
      node('瓦片', { id: 'tile', at: [30, -238], scale: 0.72, hidden: true }, [
        picture('tile'),
        node('target', { size: [640, 260] }),
        node('chongNode'),
        ticket('洗衣粉ticket', { at: [0, -4], size: [620, 260] }, [picture('salt')]),
      ]),
      node(
        '签',
        { id: 'skewers', at: [330, -110], hidden: true },
        skewers.map((at) => picture('stick', { at })),
      ),
      node(
        'places',
        { at: [330, -110], size: [540, 390] },
        skewers.flatMap(([x]) => threaded.map((y) => picture('竹虫', { shows: 'grub', at: [x, y], hidden: true }))),
      ),
      node('tools', {}, [
        tool('刀', { shows: 'knife', at: [500, -250], size: [189, 171], held: [60, 30], tip: [-40, -30], tipSize: [60, 60] }),
        tool('夹子', {
          shows: 'tongs',
          at: [500, -250],
          size: [171, 171],
          held: [14, 14],
          tip: [-56, -56],
          tipSize: [90, 90],
          hidden: true,
        }),
        jar('洗衣粉', 'saltJar', [500, -170]),
        tool('水管', { shows: 'shower', at: [500, -150], size: [146, 195], held: [34, 0], tip: [-36, -20], hidden: true }),
      ]),
    ]),
    node('part3', { hidden: true }, [
      node('锅', { at: [-90, -150] }, [
        picture('trough'),
        picture('柴火', { shows: 'logs', at: [0, 52], size: [360, 120] }),
        fire('anim', { at: [0, 36], wide: 400, hidden: true }),
      ]),
      node(
        'rack',
        { at: [-90, -100], size: [620, 420] },
        skewers.map((at) => picture('烤串', { shows: 'rawKebab', at, hidden: true }, [picture('1', { shows: 'crispKebab', opacity: 0 })])),
      ),
      spice('孜然ticket', 'cumin'),
      spice('辣椒ticket', 'chili'),
      steaming([-90, 0], { name: '油', hidden: true }, { area: [440, 40], size: [0.7, 1.3], opacity: [0, 0.6, 0] }),
      picture('火柴盒', { shows: 'matchbox', at: [430, -80] }),
      node(
        'kebabs',
        { id: 'kebabs', hidden: true },
        skewers.map((_, index) => picture('烤串', { shows: 'rawKebab', at: [334 + index * 92, -130], scale: 0.78 })),
      ),
      node('tools', {}, [
        tool('火柴', { shows: 'match', at: [470, -250], size: [150, 150], held: [40, -40], tip: [-44, 44] }, [
          picture('load', { shows: 'flame', at: [-44, 66], scale: 0.5, hidden: true, with: [part(Flame)] }),
        ]),
        jar('孜然', 'cuminJar', [470, -150]),
        jar('辣椒', 'chiliJar', [470, -150]),
      ]),
    ]),
    picture('treat', { id: 'treat', shows: 'doneKebab', at: [skewers[0]![0] - 90, -100], size: KEBAB, hidden: true }),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
  ],
);
