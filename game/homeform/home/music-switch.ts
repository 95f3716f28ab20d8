import { by, forever, Sprite, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { Bundles } from '../../core/resource/bundle-names';

const SPIN_SECONDS = { start: 2, again: 4 };

/** The record on the home screen: it turns while music plays, and a tap stops it. */
export class MusicSwitch {
  constructor(private readonly record: Node) {}

  show(): void {
    const isOn = !Lite.audio?.isMute;
    if (isOn) this.play(SPIN_SECONDS.start);
    this.showPicture(isOn);
  }

  toggle(): void {
    const { audio } = Lite;
    if (!audio) return;
    audio.isMute = !audio.isMute;
    this.record.stopActions();
    this.record.angle = 0;
    if (audio.isMute) audio.stopMusic();
    else this.play(SPIN_SECONDS.again);
    this.showPicture(!audio.isMute);
  }

  private play(spinSeconds: number): void {
    Lite.audio?.playAudioMusic('bgm');
    this.record.run(forever(by(spinSeconds, { angle: 360 })));
  }

  private showPicture(isOn: boolean): void {
    Lite.resource.loadBundleAsset(Bundles.homeform, `texture/ui/${isOn ? '开' : '关'}`, 'picture', (_error, picture) => {
      if (picture) this.record.getComponent(Sprite)!.frame = picture;
    });
  }
}
