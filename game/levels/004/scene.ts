import { node, part, picture, prefab, Stretch } from '../../../engine';
import { Shadow } from '../../gameform/storage/shadow';
import { levelMap4 } from '../../gameform/storage/storage-map';
import { emptyPlaces, looseThings, slots } from '../../gameform/storage/things';
import { Backdrop } from '../../core/widgets/backdrop';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { things } from './things';

const rubbish = (shows: string, at: readonly [number, number], angle: number) => picture(shows, { at, angle, with: [part(Shadow)] });

/** A kitchen after cooking: things hang, stand or are stacked, and the rest goes into the bin at the edge of the screen. */
export const level4 = prefab(
  'level4',
  levelMap4,
  { view: '#view', hideItemNode: '#hideItemNode', showItemNode: '#showItemNode', dropItemNode: '#dropItemNode', areaNode: '#area' },
  [
    picture('room', { with: [part(Backdrop)] }),
    node('view', { id: 'view' }, [
      picture('worktop', { at: [0, -318], size: [2400, 460] }),
      picture('rail', { at: [-240, 222] }),
      picture('cupboard', { at: [440, 78] }),
      picture('hob', { at: [146, -78] }),
      picture('towel', { at: [-40, -236] }),
      emptyPlaces(things),
      node('area', { id: 'area', at: [0, 80], size: [1320, 360] }),
      looseThings(things),
      // Above the rest: what is left of a meal lies on the dishes.
      node('dropItemNode', { id: 'dropItemNode' }, [rubbish('fishBone', [-122, -292], 6), rubbish('appleCore', [352, -290], -8)]),
      slots(things),
    ]),
    // In the very corner of every screen: what is let go over it has reached the edge.
    node('corner', { anchor: [1, 0], with: [part(Stretch)] }, [picture('bin', { at: [-42, 72], with: [part(StopPropagation)] })]),
  ],
  { size: [1334, 750] },
);
