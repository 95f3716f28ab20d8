import { fetchJson } from './http';

/** How JSON files of the resources bundle are read, by their path without extension. The resource loader puts its own here. */
export const jsonAssets = {
  load: (path: string): Promise<unknown> => fetchJson(`${path}.json`),
};
