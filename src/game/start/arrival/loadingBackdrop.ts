import { makeElement } from '../../../ui/kit/elements';
import { artAddress } from '../../files/artAddress';
import { prefersReducedData } from '../../settings/device';

export const loadingBackdropPaths = [
  'hollow-crypt-empty',
  'crystal-delve',
  'duskmoor-eclipse',
  'thornpeak-storm',
  'eastbrook-mine-duel',
  'veiled-hollow-stag',
  'hollow-crypt-party',
  'eastbrook-square',
  'drakemaw-caldera',
  'fenbridge-march',
  'fenbridge-rain-skiff',
].map((name) => `/textures/loading/${name}.webp`);

/** Another painting behind each loading screen, fetched before it is needed. */
export class LoadingBackdrop {
  private readonly preloadLink = makeElement('link', {
    as: 'image',
    type: 'image/webp',
    'data-loading-backdrop-preload': '',
  });
  private currentPath: string | null = null;
  private preparedPath: string | null = null;
  private initialBackdropPrepared = false;

  constructor(
    private readonly curtain: HTMLElement,
    private readonly randomUnit = Math.random,
    private readonly savesData = prefersReducedData,
  ) {
    document.head.append(this.preloadLink);
  }

  prepareInitial(): void {
    if (this.currentPath) return;
    this.applyBackdrop(this.selectNextPath());
    this.initialBackdropPrepared = true;
  }

  enterNewCycle(): void {
    if (!this.initialBackdropPrepared) {
      this.applyBackdrop(this.preparedPath ?? this.selectNextPath());
      this.preparedPath = null;
    }
    this.initialBackdropPrepared = false;
  }

  prepareNextCycle(): void {
    if (this.preparedPath || this.savesData()) return;
    this.preparedPath = this.selectNextPath();
    this.setPreload(this.preparedPath, 'low');
  }

  /** Any but the one that hangs there now. */
  private selectNextPath(): string {
    const others = loadingBackdropPaths.filter((path) => path !== this.currentPath);
    return others[Math.floor(this.randomUnit() * others.length)];
  }

  private setPreload(path: string, fetchPriority: 'high' | 'low'): void {
    Object.assign(this.preloadLink, { fetchPriority, href: artAddress(path), rel: 'preload' });
  }

  private applyBackdrop(path: string): void {
    this.setPreload(path, 'high');
    this.currentPath = path;
    this.curtain.style.setProperty('--loading-backdrop-image', `url(${JSON.stringify(artAddress(path))})`);
  }
}
