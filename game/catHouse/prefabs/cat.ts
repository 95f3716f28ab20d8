import { Armature, node, part, picture, prefab, type Action } from '../../../engine';
import { houseCat } from '../../../art/puppets';
import { levelEf } from '../../gameform/effects/level-ef';
import { Lively } from '../../core/widgets/lively';
import { cat } from '../cat/cat';
import { Road } from '../cat/road';
import { road } from '../places';

/** Its size is that of what one can tap. */
export const catPrefab = prefab(
  'cat',
  cat,
  { roadNode: '#road', toolsNode: '#tool' },
  [
    node('roadNode', { id: 'road', with: [part(Road, { keys: road })] }),
    // It turns about the end of its handle, down onto the head, and is measured like the cat itself.
    node('arm', { at: [174, 197], angle: 40, scale: 1.6 }, [
      picture('toolsNode', { id: 'tool', shows: 'texture/catTools1', anchor: [0.3, 0.1], scale: 0.9, hidden: true }),
    ]),
  ],
  { size: [180, 210], anchor: [0.5, 0], with: [part(Armature, { puppet: houseCat })] },
);

const ORBIT = { width: 78, height: 18, y: -46, seconds: 1.6 };

/** Round the head, and smaller behind it. */
const circles =
  (late: number): Action =>
  (star) => {
    let time = late * ORBIT.seconds;
    return (dt) => {
      time += dt;
      const turn = (time / ORBIT.seconds) * Math.PI * 2;
      star.x = Math.cos(turn) * ORBIT.width;
      star.y = ORBIT.y + Math.sin(turn) * ORBIT.height;
      star.scale = 0.85 - Math.sin(turn) * 0.25;
      return null;
    };
  };

/** Stars that a dizzy cat sees. */
export const dizzyPrefab = prefab(
  'xuanyun_05',
  levelEf,
  {},
  [0, 1, 2, 3].map((index) => picture('dizzy', { with: [part(Lively, { does: circles(index / 4) })] })),
);
