import { Armature, figure, node, part, picture, prefab } from '../../../engine';
import { Backdrop } from '../../core/widgets/backdrop';
import { confetti } from '../../gameform/prefabs/confetti';
import { dollLook } from './doll-look';
import { doll } from './figures';
import { guide } from './guide';
import { levelMap5 } from './map';
import { centresOf, FLOOR } from './row';
import { sizes } from './sizes';

/** From left to right, by number: 1 is the smallest. */
const row = [3, 6, 1, 4, 2, 5].map((number) => ({ number, height: sizes[number - 1]!, width: sizes[number - 1]! * 0.62 }));
const centres = centresOf(row.map(({ width }) => width));
const dolls = row.map(({ number, width, height }, index) =>
  node(String(number), { at: [centres[index]!, FLOOR], size: [width, height], anchor: [0.5, 0] }, [
    figure('look', doll(number), { plays: 'idle', with: [part(dollLook)] }),
  ]),
);

/** Six wooden cats on a table; each fits into the next one. */
export const level5 = prefab(
  'level5',
  levelMap5,
  {
    view: '#view',
    hideItemNode: '#hideItemNode',
    showItemNode: '#showItemNode',
    dropItemNode: '#dropItemNode',
    areaNode: '#area',
    particle: '#particle',
  },
  [
    picture('room', { with: [part(Backdrop)] }),
    node('view', { id: 'view', with: [part(guide, { shade: '#shade' })] }, [
      node('area', { id: 'area', size: [1334, 750] }),
      picture('table', { at: [0, FLOOR + 34], anchor: [0.5, 1], size: [2200, 520], insets: [10, 130, 10, 20] }),
      picture('lace', { at: [0, FLOOR - 14] }),
      node(
        'hideItemNode',
        { id: 'hideItemNode' },
        dolls.map(({ name }) => node(name)),
      ),
      node('dropItemNode', { id: 'dropItemNode' }),
      node('showItemNode', { id: 'showItemNode' }, dolls),
      node('shade', { id: 'shade', hidden: true, with: [part(Armature)] }),
      confetti,
    ]),
  ],
  { size: [1334, 750] },
);
