import type { Label, Node } from '../../../engine';
import { CatStoneCfg } from '../../sheets/cat-cfg';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { PopUp } from '../../core/windows/pop-up';
import { showPicture } from '../show-picture';

/** Themes count their pages from here. */
const BEFORE_FIRST = 10000;

/** The rooms that the cat can live in: some take a few videos. */
export class catStone extends PopUp {
  btnLeft!: Node;
  btnRight!: Node;
  labDes!: Label;
  imgLogo!: Node;
  btnUse!: Node;
  btnVideo!: Node;
  labVideoNum!: Label;
  /** Stands where the buttons are when the cat lives here already. */
  chosen!: Node;
  mCurPageIndex = 1;
  mMaxPageIndex = 1;

  protected presses() {
    return [
      [this.btnClose, () => this.hide()],
      [this.btnLeft, () => this.turnTo(this.mCurPageIndex - 1)],
      [this.btnRight, () => this.turnTo(this.mCurPageIndex + 1)],
      [this.btnUse, this.onUse],
      [this.btnVideo, this.onVideo],
    ] as const;
  }

  override onShow(): void {
    this.mMaxPageIndex = CatStoneCfg.getAll().length;
    this.turnTo(Lite.data.getCurCatStone() - BEFORE_FIRST);
  }

  onUse(): void {
    Lite.data.setCurCatStone(this.theme);
    this.hide();
  }

  onVideo(): void {
    const { theme } = this;
    watchVideo(() => {
      Native.TrackEvent(`场景主题${theme}视频点`);
      Lite.data.addCatStoneVideo(theme);
      this.turnTo(this.mCurPageIndex);
    });
  }

  private get theme(): number {
    return this.mCurPageIndex + BEFORE_FIRST;
  }

  private turnTo(page: number): void {
    this.mCurPageIndex = page;
    this.btnLeft.active = page > 1;
    this.btnRight.active = page < this.mMaxPageIndex;
    showPicture(this.imgLogo, `bg/stoneBg${page}`);
    const { name, videoNum } = CatStoneCfg.get(this.theme)!;
    const watched = Lite.data.getCatStone()[this.theme]?.videoNum;
    const isChosen = this.theme === Lite.data.getCurCatStone();
    const isOpen = watched !== undefined && watched >= videoNum;
    this.chosen.active = isChosen;
    this.btnUse.active = !isChosen && isOpen;
    this.btnVideo.active = !isChosen && !isOpen;
    this.labVideoNum.text = `${watched ?? 0}/${videoNum}`;
    this.labDes.text = name;
  }
}
