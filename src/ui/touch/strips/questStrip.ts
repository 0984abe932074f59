import '../../../game/language/en/touchControls';
import { soundEffects } from '../../../game/audio/soundEffects';
import { formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import type { HudOverlay, HudServices } from '../../hud/services';
import { capturePointer } from '../../hud/windowGestures';
import { byId } from '../../kit/elements';
import { indexAfterChange, questStripSeat, questStripView, type StripQuest, stepOfSwipe } from './questStripView';

/** What may stand beside it. */
const NEIGHBOURS = '#player-frame, #target-frame, #aura-bars, #party-frames, #mobile-menu-anchor, #minimap-wrap';
const STRIP_HEIGHT = 56; // pixels

/** One open quest at a time, at the upper edge. */
export class MobileQuestStrip implements HudOverlay {
  private readonly root = byId('quest-strip');
  private readonly main = byId('quest-strip-main');
  private readonly lines = [...this.root.querySelectorAll<HTMLElement>('.quest-strip-obj:not(#quest-strip-more)')];
  private quests: readonly StripQuest[] = [];
  private index = 0;
  private progress = '';
  private lastCycleAt = -Infinity;

  constructor(private readonly hud: HudServices) {
    this.wireSwipe();
    // Told after the page is laid out, so measuring costs a frame nothing. The hint has a size while the strip is shown.
    const sizes = new ResizeObserver(() => this.measureSeat());
    for (const id of ['target-frame', 'quest-strip-hint']) sizes.observe(byId(id));
  }

  everyTenth(now: number): void {
    const progress = this.hud.overlays.questTracker.signature();
    if (progress === this.progress) return;
    this.progress = progress;
    this.update(now);
  }

  measureSeat(): void {
    const { root } = this;
    // Without a target there is more room, which a small phone needs.
    this.hud.writer.toggleClass(root, 'beside-target', byId('target-frame').offsetWidth > 0);
    const page = root.parentElement?.getBoundingClientRect();
    const strip = root.getBoundingClientRect();
    if (!page?.width || !strip.width) return;
    const neighbours = [...document.querySelectorAll(NEIGHBOURS)].map((element) => element.getBoundingClientRect());
    const standing = neighbours.filter(({ width }) => width > 0);
    const seat = Math.round(questStripSeat(page.right, strip, standing, STRIP_HEIGHT));
    this.hud.writer.setStyleProp(root, 'max-width', `${seat}px`);
  }

  relocalize(): void {
    this.progress = '';
    // In other words every quest would seem to have moved on, and the strip would turn to the first.
    this.quests = [];
  }

  cycle(step: 1 | -1): void {
    if (this.quests.length < 2) return;
    this.index += step;
    this.lastCycleAt = performance.now();
    soundEffects.click();
    this.paint();
    if (!this.hud.reducedMotion())
      byId(step > 0 ? 'quest-strip-next' : 'quest-strip-prev').animate({ scale: [1.7, 1] }, 260);
  }

  private update(now: number): void {
    const quests = this.hud.overlays.questTracker.forStrip();
    this.index = indexAfterChange(this.quests, quests, this.index, now - this.lastCycleAt);
    this.quests = quests;
    this.paint();
  }

  private paint(): void {
    const { writer } = this.hud;
    const { quest, index, counter, objectives, hiddenObjectives } = questStripView(this.quests, this.index);
    this.index = index;
    this.hud.overlays.questTracker.onStrip = quest?.id ?? null;
    writer.toggleClass(this.root, 'empty', quest === null);
    if (!quest) return;
    const { title, complete } = quest;
    const position = counter && { position: formatNumber(counter.position), total: formatNumber(counter.total) };
    writer.setText(byId('quest-strip-title'), title);
    writer.toggleClass(this.root, 'complete', complete);
    writer.setText(byId('quest-strip-complete'), complete ? `(${translate('questUi.tracker.complete')})` : '');
    writer.setDisplay(byId('quest-strip-cycle'), position ? '' : 'none');
    writer.setText(
      byId('quest-strip-count'),
      position ? translate('hudChrome.mobile.questStripCounter', position) : '',
    );
    writer.setText(
      byId('quest-strip-hint'),
      position
        ? translate('hudChrome.mobile.questStripAria', { ...position, title })
        : translate('hudChrome.mobile.questStripAriaSingle', { title }),
    );
    for (const [line, element] of this.lines.entries()) {
      writer.setText(element, objectives.at(line)?.text ?? '');
      writer.setDisplay(element, line < objectives.length ? '' : 'none');
      writer.toggleClass(element, 'done', objectives.at(line)?.done === true);
    }
    const more = byId('quest-strip-more');
    writer.setDisplay(more, hiddenObjectives > 0 ? '' : 'none');
    writer.setText(
      more,
      hiddenObjectives > 0 ? translate('hudChrome.mobile.questStripMore', { count: hiddenObjectives }) : '',
    );
  }

  private wireSwipe(): void {
    const { main } = this;
    let down: PointerEvent | null = null;
    let handled = false;
    const end = (): void => {
      down = null;
      main.classList.remove('pressed');
    };
    main.addEventListener('pointerdown', (event) => {
      if (down || event.button !== 0) return;
      down = event;
      handled = false;
      main.classList.add('pressed');
      capturePointer(main, event.pointerId);
    });
    main.addEventListener('pointerup', (event) => {
      if (event.pointerId !== down?.pointerId) return;
      const step = stepOfSwipe(event.clientX - down.clientX);
      handled = true;
      end();
      this.cycle(step);
    });
    main.addEventListener('pointercancel', end);
    main.addEventListener('click', ({ detail }) => {
      if (!handled || detail === 0) this.cycle(1);
      handled = false;
      main.blur();
    });
  }
}
