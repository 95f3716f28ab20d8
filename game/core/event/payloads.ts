import type { Node } from '../../../engine/scene/node';
import type { FrameworkEventName } from './framework-event';

/**
 * What travels with an event. `void`: nothing. A level adds the events of its own by declaring this interface again
 * in its folder (`declare module`).
 */
export interface EventPayloads {
  /** The level's id. */
  GAME_STATE_START: number;
  /** Nothing when the player leaves for home. */
  GAME_STATE_OVER: { isWin: boolean } | void;
  /** Whether the level is won. */
  GAME_LEVEL_END: boolean;
  /** With the last thing done, some seconds before the end where an ending has to play first. */
  LEVEL_WON: void;
  /** Seconds. */
  GAME_STATE_RESPAWN: { addTime: number };
  GAME_STATE_PAUSE: { isRecord: boolean } | void;
  GAME_STATE_RESUME: { isRecord: boolean } | void;
  GAME_STATE_NEXT: void;
  /** The level's id. */
  GAME_STATE_REPLAY: number;
  SHOW_TRANSITION: void;
  HIDE_TRANSITION: void;

  /** The id of the level that was unlocked. */
  LEVEL_CHANGED: number;
  NEW_LEVEL_CHANGE: void;
  UNLOCK_LEVELS: void;
  TO_NEWLEVEL: void;
  /** A level's id. */
  SHOW_VIDEO_LOCK_LEVEL: number;
  OPEN_ALL_LEVEL_VideoNumChange: void;

  /** The power after the change. */
  POWER_CHANGE: number;
  /** Seconds until the next point. */
  POWER_COUNTDOWN: number;
  InfinitePowerVideoNumChange: void;
  GET_REVIEW_REWARD: void;
  SHOW_HOME_ICON: object;

  HAS_NEW_CAT_CHANGE: void;
  /** Furniture. */
  ADD_CAT_GOODS: number;
  /** A theme. */
  CAT_HOUSE_BG_CHANGE: number;
  /** Tools of the cat house, by id. */
  CAT_TOOLS_CHANGE: number;
  CAT_TOOLS_TIME_CHANGE: number;
  CLICK_CAT_TOOLS: number;
  USE_CAT_TOOLS: number;

  COIN_CHANGED: number;
  DIAMOND_CHANGED: number;
  SKIN_CHANGE: number;
  SKIN_UNLOCK: number;
  VIBRATESWITCH_CHANGED: boolean;

  LEVEL_ITEM_NUM_CHANGE: ItemCount;
  /** A wrong action. */
  ERROR_GAME_OVER: { isNoShow: boolean } | void;
  COUNTDOWN_OVER: boolean | void;
  ONLY_SHOW_TAIL: boolean | void;
  /** Seconds left. */
  SHOW_COUNTDOWN_TIME: number;
  /** Seconds. */
  ADD_COUNTDOWN_TIME: number;
  GAME_ADD_TIME_OVER: void;
  GAME_TO_PAUSE: void;
  GAME_TO_START: void;
  /** Happy or angry. */
  SHOW_CAT_EMO: boolean;
  SHOW_MIAO_ANIM: void;
  SHOW_GAME_BTN: boolean;
  /** A drag begins, or ends. */
  SHOW_AREA_TIPS_NODE: boolean;
  SHOW_BUBBLE_NODE: boolean;
  HIDE_BUBBLE: void;

  /** Whether the box is open. */
  MOVEBOXNODE_STATUS_CHANGE: boolean;
  LEVEL7_SPECIAL_BOX_CHANGE: void;
  /** The name of the node that the book belongs to. */
  LEVEL7_BOOK_CHANGE: string;
  SHOW_CAT_MATERIAL: void;
}

/** A thing was placed or taken away. Levels add fields of their own. */
export interface ItemCount {
  isAdd: boolean;
  /** Of the level map's node whose count changes. */
  uuid: string;
  node?: Node;
  [more: string]: unknown;
}

/** Events without a line above carry what their level decides. */
export type GameEvents = {
  [Name in FrameworkEventName | keyof EventPayloads]: Name extends keyof EventPayloads ? EventPayloads[Name] : unknown;
};
