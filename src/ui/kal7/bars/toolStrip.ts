import '../../../game/language/en/kal7/tools';
import { soundEffects } from '../../../game/audio/soundEffects';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { countInStacks } from '../../../game/content/items/stacks';
import { own } from '../../../game/content/shared/records';
import { haptics } from '../../../game/input/touch/haptics';
import { bindTouchTap } from '../../../game/input/touch/tapBinders';
import { contentText } from '../../../game/language/contentText';
import { formatNumber, formatPercent } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { ActionBarPainter } from '../../bars/actionBarPainter';
import { clockSlot, describeSlot, SlotView } from '../../bars/actionBarSlotViews';
import type { HudOverlay, HudServices } from '../../hud/services';
import { append, byId, makeElement } from '../../kit/elements';
import { Countdown } from '../../kit/frameText';
import { type UiIconName, uiIconHtml } from '../../kit/uiIcons';
import { tooltipBlock } from '../tooltips/tooltipBlock';
import { mountPotionThresholdPopover, potionWords } from './potionThreshold';
import { Kal7ToolsPainter, kal7ToolsModel, POTION_KINDS, type PotionKind } from './toolsModel';
import './tools.css';

export function toggleAutoBattle(hud: HudServices): void {
  const world = hud.world();
  world.setKal7AutoBattle(!world.kal7AutoBattleActive());
}

export function toggleAutoCollect({ settings }: HudServices): void {
  settings.set('walkByAutoloot', !settings.get('walkByAutoloot'));
}

/** A button built as those of the bars are, with a drawn sign in place of a painted icon. */
function toolButton(root: HTMLElement, icon: UiIconName): { button: HTMLElement; keybind: HTMLElement } {
  const button = append(root, 'button', 'action-btn kal7-tool');
  append(button, 'span', 'icon-label').innerHTML = uiIconHtml(icon);
  return { button, keybind: append(button, 'span', 'keybind') };
}

class PotionSeat {
  readonly seat = makeElement('span', { class: 'kal7-potion-seat' });
  private readonly view = new SlotView();
  private readonly painter;
  private readonly noCooldown = new Countdown();
  private itemId: string | null = null;

  constructor(
    private readonly hud: HudServices,
    private readonly kind: PotionKind,
  ) {
    this.painter = new ActionBarPainter(hud.writer, this.seat);
    const { button } = this.painter;
    button.dataset.potion = kind;
    button.addEventListener('click', () => {
      if (hud.consumePeek()) hud.hideTooltip();
      else if (this.itemId) hud.world().useItem(this.itemId);
    });
    hud.attachTooltip(button, () => this.tooltipHtml());
  }

  describe(itemId: string | null): void {
    const { view, hud } = this;
    this.itemId = itemId;
    describeSlot(view, 0, itemId ? { type: 'item', id: itemId } : null, hud.world());
    view.ariaLabel = itemId
      ? contentText({ kind: 'item', id: itemId, field: 'name' })
      : translate(`hudChrome.kal7.actionTools.${this.kind}Potion`);
    this.painter.paint(view);
  }

  everyFrame(now: number): void {
    clockSlot(this.view, this.hud.world().player, this.noCooldown, now);
    this.painter.paintClock(this.view);
  }

  private tooltipHtml(): string {
    const words = potionWords(this.kind);
    const hint = translate('hudChrome.kal7.actionTools.potionHint');
    const percent = formatPercent(this.hud.world().kal7AutoPotionThresholds()[this.kind]);
    const rule = translate('hudChrome.kal7.actionTools.potionAutomatic', { ...words, percent });
    if (!this.itemId) return tooltipBlock(words.potion, translate('hudChrome.kal7.actionTools.noPotion'), rule, hint);
    const count = translate('hudChrome.kal7.actionTools.potionCount', {
      count: formatNumber(countInStacks(this.hud.world().inventory, this.itemId)),
    });
    return tooltipBlock(contentText({ kind: 'item', id: this.itemId, field: 'name' }), count, rule, hint);
  }
}

/** Beside the bars: fighting and collecting by oneself, and the potions that are drunk when they are needed. */
export class Kal7ToolStrip implements HudOverlay {
  private readonly root = makeElement('div', { id: 'kal7-tools', role: 'group', 'data-covers-world': '' });
  private readonly toggles = append(this.root, 'div', 'kal7-toggles');
  private readonly seats = append(this.root, 'div', 'kal7-potions');
  private readonly battle = toolButton(this.toggles, 'arena');
  private readonly collect = toolButton(this.toggles, 'bags');
  /** For thumbs; there is none until somebody plays with them. */
  private touchTools: { battle: HTMLElement; collect: HTMLElement } | null = null;
  private readonly potions;
  private readonly thresholds;
  private readonly painter;
  private readonly model = kal7ToolsModel((id) => own(itemDefs, id));

  constructor(private readonly hud: HudServices) {
    const { root, battle, collect } = this;
    battle.button.id = 'kal7-auto-battle';
    collect.button.id = 'kal7-auto-collect';
    this.potions = POTION_KINDS.map((kind) => new PotionSeat(hud, kind));
    this.seats.append(...this.potions.map(({ seat }) => seat));
    byId('bottom-center').append(root);
    this.painter = new Kal7ToolsPainter(hud.writer, {
      root,
      autoBattleButton: battle.button,
      autoBattleKeybind: battle.keybind,
      autoCollectButton: collect.button,
      autoCollectKeybind: collect.keybind,
    });
    this.thresholds = mountPotionThresholdPopover({
      root: this.seats,
      slots: POTION_KINDS.map((kind, index) => ({ kind, seat: this.potions[index].seat })),
      thresholds: () => hud.world().kal7AutoPotionThresholds(),
      setThreshold: (kind, percent) => hud.world().setKal7AutoPotionThreshold(kind, percent),
      hideTooltip: () => hud.hideTooltip(),
    });
    this.bind(battle.button, toggleAutoBattle, 'abilityUi.actionBar.autoBattle');
    this.bind(collect.button, toggleAutoCollect, 'hudChrome.kal7.actionTools.autoCollect');
    this.relocalize();
  }

  everyFrame(now: number): void {
    for (const potion of this.potions) potion.everyFrame(now);
  }

  everyTenth(): void {
    const { hud } = this;
    const world = hud.world();
    const view = this.model.tick({
      profile: world.cfg.gameProfile,
      autoBattleActive: world.kal7AutoBattleActive(),
      autoCollectActive: hud.settings.get('walkByAutoloot'),
      autoBattleKeybind: hud.bindings.chipLabel('toggleAutoBattle'),
      autoCollectKeybind: hud.bindings.chipLabel('toggleAutoCollect'),
      inventory: world.inventory,
      playerLevel: world.player.level,
    });
    this.painter.paint(view);
    if (this.touchTools) {
      hud.writer.setAttr(this.touchTools.battle, 'aria-pressed', view.autoBattleActive ? 'true' : 'false');
      hud.writer.setAttr(this.touchTools.collect, 'aria-pressed', view.autoCollectActive ? 'true' : 'false');
    }
    for (let index = 0; index < this.potions.length; index++) this.potions[index].describe(view.potionIds[index]);
  }

  /** The ring for thumbs is made when it is first wanted. */
  layOut(): void {
    const ring = document.getElementById('mobile-action-ring');
    if (!ring || this.touchTools) return;
    this.touchTools = {
      battle: this.touchButton(ring, 'mobile-auto-battle', 'arena', toggleAutoBattle),
      collect: this.touchButton(ring, 'mobile-auto-collect', 'bags', toggleAutoCollect),
    };
    this.relocalize();
  }

  relocalize(): void {
    this.touchTools?.battle.setAttribute('aria-label', translate('abilityUi.actionBar.autoBattleName'));
    this.touchTools?.collect.setAttribute('aria-label', translate('hudChrome.kal7.actionTools.autoCollect'));
    this.root.setAttribute('aria-label', translate('hudChrome.kal7.actionTools.label'));
    this.battle.button.setAttribute('aria-label', translate('abilityUi.actionBar.autoBattleName'));
    this.collect.button.setAttribute('aria-label', translate('hudChrome.kal7.actionTools.autoCollect'));
    this.thresholds.relocalize();
  }

  dismiss(): boolean {
    const wasOpen = this.thresholds.isOpen;
    this.thresholds.close();
    return wasOpen;
  }

  private touchButton(
    ring: HTMLElement,
    id: string,
    icon: UiIconName,
    toggle: (hud: HudServices) => void,
  ): HTMLElement {
    const button = append(ring, 'button', 'action-btn kal7-touch-tool');
    button.id = id;
    append(button, 'span', 'icon-label').innerHTML = uiIconHtml(icon);
    bindTouchTap(button, () => {
      soundEffects.click();
      haptics.pulse(10);
      toggle(this.hud);
      this.everyTenth();
    });
    return button;
  }

  private bind(
    button: HTMLElement,
    toggle: (hud: HudServices) => void,
    name: 'abilityUi.actionBar.autoBattle' | 'hudChrome.kal7.actionTools.autoCollect',
  ): void {
    const { hud } = this;
    button.addEventListener('click', () => {
      if (hud.consumePeek()) return hud.hideTooltip();
      soundEffects.click();
      toggle(hud);
      this.everyTenth();
    });
    hud.attachTooltip(button, () =>
      name === 'abilityUi.actionBar.autoBattle'
        ? tooltipBlock(translate(`${name}Name`), translate(`${name}Tooltip`))
        : tooltipBlock(translate(name), translate(`${name}Tooltip`)),
    );
  }
}
