import type { Step } from '../../gameform/steps/step-table';

/** From a tired face to a party one. */
export const steps: readonly Step[] = [
  { tool: '神仙水', puts: '神仙水滴' },
  { works: '神仙水ticket' },
  { tool: '眼膜', puts: '眼膜', times: 2 },
  { tool: '唇膏笔', works: '润唇ticket', brush: 40 },
  { tool: '喷雾' },
  { tool: '美瞳', puts: '美瞳', times: 2 },
  { tool: '粉底液', puts: '粉底液滴' },
  { tool: '粉底刷', works: '粉底刷ticket', brush: 110 },
  { tool: '画眉', works: '画眉ticket', brush: 38 },
  { tool: '眼影', works: ['眼影1ticket', '眼影2ticket', '眼影3ticket'], brush: 70 },
  { tool: '睫毛', puts: '睫毛', times: 2 },
  { tool: '腮红', works: '腮红1ticket', brush: 80 },
  { tool: '口红', works: '口红ticket', brush: 40 },
  { tool: '耳环', puts: '耳环', times: 2 },
];
