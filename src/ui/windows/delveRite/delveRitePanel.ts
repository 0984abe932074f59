import '../../../game/language/en/delveWindows';
import { soundEffects } from '../../../game/audio/soundEffects';
import { type RiteIntensity, type RiteIntensityId, riteIntensities } from '../../../game/content/instances/delves/rite';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudServices } from '../../hud/services';
import { setDialogA11y } from '../../kit/focus';
import { delegate, repaint } from '../../kit/repaint';
import { titleBarHtml } from '../goodsWindow';
import { PlainWindow } from '../plainWindow';
import './delveRite.css';

/** The signs of the four shrines, in the colours that they light up in. */
const SIGNS = {
  bell: 'M12 3v2M6 17q2-2 2-7 0-5 4-5t4 5q0 5 2 7zM10.5 20h3',
  candle: 'M12 3q3 3 0 6-3-3 0-6M9 11h6v10H9z',
  reed: 'M12 21V7M12 7q-2-1-2-4h4q0 3-2 4M12 18q-5-1-6-7M12 18q5-1 6-7',
  skull: 'M8 21v-4q-4-2-4-6a8 8 0 0 1 16 0q0 4-4 6v4zM9 12h.01M15 12h.01',
};

const signsHtml = Object.entries(SIGNS)
  .map(
    ([kind, path]) =>
      `<svg class="ui-icon rite-sign ${kind}" viewBox="0 0 24 24" aria-hidden="true"><path d="${path}"/></svg>`,
  )
  .join('');

function optionHtml({ intensity, symbols, tries, playbacks }: RiteIntensity): string {
  return `<button type="button" class="rite-option ${intensity}" data-rite="${intensity}" data-focus-key="rite:${intensity}">
    <strong>${textHtml(`delveRiteUi.${intensity}`)}</strong>
    <span>${textHtml('delveRiteUi.symbols', { count: symbols })}</span>
    <span>${tries === 1 ? textHtml('delveRiteUi.triesOne') : textHtml('delveRiteUi.tries', { count: tries })}</span>
    <span>${playbacks === 1 ? textHtml('delveRiteUi.showsOnce') : textHtml('delveRiteUi.showsTimes', { count: playbacks })}</span>
    <em>${textHtml(`delveRiteUi.reward.${intensity}`)}</em></button>`;
}

/** How much of the drowned rite one dares to remember. */
export class DelveRitePanel extends PlainWindow {
  protected override readonly trapsFocus = true;
  constructor(hud: HudServices, root: HTMLElement) {
    super(hud, root);
    delegate(root, 'click', '[data-rite]', ({ dataset }) => {
      if (!hud.consumePeek()) this.choose(dataset.rite as RiteIntensityId);
    });
  }

  onEvent(event: WorldEvent): void {
    if (event.type !== 'delveRiteChoosePrompt') return;
    if (this.isOpen) this.begin();
    else this.open();
  }

  override open(): void {
    if (this.isAsked()) super.open();
  }

  refreshIfChanged(): void {
    if (this.isOpen && !this.isAsked()) this.close();
  }

  render(): void {
    const title = translate('delveRiteUi.title');
    setDialogA11y(this.root, { label: title });
    repaint(
      this.root,
      `${titleBarHtml(`<span>${escapeHtml(title)}</span>`, translate('delveRiteUi.closeAria'))}
      <div class="rite-body" data-scroll>
        <div class="rite-signs">${signsHtml}</div>
        <p>${textHtml('delveRiteUi.blurb')}</p>
        <ol class="rite-guide">
          <li>${textHtml('delveRiteUi.guideWatch')}</li><li>${textHtml('delveRiteUi.guideRepeat')}</li><li>${textHtml('delveRiteUi.guideStakes')}</li>
        </ol>
        <div class="rite-options">${riteIntensities.map(optionHtml).join('')}</div>
      </div>`,
    );
  }

  protected begin(): void {
    this.render();
    this.hud.focus.focusFirst(this.root, '[data-rite]');
  }

  /** The rite waits for a choice, and for nothing else. */
  private isAsked(): boolean {
    return this.hud.world().delveRun?.rite?.phase === 'choose';
  }

  private choose(intensity: RiteIntensityId): void {
    this.hud.world().delveRiteChoose(intensity);
    soundEffects.click();
    this.close();
  }
}
