import { expect, it } from 'vitest';
import { node, part, type Node } from '../../../engine';
import { UIToggle } from '../../core/widgets/ui-toggle';
import { Cover } from '../../gameform/items/cover';
import { levelScene } from '../../gameform/level/scene';
import { basket } from '../../gameform/storage/basket';
import { box, drag, openScene, pass } from '../../gameform/storage/little-level';
import { DrawerFood, level33Drawer } from './containers';
import { levelMap33 } from './map';
import { level33PlugItem } from './plug-item';

const drawer = [200, -100] as const;
const socket = [-400, 100] as const;

/** A drawer for two things, which come out of the basket together. */
function open(): { map: levelMap33; look: (name: string) => Node } {
  const size = [100, 100] as const;
  const inDrawer = part(DrawerFood, { anywhereOn: '#area', behind: ['#front'] });
  const thing = (name: string) => node(name, { size: [40, 40], with: [inDrawer] });
  const scene = levelScene(33, levelMap33, { basketNode: '#basketNode', plug: '#插头', drawers: ['#area'] }, 'kitchen', [
    node('inside', { id: 'inside', at: drawer }),
    node('front', { id: 'front', at: drawer, size, with: [part(Cover), part(UIToggle)] }),
    node('area', { id: 'area', at: drawer, size: [300, 200], with: [part(level33Drawer, { front: '#front', drawerBoxNode: '#inside' })] }),
    node('plugNode', {}, [
      node('插头2', { at: socket, size }),
      node('插头', { id: '插头', at: [0, 100], size, with: [part(level33PlugItem)] }),
    ]),
    basket([['carrot', 'corn']], { at: [-400, -250], peeps: 'shopping' }),
    node('areaNode', { id: 'areaNode' }),
    node('showItemNode', { id: 'showItemNode' }, ['carrot', 'corn'].map(thing)),
    node('dropItemNode', { id: 'dropItemNode' }),
    node('hideItemNode', { id: 'hideItemNode' }, [box('carrot', [150, -100]), box('corn', [250, -100])]),
  ]);
  const map = openScene(scene, levelMap33, 33);
  map.willShow({});
  map.onShow();
  pass(1.1);
  return { map, look: (name) => map.view.find(name)! };
}

it('lets things into an open drawer, shuts a full one, and only then gives the plug free', () => {
  const { map, look } = open();
  const tap = (name: string): void => {
    const { x, y } = map.view.toLocal(look(name).worldPosition);
    drag(look(name), [x, y]);
    pass(0.6);
  };
  tap('basketNode');
  const [carrot, corn] = ['carrot', 'corn'].map((name) => map.showItemNode.child(name)!) as [Node, Node];
  const beforeFront = [drawer[0] + 60, drawer[1]] as const;
  drag(carrot, beforeFront);
  expect([carrot.tss!.isPutOver, carrot.x, carrot.y]).toEqual([false, ...beforeFront]);

  tap('front');
  drag(carrot, drawer);
  tap('front');
  tap('插头');
  expect([carrot.tss!.isPutOver, carrot.active, look('插头').x]).toEqual([true, true, 0]);

  drag(corn, drawer);
  tap('front');
  expect([carrot.active, corn.active, map.isMeetConditions()]).toEqual([false, false, true]);
  tap('插头');
  drag(look('插头'), socket);
  expect(map.isSettled).toBe(true);
});
