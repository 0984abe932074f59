import '../../game/language/en/classPieces';
import { translate } from '../../game/language/translate';
import { MovableFrame } from '../frames/movableFrame';
import type { HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { cssScaleX, numberText } from '../kit/frameText';
import type { ClassPiece } from './classHud';
import { type DoomMeterView, doomMeterModel, FATE_THREADS, MAX_DOOM } from './gaugeModels';
import { gaugeTooltip } from './gaugeTooltip';
import './gauges.css';

const ornament = (className: string) => makeElement('i', { class: className, 'aria-hidden': 'true' });
const meter = (name: string, max: number, ...children: Node[]) =>
  makeElement('div', { class: name, role: 'meter', 'aria-valuemin': '0', 'aria-valuemax': String(max) }, ...children);

/** Condemnation and the Fate Threads of an affliction warlock. */
export class DoomMeter implements ClassPiece {
  private readonly model = doomMeterModel();
  private readonly fill = ornament('warlock-doom-fill bar-fill');
  private readonly label = makeElement('span', { class: 'warlock-doom-label bar-text' });
  private readonly doom = meter('warlock-doom bar', MAX_DOOM, this.fill, this.label);
  private readonly pips = Array.from({ length: FATE_THREADS }, (_, index) =>
    ornament(`warlock-fate-thread fate-${index + 1}`),
  );
  private readonly threads = meter(
    'warlock-fate-threads',
    FATE_THREADS,
    ornament('warlock-fate-thread-rail'),
    ornament('warlock-fate-thread-eye'),
    ...this.pips,
  );
  private readonly frame = makeElement(
    'div',
    { id: 'warlock-doom-frame', class: 'warlock-doom-frame class-gauge' },
    this.doom,
    this.threads,
  );
  private readonly doomNow = numberText(String);
  private readonly threadsNow = numberText(String);
  private readonly mover: MovableFrame;

  constructor(private readonly hud: HudServices) {
    this.doom.id = 'warlock-doom';
    this.mover = new MovableFrame({
      frame: this.frame,
      storageKey: 'qel_frame_doom',
      unlockLabelKey: 'hudChrome.warlock.doomMeterUnlock',
      lockLabelKey: 'hudChrome.warlock.doomMeterLock',
      fallbackSize: { width: 300, height: 48 },
      uiScale: () => hud.uiScale(),
      isMobileLayout: () => hud.isMobileLayout(),
      onPositioned: () => this.changeParent(),
    });
    hud.attachTooltip(this.doom, () => gaugeTooltip('hudChrome.warlock.doom', 'hudChrome.warlock.doomDesc'));
    hud.attachTooltip(this.threads, () =>
      gaugeTooltip('hudChrome.warlock.fateThreads', 'hudChrome.warlock.fateThreadsDesc'),
    );
    this.relocalize();
    this.layOut();
  }

  everyTenth(): void {
    const { talentSpec, player } = this.hud.world();
    const affliction = talentSpec === 'affliction';
    this.hud.writer.setDisplay(this.frame, affliction ? 'flex' : 'none');
    if (affliction) this.paint(this.model.tick(player));
  }

  relocalize(): void {
    this.doom.setAttribute('aria-label', translate('hudChrome.warlock.doom'));
    this.threads.setAttribute('aria-label', translate('hudChrome.warlock.fateThreads'));
    this.mover.relocalize();
  }

  layOut(): void {
    this.mover.reapplyPosition();
  }

  resetPosition(): void {
    this.mover.reset();
  }

  /** Its home hangs from the middle of the bar; a place of the player's choosing counts from the screen's corner. */
  private changeParent(): void {
    const { isDetached } = this.mover;
    const parent = byId(isDetached ? 'ui' : 'bottom-center');
    this.frame.classList.toggle('doom-detached', isDetached);
    if (this.frame.parentElement === parent) return;
    const focused = this.frame.querySelector<HTMLElement>(':focus');
    parent.append(this.frame);
    focused?.focus();
  }

  private paint(view: DoomMeterView): void {
    const { doom, threads, pips } = this;
    const { writer } = this.hud;
    writer.setTransform(this.fill, cssScaleX(view.fillFrac));
    writer.setText(this.label, view.label);
    writer.setAttr(doom, 'aria-valuenow', this.doomNow(view.value));
    writer.setAttr(doom, 'aria-valuetext', view.ariaValueText);
    writer.toggleClass(doom, 'warning', view.warning);
    writer.toggleClass(doom, 'ready', view.ready);
    writer.setAttr(threads, 'aria-valuenow', this.threadsNow(view.fateThreads));
    writer.setAttr(threads, 'aria-valuetext', view.fateThreadsAriaValueText);
    writer.toggleClass(threads, 'ready', view.fateThreadsReady);
    for (let pip = 0; pip < pips.length; pip++) writer.toggleClass(pips[pip], 'on', pip < view.fateThreads);
  }
}
