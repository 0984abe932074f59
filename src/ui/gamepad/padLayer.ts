import { GamepadBindings } from '../../game/input/gamepad/gamepadBindings';
import { GamepadInput, type PadSettings } from '../../game/input/gamepad/gamepadInput';
import { rumble, shakeFor } from '../../game/input/gamepad/rumble';
import type { InputManager } from '../../game/input/inputManager';
import { setHandsInUse, translate } from '../../game/language/translate';
import type { WorldEvent } from '../../game/sim/world/worldEvent';
import type { HudController } from '../hud/hudController';
import { WINDOW_BUTTONS } from '../hud/overlays/sideBar';
import type { BarAction, HudOverlay } from '../hud/services';
import { CrossHotbar } from './crossHotbar';
import { PadNavigation } from './padNavigation';

interface PadHost {
  settings(): PadSettings & { gamepadVibration: number };
  act(action: string, openSubcommands: () => boolean): void;
  autoTarget(action: BarAction): void;
}

/** The whole HUD for a pad: the poller, the focus among open windows, and the bar under the triggers. */
export class PadLayer implements HudOverlay {
  readonly input: GamepadInput;
  readonly bindings = new GamepadBindings();
  readonly hotbar: CrossHotbar;
  readonly focus: PadNavigation;
  private enabled = true;

  constructor(
    private readonly hud: HudController,
    input: InputManager,
    private readonly host: PadHost,
  ) {
    this.focus = new PadNavigation(hud);
    this.hotbar = new CrossHotbar({
      hud,
      family: () => this.input?.getKind() ?? 'generic',
      isPadConnected: () => this.enabled && (this.input?.isConnected() ?? false),
      autoTarget: (action) => host.autoTarget(action),
    });
    this.input = new GamepadInput(input, this.bindings, this.focus, this.hotbar, {
      settings: () => host.settings(),
      onAction: (action) => host.act(action, () => this.openSubcommands()),
      onPadChange: () => this.sync(),
    });
    this.sync();
  }

  setEnabled(on: boolean): void {
    if (on === this.enabled) return;
    this.enabled = on;
    this.input.setEnabled(on);
    this.sync();
  }

  onEvent(event: WorldEvent): void {
    const shake = this.enabled && this.input.isConnected() && shakeFor(event, this.hud.world().player);
    if (shake) rumble(this.input.pad, shake, this.host.settings().gamepadVibration);
  }

  everyFrame(now: number): void {
    this.hotbar.everyFrame(now);
  }

  everySecond(): void {
    this.hotbar.everySecond();
  }

  layOut(): void {
    this.hotbar.sync();
  }

  relocalize(): void {
    this.hotbar.relocalize();
  }

  dismiss(): boolean {
    return this.hotbar.dismiss();
  }

  private sync(): void {
    if (!this.input) return;
    const inUse = this.enabled && this.input.isConnected();
    if (!this.hud.isMobileLayout()) setHandsInUse(inUse ? 'pad' : 'keys');
    this.hotbar.sync();
    this.hud.relocalize();
  }

  /** What waits for an answer; else what can be done with the target, and then every window. */
  private openSubcommands(): boolean {
    const { hud } = this;
    if (hud.isHidden) return false;
    if (this.focus.answerWaiting()) return true;
    const { player, entities } = hud.world();
    const target = player.targetId === null ? undefined : entities.get(player.targetId);
    const place = { x: innerWidth / 2, y: innerHeight / 3 };
    const windows = () =>
      hud.openMenu(
        translate('hudChrome.controller.windows'),
        WINDOW_BUTTONS.filter(([action]) => hud.answersTo(action)).map(([action, , , name]) => ({
          id: action,
          label: translate(name),
          run: () => hud.toggleWindow(action),
        })),
        place.x,
        place.y,
      );
    if (target?.kind === 'player' && target !== player) hud.openUnitMenu({ name: target.name, unit: target, ...place });
    else windows();
    return true;
  }
}

export function buildPadLayer(hud: HudController, input: InputManager, host: PadHost): PadLayer {
  const layer = new PadLayer(hud, input, host);
  hud.addPiece(layer);
  hud.padLayer = layer;
  return layer;
}
