import { prefab } from '../../../engine';
import { answer, catWindow, says } from '../../core/windows/cat-window';
import { words } from '../../core/windows/parts';
import { addDeskWindow } from '../windows/add-desk-window';

export const addDeskWindowPrefab = prefab(
  'addDeskWindow',
  addDeskWindow,
  { view: '#view', btnClose: '#btnClose', btnAdd: '#btnAdd' },
  catWindow({ title: 'title-desktop', holds: 'held-phone' }, [
    says('ask-desktop'),
    answer('btnAdd', [words('button-add', { at: [0, 4] })]),
  ]),
);
