import '../../game/language/en/classPieces';
import type { HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { cssScaleX, numberText } from '../kit/frameText';
import type { ClassPiece } from './classHud';
import { ASCENSION_PIPS, type DevotionGaugeView, devotionGaugeModel } from './gaugeModels';
import { gaugeTooltip } from './gaugeTooltip';
import './gauges.css';

/** The paladin's second resource, and the charges of his Ascension. */
export class DevotionGauge implements ClassPiece {
  private readonly model = devotionGaugeModel();
  private readonly fill = makeElement('i', { id: 'paladin-devotion-fill', class: 'bar-fill' });
  private readonly label = makeElement('span', { id: 'paladin-devotion-label', class: 'bar-text' });
  private readonly bar = makeElement(
    'div',
    { id: 'paladin-devotion', class: 'bar', role: 'progressbar', 'aria-valuemin': '0' },
    this.fill,
    this.label,
  );
  private readonly pips = Array.from({ length: ASCENSION_PIPS }, () => makeElement('i', { class: 'pip' }));
  private readonly status = makeElement('span', {
    id: 'paladin-ascension-status',
    class: 'visually-hidden',
    role: 'status',
  });
  private readonly frame = makeElement(
    'div',
    { id: 'paladin-devotion-frame', class: 'class-gauge', role: 'group', tabindex: '0' },
    this.bar,
    makeElement('span', { id: 'paladin-ascension-charges', 'aria-hidden': 'true' }, ...this.pips),
    this.status,
  );
  private readonly valueNow = numberText(String);
  private readonly valueMax = numberText(String);

  constructor(private readonly hud: HudServices) {
    byId('bottom-center').append(this.frame);
    hud.attachTooltip(this.bar, () => gaugeTooltip('hudChrome.paladin.devotion', 'hudChrome.paladin.devotionDesc'));
  }

  everyTenth(): void {
    this.paint(this.model.tick(this.hud.world().player));
  }

  private paint(view: DevotionGaugeView): void {
    const { frame, bar, pips } = this;
    const { writer } = this.hud;
    writer.setDisplay(frame, view.visible ? 'flex' : 'none');
    writer.setTransform(this.fill, cssScaleX(view.fillFrac));
    writer.setText(this.label, view.label);
    writer.setAttr(frame, 'aria-label', view.ariaLabel);
    writer.setAttr(bar, 'aria-label', view.ariaLabel);
    writer.setAttr(bar, 'aria-valuemax', this.valueMax(view.maxValue));
    writer.setAttr(bar, 'aria-valuenow', this.valueNow(view.value));
    writer.setAttr(bar, 'aria-valuetext', view.ariaValueText);
    writer.setText(this.status, view.announcement);
    writer.toggleClass(bar, 'ready', view.ready);
    writer.toggleClass(bar, 'ascended', view.ascended);
    writer.toggleClass(bar, 'last-charge', view.lastCharge);
    for (let pip = 0; pip < pips.length; pip++) writer.toggleClass(pips[pip], 'lit', pip < view.charges);
  }
}
