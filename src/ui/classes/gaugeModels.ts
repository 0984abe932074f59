// What the class gauges show, as plain records that are written over in place.
import type { AuraKind } from '../../game/content/abilities/auraKind';
import { SENTENCE } from '../../game/content/abilities/power';
import { clamp, clamp01 } from '../../game/content/shared/numbers';
import { formatNumber } from '../../game/language/format';
import { translate, translatePlural } from '../../game/language/translate';
import { auraOfKind } from '../../game/sim/auras/find';
import { MAX_DEVOTION } from '../../game/sim/classes/kits/paladinAscension';
import type { Entity } from '../../game/sim/world/entity';
import { numberText } from '../kit/frameText';

export const ASCENSION_PIPS = 5;
export const MAX_DOOM = SENTENCE.most;
export const FATE_THREADS = SENTENCE.threads;
const DOOM_WARNING_SECONDS = 5;

const outOf = (value: number, max: number) => `${formatNumber(value)} / ${formatNumber(max)}`;

export function chargesOf(unit: Entity, kind: AuraKind): number {
  const aura = auraOfKind(unit, kind);
  return aura ? (aura.stacks ?? 1) : 0;
}

export class DevotionGaugeView {
  visible = false;
  readonly maxValue = MAX_DEVOTION;
  value = 0;
  fillFrac = 0;
  ready = false;
  ascended = false;
  charges = 0;
  lastCharge = false;
  label = '';
  ariaLabel = '';
  ariaValueText = '';
  announcement = '';
}

export function devotionGaugeModel() {
  const view = new DevotionGaugeView();
  const label = numberText(outOf);
  const valueText = numberText((value, max, charges) => {
    const devotion = translate('hudChrome.paladin.devotionValue', { value, max });
    return charges > 0 ? `${devotion}. ${translatePlural('ascensionCharges', charges)}` : devotion;
  });
  return {
    tick({ templateId, paladinDevotion: devotion }: Entity): DevotionGaugeView {
      view.visible = templateId === 'paladin' && devotion !== undefined;
      view.value = Math.floor(devotion?.value ?? 0);
      view.fillFrac = clamp01(view.value / MAX_DEVOTION);
      view.charges =
        devotion && devotion.ascensionRemaining > 0 ? clamp(devotion.ascensionCharges, 0, ASCENSION_PIPS) : 0;
      view.ascended = view.charges > 0;
      view.ready = view.value >= MAX_DEVOTION && !view.ascended;
      view.lastCharge = view.charges === 1;
      view.label = label(view.value, MAX_DEVOTION);
      view.ariaLabel = translate('hudChrome.paladin.devotion');
      view.ariaValueText = valueText(view.value, MAX_DEVOTION, view.charges);
      view.announcement = view.lastCharge ? translate('hudChrome.paladin.lastCharge') : '';
      return view;
    },
  };
}

export class DoomMeterView {
  value = 0;
  fillFrac = 0;
  /** It is about to run out. */
  warning = false;
  ready = false;
  fateThreads = 0;
  fateThreadsReady = false;
  label = '';
  ariaValueText = '';
  fateThreadsAriaValueText = '';
}

export function doomMeterModel() {
  const view = new DoomMeterView();
  const label = numberText(outOf);
  const status = numberText((value, max, seconds) =>
    translate(`hudChrome.warlock.${value > 0 ? 'doomStatus' : 'doomEmptyStatus'}`, { value, max, seconds }),
  );
  const threadsStatus = numberText((value, max) => translate('hudChrome.warlock.fateThreadsStatus', { value, max }));
  return {
    tick(player: Entity): DoomMeterView {
      const doom = auraOfKind(player, 'affliction_doom');
      const remaining = doom?.remaining ?? 0;
      view.value = clamp(Math.round(doom?.stacks ?? doom?.value ?? 0), 0, MAX_DOOM);
      view.fillFrac = view.value / MAX_DOOM;
      view.warning = view.value > 0 && remaining <= DOOM_WARNING_SECONDS;
      view.ready = view.value >= MAX_DOOM;
      view.fateThreads = Math.min(FATE_THREADS, chargesOf(player, 'affliction_fate_threads'));
      view.fateThreadsReady = view.fateThreads === FATE_THREADS;
      view.label = label(view.value, MAX_DOOM);
      view.ariaValueText = status(view.value, MAX_DOOM, Math.ceil(remaining));
      view.fateThreadsAriaValueText = threadsStatus(view.fateThreads, FATE_THREADS);
      return view;
    },
  };
}
