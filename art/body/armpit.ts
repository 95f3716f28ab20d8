import type { Picture } from '../picture';
import { blob, blur, inside, lit, paint, relief } from '../style';
import { shape, stroke } from '../shapes';
import { fillOf, skinOf, volumeOf, type Look } from '../face/look';
import { fold, softSpot } from './limb';

/** An arm that is raised, its hand behind the head, and the side below it. */
export const armpitOutline = blob([[704, 270], [696, 316], [650, 352], [586, 336], [506, 240], [420, 130], [340, 52], [270, 28], [212, 58], [208, 124], [244, 226], [310, 356],
  [376, 468], [418, 548],
  [432, 620], [436, 700], [436, 860], [436, 1100], [1190, 1100], [1186, 860], [1174, 680], [1140, 540], [1076, 456], [1000, 412], [930, 380], [850, 350], [816, 316], [808, 270]]);
const forearm = blob([[226, 130], [204, 70], [240, 18], [330, 12], [500, 26], [640, 40], [760, 60], [760, 170], [640, 166], [480, 146], [340, 140]]);

const strap = 'M988 410C984 520 1010 606 1048 680';
const top = 'M636 350C640 430 606 520 540 586C500 624 460 640 426 640C424 700 418 800 410 1100H1060C1054 900 1054 760 1048 680C1010 606 984 520 988 410' +
  'C966 402 944 392 924 380C900 480 850 530 766 530C690 530 664 450 672 344Z';

export const armpit = (look: Look = {}): Picture => {
  const { line, blush, rim } = skinOf(look);
  const light = rim.split(' ')[0]!;
  return paint(1200, 1000, `<g ${volumeOf(look, 8)}>${shape(forearm, fillOf(look))}</g>${inside(forearm, softSpot(500, 150, 280, 44, line, 0.3))}` +
    `<g ${volumeOf(look, 9)}>${shape(armpitOutline, fillOf(look))}</g>` +
    inside(armpitOutline, softSpot(340, 190, 60, 150, light, 0.7, 'transform="rotate(-36 340 190)"') + softSpot(270, 80, 60, 50, blush, 0.3) +
      softSpot(478, 476, 96, 150, line, 0.34, 'transform="rotate(-34 478 476)"') + softSpot(478, 476, 76, 120, blush, 0.2, 'transform="rotate(-34 478 476)"') +
      fold(look, 'M420 552C452 540 470 520 476 492M606 372C602 440 572 520 520 580', 11, 0.42) + softSpot(758, 352, 110, 60, line, 0.45) + fold(look, 'M1052 690C1064 800 1066 900 1062 1040',
        16, 0.4)) +
    `<g ${relief({ depth: 8, light: '#ffffff 0.55', dark: '#7a4a0e 0.35' })}>${shape(top, lit('#ffe08a', '#fcc455', '#eda238'))}</g>` +
    stroke('M636 350C640 430 606 520 540 586C500 624 460 640 426 640M672 346C664 450 690 530 766 530C850 530 900 480 924 384' + strap, 12, '#fff3cf') +
    inside(top, `<g ${blur(5)}>${stroke('M480 660C540 676 600 680 660 664M470 730C560 744 640 744 720 730', 12, '#d98a2b', 'opacity=".4"')}</g>`));
};
