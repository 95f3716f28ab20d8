import { cut } from '../../../../art/face';
import type { Pictures } from '../../../../art/picture';
import { blur, gradient, lit, relief } from '../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../art/shapes';

/** The cap and the hood that a hairdresser puts on a head, and the warm air in it. */
export const onHead: Pictures = {
  浴帽: cut('hairFront', `<g ${relief({ depth: 8 })}>${both(shape('M0 -290C190 -292 292 -180 276 -56Q262 -24 232 -30C180 -96 90 -128 0 -128Z', lit('#e6fbff', '#a9e4f0', '#62bcd2')))}</g>` +
    both(many([[60, -220], [140, -180], [200, -110], [40, -164]] as const, ([x, y]) => oval(x, y, 13, 13, '#ffffff', 'opacity=".75"')) +
      stroke('M0 -130C90 -130 178 -98 232 -34', 14, '#ff9d7e')), 1),
  /** Its visor is seen through, as on the tray. */
  烘发机1: cut('hairFront', both(shape('M0 -176C130 -176 220 -118 226 -24Q228 2 262 8L240 52Q204 56 194 20C176 -64 100 -112 0 -112Z', '#bfeaff', 'opacity=".62"')) +
    both(stroke('M150 -98L172 -74M176 -72L190 -48', 7, '#ffffff', 'opacity=".9"')) + `<g ${relief({ depth: 9 })}>` +
    `${both(shape('M0 -298C210 -300 318 -190 312 -20Q306 16 262 14Q230 10 226 -16C220 -110 130 -168 0 -168Z', gradient(['#f4f0ff', '#c3b2ec', '#8f78cc'], { to: [1, 1] })))}</g>` +
    both(stroke('M0 -170C130 -170 220 -112 228 -18Q232 8 262 12', 15, '#ffd24a') +
      many([[0, 0], [36, 10], [70, 22], [101, 39]] as const, ([angle, drop]) => stroke(`M${28 + angle * 1.6} ${-258 + drop * 1.3}l${6 + drop * 0.5} 40`, 13, '#6a54a8', 'opacity=".5"'))), 1),
  烘发机2: cut('hairFront', both(many([[60, -60], [140, -20], [210, 60]] as const, ([x, y]) => stroke(`M${x} ${y}q16 -20 0 -40t0 -40`, 10, '#ffb070',
    `opacity=".55" ${blur(3)}`))), 0.5),
};
