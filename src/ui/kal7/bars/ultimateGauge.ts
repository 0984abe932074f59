import '../../classes/gauges.css';
import { soundEffects } from '../../../game/audio/soundEffects';
import { KAL7_ULTIMATE_COOLDOWN, kal7UltimateClassOf } from '../../../game/content/kal7/skills/skillAbilities';
import { clamp01 } from '../../../game/content/shared/numbers';
import { formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { HudOverlay, HudServices } from '../../hud/services';
import { byId, makeElement } from '../../kit/elements';
import { cssScaleX, numberText } from '../../kit/frameText';
import { tooltipBlock } from '../tooltips/tooltipBlock';

export const FULL_GAUGE = 100;

/** Where other classes have a gauge of their own: how far the ultimate has been earned. */
export class UltimateGauge implements HudOverlay {
  private readonly fill = makeElement('i', { class: 'bar-fill' });
  private readonly label = makeElement('span', { class: 'bar-text' });
  /** Auto Journey leaves the ultimate to him, so the gauge says what to press. */
  private readonly key = makeElement('kbd', { class: 'kal7-ultimate-key', 'aria-hidden': 'true' });
  private readonly bar = makeElement(
    'div',
    { id: 'kal7-ultimate', class: 'bar', role: 'progressbar', 'aria-valuemin': '0', 'aria-valuemax': `${FULL_GAUGE}` },
    this.fill,
    this.label,
  );
  private readonly status = makeElement('span', { class: 'visually-hidden', role: 'status' });
  private readonly labelText = numberText((value, max) => `${formatNumber(value)} / ${formatNumber(max)}`);
  private readonly valueText = numberText((value, max) => translate('hudChrome.kal7.ultimate.status', { value, max }));
  private readonly valueNow = numberText(String);
  /** Whoever comes back with a full gauge has heard it. */
  private wasUsable = true;
  private hasBeenNamed = false;

  constructor(private readonly hud: HudServices) {
    const frame = makeElement(
      'div',
      { id: 'kal7-ultimate-frame', class: 'class-gauge' },
      this.bar,
      this.key,
      this.status,
    );
    frame.style.display = 'flex';
    byId('bottom-center').append(frame);
    // Thumbs have no key, and its button may lie beneath another.
    this.bar.addEventListener('click', () => {
      const slot = this.slotOfUltimate();
      if (!hud.consumePeek() && this.wasUsable && slot >= 0) hud.castSlot(slot);
    });
    hud.attachTooltip(this.bar, () =>
      tooltipBlock(translate('hudChrome.kal7.ultimate.label'), translate('hudChrome.kal7.ultimate.tooltip')),
    );
  }

  everyTenth(): void {
    const { bar } = this;
    const { writer } = this.hud;
    const value = Math.floor(this.hud.world().player.kal7UltGauge ?? 0);
    const ready = value >= FULL_GAUGE;
    writer.setTransform(this.fill, cssScaleX(clamp01(value / FULL_GAUGE)));
    writer.setText(this.label, this.labelText(value, FULL_GAUGE));
    writer.setAttr(bar, 'aria-label', translate('hudChrome.kal7.ultimate.label'));
    writer.setAttr(bar, 'aria-valuenow', this.valueNow(value));
    writer.setAttr(bar, 'aria-valuetext', this.valueText(value, FULL_GAUGE));
    writer.setText(this.status, ready ? translate('hudChrome.kal7.ultimate.ready') : '');
    writer.toggleClass(bar, 'ready', ready);
    // It fills again long before the ultimate has cooled down.
    const usable = ready && !this.hud.world().player.cooldowns.has(KAL7_ULTIMATE_COOLDOWN);
    writer.toggleClass(bar, 'usable', usable);
    writer.setText(this.key, usable ? this.keyOfUltimate() : '');
    if (usable && !this.wasUsable) this.call();
    this.wasUsable = usable;
  }

  /** That comes in the middle of a fight, where nobody watches bars. */
  private call(): void {
    soundEffects.playFeedback('ui_fiesta_augment');
    // The first time also what has filled it: few would think of the blows that nobody presses.
    if (!this.hasBeenNamed)
      this.hud.showBanner(translate('hudChrome.kal7.ultimate.ready'), [translate('hudChrome.kal7.ultimate.tooltip')]);
    this.hasBeenNamed = true;
  }

  private slotOfUltimate(): number {
    const { seatAction, actions } = this.hud.actionBars;
    return [seatAction, ...actions].findIndex(
      (action) => action?.type === 'ability' && kal7UltimateClassOf(action.id) !== undefined,
    );
  }

  /** Empty where no key uses it, as under thumbs. */
  private keyOfUltimate(): string {
    const slot = this.slotOfUltimate();
    return slot < 0 ? '' : this.hud.bindings.shortcutLabel(`slot${slot}`);
  }
}
