import { formatNumber } from '../../game/language/format';
import { translate } from '../../game/language/translate';
import type { HudOverlay, HudServices } from '../hud/services';
import { append, byId } from '../kit/elements';
import { cssScaleX, numberText } from '../kit/frameText';

const MAX_DEVOTION = 20;
const ASCENSION_CHARGES = 5;

/** The paladin's second resource, and the charges of his Ascension. Other classes never see it. */
export class DevotionGauge implements HudOverlay {
  private readonly frame = append(byId('bottom-center'), 'div', '');
  private readonly bar = append(this.frame, 'div', 'bar');
  private readonly fill = append(this.bar, 'i', 'bar-fill');
  private readonly label = append(this.bar, 'span', 'bar-text');
  private readonly pips = Array.from({ length: ASCENSION_CHARGES }, () => append(this.frame, 'i', 'pip'));
  private readonly labelText = numberText((value) =>
    translate('hudChrome.paladin.devotionValue', { value: formatNumber(value), max: formatNumber(MAX_DEVOTION) }),
  );

  constructor(private readonly hud: HudServices) {
    this.frame.id = 'paladin-devotion-frame';
    this.bar.id = 'paladin-devotion';
    this.bar.setAttribute('role', 'progressbar');
    this.bar.setAttribute('aria-valuemax', String(MAX_DEVOTION));
  }

  everyTenth(): void {
    const { writer } = this.hud;
    const devotion = this.hud.world().player.paladinDevotion;
    writer.setDisplay(this.frame, devotion ? 'flex' : 'none');
    if (!devotion) return;
    const charges = devotion.ascensionRemaining > 0 ? devotion.ascensionCharges : 0;
    const text = this.labelText(Math.floor(devotion.value));
    writer.setTransform(this.fill, cssScaleX(devotion.value / MAX_DEVOTION));
    writer.setText(this.label, text);
    writer.setAttr(this.bar, 'aria-label', text);
    writer.setAttr(this.bar, 'aria-valuenow', String(devotion.value));
    writer.toggleClass(this.frame, 'ready', devotion.value >= MAX_DEVOTION && charges === 0);
    writer.toggleClass(this.frame, 'ascended', charges > 0);
    for (const [index, pip] of this.pips.entries()) writer.toggleClass(pip, 'lit', index < charges);
  }
}
