import { label, node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Tipped } from '../../gameform/kitchen/tipped';
import { levelScene } from '../../gameform/level/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap78 } from './map';
import { beaker, chamber, cup, freezer, sleeve, stick, tube } from './sizes';
import { Sleeve } from './sleeve';

const hidden = true;
const { size, mouth } = tube;
const at = [-90, -100] as const;
const inMouth = [at[0] + mouth[0], at[1] + mouth[1]] as const;
/** So much of a lipstick stands above the mouth that it comes out of. */
const above = (x: number, y: number): Place => [inMouth[0] + x, inMouth[1] + y];
/** The new one is seen from further away: there is a mould above it. */
const far = 0.84;
const foot = -312;

const dirty = (name: string, shows: string): NodeSpec => ticket(name, { at, size, wiped: true }, [picture(shows)]);
const thing = (name: string, shows: string, place: Place, scale = 1): NodeSpec =>
  picture(name, { shows, at: place, scale, with: [part(levelPutItem, { goesHome: true })] });

const [, chamberHigh] = chamber.size;
const hinge = [chamber.at[0] - chamber.size[0] / 2 - 12, chamber.at[1]] as const;

/** A snapped lipstick, and how it gets whole again. */
export const level78 = levelScene(
  78,
  levelMap78,
  {
    roleNode: '#layer1',
    cup: '#cup',
    foam: '#foam',
    heater: '#heater',
    beaker: '#beaker',
    freezer: '#freezer',
    lipstick: '#lipstick',
    dish: '#dish',
    lifts: '#lifts',
    lips: '#lips',
  },
  'beautyParlour',
  [
    picture('counter', { at: [0, -397] }),
    node('layer1', { id: 'layer1' }, [
      picture('tube', { at }),
      picture('残渣2', { shows: 'residue', at: inMouth }),
      picture('口红1', { shows: 'stubTop', at: above(0, 50) }),
      picture('口红1', { shows: 'stub', at: above(0, 13) }),
      picture('口红2', { shows: 'tip', at: above(92, 92), angle: -66 }),
      // All that lies about where it snapped.
      node('断口', { at: above(40, 60), size: [260, 180] }),
      picture('水滴', { shows: 'wet', at: inMouth, hidden }),
      node('外壳范围', { at: above(0, -90), size: [300, 340] }),
      dirty('ticket1', 'smeared'),
      dirty('ticket2', 'clots'),
      ticket('ticket3', { at, size, wiped: true, edge: 'foam', hidden }, [
        picture('suds', { id: 'foam', at: [0, size[1] / 2], anchor: [0.5, 1] }),
      ]),
      node('量杯', { id: 'cup', at: [180, -222], size: cup }, [
        picture('cup'),
        node('pieces', {}, [
          picture('chunks', { at: [0, -48], scale: 0.8, hidden }),
          picture('chunks', { at: [0, -28], scale: [-0.84, 0.84], hidden }),
          picture('chunks', { at: [0, -8], scale: 0.86, hidden }),
        ]),
        picture('cupFront'),
      ]),
      toolTray(
        [
          tool('镊子', { size: [153, 153], held: [40, -40], tip: [-64, 64] }),
          tool('铲子', { size: [146, 146], held: [40, -40], tip: [-56, 56], tipSize: [50, 50] }),
          tool('棉线', { size: [150, 150], held: [40, -40], tip: [-62, 62] }),
          tool('酒精棉', { size: [150, 120], tip: [0, 0], tipSize: [80, 70] }, [picture('pad', { at: [0, 24] })]),
          tool('溶液', { size: [83, 164], tip: [0, 78] }),
          tool('刷子', { size: [154, 154], held: [42, -42], tip: [-66, 66], tipSize: [50, 50] }),
        ],
        { name: 'tools', columns: 2, middle: 452, places: 4 },
      ),
    ]),
    node('layer2', { hidden }, [
      node('加热器', { id: 'heater', at: [-40, -246], size: [420, 170] }, [
        picture('heater'),
        picture('hot', { at: [0, 50], hidden }),
        label('celsius', { text: '20°C', fontSize: 44, color: 0xffd27a, at: [-76, -22] }),
        picture('lamp', { at: [60, -22], hidden }),
        picture('开关', { shows: 'button', at: [140, -22] }),
      ]),
      node('磨具2', { at: [400, -150], size: [260, 320] }, [
        picture('mould'),
        picture('口红磨具', { shows: 'cast', fill: 'up', hidden }),
        picture('mouldFront'),
      ]),
      node('tools', {}, [
        tool('量杯1', { id: 'beaker', shows: 'beaker', at: [-40, -66], size: beaker, light: 2.6, tip: [100, 100] }, [
          picture('粉', { shows: 'chunks', at: [0, -104], anchor: [0.5, 0], scale: 1.25, hidden }),
          node('load', {}, [
            picture('熔液', {
              shows: 'melted',
              at: [0, -48],
              fill: 'up',
              hidden,
              with: [part(Tipped, { vessel: '#beaker', tilt: -70, then: { opacity: 0 } })],
            }),
            picture('running', { at: [0, 0], opacity: 0, with: [part(Tipped, { vessel: '#beaker', tilt: -70, then: { opacity: 255 } })] }),
          ]),
          picture('front', { shows: 'beakerFront' }),
        ]),
        tool('膏体', { id: 'paste', shows: 'cup', at: [-366, -190], size: cup, light: 2.2, tip: [76, 72] }, [
          node('load', { with: [part(Tipped, { vessel: '#paste', tilt: -100, then: { x: 12, y: 54 } })] }, [
            picture('chunks', { at: [0, -48], scale: 0.8 }),
            picture('chunks', { at: [0, -28], scale: [-0.84, 0.84] }),
            picture('chunks', { at: [0, -8], scale: 0.86 }),
          ]),
          picture('front', { shows: 'cupFront' }),
        ]),
      ]),
    ]),
    node('layer3', { hidden }, [
      node('冰柜', { id: 'freezer', at: [-60, -70], size: freezer }, [
        picture('freezer'),
        node('places', {}, [
          picture(
            '磨具',
            { shows: 'fullMould', at: [0, -50], hidden, with: [comesOff({ goes: 'aside', way: 200, clip: '物品吸附音效' })] },
            [picture('frost', { at: [0, 60], scale: 0.7, hidden })],
          ),
        ]),
        node('door', { at: hinge, size: [10, chamberHigh] }, [
          picture('back', { shows: 'doorBack', anchor: [0, 0.5], scale: [-0.24, 1] }),
          picture('front', { shows: 'door', anchor: [0, 0.5], hidden }),
        ]),
        node('dial', { at: [150, 208] }, [picture('dial'), picture('hand')]),
        picture('lamp', { at: [-160, 208], hidden }),
      ]),
      node('moulds', {}, [thing('磨具', 'fullMould', [420, -150])]),
      node('tools'),
    ]),
    node('layer4', { hidden }, [
      node('lipstick', { id: 'lipstick', at: [at[0], foot], scale: far }, [
        picture('tube', { at: [0, size[1] / 2] }),
        picture('完整口红', { shows: 'bullet', at: [0, size[1] / 2 + mouth[1] + stick[1] / 2 - 17], hidden }),
      ]),
      node('places', {}, [
        picture('橡胶模', { shows: 'sleeve', at: [at[0], 134], size: sleeve, scale: far, hidden, with: [part(Sleeve, {})] }, [
          swipeSign('lifts', [0, 0], 'up'),
        ]),
      ]),
      picture('dish', { id: 'dish', at: [400, -276] }),
      node('moulds', {}, [thing('橡胶模', 'fullSleeve', [400, -160], far)]),
      node('tools'),
    ]),
    picture('lips', { id: 'lips', at: [at[0], 100], hidden }),
    watchingCat({ at: [-570, -280], scale: 0.5 }),
  ],
);
