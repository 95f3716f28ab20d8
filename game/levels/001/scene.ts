import { node, prefab } from '../../../engine';
import { levelMap1 } from '../../gameform/storage/storage-map';
import { emptyPlaces, looseThings, slots } from '../../gameform/storage/things';
import { things } from './things';

/** A dressing table: every cosmetic belongs on its shelf. */
export const level1 = prefab(
  'level1',
  levelMap1,
  { view: '#view', hideItemNode: '#hideItemNode', showItemNode: '#showItemNode', dropItemNode: '#dropItemNode', areaNode: '#area' },
  [
    node('view', { id: 'view' }, [
      emptyPlaces(things),
      node('area', { id: 'area', at: [-280, 18], size: [620, 480] }),
      slots(things),
      node('dropItemNode', { id: 'dropItemNode' }),
      looseThings(things),
    ]),
  ],
  { size: [1334, 750] },
);
