import { down, gradient, paint, relief, softShadow } from '../../../../art/style';
import { oval, shape } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';

const mouth = 'M14 40C14 20 166 20 166 40L154 182Q152 196 138 196H42Q28 196 26 182Z';
/** Stands at the edge of the screen, where rubbish is thrown: `cornerBin` in the scene. */
export const bin = paint(180, 206,
  `<g ${softShadow({ y: 5, soft: 6 })}><g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#3a7a6c 0.3' })}>${shape('M16 34L20 4Q22 -2 28 4L52 24ZM164 34L160 4Q158 -2 152 4L128 24Z', '#5aa9a4')}` +
  `${shape(mouth, gradient(['#a5e0d8', '#62b8b2', '#3f8f92'], { to: [1, 0.6] }))}</g></g>${oval(90, 38, 68, 15, down('#1f4f54', '#3f8083'))}` +
    pawPrint(90, 122, '#f3fffb', 1.7));
