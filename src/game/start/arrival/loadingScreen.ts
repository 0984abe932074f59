import { byId } from '../../../ui/kit/elements';
import { translate } from '../../language/translate';
import { LoadingBackdrop } from './loadingBackdrop';

export const CURTAIN_FADE_MS = 400;
/** When the bar has stood this long, the status line counts the seconds. */
const PATIENCE_MS = 1500;

export function setWorldCover(shown: boolean): void {
  byId('world-cover').hidden = !shown;
}

/** The browser also reports a move when only what lies under the pointer has changed. A pad's pointer says none of how far. */
function noteMovement({ isTrusted, movementX, movementY }: MouseEvent): void {
  if (isTrusted && movementX === 0 && movementY === 0) return;
  document.body.classList.remove('pointer-rests');
  removeEventListener('mousemove', noteMovement, { capture: true });
}

/** The curtain with its bar. The bar moves only by work that is done, and never back. */
class LoadingScreen {
  visible = false;
  private paintings: LoadingBackdrop | null = null;
  private percent = 0;
  private status = '';
  private movedAt = 0;
  private artUnderway: string | undefined;
  private watch: ReturnType<typeof setInterval> | undefined;
  private fade: ReturnType<typeof setTimeout> | undefined;
  private waiting: (() => void)[] = [];

  constructor() {
    // The dev server makes art when it is first asked for, and says so.
    import.meta.hot?.on('art:making', (paths: string[]) => {
      this.artUnderway = paths[0];
    });
  }

  get backdrop(): LoadingBackdrop {
    this.paintings ??= new LoadingBackdrop(byId('loading-screen'));
    return this.paintings;
  }

  show(status: string): void {
    const curtain = byId('loading-screen');
    clearTimeout(this.fade);
    curtain.classList.remove('fading');
    curtain.hidden = false;
    if (!this.visible) {
      this.visible = true;
      this.percent = 0;
      this.backdrop.enterNewCycle();
      this.watch = setInterval(() => this.writeStatus(), 500);
    }
    this.setPercent(0, status);
  }

  setPercent(percent: number, status = this.status): void {
    if (percent > this.percent || status !== this.status) this.movedAt = performance.now();
    this.percent = Math.max(this.percent, percent);
    this.status = status;
    const fill = byId('ls-fill');
    fill.style.transform = `scaleX(${this.percent / 100})`;
    fill.parentElement?.setAttribute('aria-valuenow', String(Math.round(this.percent)));
    this.writeStatus();
  }

  /** Begins a stage that fills the bar from one percentage to another; answers its progress callback. */
  stage(from: number, to: number, status: string): (done: number, total: number) => void {
    this.setPercent(from, status);
    return (done, total) => this.setPercent(from + ((to - from) * done) / Math.max(1, total));
  }

  /** Resolves as soon as the world shows through. */
  lifted(): Promise<void> {
    return this.visible ? new Promise((resolve) => this.waiting.push(resolve)) : Promise.resolve();
  }

  hide(): void {
    if (!this.visible) return;
    this.visible = false;
    for (const resolve of this.waiting.splice(0)) resolve();
    clearInterval(this.watch);
    const curtain = byId('loading-screen');
    curtain.classList.add('fading');
    document.body.classList.add('pointer-rests');
    addEventListener('mousemove', noteMovement, { capture: true });
    this.fade = setTimeout(() => {
      curtain.hidden = true;
      this.backdrop.prepareNextCycle();
    }, CURTAIN_FADE_MS);
  }

  private writeStatus(): void {
    const stood = performance.now() - this.movedAt;
    const status = this.artUnderway ? translate('loading.makingArt', { file: this.artUnderway }) : this.status;
    const text =
      stood < PATIENCE_MS ? status : translate('loading.stillWaiting', { status, seconds: Math.round(stood / 1000) });
    byId('ls-status').textContent = text;
  }
}

export const loadingScreen = new LoadingScreen();
