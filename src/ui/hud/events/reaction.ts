import type { Id } from '../../../game/content/shared/constants';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { WorldEvent, WorldEventOf, WorldEventType } from '../../../game/sim/world/worldEvent';
import type { ActionBars } from '../../bars/actionBars';
import type { ChatLog } from '../../chat/chatLog';
import type { CastBarPainter } from '../../frames/castBarPainter';
import type { Banners } from '../overlays/banners';
import type { CombatText } from '../overlays/combatText';
import type { ErrorLine } from '../overlays/errorLine';
import type { HudServices } from '../services';

/** Everything on the page that can answer an event. */
export interface EventStage {
  readonly hud: HudServices;
  readonly world: GameWorld;
  /** All events of this tick, for a reaction that tells of several at once. */
  readonly batch: readonly WorldEvent[];
  readonly chatLog: ChatLog;
  readonly banners: Banners;
  readonly errorLine: ErrorLine;
  readonly bars: ActionBars;
  readonly castBar: CastBarPainter;
  /** Lets a text rise from a unit. */
  float(unitId: Id, text: CombatText): void;
  /** Says a text to screen readers. */
  announce(text: string): void;
}

export type Reactions = { [Type in WorldEventType]: (event: WorldEventOf<Type>, stage: EventStage) => void };
