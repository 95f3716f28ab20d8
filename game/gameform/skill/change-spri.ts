import { Component, Sprite, type SpriteFrame } from '../../../engine';
import { events } from '../../core/event/events';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** All parts are clean: the machine is put together again from here on. */
    CHANGE_SPRI: void;
  }
}

/** Comes clean with all the others: its dirt "泥" goes, and it shows its new look, if it has one. */
export class levelChangeSpri extends Component {
  spriArr: SpriteFrame[] = [];

  override onLoad(): void {
    events.on('CHANGE_SPRI', this, () => {
      const { node, spriArr } = this;
      const dirt = node.child('泥');
      if (dirt) dirt.active = false;
      if (spriArr[0]) node.getComponent(Sprite)!.frame = spriArr[0];
    });
  }

  override onDestroy(): void {
    events.offAll(this);
  }
}
