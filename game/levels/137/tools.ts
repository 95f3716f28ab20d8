import type { ToolRows } from '../../gameform/tools/tool-row';
import { Press } from './press';

export const tools: ToolRows = { 纱网: {}, 压纱器: { is: Press, clip: { name: '推' } }, 被套: {}, 喜纸: {}, 绳子: {} };
