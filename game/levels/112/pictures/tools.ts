import { utensils } from '../../../../art/kitchen';
import { place, type Pictures } from '../../../../art/picture';
import { lit, paint, relief } from '../../../../art/style';
import { bar, oval, shape } from '../../../../art/shapes';
import { solid, steel, tool, wood } from '../../../../art/props/prop';

const pestle = tool(150, 150, { tip: [30, 30], turn: -45 }, solid(bar(-9, 20, 18, 142, 9, wood), 4), solid(shape('M0 -14C20 -14 24 14 14 40H-14C-24 14 -20 -14 0 -14Z', wood), 4)).picture;
const brush = tool(160, 160, { tip: [22, 22], turn: -45 }, solid(shape('M0 -6C10 12 14 24 12 42H-12C-14 24 -10 12 0 -6Z', '#fff6ea'), 3), solid(bar(-11, 40, 22, 16, 4, '#f9c84a'), 3),
  solid(bar(-9, 54, 18, 134, 9, wood), 4)).picture;

export const toolPictures: Pictures = {
  擀面杖_1: paint(210, 210, `<g transform="rotate(-45 105 105) translate(-27 33)">${place(utensils['rollingPin']!, 0, 0, 1.1)}</g>`, 1.4),
  杵子_2: pestle,
  毛笔_3: brush,
  tip: paint(48, 48, `<g transform="translate(7 7) rotate(-45)" ${relief({ depth: 2 })}>${shape('M0 -6C10 12 13 22 11 36H-11C-13 22 -10 12 0 -6Z', '#ffffff')}</g>`, 1.8),
  pot: paint(130, 112, `<g ${relief({ depth: 5 })}>${shape('M12 40L22 96Q24 106 36 106H94Q106 106 108 96L118 40Z', lit('#ffffff', '#f3eef6', '#cfc2de'))}${oval(65, 40, 55, 22, '#ffffff')}</g>`, 1.4),
  colour: paint(100, 40, `${oval(50, 20, 46, 17, lit('#ffffff', '#f0ecf2', '#d0c8d8'))}${oval(36, 15, 14, 4, '#ffffff')}`, 1.2),
  blade: paint(70, 220, `<g ${relief({ depth: 5 })}>${bar(20, 6, 30, 74, 12, wood)}${shape('M12 78H58V204Q35 218 12 204Z', steel)}</g>`, 1.3),
};
