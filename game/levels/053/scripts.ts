export { WorkTool as level53Item1 } from '../../gameform/tools/work-tool';
export { level53Skin } from './flake';
export { levelMap53 } from './map';
