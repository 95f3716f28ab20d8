import { prefab } from '../../../engine';
import { answer, catWindow, costsVideo, says } from '../../core/windows/cat-window';
import { words } from '../../core/windows/parts';
import { VideoWindow } from '../../core/windows/video-window';
import { watchVideo } from '../../core/video';
import { Offer } from '../../gameform/windows/offer';
import { helpers } from './helpers';

/** What one of the helpers does, and what it costs. */
class useToolsWindow extends VideoWindow<{ buy: () => void }> {
  onVideo(): void {
    watchVideo(() => {
      this.LogicData?.buy();
      this.hide();
    });
  }
}

/** The rack is full: three tiles step aside, or the level is lost. */
class level96RespawnWindow extends Offer<{ closeCb: () => void; videoCb: () => void }> {
  onVideo(): void {
    watchVideo(() => {
      this.LogicData?.videoCb();
      this.hide();
    });
  }

  override onClose(): void {
    this.LogicData?.closeCb();
    this.hide();
  }
}

const accept = (button: string) => answer('btnVideo', [costsVideo, words(button, { at: [0, 4] })]);

export const windows = [
  ...helpers.map(({ name }) =>
    prefab(
      `useToolsWindow-${name}`,
      useToolsWindow,
      { btnClose: '#btnClose', btnVideo: '#btnVideo' },
      catWindow({ title: name, holds: `held-${name}` }, [says(`ask-${name}`), accept('bring-it')]),
    ),
  ),
  prefab(
    'level96RespawnWindow',
    level96RespawnWindow,
    { view: '#view', btnClose: '#btnClose', btnVideo: '#btnVideo' },
    catWindow({ title: 'rack-full', holds: 'held-rack', plays: 'worries' }, [says('ask-revive'), accept('button-room')]),
  ),
];
