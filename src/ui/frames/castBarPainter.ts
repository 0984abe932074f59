import { MEAL_SECONDS } from '../../game/content/items/consumables';
import { MOVEMENT } from '../../game/content/shared/movement';
import { castLabelFor } from '../../game/language/castLabel';
import { mountName } from '../../game/language/communityText';
import { translate } from '../../game/language/translate';
import type { Entity } from '../../game/sim/world/entity';
import type { DomWriter } from '../kit/createDomWriter';
import { within } from '../kit/elements';
import { Countdown, cssPercent, formatTenths, numberText } from '../kit/frameText';

const BROKEN_MS = 300;

export function restingLabelKey({ sitting, eating, drinking }: Entity) {
  if (eating) return drinking ? 'hud.core.eatingDrinking' : 'hud.core.eating';
  if (drinking) return 'hud.core.drinking';
  return sitting ? 'hudChrome.rest.resting' : null;
}

/** One bar for whatever a unit is busy with: a cast fills it, a channel, a mount's call or a meal drains it. */
export class CastBarPainter {
  private readonly fill;
  private readonly label;
  private readonly timer;
  private readonly countdown = new Countdown();
  private readonly timerText = numberText(formatTenths);
  private readonly valueText = numberText(String);
  private activity: string | null = null;
  private brokenUntil = 0;

  constructor(
    private readonly writer: DomWriter,
    private readonly bar: HTMLElement,
  ) {
    this.fill = within(bar, '.fill');
    this.label = within(bar, '.label');
    this.timer = within(bar, '.timer');
  }

  paint(unit: Entity | undefined, now: number): void {
    const { writer, countdown } = this;
    const cast = unit?.castingAbility ?? null;
    const meal = Math.max(unit?.eating?.remaining ?? 0, unit?.drinking?.remaining ?? 0);
    const mealKey = unit && meal > 0 ? restingLabelKey(unit) : null;
    const mount = unit?.mountCastKey || null;
    const activity = cast ?? mount ?? mealKey;
    const broken = activity === null && now < this.brokenUntil;
    if (activity !== this.activity) {
      this.activity = activity;
      countdown.reset();
      writer.toggleClass(this.bar, 'urgent', false);
      if (cast) writer.setText(this.label, castLabelFor(cast, unit?.template, unit?.gatherCastNodeId));
      else if (mount) writer.setText(this.label, mountName(mount));
      else if (mealKey) writer.setText(this.label, translate(mealKey));
    }
    writer.toggleClass(this.bar, 'broken', broken);
    writer.setDisplay(this.bar, activity || broken ? 'block' : 'none');
    if (!unit || !activity) return;

    // A blow pushes a cast back, so its length is read afresh. A meal may have begun before it is seen here.
    if (cast) countdown.update(unit.castRemaining, unit.castTotal, now);
    else if (mount) countdown.update(unit.mountCastRemaining, MOVEMENT.mountCastSeconds, now);
    else countdown.update(meal, MEAL_SECONDS, now);
    const left = cast && unit.castTotal > 0 ? Math.min(1, countdown.remaining / unit.castTotal) : countdown.share;
    const drains = !cast || unit.channeling;
    const fill = drains ? left : 1 - left;
    writer.toggleClass(this.bar, 'channel', drains);
    writer.setWidth(this.fill, cssPercent(fill));
    writer.setText(this.timer, this.timerText(Math.ceil(countdown.remaining * 10)));
    writer.setAttr(this.bar, 'aria-valuenow', this.valueText(Math.round(fill * 100)));
  }

  relocalize(): void {
    this.activity = null;
  }

  /** Until the running cast ends, its bar glows and says what to do. */
  urge(text: string): void {
    this.writer.setText(this.label, text);
    this.writer.toggleClass(this.bar, 'urgent', true);
  }

  /** The bar of a broken cast stands in red for a moment where it stopped. */
  showBroken(now: number): void {
    this.brokenUntil = now + BROKEN_MS;
  }
}
