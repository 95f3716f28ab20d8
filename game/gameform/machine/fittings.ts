import { node, part, picture, type NodeRef, type NodeSpec, type PictureOptions, type Place } from '../../../engine';
import { comesOff, type ComesOff } from '../items/comes-off';
import type { PutRules } from '../items/level-put-item';
import { TrayPiece } from '../items/tray-piece';

/**
 * A part that comes off a machine, is cleaned elsewhere, and goes back: a row of a table, from the innermost part to the
 * outermost. A course takes them off (`off`) and brings them back (`things`). Screws share a name.
 */
export interface Fitting {
  name: string;
  /** The clean part. Its picture serves in the machine, beside it, and larger on the workbench. */
  shows: string;
  /** In the machine. */
  at: Place;
  size?: Place;
  angle?: number;
  /** How it comes off, when it is not pulled. */
  off?: Partial<Pick<ComesOff, 'by' | 'way' | 'goes' | 'clip'>>;
  /** What lies on it until it is clean: a picture of its size, or several things. */
  dirt?: string | readonly NodeSpec[];
  /** Where it waits to be put back, and how large. */
  waits: Place;
  small?: number;
  /** These have to be back before it, or something else in the scene: '#money'. */
  after?: readonly string[];
  /** What follows when it is back. */
  then?: PutRules['then'];
  /** What belongs to it, and comes off with it. */
  holds?: readonly NodeSpec[];
}

const dirtOn = ({ dirt, size }: Fitting): NodeSpec[] => {
  if (!dirt) return [];
  return [typeof dirt === 'string' ? picture('dirt', { shows: dirt, size }) : node('dirt', {}, dirt)];
};

/** The parts as they sit in the machine, each to be pulled by so many units: they are its children. */
export const fitted = (fittings: readonly Fitting[], way = 50): NodeSpec[] =>
  fittings.map((fitting) => {
    const { name, shows, at, size, angle, off, holds = [] } = fitting;
    const comes = comesOff({ goes: 'away', way, ...off });
    return picture(name, { shows, at, size, angle, with: [comes] }, [...holds, ...dirtOn(fitting)]);
  });

const rules = { swaps: true, showsPlace: true, goesHome: true } as const;

/** The clean parts, that come in to be put back: by themselves, or on a tray. */
export function cleaned(holder: string, fittings: readonly Fitting[], tray?: PictureOptions): NodeSpec {
  const idOf = (fitting: Fitting): string => `clean ${fittings.indexOf(fitting)}`;
  const allOf = (name: string): readonly NodeRef[] =>
    name.startsWith('#') ? [name as NodeRef] : fittings.filter((one) => one.name === name).map((one) => `#${idOf(one)}` as const);
  const parts = fittings.map((fitting) => {
    const { name, shows, size, waits, small = 1, after = [], then, holds = [] } = fitting;
    const item = part(TrayPiece, { ...rules, ...(then && { then }), after: after.flatMap(allOf) });
    return picture(name, { id: idOf(fitting), shows, at: waits, size, scale: small, with: [item] }, holds);
  });
  return tray ? picture(holder, { ...tray, hidden: true }, parts) : node(holder, { hidden: true }, parts);
}
