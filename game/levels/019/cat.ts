import { catBones } from '../../../art/puppets/cat-bones';
import { idle } from '../../../art/puppets/cat-moods';
import { puppet } from '../../../engine';

/** Twice it only tries the ball of wool, the third time it knocks that out of the picture, and says so. */
const bats = {
  seconds: 6,
  times: 1,
  then: 'idle',
  bones: {
    ...idle.bones,
    pawLeft: {
      angle: [
        [0, 0],
        [0.4, -30],
        [0.8, -52],
        [1.2, -30],
        [1.6, -30],
        [2, -52],
        [2.4, -30],
        [2.75, -20],
        [2.9, -74],
        [3.3, -30],
        [3.7, 0],
      ],
    },
    head: {
      angle: [
        [0, 0],
        [0.4, 6],
        [2.4, 8],
        [2.9, 12],
        [3.6, 0],
      ],
    },
    eyes: {
      shows: [
        [0, 'cat-eyes-open'],
        [4, 'cat-eyes-happy'],
        [5.4, 'cat-eyes-open'],
      ],
    },
    pupils: {
      shows: [
        [0, 'cat-pupils'],
        [4, null],
        [5.4, 'cat-pupils'],
      ],
      x: [
        [0, 0],
        [0.3, -6],
        [3.4, -6],
        [3.7, 0],
      ],
      y: [
        [0, 0],
        [0.3, -5],
        [3.4, -5],
        [3.7, 0],
      ],
    },
    mouth: {
      shows: [
        [0, 'cat-mouth-smile'],
        [4, 'cat-mouth-meow'],
        [4.8, 'cat-mouth-laugh'],
      ],
    },
  },
} as const;

export const paintedCat = puppet({ bones: catBones, animations: { idle, bats } });
