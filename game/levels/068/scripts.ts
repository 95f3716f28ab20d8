export { levelChangeSpri as level68ChangeSpri } from '../../gameform/skill/change-spri';
export { BoardTool as level68Item1 } from '../../gameform/skill/board-tool';
export { MachinePart as level68ItemPut } from '../../gameform/skill/machine-part';
export { level68Item2 } from './cleaner';
export { levelMap68 } from './map';
