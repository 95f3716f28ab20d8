import type { BundleContent } from '../../engine';
import { pick } from '../../art/sounds';
import { catPrefab, dizzyPrefab } from './prefabs/cat';
import { catHousePrefab } from './prefabs/cat-house';
import { runningTool, toolEntry } from './prefabs/tools';
import { addWindow, mysteryWindow, roomsWindow, useMoreWindow, useWindow } from './prefabs/windows';
import { texts } from './texts';

export default {
  forms: [catHousePrefab],
  entities: [catPrefab, dizzyPrefab, toolEntry, runningTool, addWindow, mysteryWindow, roomsWindow, useWindow, useMoreWindow],
  sounds: pick('喵', '呼噜', '获得弹窗音效', '物品吸附音效', '汽车喇叭声', '橡皮小鸭', '剃毛'),
  texts,
} satisfies BundleContent;
