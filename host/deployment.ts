/** Values that belong to an installation of the game, not to its code. */
export const deployment = {
  /** Serves the file of remote switches over https; empty: there is none. */
  configHost: '',
  /** The folder of that file: the version of the build for the tt host. */
  ttVersion: '1.0.0',
  /** The tt host's template for sharing a recorded video. */
  shareTemplateId: '',
};
