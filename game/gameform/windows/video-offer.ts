import type { Label, Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { Offer } from './offer';

interface OfferData {
  cbClose: () => void;
  cbLook: () => void;
  /** Shows the picture with the video mark. */
  isV?: boolean;
}

/** A general offer: its caller says what a video brings and what declining it means. */
abstract class VideoOffer extends Offer<OfferData> {
  title!: Node;
  labNum!: Label;

  protected abstract get mark(): string;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    const isMarked = Boolean(this.LogicData?.isV);
    this.view.child('imagevid')!.active = isMarked;
    this.view.child('lookvid')!.active = !isMarked;
  }

  override onClose(): void {
    this.LogicData?.cbClose();
    this.hide();
  }

  onVideo(): void {
    watchVideo(() => {
      Native.TrackEvent(this.mark);
      this.LogicData?.cbLook();
      this.hide();
    });
  }
}

export class addTime extends VideoOffer {
  protected get mark(): string {
    return '难度降低视频点';
  }
}

export class addLife extends VideoOffer {
  protected get mark(): string {
    return `${Lite.data.getLevelMsg(Lite.myGame.currentLevelId)}_复活获得额外机会视频点`;
  }
}
