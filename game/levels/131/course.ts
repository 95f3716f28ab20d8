import type { Course } from '../../gameform/course/step';
import type { levelMap131 } from './map';

/** From two years on an island to a sailor whom one would know again. */
export const course: Course<levelMap131> = [
  {
    tool: '剪刀',
    wipes: ['头发ticket', '胡子ticket'],
    brush: 110,
    lays: ['剪刀', '推子', '磨牙棒', '擦脸纸', '遮瑕膏', '气垫', '眉笔', '胶带', '口红'],
  },
  { tool: '推子', wipes: '剪头发ticket', brush: 100 },
  { tool: '磨牙棒', wipes: '牙齿ticket', guards: '嘴ticket', brush: 34, after: (map) => map.shutMouth() },
  { tool: '擦脸纸', wipes: '脏污渍ticket' },
  { tool: '遮瑕膏', paints: '遮瑕ticket', brush: 40 },
  { tool: '气垫', paints: '粉底液ticket' },
  { tool: '眉笔', paints: '眉毛ticket', brush: 36 },
  { tool: '胶带', puts: ['胶带左', '胶带右', '胶带眼睛左', '胶带眼睛右'] },
  { tool: '口红', paints: '嘴ticket', brush: 36, after: (map) => map.smile() },
  { tool: '衣服', puts: '衣服', lays: ['衣服'] },
  { tool: '帽子', puts: '帽子', lays: ['帽子'] },
];
