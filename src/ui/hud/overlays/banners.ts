import { append, byId } from '../../kit/elements';

export type BannerClass = 'ambient' | 'levelup' | 'deed';

const MAX_WAITING = 6;
const FADE_GAP_MS = 450;
const VISIBLE_MS: Record<BannerClass, number> = { ambient: 2500, levelup: 3500, deed: 4500 };

/** Whose turn it is: of ambient banners only the newest matters, celebrations are all shown, in order. */
export class BannerQueue<Payload> {
  private celebrations: { bannerClass: BannerClass; payload: Payload }[] = [];
  private pendingAmbient: Payload | null = null;
  private liveClass: BannerClass | null = null;

  enqueue(bannerClass: BannerClass, payload: Payload): 'show' | 'queued' | 'dropped' {
    if (this.liveClass === null || (bannerClass === 'ambient' && this.liveClass === 'ambient')) {
      this.liveClass = bannerClass;
      return 'show';
    }
    if (bannerClass === 'ambient') {
      this.pendingAmbient = payload;
      return 'queued';
    }
    if (this.celebrations.length >= MAX_WAITING) return 'dropped';
    const deed = bannerClass === 'levelup' ? this.celebrations.findIndex((next) => next.bannerClass === 'deed') : -1;
    this.celebrations.splice(deed < 0 ? this.celebrations.length : deed, 0, { bannerClass, payload });
    return 'queued';
  }

  advance(): Payload | null {
    const next = this.celebrations.shift();
    if (next) {
      this.liveClass = next.bannerClass;
      return next.payload;
    }
    const ambient = this.pendingAmbient;
    this.pendingAmbient = null;
    this.liveClass = ambient === null ? null : 'ambient';
    return ambient;
  }

  hideLive(): void {
    this.pendingAmbient = null;
    this.liveClass = null;
  }

  retainQueued(keep: (payload: Payload) => boolean): void {
    this.celebrations = this.celebrations.filter(({ payload }) => keep(payload));
    if (this.pendingAmbient !== null && !keep(this.pendingAmbient)) this.pendingAmbient = null;
  }
}

interface BannerOptions {
  bannerClass?: BannerClass;
  subtext?: readonly string[];
  decorativeIconUrl?: string;
  variant?: 'deed' | 'skill';
  durationMs?: number;
  /** Who raised it, so that it can be withdrawn. */
  source?: string;
  /** Can't wait for its turn: whatever is shown makes way, even a celebration. */
  atOnce?: boolean;
}
type Banner = BannerOptions & { text: string; bannerClass: BannerClass };

/** The large words across the top of the picture. */
export class Banners {
  private readonly root = byId('banner');
  private readonly queue = new BannerQueue<Banner>();
  private live: Banner | null = null;
  private timer = 0;

  constructor(private readonly reducedMotion: () => boolean) {}

  show(text: string, options: BannerOptions = {}): void {
    const banner: Banner = { text, bannerClass: 'ambient', ...options };
    if (options.atOnce) this.hideImmediately();
    if (this.queue.enqueue(banner.bannerClass, banner) === 'show') this.paint(banner);
  }

  withdraw(source: string): void {
    this.queue.retainQueued((banner) => banner.source !== source);
    if (this.live?.source !== source) return;
    this.fade();
    this.advance();
  }

  /** Clears the view; celebrations that wait come after the usual pause. */
  private hideImmediately(): void {
    this.queue.hideLive();
    this.root.style.display = 'none';
    this.fade();
  }

  private paint(banner: Banner): void {
    const { root } = this;
    const { text, subtext, decorativeIconUrl, variant } = banner;
    root.style.removeProperty('display');
    root.replaceChildren();
    if (decorativeIconUrl) append(root, 'i', 'banner-art').style.backgroundImage = `url("${decorativeIconUrl}")`;
    const copy = decorativeIconUrl && subtext ? append(root, 'span', 'banner-art-copy') : root;
    append(copy, 'span', subtext ? 'banner-title' : 'banner-copy', text);
    for (const line of subtext ?? []) append(copy, 'span', 'banner-subtext', line);
    root.classList.toggle('has-subtext', subtext !== undefined);
    root.classList.toggle('banner-with-art', decorativeIconUrl !== undefined);
    root.classList.toggle('banner-levelup', banner.bannerClass === 'levelup');
    root.classList.toggle('banner-deed', variant === 'deed');
    root.classList.toggle('banner-skill', variant === 'skill');
    root.classList.toggle('banner-no-motion', this.reducedMotion());
    root.classList.add('shown');
    this.live = banner;
    this.after(banner.durationMs ?? VISIBLE_MS[banner.bannerClass], () => this.fade());
  }

  private fade(): void {
    this.root.classList.remove('shown');
    this.live = null;
    this.after(FADE_GAP_MS, () => this.advance());
  }

  private advance(): void {
    clearTimeout(this.timer);
    const next = this.queue.advance();
    if (next) this.paint(next);
  }

  private after(ms: number, then: () => void): void {
    clearTimeout(this.timer);
    this.timer = window.setTimeout(then, ms);
  }
}
