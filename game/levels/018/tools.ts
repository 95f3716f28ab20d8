import type { ToolRows } from '../../gameform/tools/tool-row';
import { FilmTool } from './film-tool';
import { StickerTool } from './sticker-tool';

export const tools: ToolRows = {
  /** The pad with alcohol. */
  holchomian_1: { clip: { name: '酒精棉', staysOn: true } },
  /** The cloth. */
  chabu_2: { clip: { name: '搽拭纸', staysOn: true } },
  /** The sticker that takes lint away. */
  nianzhi_3: { is: StickerTool },
  /** The film: rolled up on the tray. */
  tiemo_4: { is: FilmTool, atRest: ['look'], inHand: ['film'] },
  /** The card that presses out the air. */
  guaban_6: { clip: { name: '刮', staysOn: true } },
};
