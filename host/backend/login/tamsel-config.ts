import { deployment } from '../../deployment';

const { backend } = deployment;
type Addresses = Pick<typeof backend, 'platformUrl' | 'statUrl'>;

/** Who the game is for the backend, and where that is. */
export class TamselConfig {
  static readonly gameName = 'wrenx';
  static readonly appId = 2;
  static readonly serverId = 1;
  static readonly gameAppID = backend.gameAppID;
  static readonly config: Readonly<Record<'dev' | 'dist', Addresses>> = { dev: backend.dev, dist: backend };
  static debugMode = true;
  static platformUrl = backend.platformUrl;
  static statUrl = backend.statUrl;

  /** A developer's call: the game itself stays with the addresses above. */
  static init(): void {
    TamselConfig.initCfg(TamselConfig.config[TamselConfig.debugMode ? 'dev' : 'dist']);
  }

  static initCfg({ platformUrl, statUrl }: Addresses): void {
    TamselConfig.platformUrl = platformUrl;
    TamselConfig.statUrl = statUrl;
  }
}
