import '../../game/language/en/cupWindows';
import { translate } from '../../game/language/translate';
import { makeElement, within } from '../kit/elements';
import { CupPanel, type OverlayDeps } from './cupPanel';

export interface ShootPower {
  visible: boolean;
  /** From 0 to 1. */
  frac: number;
  over: boolean;
  ideal: boolean;
}

interface MeterDeps extends OverlayDeps {
  rootId: string;
  /** The share of the bar from which a shot is good, and up to which. */
  band: { min: number; max: number };
}

/** How hard the ball would be struck if the key came up now. */
export class ShootPowerMeter extends CupPanel<MeterDeps> {
  protected readonly display = 'block';

  update({ visible, frac, over, ideal }: ShootPower): void {
    const { writers } = this.deps;
    if (!visible) {
      this.hide();
      return;
    }
    const root = this.show('named', (meter) => {
      within(meter, 'span').textContent = translate('hudChrome.vcup.shootPower');
    });
    if (!root) return;
    const fill = within(root, '.vcup-power-fill');
    writers.setWidth(fill, `${(100 * frac).toFixed(1)}%`);
    writers.toggleClass(fill, 'over', over);
    writers.toggleClass(fill, 'ideal', ideal);
  }

  protected create(): HTMLElement {
    const { rootId, band } = this.deps;
    const good = makeElement('i', { class: 'vcup-power-good' });
    good.style.left = `${100 * band.min}%`;
    good.style.width = `${100 * (band.max - band.min)}%`;
    const track = makeElement(
      'div',
      { class: 'vcup-power-track' },
      good,
      makeElement('div', { class: 'vcup-power-fill' }),
    );
    return makeElement('div', { id: rootId, 'aria-hidden': 'true' }, makeElement('span'), track);
  }
}
