import '../../../game/language/en/contestWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { classDefs } from '../../../game/content/classes/classDefs';
import { ARENA_LEVEL, isRated } from '../../../game/content/contests/arenas';
import { FIELD_TEAM_SIZE } from '../../../game/content/contests/battleground';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml, formatNumber, textHtml } from '../../../game/language/format';
import { type TextKey, translate, translateOptional } from '../../../game/language/translate';
import { apiUrl } from '../../../game/session/origin';
import { iconImageUrl } from '../../../icons/images';
import type { HudServices } from '../../hud/services';
import { delegate, repaint } from '../../kit/repaint';
import { uiIconHtml } from '../../kit/uiIcons';
import { FollowingWindow } from '../followingWindow';
import { titleBarHtml } from '../goodsWindow';
import {
  type AllTimeLadderRow,
  type ArenaPanelView,
  arenaPanelModel,
  type BattlegroundPanelView,
  battlegroundPanelModel,
  type LadderRow,
  PVP_TABS,
  type PvpTab,
  pvpTabStrip,
} from './pvpModels';
import './pvp.css';

const TAB_KEYS: Record<PvpTab, TextKey> = {
  ravenrift: 'hudChrome.bg.title',
  fiesta: 'fiesta.bracket',
  '1v1': 'hudChrome.pvp.bracket1v1',
  '2v2': 'hudChrome.pvp.bracket2v2',
  devu3: 'devu.bracket3',
  devu5: 'devu.bracket5',
};
const LADDER_REFRESH_MS = 60_000;
const BRACKET_NOTES: Partial<Record<PvpTab, TextKey>> = {
  fiesta: 'hud.arena.fiestaNote',
  devu3: 'devu.note',
  devu5: 'devu.note',
};

const buttonHtml = (act: string, label: string, isDisabled = false) =>
  `<button type="button" class="btn btn-primary" data-act="${act}" data-focus-key="act"${isDisabled ? ' disabled' : ''}>${label}</button>`;

type LiveView = Extract<ArenaPanelView, { kind: 'live' }>;
type LiveFieldView = Extract<BattlegroundPanelView, { kind: 'live' }>;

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
export class PvpPanel extends FollowingWindow {
  protected readonly titleId = 'arena-title';
  private tab: PvpTab = 'ravenrift';
  private readonly allTime = new Map<PvpTab, AllTimeLadderRow[]>();
  private readonly lbFetchedAt = new Map<PvpTab, number>();

  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', 'button[data-bracket]:not([aria-disabled=true])', ({ dataset }) => {
      this.show(dataset.bracket as PvpTab);
      soundEffects.click();
    });
    delegate(root, 'click', 'button[data-act]:not(:disabled)', ({ dataset }) => {
      const world = hud.world();
      const { tab } = this;
      if (dataset.act === 'abandon') this.askToAbandon();
      else if (dataset.act === 'leave') tab === 'ravenrift' ? world.bgQueueLeave() : world.arenaQueueLeave();
      else tab === 'ravenrift' ? world.bgQueueJoin() : world.arenaQueueJoin(tab);
      soundEffects.click();
    });
  }

  refreshIfChanged(): void {
    const { arenaInfo, bgInfo, player, playerId, partyInfo } = this.hud.world();
    const strip = pvpTabStrip(this.tab, arenaInfo, bgInfo);
    if (strip.commit) this.tab = strip.active;
    const { tab } = this;
    void this.fetchLeaderboardFor(tab);
    const viewer = { pid: playerId, name: player.name, level: player.level };
    const allTime = this.allTime.get(tab);
    const field = tab === 'ravenrift' ? battlegroundPanelModel(bgInfo, viewer, partyInfo, allTime) : null;
    const arena = tab === 'ravenrift' ? null : arenaPanelModel(arenaInfo, tab, viewer, partyInfo, allTime);
    const view = field ?? arena ?? ({ kind: 'offline' } as const);
    const locked = strip.tabs.map((tab) => tab.locked);
    const sig = `${this.tab}|${locked}|${view.kind === 'live' ? view.sig : view.kind}`;
    if (sig === this.lastSig) return;
    this.lastSig = sig;
    const tag = field ? 'hudChrome.bg.modeTag' : TAB_KEYS[tab];
    const title = `<span id="arena-title">${textHtml(field ? 'hudChrome.bg.title' : 'hud.arena.title')} <small class="panel-subtitle">${textHtml(tag)}</small></span>`;
    const tabs = strip.tabs.map(({ id, active, locked }) => {
      const state = `aria-pressed="${active}" ${locked ? 'aria-disabled="true"' : ''}`;
      const classes = `pvp-tab ${active ? 'active' : ''} ${locked ? 'locked' : ''}`;
      return `<button type="button" class="${classes}" data-bracket="${id}" data-focus-key="tab-${id}" ${state}>${textHtml(TAB_KEYS[id])}</button>`;
    });
    const offlineNote = field ? 'hudChrome.bg.offlineNote' : 'hud.arena.offlineNote';
    const body =
      field?.kind === 'live'
        ? this.fieldHtml(field)
        : arena?.kind === 'live'
          ? this.bodyHtml(arena)
          : `<p class="muted">${textHtml(offlineNote)}</p>`;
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

  private fieldHtml(view: LiveFieldView): string {
    const { rating, wins, losses, draws, captures, firstWinBonus, ladder, allTime } = view;
    const bonus = firstWinBonus
      ? `<p class="pvp-bonus">${textHtml('hudChrome.bg.firstWinBonusLine', { honor: firstWinBonus })}</p>`
      : '';
    return `<p>${textHtml('hudChrome.bg.blurb')}</p>
      <p class="pvp-standing"><b>${formatNumber(rating)}</b> ${textHtml('hudChrome.bg.ratingSummary', { wins, losses, draws })}</p>
      <p class="muted">${textHtml('hudChrome.bg.careerCaptures', { count: captures })}</p>${bonus}${this.fieldActionHtml(view)}
      ${ladderHtml('hudChrome.bg.ladderOnline', ladder, 'hudChrome.bg.noChallengers')}
      ${ladderHtml('hudChrome.bg.ladderAllTime', allTime ?? [], 'hudChrome.bg.noRanked')}`;
  }

  private fieldActionHtml({ action }: LiveFieldView): string {
    const note = (html: string) => `<p class="muted">${html}</p>`;
    if (action.kind === 'in-match') {
      const { scoreCrimson: crimson, scoreAzure: azure } = action;
      return `<p>${textHtml('hudChrome.bg.matchInProgress', { crimson, azure })}</p>
        <p><button type="button" class="btn" data-act="abandon" data-focus-key="act">${textHtml('hudChrome.bg.abandon')}</button></p>`;
    }
    if (action.kind === 'queued') {
      const { queueSize: count, queuedParty } = action;
      const searching = textHtml('hudChrome.bg.searching', { count, size: 2 * FIELD_TEAM_SIZE });
      const party = queuedParty > 1 ? ` ${textHtml('hudChrome.bg.queuedParty', { count: queuedParty })}` : '';
      return buttonHtml('leave', textHtml('hudChrome.bg.leaveQueue')) + note(uiIconHtml('search') + searching + party);
    }
    const { partySize: count, requiredLevel: level, locked, queueDisabled } = action;
    const isAlone = !this.hud.optionsHooks?.online;
    const label = count > 1 ? textHtml('hudChrome.bg.enterQueueParty', { count }) : textHtml('hudChrome.bg.enterQueue');
    const button = buttonHtml('queue', label, locked || queueDisabled || isAlone);
    if (isAlone) return button + note(textHtml('hudChrome.bg.needsRealm'));
    const rule = note(textHtml('hudChrome.bg.levelRequirement', { level }));
    return button + (locked ? '' : note(textHtml('hudChrome.bg.queueNote'))) + rule;
  }

  private askToAbandon(): void {
    const { hud } = this;
    hud.confirmDialog(
      translate('hudChrome.bg.abandonConfirmTitle'),
      translate('hudChrome.bg.abandonConfirmBody'),
      translate('hudChrome.bg.abandon'),
      translate('hudChrome.bg.abandonConfirmStay'),
      () => hud.world().bgLeave(),
    );
  }

  private bodyHtml(view: LiveView): string {
    const { rating, wins, losses, draws } = view.standing;
    const rated = isRated(view.bracket);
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
    if (action.kind === 'in-match') {
      const floor = matchMap && translateOptional(`hud.arena.map.${matchMap}`);
      const where = floor ? ` ${textHtml('hud.arena.mapName', { name: floor })}` : '';
      return `<p>${textHtml('hud.arena.matchInProgress', { name: action.oppName })}${where}</p>`;
    }
    if (action.kind === 'queued')
      return `${buttonHtml('leave', textHtml('hud.arena.leaveQueue'))}<p class="muted">${uiIconHtml('search')}${textHtml('hud.arena.searching', { count: action.queueSize })}</p>`;
    const isAlone = !this.hud.optionsHooks?.online && bracket !== 'fiesta';
    const note = action.isTooLarge
      ? textHtml('hud.arena.tooMany')
      : action.belowMinLevel
        ? textHtml('hudChrome.arenaGate.minLevelNote', { level: ARENA_LEVEL })
        : textHtml(isAlone ? 'hud.arena.needsRealm' : (BRACKET_NOTES[bracket] ?? 'hud.arena.queueNote'));
    return `${buttonHtml('queue', textHtml('hud.arena.enterQueue'), action.queueDisabled || isAlone)}<p class="muted">${note}</p>`;
  }

  /** At most once a minute for each; what fails leaves the rows as they were. */
  private async fetchLeaderboardFor(tab: PvpTab): Promise<void> {
    const now = performance.now();
    const asked = this.lbFetchedAt.get(tab) ?? -Infinity;
    const isRanked = tab === 'ravenrift' || isRated(tab);
    if (!this.hud.optionsHooks?.online || !isRanked || now - asked < LADDER_REFRESH_MS) return;
    this.lbFetchedAt.set(tab, now);
    try {
      const path =
        tab === 'ravenrift' ? 'battleground/leaderboard' : `arena/leaderboard?format=${encodeURIComponent(tab)}`;
      const answer = await fetch(apiUrl(`/api/${path}`));
      const { leaders } = answer.ok ? await answer.json() : { leaders: null };
      if (!Array.isArray(leaders)) return;
      this.allTime.set(tab, leaders);
      if (this.isOpen && this.tab === tab) this.relocalize();
    } catch {
      // The realm can't be reached: the ladder stays as it was.
    }
  }
}
