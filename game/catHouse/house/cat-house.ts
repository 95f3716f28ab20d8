import { by, call, easeIn, hide, Label, sineOut, to, together, wait, type Node, type TouchEvent } from '../../../engine';
import { CatBuildingCfg, CatToolsCfg } from '../../sheets/cat-cfg';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import type { Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { UIForms } from '../../core/ui/ui-forms';
import { isHappy, moodRow } from '../mood';
import { spots } from '../places';
import { showPicture } from '../show-picture';
import { Door } from './door';
import { MysteryBox } from './mystery-box';
import { ToolsBar } from './tools-bar';

/** Everything that is shown here by name and must not stay behind. */
const OWN = [
  'tips',
  'particle',
  'cat',
  'catToolsItem',
  'useCatToolsItem',
  'catAddWindow',
  'catBlindBox',
  'catStone',
  'catUseTools',
  'catUseToolsEnd',
];

/** The cat's own room: the player furnishes it, and a happy cat takes the countdown out of the levels. */
export class catHouse extends UIForm {
  titleNode!: Node;
  imgMood!: Node;
  labGoods!: Label;
  /** The gain that floats up when a piece comes in. */
  labAddGoods!: Label;
  /** These hold a child for each slot, named by its number: its button, its piece, and the shade of one that never was. */
  btnNode!: Node;
  goodsNode!: Node;
  missing!: Node;
  catNode!: Node;
  btnClose!: Node;
  tips!: Node;
  btnStone!: Node;
  bg!: Node;
  blindBoxNode!: Node;
  toolsSc!: Node;
  toolsContent!: Node;
  btnShowTools!: Node;
  toolsItemNode!: Node;
  door!: Door;
  mMoodNum = 0;
  private bar!: ToolsBar;
  private box!: MysteryBox;

  override onLoad(): void {
    this.bar = new ToolsBar(this.toolsSc, this.toolsContent, this.btnShowTools);
    this.box = new MysteryBox(this.blindBoxNode);
  }

  override willShow(data?: FormData): void {
    super.willShow(data);
    events.on(FrameworkEvent.ADD_CAT_GOODS, this, this.onAddGoods);
    events.on(FrameworkEvent.CAT_HOUSE_BG_CHANGE, this, this.onChangeBg);
    events.on(FrameworkEvent.CAT_TOOLS_CHANGE, this, this.onCatToolsChange);
    events.on(FrameworkEvent.CLICK_CAT_TOOLS, this, this.onShowUseTools);
    events.on(FrameworkEvent.USE_CAT_TOOLS, this, this.onShowCatToolsItem);
  }

  override willHide(): void {
    super.willHide();
    this.unscheduleAll();
    this.door.setHomeAwake(true);
    for (const name of OWN) Lite.entity.hideAllEntity(name);
  }

  override onShow(): void {
    this.door.open();
    Native.TrackEvent('进入猫咖');
    for (const { ID, posID } of CatBuildingCfg.getAll()) this.furnish(posID, ID);
    this.mMoodNum = Lite.data.getCatMood();
    showPicture(this.imgMood, `texture/mood${moodRow(this.mMoodNum).ID}`);
    this.labGoods.text = String(this.mMoodNum);
    this.labAddGoods.node.active = false;
    this.onChangeBg(Lite.data.getCurCatStone());
    this.box.place();
    this.bar.build();
    this.onShowCatToolsItem();
    Lite.entity.showEntity('cat', this.catNode);
    Lite.data.setHasNewCat(false);
    this.onClickTitle();
    Native.HideIconAd();
  }

  onAddGoods(id: number): void {
    const { posID, addMoodNum } = CatBuildingCfg.get(id)!;
    this.furnish(posID, id);
    settle(this.goodsNode.need(String(posID)));
    Lite.audio?.playAudio('物品吸附音效');
    this.mMoodNum = Lite.data.getCatMood();
    showPicture(this.imgMood, `texture/mood${moodRow(this.mMoodNum).ID}`);
    const { node } = this.labAddGoods;
    this.labAddGoods.text = `+${addMoodNum}`;
    node.stopActions();
    node.active = true;
    node.opacity = 255;
    node.y = -70;
    node.run(
      together(to(1, { opacity: 0 }, easeIn(4)), by(1, { y: 50 })),
      hide,
      call(() => (this.labGoods.text = String(this.mMoodNum))),
    );
    if (isHappy(this.mMoodNum)) this.rejoice(posID);
  }

  /** The last piece is there: what the player gets for all of them is said once more. */
  private rejoice(slot: number): void {
    const [x, y] = spots[slot]!.seat;
    Lite.entity.showEntity('particle', this.catNode, { x, y: y + 60 });
    Lite.audio?.playAudio('获得弹窗音效');
    this.onClickTitle();
  }

  onClick({ currentTarget }: TouchEvent): void {
    const slot = Number(currentTarget.name);
    const row = CatBuildingCfg.getAll().find(({ posID }) => posID === slot);
    Lite.entity.showEntity('catAddWindow', this.node, { ID: row?.ID ?? 1000 + slot });
  }

  /** A piece that is gone stays in its corner, worn out, until it comes anew. */
  private furnish(slot: number, id: number): void {
    const owned = Lite.data.getCatDataItemById(id);
    const piece = this.goodsNode.need(String(slot));
    piece.active = owned !== undefined;
    this.missing.need(String(slot)).active = !owned;
    this.btnNode.need(String(slot)).active = !owned?.isOpen;
    if (owned) showPicture(piece, `texture/build${id}${owned.isOpen ? '' : '_1'}`);
  }

  /** A tool that the player had not got before needs an entry; entries count for themselves. */
  onCatToolsChange(id: number): void {
    if (!this.toolsSc.active || Lite.data.getCatToolsById(id) === 1) this.bar.build();
  }

  onShowUseTools(id: number): void {
    const isRunning = (Lite.data.getCatToolsTimeById(id) ?? 0) > 0;
    Lite.entity.showEntity(isRunning ? 'catUseToolsEnd' : 'catUseTools', this.node, { ID: id });
  }

  onShowCatToolsItem(): void {
    Lite.entity.hideAllEntity('useCatToolsItem');
    const running = CatToolsCfg.getAll().filter(({ ID }) => (Lite.data.getCatToolsTimeById(ID) ?? 0) > 0);
    for (const { ID } of running) Lite.entity.showEntity('useCatToolsItem', this.toolsItemNode, { ID });
    this.toolsItemNode.active = running.length > 0;
  }

  onChangeBg(theme: number): void {
    showPicture(this.bg, `bg/bg${theme - 10000}`);
  }

  onStone(): void {
    Lite.entity.showEntity('catStone', this.node);
  }

  onBlindBox({ currentTarget }: TouchEvent): void {
    Lite.entity.showEntity('catBlindBox', this.node, { type: this.box.typeOf(currentTarget) });
  }

  /** Says what a happy cat is good for. */
  onClickTitle(): void {
    const { tips } = this;
    tips.stopActions();
    tips.active = true;
    tips.opacity = 255;
    tips.run(wait(2), to(1, { opacity: 0 }), hide);
  }

  onClose(): void {
    this.deafen();
    this.door.close(() => {
      Lite.ui.hideUIForm(UIForms.catHouse);
      events.send(FrameworkEvent.SHOW_HOME_ICON, {});
    });
  }

  override goBack(): boolean {
    this.onClose();
    return true;
  }

  protected override presses(): readonly Press[] {
    return [
      ...this.btnNode.children.map((button) => [button, this.onClick] as const),
      ...this.blindBoxNode.children.map((box) => [box, this.onBlindBox] as const),
      [this.titleNode, this.onClickTitle],
      [this.btnClose, this.onClose, 'touchend'],
      [this.btnStone, this.onStone],
      [this.btnShowTools, () => this.bar.toggle()],
    ];
  }
}

/** A new piece lands softly. */
function settle(piece: Node): void {
  piece.stopActions();
  piece.scale = 0.6;
  piece.run(to(0.18, { scaleX: 1.06, scaleY: 1.1 }, sineOut), to(0.1, { scaleX: 1.04, scaleY: 0.95 }), to(0.12, { scale: 1 }));
}
