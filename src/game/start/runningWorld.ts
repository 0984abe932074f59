import type { WorldRenderer } from '../../render/worldRenderer';
import type { HudController } from '../../ui/hud/hudController';
import type { GamepadInput } from '../input/gamepad/gamepadInput';
import type { InputManager } from '../input/inputManager';
import type { EntryDiagnostics } from '../perf/createEntryDiagnostics';
import type { PerfMonitor } from '../perf/perfMonitor';
import type { GameSession } from '../session/gameSession';
import type { SettingsStore } from '../settings/settings';
import type { GameWorld } from '../sim/world/gameWorld';
import type { HeldEvents } from './heldEvents';

/** The parts of an entered world, as the frame and the controls reach them. */
export interface RunningWorld {
  readonly world: GameWorld;
  /** The same object, when it stands for a realm's world. */
  readonly online: GameSession | null;
  readonly settings: SettingsStore;
  readonly input: InputManager;
  readonly hud: HudController;
  /** Null until a pad has been seen. */
  gamepad: GamepadInput | null;
  readonly heldEvents: HeldEvents;
  readonly perf: PerfMonitor;
  readonly diagnostics: EntryDiagnostics;
  /** A change of graphics puts another one here: read it afresh, never keep it. */
  renderer: WorldRenderer;
  /** Behind a curtain an offline world stands still, and no input counts. */
  worldHeld: boolean;
  /** While the renderer is busy with other things, or gone. */
  drawHeld: boolean;
}
