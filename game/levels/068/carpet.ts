import { node, part, picture } from '../../../engine';
import { Beckon } from '../../gameform/tools/guide';
import { layer, tool } from '../../gameform/tools/scene';
import { carpet, cleaner } from './sizes';

/** From the middle of the cleaner: above its motor, where no thumb takes it. */
const button = [150, 66] as const;

/** The gear shows at rest, where it can be changed, and in the hand. */
const display = [
  picture('bg', { shows: 'display', scale: 0.84 }),
  ...[1, 2, 3].map((gear) => picture(`${gear}`, { shows: `gear${gear}`, hidden: gear > 1 })),
];

/** What each gear takes. */
const samples = [
  [picture('lint', { at: [30, 6] }), picture('lint', { at: [58, -4], scale: 0.8, angle: 40 })],
  [picture('cookie', { at: [44, 0] })],
  [picture('carpet', { at: [44, 0], scale: 0.12 })],
];

const gears = node(
  '档位',
  { at: [520, 116] },
  samples.map((sample, index) =>
    picture(`${index + 1}`, { shows: 'gearCard', at: [0, -index * 94] }, [
      picture('选中框', { shows: 'gearChosen', hidden: true }),
      picture('选中', { shows: 'lightSpot', at: [-48, 0], hidden: true }),
      picture('sign', { shows: 'display', at: [-48, 0], scale: 0.78 }),
      picture('bars', { shows: `gear${index + 1}`, at: [-48, 1], scale: 0.84 }),
      ...sample,
    ]),
  ),
);

const dirt = { unit: 1.8, edge: 'film' } as const;

export const carpetScene = node('carpetNode', { id: 'carpetNode', size: [1334, 700], hidden: true }, [
  node('地毯', { at: [-130, -24], size: carpet }, [
    picture('carpet'),
    picture('logo'),
    layer('ticket3', 'carpetGrey', carpet, dirt),
    layer('ticket2', 'carpetCrumbs', carpet, dirt),
    layer('ticket1', 'carpetDust', carpet, dirt),
  ]),
  gears,
  tool('吸尘器', { at: [432, -252], shows: 'cleaner', size: cleaner, held: [118, -44], tip: [-182, 0], tipSize: [50, 120] }, [
    node('logo1', { at: button }, [
      picture('power', { shows: 'toolSpotChosen', scale: 1.1, hidden: true, with: [part(Beckon)] }),
      node('look', {}, [picture('按钮', { shows: 'key', size: [88, 88] }), ...display]),
    ]),
    node('logo2', { at: button, hidden: true }, [
      picture('beam', { at: [-252 - button[0], -button[1]], scale: 0.66 }),
      node('look', {}, display),
    ]),
  ]),
]);
