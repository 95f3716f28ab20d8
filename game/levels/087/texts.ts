import { bilingual } from '../../core/windows/parts';

export const texts = bilingual(
  { task: { en: 'All the fruit\ngoes into the jar', ft: '把所有水果\n裝進罐子' } },
  { size: 32, color: '#5c8a86', maxWidth: 300 },
);
