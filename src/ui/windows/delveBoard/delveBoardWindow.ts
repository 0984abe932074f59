import '../../../game/language/en/delveWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { type DelveDef, type DelveTierId, delveOfKeeper } from '../../../game/content/instances/delves/delveDefs';
import { itemDefs } from '../../../game/content/items/itemDefs';
import type { Id } from '../../../game/content/shared/constants';
import { escapeHtml, formatMoney, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { currencyIconHtml } from '../../../icons/art';
import { moneyHtml } from '../../hud/moneyHtml';
import type { HudServices } from '../../hud/services';
import { delveName, tierLabel } from '../../instances/delveWords';
import { setDialogA11y } from '../../kit/focus';
import { delegate, focusByKey, repaint, wireGridKeys } from '../../kit/repaint';
import { tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { uiIconHtml } from '../../kit/uiIcons';
import { stackTooltip } from '../../tooltips/item';
import { itemDisplayName, itemIconHtml, itemNameHtml } from '../../tooltips/itemParts';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import { type DelveShopRow, delveBoardModel, delveShopRows } from './delveBoardModel';
import './delveBoard.css';

const markIcon = () => currencyIconHtml('delve_mark');

function requirementHtml(isMet: boolean, text: string): string {
  return `<li class="${isMet ? '' : 'req-unmet'}">${uiIconHtml(isMet ? 'check' : 'close')}${text}</li>`;
}

function rowHtml({ itemId, marks, affordable, needs }: DelveShopRow): string {
  const id = escapeHtml(itemId);
  const act =
    needs === null
      ? `<button type="button" class="btn delve-shop-buy" data-buy="${id}" data-cell data-focus-key="buy:${id}"${affordable ? '' : ' disabled'}
          aria-label="${textHtml('delveUi.shop.buyAria', { item: itemDisplayName(itemId), marks })}">${textHtml('delveUi.shop.buy')}</button>`
      : `<span class="delve-shop-req">${uiIconHtml('lock')}${
          needs === 'heroic' ? textHtml('delveUi.shop.reqHeroic') : textHtml('delveUi.shop.reqClears', { count: needs })
        }</span>`;
  return `<li class="delve-shop-row${needs === null ? '' : ' locked'}" data-shop-item="${id}">
    ${itemIconHtml(itemId)}
    <span class="delve-shop-name">${itemNameHtml(itemId)}</span>
    <span class="delve-price${affordable ? '' : ' unaffordable'}">${markIcon()}${textHtml('delveUi.shop.price', { marks })}</span>
    ${act}
  </li>`;
}

/** Brother Halven's: how hard the delve shall be, who comes along, and what the marks buy. */
export class DelveBoardWindow extends PlainWindow {
  protected override readonly trapsFocus = true;
  private openNpcId: Id | null = null;
  private selectedTier: DelveTierId = 'normal';
  private tab: 'delve' | 'shop' = 'delve';
  private painted = '';

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    wireGridKeys(root);
    const press = (selector: string, act: (data: DOMStringMap) => void) =>
      delegate(root, 'click', selector, ({ dataset }) => {
        if (hud.consumePeek()) return;
        act(dataset);
        soundEffects.click();
      });
    press('[data-tier-pick]', ({ tierPick }) => {
      this.selectedTier = tierPick === 'heroic' ? 'heroic' : 'normal';
      this.render();
    });
    press('[data-companion-upgrade]', ({ companionUpgrade = '' }) => {
      hud.world().companionUpgrade(companionUpgrade);
      this.render();
    });
    press('[data-delve-enter]', () => {
      const delve = this.delve();
      if (delve) hud.world().enterDelve(delve.id, this.selectedTier);
      this.close();
    });
    press('[data-buy]', ({ buy = '' }) => this.askToBuy(buy));
  }

  /** For the keeper of a board; nobody else has one. */
  openFor(npcId: Id): void {
    const keeper = this.hud.world().entities.get(npcId);
    if (keeper?.kind !== 'npc' || !delveOfKeeper(keeper.templateId)) return;
    this.openNpcId = npcId;
    if (this.isOpen) this.begin();
    else this.open();
  }

  override open(): void {
    if (this.delve()) super.open();
  }

  override close(): void {
    super.close();
    this.openNpcId = null;
  }

  refreshIfChanged(): void {
    if (this.isOpen && this.signature() !== this.painted) this.render();
  }

  render(): void {
    const delve = this.delve();
    if (!delve) {
      this.close();
      return;
    }
    const world = this.hud.world();
    const title = translate('delveUi.board.title');
    const model = delveBoardModel(delve, this.visitor(delve));
    const tabs = tabStripHtml({
      ariaLabel: title,
      stripClass: 'tab-strip delve-tabs',
      tabClass: 'delve-tab',
      selectedClass: 'active',
      panelId: 'delve-board-page',
      tabs: [
        { id: 'delve', label: translate('delveUi.board.tabDelve') },
        { id: 'shop', label: translate('delveUi.board.tabShop') },
      ],
      selected: this.tab,
    });
    const page = this.tab === 'shop' ? this.shopHtml(delve) : this.delveHtml(delve, model);
    setDialogA11y(this.root, { label: title });
    // Who has bought something may want to chat.
    this.root.toggleAttribute('data-asks', this.tab === 'delve');
    repaint(
      this.root,
      `${titleBarHtml(`<span>${escapeHtml(title)}</span>`, translate('questUi.dialog.close'))}
      <header class="delve-head">
        <h2>${escapeHtml(delveName(delve.id))}</h2>
        <span class="delve-balance">${markIcon()}${textHtml('delveUi.board.marks', { count: world.delveMarks })}</span>
        <ul class="delve-reqs">
          ${requirementHtml(model.levelMet, textHtml('delveUi.board.minLevel', { level: delve.minLevel }))}
          ${requirementHtml(model.partyFits, textHtml('delveUi.board.partyTooLarge', { max: delve.maxPlayers }))}
        </ul>
      </header>${tabs}
      <div id="delve-board-page" class="delve-page" role="tabpanel" data-scroll>${page}</div>`,
      () => this.wire(),
    );
    this.painted = this.signature();
  }

  protected begin(): void {
    this.selectedTier = 'normal';
    this.tab = 'delve';
    this.render();
    this.hud.focus.focusFirst(this.root, '[data-delve-enter]');
  }

  private wire(): void {
    for (const tab of this.root.querySelectorAll<HTMLElement>('.delve-tab')) tab.dataset.boardTab = tab.dataset.tab;
    wireTabStrip(this.root, 'delve-tab', (id) => {
      this.tab = id === 'shop' ? 'shop' : 'delve';
      soundEffects.click();
      this.render();
      focusByKey(this.root, `tab:${id}`);
    });
    const world = this.hud.world();
    for (const row of this.root.querySelectorAll<HTMLElement>('[data-shop-item]'))
      this.hud.attachTooltip(row, () => stackTooltip(world, { itemId: row.dataset.shopItem ?? '' }));
  }

  private delveHtml(delve: DelveDef, { canEnter, upgrade }: ReturnType<typeof delveBoardModel>): string {
    const world = this.hud.world();
    const marsh = delve.id === 'drowned_litany';
    const who = delve.autoCompanionId === 'companion_edda' ? 'edda' : 'tessa';
    const name = translate(`delveUi.board.companion.${who}`);
    const greeting = textHtml(marsh ? 'delveUi.npc.halvenMarsh.greeting' : 'delveUi.npc.halven.greeting', {
      playerName: world.player.name,
    });
    const tiers = delve.tiers.map(({ id, minPlayerLevel = delve.minLevel }) => {
      const isPicked = id === this.selectedTier;
      return `<button type="button" class="delve-tier${isPicked ? ' selected' : ''}" data-tier-pick="${id}" data-focus-key="tier:${id}"
        aria-pressed="${isPicked}"><strong>${escapeHtml(tierLabel(id))}</strong>
        <small>${textHtml(`delveUi.board.tierHint.${id}`, { level: minPlayerLevel })}</small></button>`;
    });
    const learn = upgrade
      ? `<button type="button" class="btn delve-upgrade" data-companion-upgrade="${delve.autoCompanionId}" data-focus-key="upgrade"
          ${upgrade.affordable ? '' : 'disabled'} aria-label="${textHtml('delveUi.board.companion.upgradeAria', { name, rank: upgrade.rank, marks: upgrade.marks })}, ${escapeHtml(formatMoney(upgrade.copper))}">
          ${markIcon()}${textHtml('delveUi.board.companion.upgrade', { rank: upgrade.rank, marks: upgrade.marks })} + ${moneyHtml(upgrade.copper)}</button>`
      : `<span class="muted">${textHtml('delveUi.board.companion.maxRank')}</span>`;
    const enterAria = textHtml('delveUi.board.enterAria', {
      delve: delveName(delve.id),
      tier: tierLabel(this.selectedTier),
    });
    return `<p class="parchment delve-greeting">${greeting}</p>
      <div class="delve-tiers">${tiers.join('')}</div>
      <section class="delve-companion">
        <h3 class="section">${textHtml('delveUi.board.companion.pick')}</h3>
        <strong>${escapeHtml(name)} <span class="muted">(${textHtml('delveUi.board.companion.rank', { rank: this.visitor(delve).companionRank })})</span></strong>
        ${learn}
        <p>${textHtml('delveUi.board.companion.boon')}</p>
      </section>
      <button type="button" class="btn btn-primary delve-enter-btn" data-delve-enter data-focus-key="enter"
        aria-label="${enterAria}"${canEnter ? '' : ' disabled'}>${textHtml('delveUi.board.enter')}</button>`;
  }

  private shopHtml({ id }: DelveDef): string {
    const world = this.hud.world();
    const rows = delveShopRows(world.delveShopOffers(id), itemDefs, world.delveMarks);
    if (rows.length === 0) return `<p class="delve-shop-empty">${textHtml('delveUi.shop.empty')}</p>`;
    return `<ul class="delve-shop">${rows.map(rowHtml).join('')}</ul>`;
  }

  private askToBuy(itemId: string): void {
    const delve = this.delve();
    const { hud } = this;
    const offer =
      delve &&
      hud
        .world()
        .delveShopOffers(delve.id)
        .find((row) => row.itemId === itemId);
    if (!offer || !Object.hasOwn(itemDefs, itemId)) return;
    hud.confirmDialog(
      translate('delveUi.shop.buyConfirmTitle'),
      translate('delveUi.shop.buyConfirmBody', { item: itemDisplayName(itemId), marks: offer.marks }),
      translate('delveUi.shop.buyConfirmAccept'),
      translate('delveUi.shop.buyConfirmCancel'),
      () => hud.world().delveBuyShopItem(delve.id, itemId),
    );
  }

  private visitor({ autoCompanionId }: DelveDef) {
    const { player, partyInfo, delveMarks, companionUpgrades } = this.hud.world();
    return {
      level: player.level,
      partySize: partyInfo?.members.length ?? 1,
      marks: delveMarks,
      companionRank: companionUpgrades.get(autoCompanionId) ?? 1,
    };
  }

  private signature(): string {
    const delve = this.delve();
    return delve ? JSON.stringify([this.visitor(delve), this.hud.world().delveShopOffers(delve.id)]) : '';
  }

  private delve(): DelveDef | undefined {
    const keeper = this.openNpcId === null ? undefined : this.hud.world().entities.get(this.openNpcId);
    return keeper?.kind === 'npc' ? delveOfKeeper(keeper.templateId) : undefined;
  }
}
