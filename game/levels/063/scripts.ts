export { levelChangeSpri as level63ChangeSpri } from '../../gameform/skill/change-spri';
export { BoardTool as level63Item1 } from '../../gameform/skill/board-tool';
export { MachinePart as level63ItemPut } from '../../gameform/skill/machine-part';
export { levelMap63 } from './map';
export { plugItemNode63 } from './plug';
