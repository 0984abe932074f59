/*
 * Draws the window for mounts or spirits and turns clicks on its `data-do` elements into calls on
 * the world or the sanctuary. Each drawing works out a fresh view from the player's state, writes
 * it as HTML and then puts the creature's model back on the stage. The tab and the selected id are
 * the state kept here between drawings. Clicks, tab changes and finished rituals ask for a redraw
 * through `relocalize`, while `refreshIfChanged` draws only when its signature differs. Two small
 * subclasses bind the window to its kind.
 */
import { soundEffects } from '../../../game/audio/soundEffects';
import { textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { HudServices } from '../../hud/services';
import { delegate, focusByKey, keyboardFocusIn, repaint, wireGridKeys } from '../../kit/repaint';
import { tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { FollowingWindow } from '../../windows/followingWindow';
import { titleBarHtml } from '../../windows/goodsWindow';
import { mountSanctuary, type Sanctuary, spiritSanctuary, whole } from './sanctuary';
import { pageHtml, SANCTUARY_TABS, type SanctuaryTab, stageHtml } from './sanctuaryMarkup';
import type { SanctuaryEntry, SanctuaryView } from './sanctuaryView';
import './sanctuaries.css';

/** Mounts or spirits: one of them on a stage, and beside it all of them, the rituals and what waits to be taken. */
class SanctuaryWindow<Entry extends SanctuaryEntry> extends FollowingWindow {
  protected override readonly display = 'flex';
  protected readonly titleId: string;
  private tab: SanctuaryTab = 'collection';
  /**
   * What was asked for until the next `render`, which replaces it with what the view really
   * selected.
   */
  private selectedId: string | undefined;
  /**
   * Keyed by the `data-do` of the clicked element. The second argument is its `data-id`, always a
   * string and empty if there is none.
   */
  private readonly acts: Record<string, (world: GameWorld, id: string) => unknown>;

  constructor(
    hud: HudServices,
    root: HTMLElement,
    private readonly sanctuary: Sanctuary<Entry>,
  ) {
    super(hud, root);
    // The kind is part of this id, as it is of the panel and tab ids, so the mount and spirit
    // windows can share one document.
    this.titleId = `kal7-${sanctuary.kind}-title`;
    root.classList.add('sanctuary');
    this.acts = {
      select: (_, id) => {
        this.selectedId = id;
      },
      summon: (world, id) => {
        // The id carries two values: `mount-ticket-twilight:10` redeems that ticket with a count
        // of 10.
        const [ticketId, count] = id.split(':');
        world.kal7RedeemTicket(ticketId, Number(count));
      },
      equip: (world, id) => sanctuary.equip(world, id),
      unequip: (world) => sanctuary.equip(world, null),
      confirm: (world, id) => sanctuary.confirm(world, id),
      'confirm-all': (world) => sanctuary.confirmAll(world),
      combine: (world, grade) => sanctuary.combine(world, Number(grade)),
      'combine-all': (world, grade) => sanctuary.combine(world, Number(grade), true),
    };
    wireGridKeys(root);
    // Wired once to the root, whose contents each repaint rewrites. The tab strip is different and
    // is wired again after every repaint.
    delegate(root, 'click', '[data-do]', ({ dataset }) => {
      // When a peek is consumed the click ends here, with no act, sound or redraw.
      if (hud.consumePeek()) return;
      // A name that isn't in `acts` does nothing, but the sound and the redraw still follow.
      // `select` merely sets a field, so it needs that redraw to be seen.
      this.acts[dataset.do ?? '']?.(hud.world(), dataset.id ?? '');
      soundEffects.click();
      this.relocalize();
    });
  }

  /**
   * Without an argument the last used tab comes back. A window that is already open is redrawn on
   * the new tab instead of being opened again.
   */
  override open(tab: SanctuaryTab = this.tab): void {
    this.tab = tab;
    if (this.isOpen) this.relocalize();
    else super.open();
    soundEffects.click();
  }

  protected override firstControl(): HTMLElement | null {
    return this.root.querySelector('[role="tab"][aria-selected="true"]');
  }

  /** After a ritual: what came of it steps onto the stage. */
  refreshIfOpen(id?: string): void {
    if (!this.isOpen) return;
    // Without an id the present selection stays.
    this.selectedId = id ?? this.selectedId;
    this.relocalize();
  }

  refreshIfChanged(): void {
    if (!this.isOpen) return;
    const state = this.hud.world().kal7PlayerState();
    // The translated title is included so that a change of language also counts as a change. Of
    // the state, only what `shown` returns is compared.
    const sig = JSON.stringify([translate(this.sanctuary.texts.title), state && this.sanctuary.shown(state)]);
    if (sig === this.lastSig) return;
    this.lastSig = sig;
    this.render();
  }

  /** After another has borrowed the one preview. */
  restorePreview(): void {
    const area = this.root.querySelector<HTMLElement>('.sanctuary-model');
    const visual = this.selectedId === undefined ? undefined : this.sanctuary.visual(this.selectedId);
    // The card of a result keeps it until that is put away.
    const isLent = document.querySelector('.kal7-result-model') !== null;
    if (!this.isOpen || !area || !visual || isLent) return;
    this.hud.windows.char.preview.mountCreature(area, visual.visualKey, visual.portraitMobId);
  }

  /**
   * On the confirmations tab the stage should hold something that waits. With A and B waiting, a
   * selected B stays, but a selected C is replaced by A, and the view is worked out again so that
   * all of it agrees with the new selection.
   */
  private view(): SanctuaryView<Entry> | null {
    const state = this.hud.world().kal7PlayerState();
    if (!state) return null;
    const view = this.sanctuary.view(state, this.selectedId);
    const [first] = view.confirmations;
    const isWaiting = view.confirmations.some(({ id }) => id === view.selected?.id);
    return this.tab === 'confirmations' && first && !isWaiting ? this.sanctuary.view(state, first.id) : view;
  }

  private render(): void {
    const { root, tab } = this;
    const view = this.view();
    // Written back before the repaint because `restorePreview` looks up the model by this id at
    // the end.
    this.selectedId = view?.selected?.id;
    // Has to be asked before the repaint, which may remove the focused element.
    const hadFocus = keyboardFocusIn(root) !== null;
    this.hud.hideTooltip();
    repaint(root, this.html(view), () =>
      wireTabStrip(root, 'sanctuary-tab', (id, byKeyboard) => {
        // The strip hands back a plain string. The search turns it into a known tab, and an
        // unknown id keeps the one that was drawn.
        this.tab = SANCTUARY_TABS.find((known) => known === id) ?? tab;
        soundEffects.click();
        this.relocalize();
        if (byKeyboard) focusByKey(root, `tab:${this.tab}`);
      }),
    );
    // A button that has nothing left to do can't keep it.
    if (hadFocus && !root.contains(document.activeElement)) focusByKey(root, `tab:${tab}`, 'close');
    this.restorePreview();
  }

  private html(view: SanctuaryView<Entry> | null): string {
    const { sanctuary, tab } = this;
    const { kind, texts } = sanctuary;
    const title = `<span id="${this.titleId}">${textHtml(texts.title)}</span>`;
    const titleBar = titleBarHtml(title, translate('itemUi.bags.close'));
    // Without a player state there are no tabs or panel, just the title bar and a waiting message.
    if (!view) return `${titleBar}<p class="sanctuary-empty">${textHtml('hudChrome.kal7.awaitingState')}</p>`;
    const count = whole(view.confirmations.length);
    // Used by both the tab strip and the section below, so that the tabs point at the panel they
    // control.
    const panelId = `kal7-${kind}-panel`;
    const tabs = tabStripHtml({
      ariaLabel: translate(texts.title),
      stripClass: 'tab-strip sanctuary-tabs',
      tabClass: 'sanctuary-tab',
      selectedClass: 'sel',
      panelId,
      selected: tab,
      tabs: SANCTUARY_TABS.map((id) => ({
        id,
        buttonId: `kal7-${kind}-tab-${id}`,
        label: translate(`hudChrome.kal7.spiritCodex.${id}`, { count }),
      })),
    });
    // Only mounts have a shortcut to show; spirits pass an empty string.
    const ridingKey = kind === 'mount' ? this.hud.bindings.shortcutLabel('mount') : '';
    const stage = view.selected ? stageHtml(sanctuary, view.selected, ridingKey) : '';
    const page = view.selected ? pageHtml(tab, sanctuary, view) : '';
    return `${titleBar}${tabs}<div class="sanctuary-body">${stage}
      <section class="sanctuary-page" id="${panelId}" role="tabpanel" aria-labelledby="kal7-${kind}-tab-${tab}" data-scroll>${page}</section></div>`;
  }
}

export class Kal7SpiritCodexWindow extends SanctuaryWindow<SanctuaryEntryOf<typeof spiritSanctuary>> {
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root, spiritSanctuary);
  }
}

export class Kal7MountCodexWindow extends SanctuaryWindow<SanctuaryEntryOf<typeof mountSanctuary>> {
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root, mountSanctuary);
  }
}

/**
 * Reads the entry type out of a sanctuary constant, so the two classes above needn't name it
 * themselves.
 */
type SanctuaryEntryOf<Kind> = Kind extends Sanctuary<infer Entry> ? Entry : never;
