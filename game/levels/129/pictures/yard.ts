import { emoji, place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { fires, saucer, steamer, utensils, vat, wok } from '../../../../art/kitchen';
import { art } from '../../../../art/props';
import { furnished } from '../../../../art/rooms';
import { gloss, gradient, groundShadow, inside, lit, paint, quiet, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const straw = gradient(['#ffe9b4', '#e9b866', '#a9702f'], { to: [1, 1] });
/** As farmers wear them, and jars in the sun. Its rim hangs down in front, over the whole opening. */
const brim = (x: number): number => Math.round(222 + 200 * ((x - 28) / 524) * (1 - (x - 28) / 524));
const hat = paint(580, 290, `<g ${relief({ depth: 6 })}>${shape('M290 8C312 8 560 176 572 196Q580 214 552 224Q290 324 28 224Q0 214 8 196C20 176 268 8 290 8Z', straw)}</g>` +
  `${many(range(9), (index) => stroke(`M290 14L${40 + index * 62} ${brim(40 + index * 62) - 6}`, 3, '#8a5a22', 'opacity=".35"'))}` +
    `${many([70, 120, 170], (y) => stroke(`M${290 - y * 1.35} ${y + 14}Q290 ${y * 1.5 + 20} ${290 + y * 1.35} ${y + 14}`, 4, '#8a5a22', 'opacity=".3"'))}`, 0.75);
const jar = paint(300, 260, `<g ${quiet()}>${place(resize(vat(), 0.46), 6, 66)}${place(resize(hat, 0.46), 16, 10)}</g>`, 1);

const glass = 'M76 8H124V70C126 100 182 110 184 160V372Q184 392 164 392H36Q16 392 16 372V160C18 110 74 100 76 70Z';
const liquid = 'M80 60H120V74C122 104 174 116 176 164V368Q176 384 160 384H40Q24 384 24 368V164C26 116 78 104 80 74Z';
const bottle = (more: string): Picture => paint(200, 400, more, 0.85);
const label = `<g ${relief({ depth: 2 })}>${bar(30, 206, 140, 120, 12, '#fff3dc')}</g><rect x="40" y="216" width="120" height="100" rx="7" fill="none" stroke="#d9483a" stroke-width="4"/>` +
  many([[82, 262, -20], [112, 250, 24], [104, 284, 4]], ([x, y, turn]) => `<g transform="rotate(${turn} ${x} ${y})">${oval(x!, y!, 17, 13, lit('#fff0b8', '#f0cd78', '#c99a42'))}</g>`);
const back = shape(glass, gradient(['#b9dccb 0.9', '#e4f7ee 0.8', '#93c2ac 0.95'], { to: [1, 0] }));
const front = `${shape(glass, gradient(['#7fa898 0.4', '#ffffff 0.05', '#ffffff 0', '#7fa898 0.4'], { to: [1, 0] }))}${label}${gloss(44, 176, 6, 26, { turn: 6 })}`;
const inBottle = inside(liquid, `${bar(0, 60, 200, 340, 0, gradient(['#7a3a1c', '#4a1c0e', '#2a0e08']))}`);

/** What all the waiting was for. */
const dumplings = paint(620, 330, `${groundShadow(310, 306, 270, 14, 0.4)}<g ${relief({ depth: 6 })}>${oval(310, 176, 300, 136, lit('#ffffff', '#f4f0f4', '#d5d0de'))}</g>` +
  `<ellipse cx="310" cy="174" rx="268" ry="114" fill="none" stroke="#5a8fc9" stroke-width="7" opacity=".7"/>` +
  `${many([[130, 66], [250, 40], [370, 66], [80, 130], [420, 130], [150, 176], [350, 176]], ([x, y]) => place(emoji('dumpling', 126), x!, y!))}` +
    many([[220, 96, 20], [250, 216, -30], [470, 112, 40], [120, 108, -10], [330, 100, 0]], ([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">` +
      `${oval(0, 0, 9, 6, '#6fbf52')}${oval(0, 0, 4, 2.6, '#d9f5b8')}</g>`), 0.8);

export const yardPictures: Pictures = {
  yard: { ...furnished('grove', [[jar, -640, 236], [jar, -420, 250], [jar, 160, 250], [jar, 390, 236], [jar, 620, 250]]), density: 0.7 },
  vat: vat(), steamer: steamer(), wok: wok(), logs: fires['logs']!, flame: fires['flame']!, ember: fires['ember']!, fireGlow: fires['fireGlow']!, hat,
  lid: paint(470, 240, `<g ${relief({ depth: 6 })}>${shape('M14 140C20 60 140 30 235 30S450 60 456 140V152C452 236 18 236 14 152Z', lit('#ffe9b4', '#e9b866', '#b97f36'))}` +
    `${bar(200, 6, 70, 36, 16, '#a9703a')}</g>` +
    many(range(5), (index) => stroke(`M${70 + index * 82} ${[180, 203, 209, 203, 180][index]}Q${110 + index * 62} 80 235 40`, 3, '#8a5a22', 'opacity=".3"')) +
    stroke('M18 148C36 222 434 222 452 148', 6, '#fff0c4', 'opacity=".6"'), 1.1),
  bucket: paint(190, 190, `${groundShadow(95, 178, 70, 9, 0.4)}<g ${relief({ depth: 5 })}>` +
    `${shape('M14 44H176L158 166Q156 180 140 180H50Q34 180 32 166Z', gradient(['#a9673c', '#e2a873', '#f3c490', '#c98450', '#8a4f2a'], { to: [1, 0] }))}</g>` +
    `${stroke('M24 84H166M30 140H160', 9, '#8f86a3')}<g ${relief({ depth: 4 })}>${oval(95, 44, 84, 26, '#f3c490')}</g>${oval(95, 46, 70, 19, '#6b3d22')}`, 1.2),
  bucketWater: paint(140, 44, `${oval(70, 22, 66, 18, lit('#f0fcff', '#a9dcf0', '#6fb4d9'))}${gloss(48, 15, 20, 4)}`, 1.2),
  saltJar: paint(140, 180, `<g ${relief({ depth: 5 })}>${shape('M20 60C4 80 4 160 30 172H110C136 160 136 80 120 60Z', lit('#ffffff', '#e9eef6', '#b8c4d6'))}` +
    `${bar(20, 34, 100, 34, 12, '#5a8fc9')}</g>${oval(70, 36, 46, 12, '#ffffff')}${place(emoji('salt', 64), 38, 88)}`, 1.2),
  flourBag: paint(150, 190, `<g ${relief({ depth: 5 })}>` +
    `${shape('M18 40C4 90 6 170 24 180H126C144 170 146 90 132 40Q128 22 112 28L96 18L76 28L56 18L38 28Q22 22 18 40Z', lit('#fffaf0', '#f0dcb8', '#c9a878'))}</g>` +
    `${place(emoji('sheaf-of-rice', 84), 33, 72)}${oval(75, 34, 44, 10, '#ffffff')}`, 1.2),
  gloves: art('gloves', 0.95), paddle: resize(utensils['woodenSpoon']!, 1.15), dipper: resize(utensils['ladle']!, 1), dipperful: paint(76, 30, `` +
    `${oval(38, 15, 35, 12, lit('#8f4420', '#4a1a0c', '#220a06'))}${gloss(26, 10, 10, 3)}`, 1.3),
  bottleBack: bottle(back), bottleSauce: bottle(inBottle), bottleFront: bottle(front), fullBottle: bottle(back + inBottle + front),
  dumplings, dumpling: emoji('dumpling', 130), dish: saucer(),
  dishSauce: paint(180, 64, `${oval(90, 32, 86, 28, lit('#8f4420', '#4a1a0c', '#220a06'))}${gloss(60, 21, 26, 6, { turn: -6 })}`, 1.3),
  drop: paint(60, 84, `${shape('M30 4C34 26 54 42 54 58A24 24 0 0 1 6 58C6 42 26 26 30 4Z', lit('#a85a30', '#4a1a0c', '#220a06'))}${gloss(21, 56, 4, 10, { turn: 10 })}`, 1.6),
  ring: paint(160, 56, '<ellipse cx="80" cy="28" rx="74" ry="23" fill="none" stroke="#7a3a1c" stroke-width="7" opacity=".8"/>', 1.1),
};
