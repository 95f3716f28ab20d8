import type { Picture, Pictures } from '../picture';
import { cropped, inside } from '../style';
import { both, many } from '../shapes';
import { beards } from './beards';
import { builds, garments, type Cloth } from './clothes';
import { brow, closedEye, heavyLid, iris, upperLid, white } from './eyes';
import { styles } from './hair';
import { flush, head, neck, nose, outline } from './head';
import type { Look } from './look';
import { mouth, mouths, type Mouth } from './mouths';
import { boxes, type Part } from './places';
import { castShadow, hairColours, type HairColour } from './strands';

/** All that somebody wears in and below the face. */
export interface Person extends Look {
  build?: keyof typeof builds;
  hair?: keyof typeof styles;
  hairColour?: keyof typeof hairColours | HairColour;
  beard?: keyof typeof beards;
  wears?: readonly [garment: keyof typeof garments, ...colours: Cloth];
}

/** Cuts a part out of a drawing around the middle of the head. */
export const cut = (part: Part, markup: string, density = 2): Picture => cropped(boxes[part], markup, density);

/** Only where the skin of the face is. */
export const onSkin = (person: Person, markup: string): string => inside(outline(person), markup);

const colourOf = ({ hairColour = 'brown' }: Person): HairColour => (typeof hairColour === 'string' ? hairColours[hairColour] : hairColour);

const fallsBehind = (person: Person): string => {
  const style: (typeof styles)[keyof typeof styles] = styles[person.hair ?? 'waves'];
  return 'back' in style ? style.back(colourOf(person)) : '';
};

/** With the shadow that it throws on the skin. */
function fallsBefore(person: Person): string {
  const hair = styles[person.hair ?? 'waves'].front(colourOf(person));
  return castShadow(outline(person), hair) + hair;
}

const torso = (person: Person): string => {
  const { build = 'slim', wears: [garment, ...cloth] = ['dress', '#c9a4ec', '#9a6fd0', '#fff6fb'] } = person;
  return neck(person, builds[build]) + garments[garment](builds[build], cloth);
};

const hairIn = (person: Person): string => (person.beard ? beards[person.beard](colourOf(person), outline(person)) : '');
const browOf = (person: Person): string => {
  const [, middle, dark, shine] = colourOf(person);
  return brow(person, [middle, dark, shine]);
};

/** Hair behind and before the head: for somebody who changes it. */
export const hairPictures = (person: Person, density = 2): Pictures => ({
  hairBack: cut('hairBack', fallsBehind(person), Math.min(1, density)),
  hairFront: cut('hairFront', fallsBefore(person), density),
});

const features = (person: Person, does: Mouth): string => head(person) + hairIn(person) + nose(person) + both(white) +
  many([0, 196], (x) => `<g transform="translate(${x} 0)">${iris(person)}</g>`) + both(upperLid(person) + browOf(person)) + mouth(person, does) + fallsBefore(person);

/** All in one picture: for a photograph, or somebody far away. */
export const portrait = (person: Person, does: Mouth = 'glad'): Picture =>
  cropped([-360, -350, 720, 800], fallsBehind(person) + torso(person) + features(person, does), 1);

/** A head alone, for a body that is drawn with it. */
export const headOf = (person: Person, does: Mouth = 'glad'): string => fallsBehind(person) + features(person, does);

/** Beside calm, glad, laughing and startled mouths, which all have. */
type OtherMouth = 'mouthTalk' | 'mouthSing' | 'mouthSad' | 'mouthWorried';
const usual = ['mouth', 'mouthGlad', 'mouthLaugh', 'mouthOh'];

interface Shown {
  /** The name by which the scene calls this person. */
  of?: string;
  /** The scale at which it is shown: whoever stands far away takes less to download. */
  near?: number;
  also?: readonly OtherMouth[];
}

/** The pictures that the scene words `face()` and `faceParts()` put together. */
export function facePictures(person: Person, { of = '', near = 1, also = [] }: Shown = {}): Pictures {
  const far = near < 0.5 ? 0.75 : 1;
  const [fine, soft] = [near > 0.7 ? 2 : far, near > 1.4 ? 2 : far];
  const pictures: Pictures = {
    ...hairPictures(person, fine),
    body: cut('body', torso(person), soft),
    head: cut('head', head(person), fine),
    flush: cut('cheeks', flush(person), 0.6),
    nose: cut('nose', nose(person), fine),
    eyeWhite: cut('eye', white, fine),
    iris: cut('iris', iris(person), fine),
    upperLid: cut('upperLid', upperLid(person), fine),
    heavyLid: cut('heavyLid', heavyLid(person), fine),
    eyesShut: cut('eyesShut', both(closedEye(person)), fine),
    brow: cut('brow', browOf(person), fine),
    beard: cut('beard', hairIn(person), fine),
    ...Object.fromEntries(mouths.filter(([name]) => [...usual, ...also].includes(name)).map(([name, does]) => [name, cut('mouth', mouth(person, does), fine)])),
  };
  return of ? Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`${of}/${name}`, picture])) : pictures;
}
