import type { Label, Node } from '../../../engine';
import { CatBuildingCfg } from '../../sheets/cat-cfg';
import { textFolder } from '../../core/language/language-mgr';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { VideoWindow } from '../../core/windows/video-window';
import { showPicture } from '../show-picture';

/** A piece of furniture for a video. */
export class catAddWindow extends VideoWindow<{ ID: number }> {
  labAddMoodNum!: Label;
  imgTitle!: Node;
  imgLogo!: Node;

  override onShow(): void {
    const { ID } = this.LogicData!;
    this.labAddMoodNum.text = `+${CatBuildingCfg.get(ID)!.addMoodNum}`;
    showPicture(this.imgTitle, `${textFolder()}/buildName${ID}`);
    showPicture(this.imgLogo, `texture/build${ID}`, [340, 200]);
  }

  onVideo(): void {
    const { ID } = this.LogicData!;
    watchVideo(() => {
      Native.TrackEvent(`猫咖中免费获得物品视频点${ID}`);
      Lite.data.addCatData(ID);
      this.hide();
    });
  }
}
