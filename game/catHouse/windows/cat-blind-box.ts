import type { Label, Node } from '../../../engine';
import { CatToolsCfg } from '../../sheets/cat-cfg';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { SIDE } from '../../core/windows/cat-window';
import { VideoWindow } from '../../core/windows/video-window';
import { showPicture } from '../show-picture';
import { toolPicture } from '../tools';
import { catIn } from './cat-in';

/** Where the tool's name leaves room for its use. */
const ABOVE = 92;

/** A present that opens for a video: a tool for the cat, and another one for another video. */
export class catBlindBox extends VideoWindow<{ type: number }> {
  /** What belongs to the closed box is called 1, to the tool that was in it 2. */
  title1!: Node;
  title2!: Node;
  imgVideo1!: Node;
  imgVideo2!: Node;
  labDes!: Label;
  /** What the tool is good for. */
  labUse!: Label;

  override onShow(): void {
    this.setOpened(false);
    this.labDes.text = '打开神秘礼盒获得喵喵神器！';
    showPicture(catIn(this.node).bone('thing'), `texture/blindBox${this.LogicData!.type}`);
  }

  override willHide(): void {
    super.willHide();
    Lite.entity.hideAllEntity('particle');
  }

  onVideo(): void {
    watchVideo(() => {
      Native.TrackEvent('盲盒视频点');
      const tools = CatToolsCfg.getAll();
      const { ID, name, des } = tools[Common.randomNumBoth(0, tools.length - 1)]!;
      Lite.data.addCatTools(ID);
      this.setOpened(true);
      this.labDes.text = `限定神器： ${name}`;
      this.labUse.text = des;
      showPicture(catIn(this.node).bone('thing'), toolPicture(ID));
      Lite.entity.showEntity('particle', catIn(this.node).bone('thing'), { x: 0, y: 60 });
      Lite.audio?.playAudio('获得弹窗音效');
    });
  }

  private setOpened(isOpened: boolean): void {
    this.labDes.node.y = isOpened ? ABOVE : SIDE.text;
    this.labUse.node.active = isOpened;
    catIn(this.node).play(isOpened ? 'hugs' : 'offers');
    for (const node of [this.title1, this.imgVideo1]) node.active = !isOpened;
    for (const node of [this.title2, this.imgVideo2]) node.active = isOpened;
  }
}
