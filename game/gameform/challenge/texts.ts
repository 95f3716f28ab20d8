import { bilingual } from '../../core/windows/parts';

/** What the result of every such level says. */
export const resultTexts = {
  ...bilingual(
    { 'own-next': { en: 'Next', ft: '下一關' } },
    { size: 44, color: '#ffffff', rim: { color: '#c2463f', width: 3 }, maxWidth: 200 },
  ),
  ...bilingual(
    { 'own-share': { en: 'Share', ft: '分享' } },
    { size: 38, color: '#ffffff', rim: { color: '#237d86', width: 3 }, maxWidth: 150 },
  ),
};
