import { soundEffects } from '../../game/audio/soundEffects';
import type { KnownAbility } from '../../game/content/abilities/ability';
import { isSportAbility } from '../../game/content/abilities/sport';
import type { Loadout } from '../../game/content/classes/talents';
import type { Id } from '../../game/content/shared/constants';
import { xpForLevel } from '../../game/content/shared/formulas';
import { storedClassOf } from '../../game/content/shared/profileClasses';
import { keyChipLabel } from '../../game/input/keyCodes';
import { escapeHtml, textHtml } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import { askBeforeRelease } from '../frames/petMenu';
import type { ActionBarServices, BarAction, HudOverlay, HudServices } from '../hud/services';
import { capturePointer } from '../hud/windowGestures';
import { byId } from '../kit/elements';
import { Countdown } from '../kit/frameText';
import { ActionBarPainter } from './actionBarPainter';
import { clockSlot, describeSlot, SlotView } from './actionBarSlotViews';
import { ActionBarState, isAssignableAction } from './actionBarState';
import { BarDragging } from './barDragging';
import { BAR_LENGTH, BarStorage, parseActionBarLayout, writeServerActionBarLayout } from './barStorage';
import './bars.css';
import { askBeforeToolUse } from '../tooltips/charmPrompt';
import { type AssignKey, BindMode } from './bindMode';
import { BuildSwitch } from './buildSwitch';
import { SlotUse } from './slotUse';
import { StanceRing } from './stanceRing';

const MANY_SPELLS = 10;
const ROW_LENGTH = 11;
const ROW_IDS = ['actionbar', 'actionbar-2', 'actionbar-3'];
/** Slot 0, the attack seat, stands at the head of the first row. */
const rowOf = (slot: number) => Math.max(0, Math.floor((slot - 1) / ROW_LENGTH));

/** The three rows of slots: builds their buttons and keeps state, views and painters in step. */
export class ActionBars implements ActionBarServices, HudOverlay {
  readonly use: SlotUse;
  readonly isAssignableAction = isAssignableAction;
  private readonly actionBarController: ActionBarState;
  private readonly storage: BarStorage;
  private readonly dragging: BarDragging;
  private readonly binding: BindMode;
  private readonly stances: StanceRing;
  private readonly slots: { view: SlotView; painter: ActionBarPainter }[] = [];
  private readonly rows = ROW_IDS.map((id) => byId(id));
  private readonly stack = byId('actionbar-stack');
  private readonly lock = byId('actionbar-lock');
  private readonly ui = byId('ui');
  private readonly globalCooldown = new Countdown();
  private syncedKnown: readonly KnownAbility[] | null = null;
  private syncedLevel = 0;
  private describedAt = -1;
  private isDragging = false;
  private actionBarLayoutRestored = false;
  private sentRevision = -1;
  private readonly ownName: string;
  private readonly buildSwitch = new BuildSwitch(
    () => this.hud.world(),
    (bar) => this.applyLoadoutBar(bar),
  );

  constructor(
    private readonly hud: HudServices,
    hoveredUnitId: () => Id | null,
  ) {
    const { settings } = hud;
    const { playerClass } = hud.world().cfg;
    this.ownName = hud.world().player.name;
    this.storage = new BarStorage(storedClassOf(hud.world().cfg), this.ownName);
    const isNewcomer = !this.maybeRestoreActionBarLayout() && hud.world().lifetimeXp === 0;
    if (isNewcomer) this.storage.forgetUntouched();
    this.actionBarController = new ActionBarState({
      playerClass,
      storage: this.storage,
      isNewcomer,
      knownAbilityIds: () => hud.world().known.map(({ def }) => def.id),
      talentSpec: () => hud.world().talentSpec,
      playerLevel: () => hud.world().player.level,
      isLevelLent: () => this.isLevelLent,
      isInSportMatch: () => hud.world().known.some(({ def }) => isSportAbility(def.id)),
      hasAuraKind: (kind) => hud.world().player.auras.some((aura) => aura.kind === kind),
      prefersFirstSeatAction: () => !this.attackOnBar,
    });
    this.use = new SlotUse({
      asksFirst: ({ type, id }) =>
        type === 'item' ? askBeforeToolUse(hud, hud.world(), id) : askBeforeRelease(hud, id),
      world: () => hud.world(),
      settings,
      actionAt: (slot) => this.actionAt(slot),
      hoveredUnitId,
      flashActionSlot: (slot) => this.slots[slot]?.painter.flash(),
      showReticle: (aim) => hud.picture.setGroundAimReticle(aim),
    });
    this.dragging = new BarDragging(
      {
        state: this.actionBarController,
        actionBarsLocked: () => settings.get('lockActionBars') || this.binding.isOn,
        isKnown: (id) => hud.world().known.some(({ def }) => def.id === id),
        attackOnBar: () => this.attackOnBar,
        setAttackOnBar: (on) => this.setAttackOnBar(on),
        onDragChange: (dragging) => {
          this.isDragging = dragging;
          hud.hideTooltip();
          this.describe();
        },
      },
      byId('game-canvas'),
    );
    this.binding = new BindMode(hud, () => this.describe());
    this.stances = new StanceRing(hud);
    for (let slot = 0; slot <= BAR_LENGTH; slot++) this.buildSlot(slot);
    this.lock.addEventListener('click', () => {
      soundEffects.click();
      settings.set('lockActionBars', !settings.get('lockActionBars'));
    });
    hud.attachTooltip(this.lock, () => escapeHtml(this.lockLabel()));
    this.refreshKeybindLabels();
  }

  get actions(): readonly (BarAction | null)[] {
    return this.actionBarController.actionState;
  }
  get seatAction(): BarAction | null {
    return this.actionBarController.attackActionState;
  }
  get attackOnBar(): boolean {
    // On the pitch nobody strikes a blow: its seat is the shot's.
    return this.actionBarController?.activeFormState !== 'sport' && this.hud.settings.get('showAttackButton');
  }
  get isLevelLent(): boolean {
    const { player, lifetimeXp, fiestaMods } = this.hud.world();
    const isRaised = fiestaMods !== null || lifetimeXp < xpForLevel(player.level);
    return player.name !== this.ownName || (this.hud.profile.levels.areLent && isRaised);
  }
  get isOnPitch(): boolean {
    return this.actionBarController.activeFormState === 'sport';
  }
  get shotCharge(): number | null {
    return this.use.shotCharge;
  }
  get hasFreeSlot(): boolean {
    return this.actions.includes(null) || (!this.attackOnBar && !this.seatAction);
  }
  get hasFormBars(): boolean {
    const { playerClass } = this.hud.world().cfg;
    return playerClass === 'druid' || playerClass === 'rogue';
  }
  setAttackOnBar(on: boolean): void {
    this.hud.settings.set('showAttackButton', on);
  }
  /** What a slot shows, for whoever shows it elsewhere: written over in place, ahead of every frame's painting. */
  viewOf(slot: number): SlotView {
    return this.slots[slot].view;
  }
  putAt(slot: number, action: BarAction | null): void {
    this.actionBarController.putAt(slot, action);
    this.describe();
  }
  takeDrops(button: HTMLElement, slotOf: () => number): void {
    this.dragging.takeDrops(button, slotOf);
  }
  hasAbility(abilityId: string): boolean {
    return this.actionBarController.hasAbility(abilityId);
  }
  addAbility(abilityId: string): boolean {
    return this.actionBarController.addAbility(abilityId);
  }
  removeAbility(abilityId: string): void {
    this.actionBarController.removeAbility(abilityId);
  }
  resetActiveBar(): void {
    this.actionBarController.resetActiveBar();
  }
  loadoutBar(): (string | null)[] {
    return this.actionBarController.loadoutBar();
  }
  applyLoadoutBar(bar: Loadout['bar']): void {
    this.actionBarController.applyLoadoutBar(bar);
    this.describe();
  }
  followLoadout(loadout: Loadout): void {
    this.buildSwitch.follow(loadout);
  }
  beginDrag(event: DragEvent, action: BarAction | 'attack'): void {
    this.dragging.begin(event, action);
  }
  beginBinding(assign: AssignKey): void {
    this.binding.begin(assign);
  }
  dismiss(): boolean {
    return this.binding.end();
  }

  everyFrame(now: number): void {
    const world = this.hud.world();
    if (world.time !== this.describedAt) this.describe();
    this.globalCooldown.update(world.player.gcdRemaining, 0, now);
    for (const { view, painter } of this.slots) {
      clockSlot(view, world.player, this.globalCooldown, now);
      painter.paintClock(view);
    }
  }

  everyTenth(): void {
    // The menu has a capture of its own.
    if (this.hud.isOpen('options')) this.binding.end();
    this.use.settleAttack();
    this.buildSwitch.settle();
    this.stances.render();
  }

  everyQuarter(): void {
    if (this.maybeRestoreActionBarLayout()) {
      this.actionBarController.reload();
      this.sync();
    }
    this.maybeSaveActionBarLayout();
  }

  /** Brings the bars in line with the abilities, the form and the settings as they stand. */
  sync(): void {
    const { known, player } = this.hud.world();
    if (this.actionBarController.resolveActiveForm() !== this.actionBarController.activeFormState) {
      this.use.cancelGroundAim();
      this.actionBarController.reload();
    }
    this.syncedKnown = known;
    this.syncedLevel = player.level;
    this.actionBarController.syncKnownAbilities();
    this.stances.rebuild();
    this.lock.setAttribute('aria-pressed', String(this.hud.settings.get('lockActionBars')));
    this.lock.setAttribute('aria-label', this.lockLabel());
    this.describedAt = -1;
  }

  /** Draws the eye to where a new ability went. */
  pointOut(abilityId: string): void {
    const slot = this.slots.findIndex((_, index) => this.actionBarController.actionAt(index)?.id === abilityId);
    const painter = this.slots[slot]?.painter;
    painter?.flash(1, 1200);
    if (!this.hud.reducedMotion()) painter?.button.animate({ translate: ['0 -160px', '0 0'], scale: [1.8, 1] }, 300);
  }

  refreshKeybindLabels(): void {
    for (const [slot, { view }] of this.slots.entries()) {
      view.keybindLabel = keyChipLabel(this.hud.bindings.codesForAction(`slot${slot}`)[0] ?? null);
    }
  }

  relocalize(): void {
    for (const { view } of this.slots) view.ariaLabel = '';
    this.binding.relocalize();
    this.sync();
  }

  private actionAt(slot: number): BarAction | 'attack' | null {
    return slot === 0 && this.attackOnBar ? 'attack' : this.actionBarController.actionAt(slot);
  }

  private lockLabel(): string {
    return translate(
      this.hud.settings.get('lockActionBars') ? 'hudChrome.actionBar.unlock' : 'hudChrome.actionBar.lock',
    );
  }

  private describe(): void {
    const world = this.hud.world();
    const changed = world.known !== this.syncedKnown || world.player.level !== this.syncedLevel;
    if (changed || this.actionBarController.resolveActiveForm() !== this.actionBarController.activeFormState)
      this.sync();
    this.describedAt = world.time;
    let usedRows = 1;
    let spells = 0;
    for (let slot = 0; slot < this.slots.length; slot++) {
      const { view, painter } = this.slots[slot];
      describeSlot(view, slot, this.actionAt(slot), world);
      view.active ||= this.use.aimingSlot === slot;
      painter.paint(view);
      this.hud.writer.toggleClass(painter.button, 'bind-selected', this.binding.selectedSlot === slot);
      if (view.kind !== 'empty') usedRows |= 1 << rowOf(slot);
      if (view.kind === 'ability') spells++;
    }
    this.hud.writer.toggleClass(this.stack, 'many-spells', spells > MANY_SPELLS);
    this.showRows(usedRows);
  }

  /** `used` has a bit for each row that holds anything. */
  private showRows(used: number): void {
    const { writer, settings } = this.hud;
    const { showSecondaryActionBar, showThirdActionBar, hideUnusedActionSlots } = settings.values;
    const { isOn: binding } = this.binding;
    const hidesUnused = hideUnusedActionSlots && !this.isDragging && !binding;
    const wanted = 1 | (showSecondaryActionBar || binding ? 2 : 0) | (showThirdActionBar || binding ? 4 : 0);
    const shown = hidesUnused ? wanted & used : wanted;
    let count = 0;
    for (let row = 0; row < this.rows.length; row++) {
      const visible = (shown >> row) & 1;
      count += visible;
      writer.setDisplay(this.rows[row], visible ? 'flex' : 'none');
      writer.toggleClass(this.rows[row], 'hide-unused', row > 0 && hidesUnused);
    }
    writer.toggleClass(this.stack, 'binding', binding);
    writer.setAttr(this.ui, 'data-bar-rows', String(count));
  }

  private buildSlot(slot: number): void {
    const { hud, use } = this;
    const view = new SlotView();
    const painter = new ActionBarPainter(hud.writer, this.rows[rowOf(slot)]);
    const { button } = painter;
    this.slots.push({ view, painter });
    button.dataset.hotbarSlot = String(slot);
    hud.attachTooltip(button, () => (this.binding.isOn ? '' : this.tooltipHtml(view)));
    this.dragging.wire(button, slot);

    // Held, an empowered ability charges; the click that ends the hold must not cast it once more.
    let held = false;
    button.addEventListener('pointerdown', (event) => {
      // With Shift the press is left to dragging, which a hold would swallow.
      const mayHold = event.button === 0 && !event.shiftKey && !this.binding.isOn;
      held = mayHold && use.isCharged(slot);
      if (!held) return;
      event.preventDefault();
      capturePointer(button, event.pointerId);
      use.pressSlot(slot);
    });
    for (const type of ['pointerup', 'pointercancel'])
      button.addEventListener(type, () => held && use.releaseSlot(slot));
    button.addEventListener('click', (event) => {
      if (hud.consumePeek()) hud.hideTooltip();
      else if (this.binding.isOn) this.binding.select(slot);
      else if (!held || event.detail === 0) use.castSlot(slot);
    });
    button.addEventListener('contextmenu', (event) => event.preventDefault());
  }

  private tooltipHtml({ kind, ability, iconKey }: SlotView): string {
    if (ability) return this.hud.abilityTooltip(ability);
    if (kind === 'item') return this.hud.itemTooltip(iconKey);
    if (kind !== 'attack') return '';
    const title = textHtml('abilityUi.actionBar.attackName');
    return `<div class="tt-title">${title}</div><div class="tt-desc">${textHtml('abilityUi.actionBar.attackTooltip')}</div>`;
  }

  /**
   * Once a session: the server's bars win if it has any. They are asked for before anything new is put on a bar, or that
   * would be lost again. An offline world never answers.
   */
  private maybeRestoreActionBarLayout(): boolean {
    const answer = this.actionBarLayoutRestored ? undefined : this.hud.world().takeActionBarLayoutRestore();
    if (answer === undefined) return false;
    this.actionBarLayoutRestored = true;
    const layout = parseActionBarLayout(answer);
    if (layout) writeServerActionBarLayout(this.storage, layout);
    return layout !== null;
  }

  /** From then on the server is given ours, and every change of them. */
  private maybeSaveActionBarLayout(): void {
    const { revision } = this.storage;
    if (!this.actionBarLayoutRestored || this.hud.world().known.length === 0 || this.sentRevision === revision) return;
    this.sentRevision = revision;
    this.hud.world().saveActionBarLayout(this.storage.readLayout());
  }
}
