import type { KnownAbility } from '../../game/content/abilities/ability';
import { itemDefs } from '../../game/content/items/itemDefs';
import type { Point } from '../../game/content/shared/geometry';
import { own } from '../../game/content/shared/records';
import type { KeyBindings } from '../../game/input/keyBindings';
import { LANGUAGE_CHANGE_EVENT } from '../../game/language/page';
import { translate } from '../../game/language/translate';
import type { HudPerfStats } from '../../game/perf/perfMonitor';
import { SETTINGS_CHANGE_EVENT, type SettingsStore } from '../../game/settings/settings';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { WorldEvent } from '../../game/sim/world/worldEvent';
import { ActionBars } from '../bars/actionBars';
import { BAR_LENGTH } from '../bars/barStorage';
import { ChatBox } from '../chat/chatBox';
import { petOfPlayer } from '../frames/petMenu';
import { PortraitCache } from '../frames/portraitCache';
import { UnitFrames } from '../frames/unitFrames';
import type { PadLayer } from '../gamepad/padLayer';
import { createDomWriter } from '../kit/createDomWriter';
import { byId } from '../kit/elements';
import { ModalFocusStack } from '../kit/focus';
import { isPressing, watchPresses } from '../kit/repaint';
import { applyUiIcons } from '../kit/uiIcons';
import { EncounterTally } from '../meters/encounterTally';
import type { StoreHud } from '../store/storeHud';
import { abilityTooltip } from '../tooltips/ability';
import { gatherNodeTooltip } from '../tooltips/gatherNode';
import { itemTooltip } from '../tooltips/item';
import { applyHudSettings } from './applyHudSettings';
import { EventFeed } from './events/eventFeed';
import { Banners } from './overlays/banners';
import { waysBackText } from './overlays/deathPanel';
import { ErrorLine } from './overlays/errorLine';
import { createOverlays, type HudOverlays } from './overlays/overlays';
import { Panels } from './panels';
import { Dialogs } from './popups/dialogs';
import { Tooltip } from './popups/hover';
import './hud.css';
import { ContextMenu } from './popups/menus';
import { placeAt } from './popups/placement';
import { hoverSignature, mobTooltipHtml, playerTooltipHtml } from './popups/unitTooltips';
import { classicHud, type KeptWindows, type ProfileHud } from './profileHud';
import type {
  BarAction,
  HudOverlay,
  HudPicture,
  HudServices,
  InputDialogOptions,
  MenuItem,
  MenuTitle,
  OptionsHooks,
  PortraitFramingName,
  PortraitSubject,
  PromptOptions,
  UnitMenuRequest,
} from './services';
import { WindowManager } from './windowManager';
import { WindowRack, type WindowRow } from './windowRack';
import { type EarlyWindows, type NamedWindow, type WindowName, windowRows } from './windows';

function rowsOf({ windows, standIns }: ProfileHud): typeof windowRows {
  const rows: Record<string, WindowRow> = { ...windowRows, ...windows };
  for (const [name, load] of Object.entries(standIns)) rows[name] = { ...rows[name], load };
  return rows as typeof windowRows;
}

/** Everything over the picture. It builds the parts and hands each call on; the work is in their files. */
export class HudController implements HudServices {
  optionsHooks: OptionsHooks | null = null;
  store: StoreHud | null = null;
  private readonly writes = { done: 0, spared: 0 };
  readonly writer = createDomWriter(
    () => this.writes.done++,
    () => this.writes.spared++,
  );
  readonly focus = new ModalFocusStack();
  readonly chat: ChatBox;
  readonly actionBars: ActionBars;
  readonly overlays: HudOverlays;
  readonly encounters: EncounterTally;
  private readonly tooltip = new Tooltip(
    () => this.uiScale(),
    () => this.isMobileLayout(),
  );
  private readonly menu = new ContextMenu(() => this.uiScale());
  private readonly dialogs = new Dialogs(this.focus, (text) => this.errorLine.showProgress(text));
  private readonly banners = new Banners(() => this.reducedMotion());
  private readonly errorLine = new ErrorLine(
    (text) => this.log(text, 'var(--chat-error)'),
    (text) => this.chat.log.chatAnnouncer.push(text, performance.now()),
  );
  private readonly feed: EventFeed;
  private readonly windowManager: WindowManager;
  readonly portraits: PortraitCache;
  private readonly frames: UnitFrames;
  private readonly rack: WindowRack<typeof windowRows>;
  /** Null in the classic game. */
  private readonly keptWindows: KeptWindows | null;
  private readonly panels = new Panels(this, (panel) => this.pieces.push(panel));
  private readonly pieces: HudOverlay[];
  private readonly due = { tenth: 0, quarter: 0, second: 0 };
  private windowsAreStale = false;
  private scale = 1;
  /** Null until a pad has been seen. */
  padLayer: PadLayer | null = null;

  constructor(
    private readonly sim: GameWorld,
    readonly picture: HudPicture,
    readonly settings: SettingsStore,
    readonly bindings: KeyBindings,
    readonly profile: ProfileHud = classicHud,
  ) {
    const rows = rowsOf(profile);
    this.rack = new WindowRack(rows, {
      hud: this,
      parent: byId('ui'),
      onLoadFailure: (error) => {
        console.warn('A window could not be loaded', error);
        this.showError(translate('hud.errors.windowNotLoaded'));
      },
    });
    this.keptWindows = profile.keptWindows(this);
    applyUiIcons(byId('ui'));
    this.scale = applyHudSettings(settings.values);
    this.portraits = new PortraitCache(picture);
    this.encounters = new EncounterTally(sim);
    this.windowManager = new WindowManager(Object.values(rows), {
      uiScale: () => this.uiScale(),
      isMobileLayout: () => this.isMobileLayout(),
      hideTooltip: () => this.hideTooltip(),
      closeByOwner: (root, forAnother) => this.closeByOwner(root, forAnother),
    });
    this.chat = new ChatBox(this, this.menu);
    this.frames = new UnitFrames(this);
    this.actionBars = new ActionBars(this, () => this.frames.hoveredId ?? this.overlays.groups.hoveredId);
    this.overlays = createOverlays(this);
    this.feed = new EventFeed(this, {
      chatLog: this.chat.log,
      banners: this.banners,
      errorLine: this.errorLine,
      bars: this.actionBars,
      castBar: this.frames.castBar,
    });
    this.pieces = [this.frames, this.actionBars, this.chat, ...Object.values(this.overlays), this.feed];
    if (this.keptWindows) this.pieces.push(this.keptWindows);
    this.pieces.push(...profile.pieces(this));
    this.layOut();
    watchPresses();
    for (const type of ['resize', SETTINGS_CHANGE_EVENT]) addEventListener(type, () => this.layOut());
    addEventListener(LANGUAGE_CHANGE_EVENT, () => this.relocalize());
    byId('ui').addEventListener('contextmenu', (event) => {
      if (!(event.target as Element).closest('input, textarea')) event.preventDefault();
    });
  }

  // The frame

  /** After the picture. Nothing in here reads the page's layout. */
  updateHud(now: number, dt: number): void {
    const { due, pieces } = this;
    for (const piece of pieces) piece.everyFrame?.(now, dt);
    for (const window of this.rack.built) window.everyFrame?.(now);
    if (now >= due.tenth) {
      due.tenth = now + 100;
      for (const piece of pieces) piece.everyTenth?.(now);
    }
    if (now >= due.quarter) {
      due.quarter = now + 250;
      this.windowsAreStale = true;
      this.encounters.update(now);
      for (const piece of pieces) piece.everyQuarter?.(now);
      this.tooltip.refreshSoon();
    }
    if (now >= due.second) {
      due.second = now + 1000;
      for (const piece of pieces) piece.everySecond?.(now);
    }
    if (!this.windowsAreStale || isPressing()) return;
    this.windowsAreStale = false;
    for (const window of this.rack.built) if (window.isOpen) window.refreshIfChanged?.();
  }

  handleEvents(batch: readonly WorldEvent[]): void {
    if (batch.length === 0) return;
    const now = performance.now();
    this.feed.tell(batch, (event) => {
      this.encounters.onEvent(event, now);
      this.rack.handEvent(event);
      for (const piece of this.pieces) piece.onEvent?.(event);
    });
    this.windowsAreStale = true;
  }

  /** Behind the loading screen, and before the first frame. */
  loadEarlyWindows(): Promise<void> {
    return this.rack.loadEarly();
  }

  /** Behind the loading screen. A window's first painting compiles its code, matches its styles and shapes its letters. */
  rehearseWindows(): void {
    for (const window of [this.windows.bags, this.windows.char]) {
      // Not by its `display`: it would take itself for open, and what it shows for seen.
      window.root.classList.add('open');
      window.render();
      window.root.getBoundingClientRect();
      window.root.classList.remove('open');
    }
  }

  // Keys and pointer

  toggleWindow(action: string): boolean {
    if (!this.answersTo(action)) return false;
    if (this.keptWindows?.answersTo(action)) this.keptWindows.toggle(action);
    else if (this.rack.has(action)) this.rack.toggle(action);
    else if (this.panels.has(action)) this.panels.toggle(action);
    else if (action === 'emoteWheel') this.overlays.emoteWheel.toggle();
    return true;
  }

  answersTo(action: string): boolean {
    if (this.profile.without.includes(action)) return false;
    const isKept = this.keptWindows?.answersTo(action) === true;
    return isKept || this.rack.has(action) || this.panels.has(action) || action === 'emoteWheel';
  }

  isOpen(action: string): boolean {
    if (this.keptWindows?.answersTo(action)) return this.keptWindows.isOpen(action);
    if (this.rack.has(action)) return this.rack.loaded[action]?.isOpen === true;
    return action === 'emoteWheel' ? this.overlays.emoteWheel.isOpen : this.panels.isOpen(action);
  }

  /** Escape: closes the one thing in front, and answers whether there was any. */
  closeAll(): boolean {
    if (this.menu.close() || this.rack.dismissWanted()) return true;
    if (this.chat.isInputOpen && !this.dialogs.isOpen) {
      this.chat.closeInput();
      return true;
    }
    if (!this.dialogs.isOpen && this.pieces.some((piece) => piece.dismiss?.())) return true;
    // A delve's chest and rite go before whatever was opened over them.
    const { delveLoot, playerCard, delveRite } = this.rack.loaded;
    const first = [delveLoot, playerCard, delveRite].find((window) => window?.isOpen);
    const front = first?.root ?? this.windowManager.foremost();
    if (this.dialogs.isOpen) this.dialogs.cancel();
    else if (front) this.windowManager.close(front);
    else return false;
    return true;
  }

  isModalOpen(): boolean {
    return this.dialogs.isOpen || this.rack.isModalOpen;
  }
  castSlot(slot: number): void {
    this.actionBars.use.castSlot(slot);
  }
  castCrossHotbarAction(action: BarAction): void {
    this.actionBars.use.castAction(action, BAR_LENGTH);
  }
  pressSlot(slot: number): void {
    this.actionBars.use.pressSlot(slot);
  }
  releaseSlot(slot: number): void {
    this.actionBars.use.releaseSlot(slot);
  }
  activateFixedAttackSlot(): void {
    this.actionBars.use.activateFixedAttackSlot();
  }
  isGroundAimActive(): boolean {
    return this.actionBars.use.aimingSlot !== null;
  }
  updateGroundAimPoint(point: Point | null): void {
    this.actionBars.use.updateGroundAimPoint(point);
  }
  commitGroundAimAt(point?: Point | null): boolean {
    return this.actionBars.use.commitGroundAimAt(point);
  }
  cancelGroundAim(): boolean {
    return this.actionBars.use.cancelGroundAim();
  }
  showMobHoverTooltip(mob: Entity): void {
    this.tooltip.showInCorner(hoverSignature(mob, this.sim), () => mobTooltipHtml(mob, this.sim));
  }
  showPlayerHoverTooltip(player: Entity): void {
    this.tooltip.showInCorner(hoverSignature(player, this.sim), () => playerTooltipHtml(player));
  }
  showNodeHoverTooltip(node: { id: string }, x: number, y: number): void {
    this.tooltip.showAtPointer(gatherNodeTooltip(this.sim, node), x, y);
  }
  clearHoverTooltip(): void {
    this.tooltip.clearWorldHover();
  }
  closeContextMenu(): void {
    this.menu.close();
  }
  targetOwnPet(): void {
    const pet = petOfPlayer(this.sim);
    if (pet) this.sim.targetEntity(pet.id);
  }
  requestSpiritHealerResurrect(): void {
    this.confirmDialog(
      translate('hudChrome.death.healerTitle'),
      waysBackText(this.sim.player),
      translate('hudChrome.death.healerAccept'),
      translate('hud.chat.context.cancel'),
      () => this.sim.resurrectAtHealer(),
    );
  }

  /** For a part of the HUD that is fetched when it is first needed. */
  addPiece(piece: HudOverlay): void {
    this.pieces.push(piece);
    this.layOut();
  }
  /** Where quest progress and the like are told, when not in the middle of the picture. */
  showProgressIn(feed: ((text: string) => void) | null): void {
    this.errorLine.progressFeed = feed;
  }

  /** For a look at nothing but the world. */
  cycleVisibility(): void {
    byId('ui').classList.toggle('put-away');
  }
  get isHidden(): boolean {
    return byId('ui').classList.contains('put-away');
  }

  perfStats(): HudPerfStats {
    const { done, spared } = this.writes;
    return { hotDomWrites: done, hotDomSkips: spared, hotDomSkipRate: spared / Math.max(1, done + spared) };
  }

  // What windows ask

  world(): GameWorld {
    return this.sim;
  }
  get windows(): EarlyWindows {
    return this.rack.loaded as EarlyWindows;
  }
  window<Name extends WindowName>(name: Name): Promise<NamedWindow<Name>> {
    return this.rack.get(name);
  }
  withWindow<Name extends WindowName>(name: Name, act: (window: NamedWindow<Name>) => void): void {
    this.rack.use(name, act);
  }
  loadedWindow<Name extends WindowName>(name: Name): NamedWindow<Name> | undefined {
    return this.rack.loaded[name];
  }
  uiScale(): number {
    return this.scale;
  }
  isMobileLayout(): boolean {
    return document.body.classList.contains('mobile-touch');
  }
  reducedMotion(): boolean {
    return document.documentElement.style.getPropertyValue('--motion') === '0';
  }
  closeOtherWindows(...keep: HTMLElement[]): void {
    this.windowManager.closeOthers(keep);
  }
  /** From the back to the front. */
  openWindows(): HTMLElement[] {
    return this.windowManager.visible();
  }
  closeManagedWindow(element: HTMLElement): void {
    this.windowManager.close(element);
  }
  bringWindowToFront(element: HTMLElement): void {
    this.windowManager.bringToFront(element);
  }
  placePopup(element: HTMLElement, x: number, y: number): void {
    placeAt(element, x, y, this.scale);
  }
  closeTransient(): void {
    this.menu.close();
    this.tooltip.hide();
  }
  attachTooltip(element: HTMLElement, html: () => string): void {
    this.tooltip.attach(element, html);
  }
  paintTooltipAt(html: string, x: number, y: number): void {
    this.tooltip.paintAt(html, x, y);
  }
  hideTooltip(): void {
    this.tooltip.hide();
  }
  consumePeek(): boolean {
    return this.tooltip.consumePeek();
  }
  abilityTooltip(ability: KnownAbility): string {
    return this.profile.abilityTooltip(ability, this.sim) ?? abilityTooltip(ability, this.sim);
  }
  itemTooltip(itemId: string): string {
    const item = own(itemDefs, itemId);
    return item ? itemTooltip(this.sim, item) : '';
  }
  confirmDialog(
    title: string,
    body: string,
    ok: string,
    cancel: string,
    onOk: () => void,
    onCancel?: () => void,
  ): void {
    this.closeTransient();
    this.dialogs.confirm(title, body, ok, cancel, onOk, onCancel);
  }
  inputDialog(options: InputDialogOptions): void {
    this.closeTransient();
    this.dialogs.input(options);
  }
  showPrompt(
    html: string,
    accept: string,
    onAccept: () => void,
    onDecline: () => void,
    options?: PromptOptions,
  ): HTMLElement {
    return this.dialogs.prompt(html, accept, onAccept, onDecline, options);
  }
  openMenu(title: string | MenuTitle, items: readonly MenuItem[], x: number, y: number, opener?: HTMLElement): void {
    this.tooltip.hide();
    this.menu.open(title, items, x, y, opener);
  }
  openUnitMenu(request: UnitMenuRequest): void {
    import('../groups/unitMenus').then(
      ({ openUnitMenu }) => openUnitMenu(this, request),
      () => this.showError(translate('hud.errors.windowNotLoaded')),
    );
  }
  showError(text: string): void {
    this.errorLine.showLocalizedError(text);
  }
  showProgress(text: string): void {
    this.errorLine.showProgress(text);
  }
  showBanner(text: string, subtext?: readonly string[], decorativeIconUrl?: string): void {
    this.banners.show(text, { subtext, decorativeIconUrl });
  }
  log(text: string, color = 'var(--chat-system)', options?: { plain?: boolean }): void {
    this.chat.log.appendLog(text, color, options?.plain);
  }
  portraitUrl(subject: PortraitSubject, onReady?: () => void, framing?: PortraitFramingName): string | null {
    return this.portraits.urlOf(subject, onReady, framing);
  }
  refreshKeybindLabels(): void {
    this.actionBars.refreshKeybindLabels();
    this.overlays.sideBar.relocalize();
  }
  resetUnitFrames(): void {
    this.frames.reset();
    this.overlays.classHud.resetPositions();
    this.panels.resetFrames();
    this.overlays.groups.resetPositions();
  }

  private closeByOwner(root: HTMLElement, forAnother: boolean): boolean {
    if (root.id === 'confirm-dialog') {
      this.dialogs.cancel(false);
      return true;
    }
    if (this.keptWindows?.closeByRootId(root.id)) return true;
    const owner = this.rack.built.find((window) => window.root === root);
    if (forAnother && owner?.stepAside) owner.stepAside();
    else owner?.close();
    return owner !== undefined;
  }

  /** After the screen, a setting or the player's hands changed. */
  layOut(): void {
    this.scale = applyHudSettings(this.settings.values);
    for (const piece of this.pieces) piece.layOut?.();
    this.actionBars.sync();
    this.windowManager.keepOnScreen();
  }

  relocalize(): void {
    for (const piece of [...this.pieces, ...this.rack.built]) piece.relocalize?.();
  }
}
