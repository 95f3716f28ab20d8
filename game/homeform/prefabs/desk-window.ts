import { picture, prefab } from '../../../engine';
import { closeButton, dimLayer, pillButton, windowBody, words } from '../../core/windows/parts';
import { addDeskWindow } from '../windows/add-desk-window';
import { CORNER, SIZE } from './offer';

export const addDeskWindowPrefab = prefab('addDeskWindow', addDeskWindow, { view: '#view', btnClose: '#btnClose', btnAdd: '#btnAdd' }, [
  dimLayer(),
  windowBody(SIZE, words('title-desktop', { at: [0, 4] }), [
    picture('icon-desktop', { at: [0, 70], scale: 2.2 }),
    words('ask-desktop', { at: [0, -48] }),
    pillButton('btnAdd', 'coral', { id: 'btnAdd', at: [0, -138] }, [words('button-add', { at: [0, 4] })]),
    closeButton({ at: CORNER }),
  ]),
]);
