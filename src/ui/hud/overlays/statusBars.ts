import { levelForXp, levelProgress, MAX_LEVEL } from '../../../game/content/shared/formulas';
import { clamp01 } from '../../../game/content/shared/numbers';
import { formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { BREATH_TICKS, isSubmerged } from '../../../game/sim/movement/swimming';
import { append, byId, within } from '../../kit/elements';
import { cssPercent } from '../../kit/frameText';
import { classicHud, type LevelCurve } from '../profileHud';
import type { HudOverlay, HudServices } from '../services';

const BREATH_LINGER_MS = 2000;
const LOW_RESOURCE = 0.25;
const DOT = '  ·  ';

interface XpInput {
  level: number;
  xp: number;
  restedXp: number;
  lifetimeXp: number;
  showOverflow: boolean;
}

export function xpBarModel(
  { level, xp, restedXp, lifetimeXp, showOverflow }: XpInput,
  levels: LevelCurve = classicHud.levels,
) {
  const percent = (share: number) => formatNumber(share, { style: 'percent' });
  if (level < levels.max) {
    const needed = levels.xpToNext(level);
    const fillFrac = clamp01(xp / needed);
    const rested = restedXp >= 1 ? `${DOT}${translate('game.xp.rested')} +${formatNumber(Math.floor(restedXp))}` : '';
    return {
      fillFrac,
      restedFrac: clamp01((xp + Math.max(0, restedXp)) / needed) - fillFrac,
      label: `${formatNumber(xp)} / ${formatNumber(needed)} ${translate('game.xp.suffix')} (${percent(fillFrac)})${rested}`,
      postCap: false,
    };
  }
  const total = `${formatNumber(lifetimeXp)} ${translate('game.xp.totalXp')}`;
  if (!showOverflow || !levels.goOn)
    return { fillFrac: 1, restedFrac: 0, label: translate('game.xp.maxLevel') + DOT + total, postCap: false };
  const virtual = levelProgress(lifetimeXp);
  const fillFrac = virtual.into / virtual.span;
  const rank = `${translate('game.xp.lv')} ${MAX_LEVEL} (+${Math.max(0, virtual.level - MAX_LEVEL)})`;
  const label = [rank, total, `${percent(fillFrac)} ${translate('game.xp.toNext')}`].join(DOT);
  return { fillFrac, restedFrac: 0, label, postCap: true };
}

/** How deep a resource has sunk below the warning line, 0 to 1; null above it, and for rage, which starts empty. */
function lowResourceDepth(resource: number, max: number, type: string | null): number | null {
  if (max <= 0 || type === null || type === 'rage' || resource / max >= LOW_RESOURCE) return null;
  return clamp01(1 - resource / max / LOW_RESOURCE);
}

export class XpBar implements HudOverlay {
  private readonly bar = byId('xpbar');
  /** Shows the same round its level. */
  private readonly frame = byId('player-frame');
  private readonly fill = within(this.bar, '.fill');
  private readonly rested = within(this.bar, '.rested');
  private readonly label = within(this.bar, '.label');
  private painted = '';

  constructor(private readonly hud: HudServices) {}

  everyTenth(): void {
    const { writer, settings } = this.hud;
    const { player, xp, restedXp, lifetimeXp } = this.hud.world();
    const level = this.hud.actionBars.isLevelLent ? levelForXp(lifetimeXp) : player.level;
    const showOverflow = Boolean(settings.get('showOverflowXp'));
    const signature = `${level}:${xp}:${lifetimeXp}:${Math.floor(restedXp)}:${showOverflow}`;
    if (signature === this.painted) return;
    this.painted = signature;
    const view = xpBarModel({ level, xp, restedXp, lifetimeXp, showOverflow }, this.hud.profile.levels);
    writer.setWidth(this.fill, cssPercent(view.fillFrac));
    writer.setStyleProp(this.frame, '--xp', cssPercent(view.fillFrac));
    writer.setStyleProp(this.rested, 'left', cssPercent(view.fillFrac));
    writer.setWidth(this.rested, cssPercent(view.restedFrac));
    writer.setText(this.label, view.label);
    writer.toggleClass(this.bar, 'post-cap', view.postCap);
  }

  onEvent({ type }: { type: string }): void {
    if (type === 'xp') this.fill.animate({ filter: ['brightness(2.2)', 'none'] }, 600);
  }

  relocalize(): void {
    this.painted = '';
  }
}

export class BreathBar implements HudOverlay {
  private readonly root = append(byId('bottom-center'), 'div', 'bar');
  private readonly fill = append(this.root, 'i', 'fill');
  private readonly label = append(this.root, 'span', 'label');
  private shownUntil = 0;

  constructor(private readonly hud: HudServices) {
    this.root.id = 'breath-bar';
    this.root.setAttribute('aria-hidden', 'true');
  }

  everyTenth(now: number): void {
    const { writer } = this.hud;
    const { player } = this.hud.world();
    const breath = 1 - player.breathUsedTicks / BREATH_TICKS;
    const submerged = !player.dead && isSubmerged(player);
    if (submerged || (breath < 1 && !player.dead)) this.shownUntil = now + BREATH_LINGER_MS;
    writer.toggleClass(this.root, 'breath-bar-show', now < this.shownUntil);
    if (now >= this.shownUntil) return;
    const drowning = submerged && breath <= 0;
    writer.setWidth(this.fill, cssPercent(breath));
    writer.toggleClass(this.root, 'breath-bar-drowning', drowning);
    writer.setText(this.label, translate(drowning ? 'hudChrome.breath.drowning' : 'hudChrome.breath.label'));
  }
}

/** The resource bar pulses as it runs out, the faster and brighter the emptier it is. */
export class LowResourceWarning implements HudOverlay {
  private readonly pfResourceEl = byId('pf-resource');
  private readonly label = byId('pf-low-resource');

  constructor(private readonly hud: HudServices) {}

  everyQuarter(): void {
    const { writer } = this.hud;
    const { resource, maxResource, resourceType, dead } = this.hud.world().player;
    const depth = dead ? null : lowResourceDepth(resource, maxResource, resourceType);
    const key = resourceType === 'mana' ? 'lowMana' : resourceType === 'focus' ? 'lowFocus' : 'lowEnergy';
    writer.toggleClass(this.pfResourceEl, 'low', depth !== null);
    writer.setText(this.label, depth === null ? '' : translate(`game.hud.${key}`));
    if (depth === null) return;
    writer.setStyleProp(this.pfResourceEl, '--lr-opacity', (0.4 + depth ** 0.8 * 0.55).toFixed(2));
    writer.setStyleProp(this.pfResourceEl, '--lr-pulse', `${(1.4 - 0.9 * depth).toFixed(1)}s`);
  }
}
