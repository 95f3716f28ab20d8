import { forever, node, part, picture, sineInOut, to, type NodeSpec } from '../../../engine';
import { Beckon } from '../../gameform/tools/guide';
import { ticket } from '../../gameform/tools/scene';
import { Lively } from '../../core/widgets/lively';
import { Expression } from './expression';
import { lies, liesOpposite, type Part } from './places';

/** On both sides of the face: a picture of the left one serves for the right one, too. */
const both = (name: string, where: Part, shows: string): NodeSpec[] => [
  picture(name, { shows, hidden: true, ...lies(where) }),
  picture(name, { shows, hidden: true, ...liesOpposite(where), scale: [-1, 1] }),
];
const layer = (name: string, where: Part, shows: string): NodeSpec => ticket(name, lies(where), [picture(shows)]);
/** So pale that the light which passes over finished work would hide it. */
const paleLayer = (name: string, where: Part, shows: string): NodeSpec => ticket(name, lies(where), [node('matt', {}, [picture(shows)])]);
const drops = (name: string, shows: string, places: readonly (readonly [number, number])[]): NodeSpec[] =>
  places.map((at) => picture(name, { shows, at, hidden: true }));

type Side = readonly [side: string, mirror: 1 | -1, at: (where: Part) => ReturnType<typeof lies>];
const left: Side = ['左', 1, lies];
const right: Side = ['右', -1, liesOpposite];

/** The light in an eye comes from the same side in both. */
const eyeball = ([side, mirror, at]: Side): NodeSpec =>
  node(`眼珠${side}`, {}, [
    picture('eyeWhite', { ...at('eye'), scale: [mirror, 1] }),
    picture('iris', { id: `iris${side}`, ...at('iris') }),
  ]);
const lens = ([side, , at]: Side): NodeSpec => node('美瞳', { ...at('iris'), hidden: true }, [picture('lens', { id: `lens${side}` })]);
const lidLine = ([side, mirror, at]: Side): NodeSpec =>
  picture(`无睫毛${side}`, { shows: 'lidLine', ...at('lidLine'), scale: [mirror, 1] });
const closedEye = ([side, mirror, at]: Side): NodeSpec =>
  node(`闭眼${side}`, { ...at('closedEye'), scale: [mirror, 1], hidden: true }, [
    picture('colours', { shows: 'closedColours', hidden: true }),
    picture('closedEye'),
    picture('睫毛', { shows: 'closedLashes', hidden: true }),
  ]);

/** The face has no corners. */
const rubbed = [320, 400] as const;

/** Shows what to do with the headband. */
const pulls = forever(
  to(0.7, { x: -100, y: 110 }, sineInOut),
  to(0.5, { opacity: 0 }),
  to(0, { x: -70, y: 40 }),
  to(0.4, { opacity: 255 }),
);

/** She sits before the mirror that is the screen. From the back to the front. */
export const face = (at: readonly [number, number]): NodeSpec =>
  node('roleNode', { id: 'roleNode', at, size: [424, 440], with: [part(Expression)] }, [
    picture('化妆头发', { shows: 'styledBack', hidden: true, ...lies('styledBack') }),
    picture('bust', lies('bust')),
    picture('head', lies('head')),
    ...both('耳环', 'earring', 'earring'),
    picture('泛红', { shows: 'redness', ...lies('skin') }),
    picture('脸', { shows: 'fresh', hidden: true, ...lies('skin') }),
    picture('眼袋', { shows: 'eyeBags', ...lies('eyeBags') }),
    paleLayer('粉底刷ticket', 'skin', 'even'),
    paleLayer('腮红1ticket', 'cheeks', 'blush'),
    picture('nose', lies('nose')),
    ...['1', '2', '3'].map((colour) => layer(`眼影${colour}ticket`, 'lidColours', `shadow${colour}`)),
    eyeball(left),
    eyeball(right),
    lens(left),
    lens(right),
    lidLine(left),
    lidLine(right),
    ...both('睫毛', 'lashes', 'lashes'),
    closedEye(left),
    closedEye(right),
    picture('browsThin', lies('brows')),
    layer('画眉ticket', 'brows', 'brows'),
    picture('lips', { shows: 'lipsDry', ...lies('lips') }),
    layer('润唇ticket', 'lips', 'lipsSoft'),
    layer('口红ticket', 'lips', 'lipsRed'),
    ticket('神仙水ticket', { at: lies('skin').at, size: rubbed }, [picture('wet')]),
    layer('dew', 'skin', 'wet'),
    ...drops('神仙水滴', 'essenceDrop', [
      [0, 136],
      [-122, -112],
      [122, -112],
      [0, -66],
      [0, -204],
    ]),
    ...drops('粉底液滴', 'foundationDrop', [
      [-62, 140],
      [62, 140],
      [-126, -104],
      [126, -104],
      [0, -64],
      [0, -206],
    ]),
    ...both('眼膜', 'eyeMask', 'eyeMask'),
    picture('头发', { shows: 'hair', ...lies('hair') }),
    node('发箍', lies('headband'), [
      picture('look', { shows: 'headband' }),
      picture('due', { shows: 'hand', at: [-70, 40], hidden: true, with: [part(Beckon), part(Lively, { does: pulls })] }),
    ]),
    picture('化妆头发', { shows: 'styledFront', hidden: true, ...lies('styledFront') }),
  ]);
