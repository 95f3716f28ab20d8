import { node, part, Particles, picture, type Emission, type NodeSpec } from '../../../engine';
import { panel, speechPaper, words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { single } from '../../gameform/steps/pair';
import { caseFor } from '../../gameform/storage/case';
import { grip } from '../../gameform/tools/grips';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { starlet } from './face';
import { levelMap134 } from './map';

/** Things keep their size on the way from her into their case. */
const SCALE = 0.7;

const soil: Emission = {
  shows: 'soil', burst: 12, rate: 0, life: [0.5, 0.8], speed: [160, 320], angle: 90, spread: 50, gravity: 900, size: [0.6, 1.3], opacity: [1, 1, 0], turn: [-90, 90],
}; // prettier-ignore

const answer = (name: string, herb: string, x: number): NodeSpec =>
  panel(name, [340, 330], { id: name, at: [x, -76], color: 0xe6f2d2 }, [
    picture('herb', { shows: herb, at: [0, 34] }),
    words(herb, { at: [0, -116], scale: 0.86 }),
  ]);

/** A dressing room after the gala; and then home. */
export const level134 = levelScene(
  134,
  levelMap134,
  { case: '#case', hills: '#map2', question: '#map3', end: '#map4' },
  ['dressingRoom', 'hills'],
  [
    starlet([-214, -50], SCALE),
    node('map2', { id: 'map2', hidden: true }, [
      picture('granny', { at: [190, 7], scale: 0.66, hidden: true }),
      picture('ridge', { at: [0, -340] }),
      picture('herb1', { shows: 'shepherdsPurse', at: [96, -150], scale: 0.8 }),
      picture('herb2', { shows: 'purslane', at: [300, -166], scale: 0.8 }),
      picture('basket', { at: [-320, -206], scale: 0.9 }),
      node('soil', { hidden: true, with: [part(Particles, { emits: soil })] }),
      picture('trowel', { at: [0, -120], hidden: true }),
    ]),
    watchingCat({ at: [-560, -250], scale: 0.5 }),
    caseFor('首饰盒', 'jewelCase', { id: 'case', at: [196, -74], scale: SCALE }, [
      { name: '头饰3', shows: 'comb', at: [0, 252] },
      { name: '头饰1', shows: 'clip', at: [-116, 120] },
      { name: '头饰2', shows: 'feather', at: [0, 92], angle: 0 },
      { name: '头饰4', shows: 'rose', at: [116, 120] },
      { name: '项链', shows: 'necklace', at: [0, -78] },
      { name: '睫毛', shows: 'lash', at: [-84, -188] },
      { name: '睫毛', shows: 'lash', at: [84, -188], mirrored: true },
      { name: '耳环', shows: 'earring', at: [-146, -76] },
      { name: '耳环', shows: 'earring', at: [146, -76], mirrored: true },
      { name: '美瞳左', shows: 'lensPiece', at: [-60, -272] },
      { name: '美瞳右', shows: 'lensPiece', at: [60, -272] },
    ]),
    toolTray(
      [
        tool('美瞳夹', { shows: 'lensTweezers', size: [122, 122], held: [34, -34], tip: [-48, 48], tipSize: [30, 30] }),
        tool('卸妆巾', { shows: 'packet', size: [110, 85], tip: [0, 0] }, [picture('tissue', { at: [0, 24] })]),
        tool('镊子', { ...grip('tweezers', 0.68), shows: 'tweezers', tipSize: [30, 30] }),
        tool('梳子', { ...grip('comb', 0.64), shows: 'hairComb' }),
        tool('旧衣服', { shows: 'knitted', size: [136, 112], tip: [0, 0], tipSize: [100, 80], light: 1.24 }),
        single('旧头饰', 'kerchief', { size: [150, 90], small: 0.25 }),
      ],
      { columns: 1, places: 4, width: 130 },
    ),
    panel('map3', [900, 560], { id: 'map3', at: [0, -20], z: 50, hidden: true }, [
      words('which', { at: [0, 190] }),
      answer('btnA', 'shepherdsPurse', -200),
      answer('btnB', 'purslane', 200),
    ]),
    node('map4', { id: 'map4' }, [
      node('bubble', { at: [-20, 282], hidden: true }, [speechPaper([390, 190], { scale: [-1, 1] }), words('same', { at: [0, 12] })]),
      picture('dumplings', { at: [0, -270], hidden: true }),
    ]),
  ],
);
