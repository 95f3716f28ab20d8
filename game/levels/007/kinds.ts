import type { Node } from '../../../engine';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { ItemKind } from '../../gameform/storage/storage-map';
import { levelClothingItem } from './clothing-item';
import { levelEarringsItem } from './earrings-item';
import { level7PutBoxItem, level7SpecialShoes } from './shelf-items';
import { level7SpecialBook } from './special-book';
import { level7SpecialBox } from './special-box';

interface Wardrobe {
  hideItemNode: Node;
  showItemNode: Node;
  earrings: Node;
  moveBoxNode: Node;
}

/** A word in a thing's name tells what kind it is, and which places it may take. */
export function kindOf(name: string, { hideItemNode, showItemNode, earrings, moveBoxNode }: Wardrobe): ItemKind {
  const places = (...words: string[]) => hideItemNode.children.filter((place) => words.some((word) => place.name.includes(word)));
  const own = hideItemNode.children.filter((place) => place.name === name);
  const kind = (): ItemKind => {
    if (name.includes('clothing')) return { item: levelClothingItem, data: { targetNodeArr: places('clothing') } };
    if (name.includes('earrings')) return { item: levelEarringsItem, data: { earringsNode: earrings } };
    if (name.includes('specialBox')) return { item: level7SpecialBox, data: { targetNodeArr: [...own, ...places('swap')], moveBoxNode } };
    if (name.includes('swapBox')) return { item: level7PutBoxItem, data: { targetNodeArr: [...own, ...places('swap')] } };
    if (name.includes('shoes')) return { item: level7SpecialShoes, data: { targetNodeArr: [...own, ...places('swap')] } };
    if (name.includes('specialBook')) {
      return {
        item: level7SpecialBook,
        data: {
          targetNodeArr: places('swap', 'shoes'),
          bindNode: showItemNode.children.find((thing) => thing.name.includes('specialBox')),
        },
      };
    }
    return { item: levelPutItem };
  };
  const { item, data } = kind();
  return { item, rules: { goesHome: true }, data };
}
