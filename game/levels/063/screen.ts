import { figure, forever, frame, Mask, node, part, Particles, picture, to, type Emission, type NodeSpec } from '../../../engine';
import { cat } from '../../../art/puppets';
import { Lively } from '../../core/widgets/lively';
import { words } from '../../core/windows/parts';
import { newsCat } from './cat';
import { hole } from './sizes';

const { size } = hole;

const BAND = 120;
const turns = forever(to(2.4, { x: BAND }), to(0, { x: 0 }));

const globe = node('地球', { at: [-98, 72], size: [84, 84], with: [part(Mask, { kind: 'picture', picture: frame('disc') })] }, [
  node('band', { with: [part(Lively, { does: turns })] }, [
    picture('node1', { shows: 'globeBand' }),
    picture('node2', { shows: 'globeBand', at: [-BAND, 0] }),
  ]),
  picture('globeShine'),
]);

const news = node('news', { id: 'news', size, hidden: true }, [
  picture('studio'),
  globe,
  figure('reader', newsCat, { at: [-26, -126], scale: 0.66, plays: 'reads' }),
  picture('desk', { at: [0, -98] }),
  picture('papers', { at: [-84, -66], scale: 0.5 }),
  words('cat-news', { at: [0, -108] }),
  picture('带子1', { shows: 'ribbon', at: [-146, -74], angle: 38 }),
  picture('带子2', { shows: 'ribbon', at: [-138, 112], angle: -38 }),
  picture('带子3', { shows: 'ribbon', at: [140, 110], angle: 38 }),
  picture('newImg', { shows: 'report', at: [100, 68], hidden: true }),
]);

const hearts: Emission = {
  shows: 'heart',
  rate: 3,
  life: [1.6, 2.4],
  speed: [30, 60],
  angle: 90,
  spread: 30,
  area: [200, 20],
  size: [0.4, 0.8],
  scale: [0.2, 1, 1],
  opacity: [0, 1, 0],
};

const drama = node('drama', { id: 'drama', size, hidden: true }, [
  picture('night'),
  figure('hero', cat, { at: [-74, -124], scale: 0.5, plays: 'proud' }),
  picture('beloved', { at: [72, -70], scale: 0.86 }),
  node('hearts', { at: [0, -40], with: [part(Particles, { emits: hearts })] }),
  words('logo', { at: [0, 62] }),
]);

const snow = { size, tiled: true } as const;

/** What the television shows, behind its glass. */
export const screen: readonly NodeSpec[] = [
  node('glass', { ...hole, with: [part(Mask, { kind: 'picture', picture: frame('glassShape') })] }, [
    picture('dark', { shows: 'white', color: 0x1d2433, size }),
    news,
    drama,
    node('雪花', { size }, [
      picture('node1', { shows: 'snow1', ...snow, opacity: 150 }),
      picture('node2', { shows: 'snow2', ...snow, opacity: 150 }),
    ]),
  ]),
  picture('glassShine', { at: hole.at }),
];
