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
    this.reach('no login', (backend) => backend.login());
  }

  /** The host asks the player only in answer to a tap: nothing is waited for before. */
  onGameSubscribe(): void {
    const { platformUrl, subscribeTemplates } = deployment.backend;
    const tmplIds = subscribeTemplates.filter(Boolean);
    if (!ttHost || !platformUrl || tmplIds.length === 0) return;
    const askedAt = Date.now();
    ttHost.requestSubscribeMessage({
      tmplIds,
      success: (answer) => {
        console.info('[backend] SubscribeNotification', answer);
        const accepted = tmplIds.filter((id) => answer[id] === 'accept');
        if (accepted.length > 0) this.reach(`lost ${accepted}`, (backend) => backend.subscribe(accepted, askedAt));
      },
      fail: ({ errMsg }) => console.warn('[backend] SubscribeNotification', errMsg),
    });
  }

  /** Whether a player has subscribed to one of the host's messages. */
  onQueryGameSubcribe(...question: Parameters<Backend['onQueryGameSubcribe']>): void {
    if (deployment.backend.platformUrl) this.reach('no subscriptions', (backend) => backend.onQueryGameSubcribe(...question));
  }

  private reach(without: string, then: (backend: Backend) => void): void {
    import('./backend').then(
      (loaded) => then((this.backend ??= new loaded.Backend())),
      (error) => console.warn(`[backend] did not load: ${without}`, error),
    );
  }
}
