import { picture } from './clock';

type Listener = (url: string) => void;

let listener: Listener | null = null;

/** Somebody wants a picture of each moment that a play points out. */
export function onMoment(wanted: Listener | null): void {
  listener = wanted;
}

/**
 * Says in a play: this is how it is done. The hint pictures show these moments, numbered; plays without any show the
 * finished level.
 */
export function moment(): void {
  listener?.(picture());
}
