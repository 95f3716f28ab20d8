import { puppet } from '../../../engine';
import { cat } from '../../../art/puppets';
import { catBones } from '../../../art/puppets/cat-bones';
import { eat } from '../../../art/puppets/cat-moods';

/** It has come to dinner. */
export const hungryCat = puppet({
  bones: { ...catBones, bib: { on: 'bust', pivot: [0, 104], middle: [0, 66] } },
  animations: { ...cat.animations, feasts: { ...eat, bones: { ...eat.bones, bib: { shows: [[0, 'bib']] } } } },
});
