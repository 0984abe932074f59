import '../../../game/language/en/kal7/shared';
import { soundEffects } from '../../../game/audio/soundEffects';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { type TextKey, translate, type Values } from '../../../game/language/translate';
import { currencyIconHtml } from '../../../icons/art';
import { iconImageUrl } from '../../../icons/images';
import type { HudServices } from '../../hud/services';
import { delegate, focusByKey, keyboardFocusIn, repaint } from '../../kit/repaint';
import { formatFixed } from '../../tooltips/itemParts';
import { DeedsWindow } from '../../windows/deeds/deedsWindow';
import { titleBarHtml } from '../../windows/goodsWindow';
import { kal7GoodsIconHtml } from '../goodsIcons';
import {
  type Kal7AchievementEntry,
  type Kal7AchievementsView,
  kal7AchievementRewardText,
  kal7AchievementsModel,
} from './achievementsView';
import './achievements.css';

/** A claim whose answer never comes can be made again after this. */
const LONGEST_CLAIM_MS = 4000;
let claims = 0;

type Word = TextKey extends infer Key
  ? Key extends `hudChrome.kal7.achievements.${infer Name}`
    ? Name
    : never
  : never;
const wordHtml = (name: Word, values?: Values): string => textHtml(`hudChrome.kal7.achievements.${name}`, values);

/** Stands in for the Book of Deeds: rewards for the levels that one has reached. */
export class Kal7AchievementsWindow extends DeedsWindow {
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    root.classList.add('kal7-achievements');
    delegate(root, 'click', '[data-achievement-claim]', ({ dataset }) => {
      if (!hud.consumePeek()) this.claim(Number(dataset.achievementClaim));
    });
  }

  override refreshIfChanged(): void {
    if (this.isOpen && this.stateSignature() !== this.lastSig) this.render();
  }

  /** It tells nothing of others' deeds. */
  protected override fetchShares(): void {}

  private stateSignature(): string {
    const world = this.hud.world();
    const { player, copper } = world;
    const state = world.kal7PlayerState();
    if (!state) return 'awaiting';
    const { kal7AchievementClears: clears, kal7Currencies, kal7SkillResources, kal7Materials } = state;
    const balances = [kal7Currencies?.darksteel, kal7SkillResources?.effectPoints, kal7Materials?.knowledgeTomeCommon];
    return JSON.stringify([player.level, copper, clears, balances]);
  }

  override render(): void {
    if (this.isOpen) renderKal7Achievements(this.root, this.hud);
    this.lastSig = this.stateSignature();
  }

  private claim(achievementId: number): void {
    if (!Number.isSafeInteger(achievementId)) return;
    const { dataset } = this.root;
    const token = `${achievementId}:${++claims}`;
    const release = (): void => {
      if (dataset.kal7AchievementRequest !== token) return;
      forgetClaim(this.root);
      this.relocalize();
    };
    dataset.kal7AchievementFocus = String(achievementId);
    dataset.kal7AchievementRequest = token;
    soundEffects.click();
    const outcome: Promise<unknown> = Promise.resolve(this.hud.world().kal7ClaimAchievement(achievementId));
    outcome.then((ok) => ok || release(), release);
    setTimeout(release, LONGEST_CLAIM_MS);
    this.relocalize();
  }
}

function forgetClaim({ dataset }: HTMLElement): void {
  delete dataset.kal7AchievementFocus;
  delete dataset.kal7AchievementRequest;
}

export function renderKal7Achievements(root: HTMLElement, hud: HudServices): void {
  const world = hud.world();
  const state = world.kal7PlayerState();
  const title = titleBarHtml(
    `<span id="deeds-title">${wordHtml('title')}</span>`,
    translate('hudChrome.kal7.achievements.close'),
  );
  if (!state) {
    repaint(root, `${title}<p class="goods-empty empty-state">${textHtml('hudChrome.kal7.awaitingState')}</p>`);
    return;
  }
  const view = kal7AchievementsModel(world.player.level, world.copper, state);
  const pending = root.dataset.kal7AchievementFocus;
  const isOver = view.entries.some(
    ({ achievementId, status }) => String(achievementId) === pending && status !== 'claimable',
  );
  if (isOver) forgetClaim(root);
  const held = keyboardFocusIn(root)?.dataset.focusKey;
  const cards = view.entries.map((entry) => cardHtml(entry, root.dataset.kal7AchievementFocus));
  repaint(
    root,
    `${title}${summaryHtml(view)}<div class="deeds-body"><div class="deeds-scroll" data-scroll>
      <div class="deeds-list">${cards.join('')}</div></div></div>`,
  );
  // What was claimed has no button any more: its card keeps the place.
  if (held && !root.contains(document.activeElement)) focusByKey(root, held.replace('claim', 'card'), 'close');
}

function summaryHtml({ summary }: Kal7AchievementsView): string {
  const { claimed, total, copper, darksteel, effectPoints, knowledgeTomeCommon } = summary;
  const balances = {
    copper: formatFixed(copper),
    darksteel: formatFixed(darksteel),
    effectPoints: formatFixed(effectPoints),
    skillTomes: formatFixed(knowledgeTomeCommon),
  };
  return `<div class="deeds-summary"><b>${wordHtml('summary', { claimed, total })}</b><span>${wordHtml('balances', balances)}</span></div>`;
}

function statusHtml({ achievementId: id, requiredLevel: level, status }: Kal7AchievementEntry, pending = ''): string {
  if (status === 'claimable') {
    return `<button type="button" class="deed-watch btn btn-primary" data-achievement-claim="${id}" data-focus-key="claim-${id}"
      aria-label="${wordHtml('claimAria', { level })}"${pending === String(id) ? ' disabled' : ''}>${wordHtml('claim')}</button>`;
  }
  if (status === 'claimed') return `<span class="deed-chip deed-renown">${wordHtml('claimed')}</span>`;
  return `<span class="deed-chip">${status === 'locked' ? wordHtml('locked', { level }) : wordHtml('previousGrade', { level })}</span>`;
}

const rewardsHtml = (rewards: Kal7AchievementEntry['rewards']): string =>
  kal7AchievementRewardText(rewards, (text, kind) => {
    const icon = kind === 'copper' ? currencyIconHtml('coin_copper') : kal7GoodsIconHtml(kind);
    return `<span class="kal7-reward">${icon}${escapeHtml(text)}</span>`;
  });

function cardHtml(entry: Kal7AchievementEntry, pending?: string): string {
  const { achievementId: id, requiredLevel: level, progress, rewards, status } = entry;
  const isClaimed = status === 'claimed';
  const crest = iconImageUrl('crest', 'deed_cat_progression');
  const share = Math.round((100 * progress.current) / progress.target);
  return `<article class="deed-card ${isClaimed ? 'earned' : 'unearned'}" data-deed="${id}" data-focus-key="card-${id}" tabindex="-1" data-pad-skip>
    <img class="deed-crest${isClaimed ? '' : ' desat'}" src="${escapeHtml(crest)}" alt="" draggable="false">
    <div class="deed-main"><b>${wordHtml('levelTitle', { level })}</b>
      <p class="deed-desc">${wordHtml('levelDescription', { level })}</p>
      <div class="deed-progress" role="img" aria-label="${wordHtml('progressAria', progress)}"><span class="deed-bar"><i style="width:${share}%"></i></span>${wordHtml('progressText', progress)}</div>
      <div class="deed-rarity">${wordHtml('rewards', { rewards: '#' }).replace('#', rewardsHtml(rewards))}</div></div>
    ${statusHtml(entry, pending)}</article>`;
}
