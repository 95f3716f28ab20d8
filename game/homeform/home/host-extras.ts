import type { Node } from '../../../engine';
import { ttHost } from '../../../host/tt-host';
import { Lite } from '../../core/lite';
import { fetchRemoteSwitches } from './remote-switches';

type HostButtons = Record<'btnFocus' | 'btnCollection' | 'btnSubscribe' | 'btnAddDesk' | 'btnOpenAllLevel', Node>;

/** Buttons that show only where the remote file switches them on. */
export function offerHostExtras({ btnFocus, btnCollection, btnSubscribe, btnAddDesk, btnOpenAllLevel }: HostButtons): void {
  const extras = [btnFocus, btnCollection, btnSubscribe];
  for (const button of [...extras, btnAddDesk, btnOpenAllLevel]) button.active = false;
  fetchRemoteSwitches(() => {
    btnOpenAllLevel.active = Lite.myGame.isOpenAllLevelLock;
    if (!Lite.myGame.isOpenTTWwitch) return;
    for (const button of extras) button.active = true;
    offerShortcut(btnAddDesk);
  });
}

/** Only for who lacks it. */
function offerShortcut(button: Node): void {
  ttHost?.checkShortcut({
    success: ({ status }) => {
      console.log('检查快捷方式', status);
      button.active = status?.exist === false;
    },
    fail: ({ errMsg }) => {
      console.log('检查快捷方式失败', errMsg);
      button.active = false;
    },
  });
}
