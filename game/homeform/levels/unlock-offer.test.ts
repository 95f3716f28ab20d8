import { expect, it, vi } from 'vitest';
import { Node, type Label } from '../../../engine';
import { platform, VIDEO_STATUS } from '../../../host/platform';
import type { gameEntry } from '../../core/game-entry';
import { publishLite } from '../../core/lite';
import { UnlockOffer } from './unlock-offer';

it('unlocks the list that the video was asked for, whichever is shown when that ends', () => {
  const lockUserLevel = vi.fn();
  publishLite({ data: { lockUserLevel, getModelName: () => '' } } as unknown as gameEntry);
  const ask = vi.spyOn(platform, 'showVideo').mockImplementation(() => {});
  const [one, two, btnUnlockAll, btnUnlockNewLevel, unlockAllPanel] = [new Node(), new Node(), new Node(), new Node(), new Node()];
  const nodes = { one, two, btnUnlockAll, btnUnlockNewLevel, unlockAllPanel, videoNum: {} as Label };
  const list = { ...nodes, levelType: 1, targetVideoNum: 2, curLevelList: [{ prefab: 3 }, { prefab: 2 }] };
  const offer = new UnlockOffer(list);
  offer.open(1);
  offer.watch();
  Object.assign(list, { levelType: 2, curLevelList: [{ prefab: 96 }] });
  ask.mock.calls[0]![0](VIDEO_STATUS.END);
  expect(lockUserLevel.mock.calls.map(([level]) => level)).toEqual([3, 2]);
});
