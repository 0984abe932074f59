import '../../game/language/en/optionPages';
import { GamepadBindings } from '../../game/input/gamepad/gamepadBindings';
import { GamepadInput, type PadSettings } from '../../game/input/gamepad/gamepadInput';
import { BUTTON } from '../../game/input/gamepad/padButtons';
import { rumble, shakeFor } from '../../game/input/gamepad/rumble';
import type { InputManager } from '../../game/input/inputManager';
import { slotOfAction } from '../../game/input/keyActions';
import { setHandsInUse, translate } from '../../game/language/translate';
import type { WorldEvent } from '../../game/sim/world/worldEvent';
import { petMenuItems, petOfPlayer } from '../frames/petMenu';
import type { HudController } from '../hud/hudController';
import { panelButtons, WINDOW_BUTTONS } from '../hud/overlays/sideBar';
import type { BarAction, HudOverlay } from '../hud/services';
import { CrossHotbar } from './crossHotbar';
import { HudNavigation } from './hudNavigation';
import { padButtonLabel } from './padGlyphs';

interface PadHost {
  settings(): PadSettings & { gamepadVibration: number };
  act(action: string, openSubcommands: () => boolean): void;
  autoTarget(action: BarAction): void;
}

/** On the page's body while the pad was used last: on a phone its bar then takes the place of the controls for thumbs. */
const IN_HAND = 'pad-in-hand';

/** A pad's own word for what a key does. */
const SAME_ON_PAD: Record<string, string> = { interact: 'confirm', slot0: 'attack', options: 'escape' };

/** The whole HUD for a pad: the poller, the focus among open windows, and the bar under the triggers. */
export class PadLayer implements HudOverlay {
  readonly input: GamepadInput;
  readonly bindings = new GamepadBindings();
  readonly hotbar: CrossHotbar;
  readonly focus: HudNavigation;
  private enabled = true;

  constructor(
    private readonly hud: HudController,
    input: InputManager,
    private readonly host: PadHost,
  ) {
    this.focus = new HudNavigation(hud);
    this.hotbar = new CrossHotbar({
      hud,
      family: () => this.input?.getKind() ?? 'generic',
      isPadConnected: () => this.enabled && (this.input?.isConnected() ?? false),
      autoTarget: (action) => host.autoTarget(action),
      showFocus: (cell) => (cell ? this.focus.show(cell) : this.focus.drop()),
    });
    this.input = new GamepadInput(input, this.bindings, this.focus, this.hotbar, {
      settings: () => host.settings(),
      onAction: (action) => host.act(action, () => this.openSubcommands()),
      onInputEdge: () => {
        document.body.classList.add(IN_HAND);
        // It tells of what a mouse was left lying on.
        if (!this.focus.isShown) hud.hideTooltip();
      },
      onPadChange: () => this.sync(),
    });
    document.addEventListener(
      'pointerdown',
      ({ pointerType }) => pointerType === 'touch' && document.body.classList.remove(IN_HAND),
      true,
    );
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
    this.speak();
    this.hotbar.syncPadMode();
  }

  relocalize(): void {
    this.hotbar.relocalize();
  }

  dismiss(): boolean {
    return this.hotbar.dismiss();
  }

  private sync(): void {
    if (!this.input) return;
    this.speak();
    this.hotbar.syncPadMode();
    this.hud.relocalize();
  }

  /** The player is told of his pad's buttons, and of what else he has once it is gone. */
  private speak(): void {
    const pad = this.enabled && this.input.isConnected();
    const sign = (...buttons: number[]) => buttons.map((at) => padButtonLabel(this.input.getKind(), at)).join(' + ');
    const { A, X, Y, LB } = BUTTON;
    const named = {
      confirmButton: sign(A),
      menuButton: sign(X),
      deleteButton: sign(Y),
      arrangeButtons: sign(LB, Y),
    };
    if (pad) setHandsInUse('pad', named);
    else setHandsInUse(this.hud.isMobileLayout() ? 'touch' : 'keys');
    this.hud.bindings.labelInHand = pad ? (action) => sign(...this.buttonsFor(action)) : null;
  }

  private buttonsFor(action: string): number[] {
    const wanted = SAME_ON_PAD[action] ?? action;
    const slot = slotOfAction(wanted);
    if (slot && this.hotbar.isOn) {
      const onBar = this.hud.actionBars.actions[slot - 1];
      return onBar ? this.hotbar.buttonsFor(onBar) : [];
    }
    const bound = this.bindings.entries().find((entry) => entry.action === wanted);
    return bound ? [bound.button] : [];
  }

  /** What waits for an answer; else what can be done with the target, and then every window. */
  private openSubcommands(): boolean {
    const { hud } = this;
    if (hud.isHidden) return false;
    if (this.focus.answerWaiting()) return true;
    const world = hud.world();
    const { player, entities } = world;
    const place = { x: innerWidth / 2, y: innerHeight / 3 };
    const panels = translate('hudChrome.controller.panels');
    const windows = [
      { id: 'panels', label: panels, run: () => this.focus.turnToPanels() },
      ...[...WINDOW_BUTTONS, ...hud.profile.buttons, ...panelButtons(hud.isMobileLayout())]
        .filter(([action]) => hud.answersTo(action))
        .map(([action, , , name]) => ({
          id: action,
          label: translate(hud.profile.names[action] ?? name),
          run: () => hud.toggleWindow(action),
        })),
    ];
    const target = player.targetId === null ? undefined : entities.get(player.targetId);
    if (target && target === petOfPlayer(world))
      hud.openMenu(target.name, [...petMenuItems(hud, target), ...windows], place.x, place.y);
    else if (target && target !== player)
      hud.openUnitMenu({ name: target.name, unit: target, more: windows, ...place });
    else {
      // His own, such as the way out of a party, comes last: what he wants is mostly a window.
      const own = { label: player.name, run: () => hud.openUnitMenu({ name: player.name, unit: player, ...place }) };
      hud.openMenu(translate('hudChrome.controller.windows'), [...windows, own], place.x, place.y);
    }
    return true;
  }
}

export function buildPadLayer(hud: HudController, input: InputManager, host: PadHost): PadLayer {
  const layer = new PadLayer(hud, input, host);
  hud.addPiece(layer);
  hud.padLayer = layer;
  return layer;
}
