import { label, type NodeSpec } from '../../../engine';
import { closeButton, dimLayer, pillButton, videoMark, windowBody, words } from '../../core/windows/parts';
import { catDoing } from './cat';

export const SIZE = [640, 488] as const;
export const CORNER = [SIZE[0] / 2 - 14, SIZE[1] / 2 - 14] as const;

/** On a button: how many of the videos that it takes were watched. */
export const tally = (name: string, text: string): NodeSpec =>
  label(name, { id: name, text, fontSize: 28, color: 0xffffff, outline: 5, outlineColor: 0xc2463f, at: [106, 4] });

interface Offer {
  title: string;
  ask: string;
  button: string;
  cat: Parameters<typeof catDoing>[0];
  /** How far the player has come, on the button. */
  count?: string;
}

/** A window in which the cat asks something; the big button accepts for a video, the cross declines. */
export function videoOffer({ title, ask, button, cat, count }: Offer): NodeSpec[] {
  return [
    dimLayer(),
    windowBody(SIZE, words(title, { at: [0, 4] }), [
      catDoing(cat, { at: [0, -14], scale: 0.5 }),
      words(ask, { at: [0, -52] }),
      pillButton('btnVideo', 'coral', { id: 'btnVideo', at: [0, -138], size: [360, 120] }, [
        videoMark('video', { at: [-120, 4], scale: 0.8 }),
        words(button, { at: [count === undefined ? 28 : 0, 4] }),
        ...(count === undefined ? [] : [tally('labVideoNum', count)]),
      ]),
      closeButton({ at: CORNER }),
    ]),
  ];
}
