import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';
import { Press } from './press';

/** Who only holds it over the quilt has not laid it there yet. */
const laid: ToolRow = { misuse: 'laid' };

export const tools: ToolRows = { 纱网: laid, 压纱器: { is: Press, clip: { name: '推' } }, 被套: laid, 喜纸: laid, 绳子: laid };
