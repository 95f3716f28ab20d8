import { label, Label, node, part, picture, the } from '../../../engine';
import { ButtonEx } from '../../core/widgets/button-ex';
import { panel, words } from '../../core/windows/parts';
import { digits } from '../../resources/fonts';
import { levelScene } from '../../gameform/level/scene';
import { Watcher, watchingCat } from '../../gameform/tools/watching-cat';
import { Crate } from './crate';
import { kinds, pile } from './fruits';
import { levelMap87 } from './map';
import { JAR, STOOL } from './places';

const CRATE = { width: 248, height: 186 };
const [x, y] = JAR.at;
const jarMiddle = [x, y + JAR.height / 2 + 1] as const;

export const level87 = levelScene(
  87,
  levelMap87,
  { cat: the(Watcher, '#cat'), jarBack: '#jarBack', jarFront: '#jarFront', fruits: '#fruits', crates: '#crates', larder: '#larder' },
  'pantry',
  [
    picture('catShelf', { at: [-528, 20] }),
    picture('stool', { at: [STOOL.at[0], STOOL.at[1] - 44] }),
    watchingCat({ id: 'cat', at: [-556, 44], scale: 0.54 }),
    node('larder', { id: 'larder' }, [
      words('task', { at: [334, 282] }),
      picture('shelf', { at: [343, -12] }),
      picture('shelf', { at: [343, -284] }),
      node(
        'crates',
        { id: 'crates' },
        kinds.map((kind) => {
          const { places, scale } = pile(kind, CRATE.width - 44);
          return node(
            kind.button,
            {
              at: kind.at,
              size: [CRATE.width, CRATE.height],
              with: [part(ButtonEx, { clickScale: 0.95 }), part(Crate, { label: the(Label, `#${kind.button}`) })],
            },
            [
              picture('crateBack'),
              node(
                'heap',
                { at: [0, -26] },
                places.map((at) => picture(kind.shows, { at, scale })),
              ),
              picture('crateFront', { at: [0, -45] }),
              panel('count', [92, 70], { at: [0, -45] }, [
                label(kind.button, { id: kind.button, text: String(kind.count), font: digits, fontSize: 40 }),
              ]),
            ],
          );
        }),
      ),
    ]),
    picture('jarBack', { id: 'jarBack', at: jarMiddle }),
    node('fruits', { id: 'fruits' }),
    picture('jarFront', { id: 'jarFront', at: jarMiddle }),
  ],
);
