import '../../../game/language/en/socialWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate } from '../../../game/language/translate';
import type { HudServices } from '../../hud/services';
import { within } from '../../kit/elements';
import { setDialogA11y } from '../../kit/focus';
import { delegate, focusByKey } from '../../kit/repaint';
import { focusSelectedTab, tabStripHtml, wireTabStrip } from '../../kit/tabs';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import { type Pager, pagerOf } from './boardPages';
import { type Board, type BoardBody, type BoardName, boards } from './boards';
import { whole } from './rankedName';
import './leaderboard.css';

/** Why it is painted, which says where the focus goes. */
type Reason = 'open' | 'tab' | 'prev' | 'next';

const emptyHtml = (key: TextKey, attributes = 'class="lb-empty"') => `<p ${attributes}>${textHtml(key)}</p>`;

function pagerHtml({ page, pageCount, prevDisabled, nextDisabled }: Pager): string {
  const button = (way: 'prev' | 'next', key: TextKey, disabled: boolean) =>
    `<button type="button" class="btn lb-page-btn" data-leaderboard-page="${way}" ${disabled ? 'disabled' : `data-focus-key="${way}"`}>${textHtml(key)}</button>`;
  const status = textHtml('itemUi.market.pageStatus', { current: whole(page + 1), total: whole(pageCount) });
  return `<div class="lb-pager">${button('prev', 'itemUi.market.pagePrev', prevDisabled)}
    <span class="lb-page-status">${status}</span>${button('next', 'itemUi.market.pageNext', nextDisabled)}</div>`;
}

export class LeaderboardWindow extends PlainWindow {
  private board: BoardName = 'players';
  private pages: Partial<Record<BoardName, number>> = {};
  /** Answers may come in any order: only that of the last paint is shown. */
  private renderSeq = 0;

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '[data-leaderboard-page]', ({ dataset }) => {
      const way = dataset.leaderboardPage === 'next' ? 'next' : 'prev';
      soundEffects.click();
      this.pages[this.board] = Math.max(0, this.page + (way === 'next' ? 1 : -1));
      void this.render(way);
    });
  }

  async render(reason?: Reason): Promise<void> {
    const seq = ++this.renderSeq;
    const shown = (Object.keys(boards) as BoardName[]).filter(
      (name) =>
        !this.hud.profile.withoutBoards.includes(name) && (name !== 'devs' || this.hud.settings.get('showDevBadges')),
    );
    if (!shown.includes(this.board)) this.board = 'players';
    this.paintFrame(shown);
    if (reason === 'open') focusByKey(this.root, 'close');
    if (reason === 'tab') focusSelectedTab(this.root, 'lb-tab', 'lb-tab-active');

    const board: Board = boards[this.board];
    const body = await board.load(this.hud.world(), this.page, this.hud.profile.levels.goOn).catch(() => null);
    if (seq !== this.renderSeq || !this.isOpen) return;
    if (body?.page.leaders.length) this.pages[this.board] = body.page.page;
    const note = board.note ? `<div class="lb-scope-note">${textHtml(board.note)}</div>` : '';
    within(this.root, '.lb-body').innerHTML = note + this.bodyHtml(board, body);
    if (reason === 'prev' || reason === 'next') focusByKey(this.root, reason, 'close');
  }

  protected begin(): void {
    this.board = 'players';
    this.pages = {};
    void this.render('open');
  }

  private get page(): number {
    return this.pages[this.board] ?? 0;
  }

  private paintFrame(shown: BoardName[]): void {
    const { root } = this;
    const { realm } = this.hud.world();
    const subtitle = textHtml('game.leaderboard.subtitle') + (realm ? ` · ${escapeHtml(realm)}` : '');
    const title = `<span><span id="leaderboard-title">${textHtml('game.leaderboard.title')}</span><span class="panel-subtitle">${subtitle}</span></span>`;
    const tabs = tabStripHtml({
      ariaLabel: translate('hudChrome.leaderboard.tabsLabel'),
      stripClass: 'tab-strip lb-tabs',
      tabClass: 'lb-tab',
      selectedClass: 'lb-tab-active',
      panelId: 'lb-body-panel',
      tabs: shown.map((id) => ({ id, label: translate(boards[id].tab) })),
      selected: this.board,
    });
    setDialogA11y(root, { labelledBy: 'leaderboard-title' });
    root.innerHTML = `${titleBarHtml(title, translate('hudChrome.leaderboard.close'))}${tabs}
      <div id="lb-body-panel" class="lb-body" role="tabpanel">
        ${emptyHtml('game.leaderboard.loading', 'class="lb-empty" role="status" aria-busy="true"')}</div>`;
    for (const tab of root.querySelectorAll<HTMLElement>('.lb-tab')) tab.dataset.leaderboardTab = tab.dataset.tab;
    wireTabStrip(root, 'lb-tab', (id) => {
      if (id === this.board) return;
      this.board = id as BoardName;
      void this.render('tab');
    });
  }

  private bodyHtml(board: Board, body: BoardBody | null): string {
    if (!body) return emptyHtml('game.leaderboard.retry', 'class="lb-empty lb-error" role="alert"');
    const { page, table, above = '', below = '' } = body;
    if (page.leaders.length === 0) {
      return this.hud.optionsHooks?.online ? above + emptyHtml(board.empty) : emptyHtml('game.leaderboard.needsRealm');
    }
    const pager = pagerOf(page);
    return `${above}<div class="lb-table" tabindex="0">${table}</div>${below}${pager ? pagerHtml(pager) : ''}`;
  }
}
