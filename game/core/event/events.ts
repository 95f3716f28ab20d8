import { EventBus } from '../../../host/event-bus';
import type { GameEvents } from './payloads';

/** The one bus of the game. */
export const events = new EventBus<GameEvents>();
