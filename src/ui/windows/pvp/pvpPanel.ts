import { soundEffects } from '../../../game/audio/soundEffects';
import { classDefs } from '../../../game/content/classes/classDefs';
import { ARENA_LEVEL } from '../../../game/content/contests/arenas';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate, translateOptional } from '../../../game/language/translate';
import { apiUrl } from '../../../game/session/origin';
import { iconImageUrl } from '../../../icons/images';
import type { HudServices, HudWindow } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { titleBarHtml } from '../goodsWindow';
import {
  type AllTimeLadderRow,
  type ArenaPanelView,
  arenaPanelModel,
  type LadderRow,
  PVP_TABS,
  type PvpTab,
  pvpTabStrip,
} from './pvpModels';
import './pvp.css';

const TAB_KEYS: Record<PvpTab, TextKey> = {
  fiesta: 'fiesta.bracket',
  '1v1': 'hudChrome.pvp.bracket1v1',
  '2v2': 'hudChrome.pvp.bracket2v2',
};
const LADDER_REFRESH_MS = 60_000;

type LiveView = Extract<ArenaPanelView, { kind: 'live' }>;

function classNameOf({ cls, knownClass }: Pick<LadderRow, 'cls' | 'knownClass'>): string {
  return knownClass && Object.hasOwn(classDefs, cls) ? contentText({ kind: 'class', id: cls, field: 'name' }) : cls;
}

function ladderHtml(heading: TextKey, rows: readonly LadderRow[], empty?: TextKey): string {
  if (rows.length === 0 && !empty) return '';
  const lines = rows.map((row) => {
    const { name, level, rating, wins, losses, draws, cls, knownClass } = row;
    const className = classNameOf(row);
    const title = level
      ? textHtml('hud.arena.playerLevelClassTitle', { name, level, className })
      : textHtml('hud.arena.playerClassTitle', { name, className });
    const crest = knownClass ? `<img src="${iconImageUrl('crest', `class_${cls}`)}" alt="" draggable="false">` : '';
    return `<li class="pvp-row ${row.me ? 'me' : ''}" title="${title}"><span class="pvp-rank">${row.rank}</span>${crest}
      <b>${escapeHtml(name)}</b><span class="pvp-rating">${formatNumber(rating)}</span>
      <span class="pvp-record">${textHtml('hud.arena.record', { wins, losses, draws })}</span></li>`;
  });
  const body =
    lines.length > 0
      ? `<ol class="pvp-ladder">${lines.join('')}</ol>`
      : `<p class="muted">${textHtml(empty ?? heading)}</p>`;
  return `<h3 class="section">${textHtml(heading)}</h3>${body}`;
}

/** Who waits for whom: the arenas' queues, one's own standing, and the best. */
export class PvpPanel implements HudWindow {
  private tab: PvpTab = 'fiesta';
  private lastSig = '';
  private openerFocus: HTMLElement | null = null;
  private readonly allTime = new Map<PvpTab, AllTimeLadderRow[]>();
  private readonly lbFetchedAt = new Map<PvpTab, number>();

  constructor(
    private readonly hud: HudServices,
    readonly root: HTMLElement,
  ) {
    delegate(root, 'click', 'button[data-bracket]:not([aria-disabled=true])', ({ dataset }) => {
      this.show(dataset.bracket as PvpTab);
      soundEffects.click();
    });
    delegate(root, 'click', 'button[data-act]:not(:disabled)', ({ dataset }) => {
      const world = hud.world();
      if (dataset.act === 'leave') world.arenaQueueLeave();
      else world.arenaQueueJoin(this.tab);
      soundEffects.click();
    });
  }

  get isOpen(): boolean {
    return this.root.style.display === 'block';
  }

  toggle(): void {
    if (this.isOpen) this.close();
    else this.open();
  }

  openTab(tab: PvpTab): void {
    if (this.isOpen && this.tab === tab) this.close();
    else if (this.isOpen) this.show(tab);
    else {
      this.tab = tab;
      this.open();
    }
  }

  open(): void {
    this.hud.closeOtherWindows(this.root);
    this.openerFocus = this.hud.focus.activeFocusable();
    setDialogA11y(this.root, { labelledBy: 'arena-title' });
    this.root.style.display = 'block';
    this.relocalize();
    this.root.querySelector<HTMLElement>('[data-close]')?.focus();
  }

  close(): void {
    if (this.isOpen) {
      this.root.style.display = 'none';
      this.hud.focus.restore(this.openerFocus);
    }
    this.openerFocus = null;
  }

  relocalize(): void {
    this.lastSig = '';
    if (this.isOpen) this.refreshIfChanged();
  }

  refreshIfChanged(): void {
    const { arenaInfo, player, playerId, partyInfo } = this.hud.world();
    const strip = pvpTabStrip(this.tab, arenaInfo);
    if (strip.commit) this.tab = strip.active;
    void this.fetchArenaLeaderboard(this.tab);
    const viewer = { pid: playerId, name: player.name, level: player.level };
    const view = arenaPanelModel(arenaInfo, this.tab, viewer, partyInfo, this.allTime.get(this.tab));
    const locked = strip.tabs.map((tab) => tab.locked);
    const sig = `${this.tab}|${locked}|${view.kind === 'live' ? view.sig : view.kind}`;
    if (sig === this.lastSig) return;
    this.lastSig = sig;
    const title = `<span id="arena-title">${textHtml('hud.arena.title')}</span>`;
    const tabs = strip.tabs.map(({ id, active, locked }) => {
      const state = `aria-pressed="${active}" ${locked ? 'aria-disabled="true"' : ''}`;
      const classes = `pvp-tab ${active ? 'active' : ''} ${locked ? 'locked' : ''}`;
      return `<button type="button" class="${classes}" data-bracket="${id}" data-focus-key="tab-${id}" ${state}>${textHtml(TAB_KEYS[id])}</button>`;
    });
    const body =
      view.kind === 'live' ? this.bodyHtml(view) : `<p class="muted">${textHtml('hud.arena.offlineNote')}</p>`;
    repaint(
      this.root,
      `${titleBarHtml(title, translate('hud.arena.close'))}
      <div class="tab-strip" role="group" aria-label="${textHtml('hud.arena.title')}">${tabs.join('')}</div>
      <div class="pvp-body" data-scroll>${body}</div>`,
    );
  }

  private show(tab: PvpTab): void {
    if (!PVP_TABS.includes(tab)) return;
    this.tab = tab;
    this.relocalize();
    this.root.querySelector<HTMLElement>('.pvp-tab.active')?.focus({ preventScroll: true });
  }

  private bodyHtml(view: LiveView): string {
    const { rating, wins, losses, draws } = view.standing;
    const rated = view.bracket === '1v1' || view.bracket === '2v2';
    const standing = rated
      ? `<p class="pvp-standing"><b>${formatNumber(rating)}</b> ${textHtml('hud.arena.ratingSummary', { wins, losses, draws })}</p>`
      : '';
    const mates = view.party.map(({ name, level, cls, me }) => {
      const className = classNameOf({ cls, knownClass: true });
      return `<li class="${me ? 'me' : ''}"><b>${escapeHtml(name)}</b> ${textHtml('hud.arena.levelClass', { level, className })}</li>`;
    });
    const ladders = rated
      ? ladderHtml('hud.arena.ladderOnline', view.ladder, 'hud.arena.noChallengers') +
        ladderHtml('hud.arena.ladderAllTime', view.allTime ?? [])
      : '';
    return `${standing}${mates.length > 0 ? `<ul class="pvp-party">${mates.join('')}</ul>` : ''}${this.actionHtml(view)}${ladders}`;
  }

  private actionHtml({ action, matchMap, bracket }: LiveView): string {
    const button = (act: string, key: TextKey, more = '') =>
      `<button type="button" class="btn btn-primary" data-act="${act}" data-focus-key="act" ${more}>${textHtml(key)}</button>`;
    if (action.kind === 'in-match') {
      const floor = matchMap && translateOptional(`hud.arena.map.${matchMap}`);
      const where = floor ? ` ${textHtml('hud.arena.mapName', { name: floor })}` : '';
      return `<p>${textHtml('hud.arena.matchInProgress', { name: action.oppName })}${where}</p>`;
    }
    if (action.kind === 'queued')
      return `${button('leave', 'hud.arena.leaveQueue')}<p class="muted">${uiIconHtml('search')}${textHtml('hud.arena.searching', { count: action.queueSize })}</p>`;
    const isAlone = !this.hud.optionsHooks?.online && bracket !== 'fiesta';
    const note = action.isTooLarge
      ? textHtml('hud.arena.tooMany')
      : action.belowMinLevel
        ? textHtml('hudChrome.arenaGate.minLevelNote', { level: ARENA_LEVEL })
        : textHtml(
            isAlone ? 'hud.arena.needsRealm' : bracket === 'fiesta' ? 'hud.arena.fiestaNote' : 'hud.arena.queueNote',
          );
    return `${button('queue', 'hud.arena.enterQueue', action.queueDisabled || isAlone ? 'disabled' : '')}<p class="muted">${note}</p>`;
  }

  /** At most once a minute for each; what fails leaves the rows as they were. */
  private async fetchArenaLeaderboard(tab: PvpTab): Promise<void> {
    const now = performance.now();
    const asked = this.lbFetchedAt.get(tab) ?? -Infinity;
    if (!this.hud.optionsHooks?.online || tab === 'fiesta' || now - asked < LADDER_REFRESH_MS) return;
    this.lbFetchedAt.set(tab, now);
    try {
      const answer = await fetch(apiUrl(`/api/arena/leaderboard?format=${encodeURIComponent(tab)}`));
      const { leaders } = answer.ok ? await answer.json() : { leaders: null };
      if (!Array.isArray(leaders)) return;
      this.allTime.set(tab, leaders);
      if (this.isOpen && this.tab === tab) this.relocalize();
    } catch {
      // The realm can't be reached: the ladder stays as it was.
    }
  }
}
