import { deployment } from '../../../host/deployment';
import { ttHost } from '../../../host/tt-host';
import type { Backend } from './backend';

/** The game's way to the maker's backend, which serves players on the tt host only: nobody else loads its code. */
export class NetMgr {
  private static instance: NetMgr | null = null;
  private backend: Backend | null = null;

  static get Instance(): NetMgr {
    return (NetMgr.instance ??= new NetMgr());
  }

  /** Empty until the login has completed. */
  get loginData(): Backend['loginData'] {
    return this.backend?.loginData ?? null;
  }

  /** Nobody waits for it. */
  login(): void {
    if (!ttHost || !deployment.backend.platformUrl) return;
    ttHost.login({
      success: ({ code }) => {
        import('./backend').then(
          (loaded) => {
            this.backend = new loaded.Backend();
            this.backend.login(code);
          },
          (error) => console.warn('[backend] did not load', error),
        );
      },
    });
  }

  onGameSubscribe(): void {
    this.backend?.onGameSubscribe();
  }
}
