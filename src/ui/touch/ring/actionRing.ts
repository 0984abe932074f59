import '../../../game/language/en/touchControls';
import { soundEffects } from '../../../game/audio/soundEffects';
import { haptics } from '../../../game/input/touch/haptics';
import { bindPress, bindTouchTap } from '../../../game/input/touch/tapBinders';
import { translate } from '../../../game/language/translate';
import { isFoe } from '../../../game/sim/pvp/opponents';
import { ActionBarPainter } from '../../bars/actionBarPainter';
import { RING_PAGES, ringSlot } from '../../bars/ringSlots';
import type { HudController } from '../../hud/hudController';
import type { BarAction } from '../../hud/services';
import { byId, within } from '../../kit/elements';
import { DIRECTIONS, type Direction } from './gestureGeometry';
import { RadialPetalsPainter } from './radialPainter';
import { RingGesture } from './ringGesture';

interface RingDeps {
  hud: HudController;
  /** Turns on the nearest enemy. */
  attackNearest(): void;
  autoTarget(action: BarAction): void;
}

/** The action bars for a thumb: the attack button, and four that reach all other slots by direction and page. */
export class MobileActionRing {
  readonly gesture: RingGesture;
  private page = 0;
  private paintedAt = -1;
  private readonly attack;
  private readonly buttons;
  private readonly petals;
  private readonly radial;
  private readonly pageToggle = byId('mobile-action-page-toggle');
  private readonly pageIndicator = within(this.pageToggle, '.mobile-action-page-indicator');
  /** The button whose empowered ability a finger is charging. */
  private charging: { pointerId: number; slot: number } | null = null;

  constructor(private readonly deps: RingDeps) {
    const { hud } = deps;
    const ring = byId('mobile-action-ring');
    const painterOf = (button: HTMLElement) => new ActionBarPainter(hud.writer, ring, button);
    this.attack = painterOf(byId('mobile-action-attack'));
    this.buttons = [...ring.querySelectorAll<HTMLElement>('.mobile-action-slot')].map(painterOf);
    this.radial = new RadialPetalsPainter(hud.writer, 'mobile-action-radial', 'mobile-action-radial-cancel');
    this.petals = this.radial.petals.map(({ element }) => painterOf(element));
    const elements = this.buttons.map(({ button }) => button);

    // Before the gesture, which then finds the press taken.
    for (const [index, button] of elements.entries())
      this.bindEmpoweredActionHold(button, () => this.sourceSlot(index));
    this.gesture = new RingGesture({
      buttons: elements,
      tapMenus: () => hud.settings.get('touchTapMenus'),
      metricsHost: this.radial.overlay,
      hasSlot: (button, direction) => this.hasSourceSlot(this.sourceSlot(button, direction)),
      cast: (button, direction) => this.cast(this.sourceSlot(button, direction), button),
      pressClaimed: (button) => this.isCharged(this.sourceSlot(button)),
      onCancel: () => hud.hideTooltip(),
      repaint: () => this.paintPetals(),
    });
    this.gesture.attachPetals(this.radial.petals, this.radial.cancel);
    this.bindAttack();
    bindTouchTap(this.pageToggle, () => this.cyclePage());
    for (const [index, button] of elements.entries()) {
      hud.actionBars.takeDrops(button, () => this.sourceSlot(index) ?? -1);
    }
    hud.actionBars.takeDrops(this.attack.button, () => 0);
    this.relocalize();
  }

  everyFrame(): void {
    const { hud } = this.deps;
    const { time } = hud.world();
    const changed = time !== this.paintedAt;
    this.paintedAt = time;
    this.show(this.attack, 0, changed);
    for (const [index, painter] of this.buttons.entries()) this.show(painter, this.sourceSlot(index), changed);
    if (this.gesture.isOpen) this.showPetals(changed);
  }

  /** A dot on the rim wherever a slide leads to something. */
  everyQuarter(): void {
    for (const [index, { button }] of this.buttons.entries()) {
      for (const direction of DIRECTIONS.slice(1)) {
        const leads = this.hasSourceSlot(this.sourceSlot(index, direction));
        this.deps.hud.writer.setStyleProp(button, `--slide-${direction}`, leads ? '8px' : '0');
      }
    }
  }

  relocalize(): void {
    this.paintedAt = -1;
    this.pageToggle.setAttribute('aria-label', translate('hudChrome.mobile.switchPage'));
    this.pageIndicator.textContent = translate('hudChrome.mobile.actionPage', { page: this.page + 1 });
  }

  letGo(): void {
    this.gesture.cancelDrag();
    this.endCharge();
  }

  /** The bar's slot that a button stands for on this page. */
  private sourceSlot(button: number, direction: Direction = 'center'): number | null {
    return ringSlot(this.page, button, DIRECTIONS.indexOf(direction));
  }

  private hasSourceSlot(slot: number | null): boolean {
    return slot !== null && this.deps.hud.actionBars.viewOf(slot).kind !== 'empty';
  }

  private isCharged(slot: number | null): boolean {
    return slot !== null && this.deps.hud.actionBars.use.isCharged(slot);
  }

  private show(painter: ActionBarPainter, slot: number | null, changed: boolean): void {
    const { writer, actionBars } = this.deps.hud;
    writer.setDisplay(painter.button, slot === null ? 'none' : '');
    if (slot === null) return;
    const view = actionBars.viewOf(slot);
    if (changed) painter.paint(view);
    painter.paintClock(view);
  }

  private showPetals(changed: boolean): void {
    for (const [index, { direction }] of this.radial.petals.entries()) {
      this.show(this.petals[index], this.sourceSlot(this.gesture.openButton, direction), changed);
    }
  }

  private paintPetals(): void {
    const { placement, liveDirection, cancelIsLive } = this.gesture;
    if (placement) this.showPetals(true);
    this.radial.paint(placement, liveDirection, cancelIsLive);
  }

  private cast(slot: number | null, button: number): void {
    if (slot === null) return;
    haptics.pulse(10);
    soundEffects.click();
    const { hud, autoTarget } = this.deps;
    const action = hud.actionBars.actions[slot - 1];
    if (action) autoTarget(action);
    hud.castSlot(slot);
    this.buttons[button].flash();
  }

  /** Without a living enemy as his target the player means the nearest. */
  private bindAttack(): void {
    const { hud, attackNearest, autoTarget } = this.deps;
    const { button } = this.attack;
    this.bindEmpoweredActionHold(button, () => 0);
    const act = (): void => {
      if (this.isCharged(0)) return; // the hold has seen to it
      haptics.pulse(10);
      const world = hud.world();
      const { player, entities } = world;
      const target = entities.get(player.targetId ?? -1);
      const hasLiveHostileTarget = target !== undefined && !target.dead && isFoe(world, target);
      const { attackOnBar, seatAction } = hud.actionBars;
      if (!attackOnBar && seatAction) autoTarget(seatAction);
      else if (attackOnBar && !hasLiveHostileTarget && !player.autoAttack) attackNearest();
      hud.castSlot(0);
      this.attack.flash();
    };
    bindPress(button, act);
  }

  /** Held, the ability charges; the lift casts it. */
  private bindEmpoweredActionHold(button: HTMLElement, slotOf: () => number | null): void {
    button.addEventListener('pointerdown', (event) => {
      const slot = slotOf();
      if (event.button !== 0 || this.charging || slot === null || !this.isCharged(slot)) return;
      event.preventDefault();
      this.charging = { pointerId: event.pointerId, slot };
      haptics.pulse(10);
      this.deps.hud.pressSlot(slot);
    });
    for (const type of ['pointerup', 'pointercancel'] as const) {
      button.addEventListener(type, ({ pointerId }) => pointerId === this.charging?.pointerId && this.endCharge());
    }
  }

  private endCharge(): void {
    if (!this.charging) return;
    this.deps.hud.releaseSlot(this.charging.slot);
    this.charging = null;
  }

  private cyclePage(): void {
    soundEffects.click();
    this.gesture.cancelDrag();
    this.page = (this.page + 1) % RING_PAGES;
    this.pageToggle.blur();
    this.relocalize();
  }
}
