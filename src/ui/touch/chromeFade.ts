import type { HudServices } from '../hud/services';

const FADED = 'mobile-chrome-faded';
const QUIET_MS = 6000;
/** Whoever has one of these open is about to touch what it holds. */
const OPEN_MENUS = ['mobile-window-open', 'mobile-more-open', 'mobile-chat-open'];

/** Lets what nobody fights with step back from the picture while it isn't touched. */
export class ChromeFade {
  private touched = true;
  private quietSince = 0;

  constructor(private readonly hud: HudServices) {
    document.addEventListener('pointerdown', () => this.wake(), { capture: true, passive: true });
  }

  /** `busy` while one of the menus for thumbs is open. */
  everyTenth(now: number, busy: boolean): void {
    const { classList } = document.body;
    const wanted = busy || this.hud.world().player.inCombat || OPEN_MENUS.some((menu) => classList.contains(menu));
    if (this.touched || wanted) this.quietSince = now;
    this.touched = false;
    this.hud.writer.toggleClass(document.body, FADED, now - this.quietSince >= QUIET_MS);
  }

  wake(): void {
    this.touched = true;
    this.hud.writer.toggleClass(document.body, FADED, false);
  }
}
