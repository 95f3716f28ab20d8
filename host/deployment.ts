/** Values that belong to an installation of the game, not to its code. */
export const deployment = {
  /** Serves the file of remote switches over https; empty: there is none. */
  configHost: '',
  /** The folder of that file: the version of the build for the tt host. */
  ttVersion: '1.0.0',
  /** The tt host's template for sharing a recorded video. */
  shareTemplateId: '',
  /** The maker's backend, which knows players of the tt host. Empty addresses: there is none, and nobody is asked. */
  backend: {
    platformUrl: '',
    statUrl: '',
    /** For developers, who call `TamselConfig.init()`. While the address above is empty, nobody is asked here either. */
    dev: { platformUrl: '', statUrl: '' },
    /** The game's id on the tt host. */
    gameAppID: '',
    /** The tt host's templates for messages that a player may subscribe to; the first one reminds of power that is back. */
    subscribeTemplates: ['', '', ''],
  },
};
