import { translate } from '../../game/language/translate';
import { makeElement, within } from '../kit/elements';
import type { OverlayDeps } from './valeCupBriefing';

export interface ShootPower {
  visible: boolean;
  /** From 0 to 1. */
  frac: number;
  over: boolean;
  ideal: boolean;
}

/** How hard the ball would be struck if the key came up now. */
export class ShootPowerMeter {
  private root: HTMLElement | null = null;

  /** `band` is the share of the bar from which a shot is good, and up to which. */
  constructor(private readonly deps: OverlayDeps & { rootId: string; band: { min: number; max: number } }) {}

  update({ visible, frac, over, ideal }: ShootPower): void {
    const { writers } = this.deps;
    if (!visible) {
      if (this.root) writers.setDisplay(this.root, 'none');
      return;
    }
    const root = this.element();
    if (!root) return;
    writers.setDisplay(root, 'block');
    const fill = within(root, '.vcup-power-fill');
    writers.setWidth(fill, `${(100 * frac).toFixed(1)}%`);
    writers.toggleClass(fill, 'over', over);
    writers.toggleClass(fill, 'ideal', ideal);
  }

  relocalize(): void {
    if (this.root) within(this.root, 'span').textContent = translate('hudChrome.vcup.shootPower');
  }

  private element(): HTMLElement | null {
    const layer = this.deps.layer();
    if (this.root || !layer) return this.root;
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
    this.root = makeElement('div', { id: rootId, 'aria-hidden': 'true' }, makeElement('span'), track);
    layer.append(this.root);
    this.relocalize();
    return this.root;
  }
}
