import { puppet } from '../../engine/armature/puppet';
import { blinks, breath, eyes, mouth, tail } from './cat-body';
import { catBones } from './cat-bones';
import { happy, sad, waving } from './cat-moods';
import { swing, twitch } from './motion';

/** The cat as it takes part in something: unless it is overjoyed or sad, its pupils are free to follow that. */
export const attentiveMoods = puppet({
  bones: catBones,
  animations: {
    watches: {
      seconds: 8,
      bones: {
        ...breath(8, 3),
        ...tail(8, 3, 9),
        ...blinks(1.4, 4.9, 5.2),
        head: { angle: swing(8, -2, 2, 2) },
        earLeft: { angle: twitch(2.2, 12) },
        earRight: { angle: [...twitch(5.4, -12), ...twitch(6, -9)] },
      },
    },
    /** That was right. */
    nods: {
      seconds: 0.5,
      times: 1,
      then: 'watches',
      bones: {
        ...eyes([0, 'happy'], [0.42, 'open']),
        ...mouth([0, 'laugh']),
        head: { y: [[0, 0], [0.1, -9], [0.24, 6], [0.4, 0]] },
        earLeft: { angle: twitch(0.05, 12) },
        earRight: { angle: twitch(0.05, -12) },
      },
    },
    /** That cannot be right. */
    wonders: {
      seconds: 0.9,
      times: 1,
      then: 'watches',
      bones: {
        ...eyes([0, 'wide']),
        head: { angle: [[0, 0], [0.16, 13], [0.65, 13], [0.9, 0]] },
        earLeft: { angle: [[0, 0], [0.16, 14], [0.7, 14], [0.9, 0]] },
      },
    },
    /** It has done something that nobody should have seen. */
    grins: {
      seconds: 1.1,
      times: 1,
      then: 'watches',
      bones: {
        ...eyes([0, 'half'], [0.9, 'open']),
        ...mouth([0, 'proud']),
        head: { angle: [[0, 0], [0.12, -9], [0.8, -9], [1.1, 0]] },
        earRight: { angle: twitch(0.3, -12) },
      },
    },
    rejoices: { ...happy, times: 2, then: 'waves' },
    waves: waving,
    mopes: sad,
  },
});
