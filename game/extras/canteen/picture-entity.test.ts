import { expect, it } from 'vitest';
import { Node, Sprite } from '../../../engine';
import type { gameEntry } from '../../core/game-entry';
import { publishLite } from '../../core/lite';
import { PictureEntity } from './picture-entity';

it('shows what it was last asked for, whatever comes first, and keeps it when the next one is missing', () => {
  const answers: Record<string, (error: unknown, picture: unknown) => void> = {};
  const loadBundleAsset = (bundle: string, path: string, _: string, answer: () => void): void =>
    void (answers[`${bundle}/${path}`] = answer);
  publishLite({ myGame: { currentLevelId: 92 }, resource: { loadBundleAsset } } as unknown as gameEntry);
  const entity = new Node('dish').addComponent(PictureEntity);
  const sprite = entity.node.addComponent(Sprite);
  const show = (type: string): void => {
    entity.willShow({ type });
    entity.onShow({ type });
  };
  const [rice, beans] = [{ name: 'rice' }, { name: 'beans' }];
  show('rice');
  show('beans');
  answers['l92/texture/beans']!(null, beans);
  answers['l92/texture/rice']!(null, rice);
  show('none');
  answers['l92/texture/none']!(new Error('not there'), null);
  expect(sprite.frame).toBe(beans);
});
