import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { Beckon } from '../tools/guide';

interface PairOptions {
  at: Place;
  size: readonly [width: number, height: number];
  /** The size of a piece on the tray; in the hand it is as large as in its place. */
  small: number;
  /** From one piece to the other. */
  apart?: number;
}

/** Two pieces that are taken one by one. They go above the finger, which must not hide their place. */
export const pair = (name: string, shows: string, { at, size, small, apart = 80 }: PairOptions): NodeSpec =>
  node(name, { at, size }, [
    picture('due', { shows: 'ring', size, insets: [62, 62, 62, 62], hidden: true, with: [part(Beckon)] }),
    picture('logo2', { shows, at: [apart / 2, 0], scale: small }),
    picture('logo1', { shows, at: [-apart / 2, 0], scale: small }),
    node('trigger', { at: [-16, 66], size: [60, 60] }),
  ]);

/** One piece, small on the tray and as large as in its place in the hand. */
export const single = (name: string, shows: string, { size, small }: Pick<PairOptions, 'size' | 'small'>): NodeSpec =>
  node(name, { size }, [
    picture('due', { shows: 'toolSpotChosen', scale: 1.4, hidden: true, with: [part(Beckon)] }),
    picture('logo1', { shows, scale: small }),
    node('trigger', { size: [80, 60] }),
  ]);
