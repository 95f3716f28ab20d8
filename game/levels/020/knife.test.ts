import { expect, it } from 'vitest';
import { node, part } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { letGo, moveTo, openLevel, press } from '../../gameform/storage/little-level';
import { level20KnifeItem } from './items';

it.each([
  ['opens a parcel with a long cut', [-120, 130], true],
  ['needs more than a short one', [-120, 120], false],
  ['begins anew after leaving the parcel', [-120, 100, 400, 120], false],
  ['does not open it from the middle to one end and back to the other', [0, 120, -131], false],
])('a knife %s', (_, way, opens) => {
  const box = node('parcel', { id: 'parcel', size: [300, 200] });
  const signs = [node('slit', { id: 'slit' }), node('arrows', { id: 'arrows' })];
  const knife = node('knife', {
    at: [0, -300],
    size: [100, 100],
    with: [part(level20KnifeItem, { box: '#parcel', slit: '#slit', arrows: '#arrows' })],
  });
  const map = openLevel({ things: [knife], places: [box, ...signs], kinds: () => ({ knife: null }) });
  let isOpen = false;
  events.on(FrameworkEvent.LEVEL_20_KNIFE, map, () => (isOpen = true));
  press(map.view.find('knife')!);
  for (const x of way) moveTo([x, 0]);
  letGo([way.at(-1)!, 0]);
  expect(isOpen).toBe(opens);
});
