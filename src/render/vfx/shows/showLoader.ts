// Fetches a class's shows when that class is first seen, and lets them on once their programs are ready.
import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import type { PlayerClass } from '../../../game/content/shared/constants';
import type { Stage } from '../../stage';
import type { AbilityVfxDirector } from '../abilityVfxDirector';
import { visualOfAura } from '../visuals/visualDefs';
import type { ShowStage } from './base/showStage';
import type { Troupe } from './show';

export const MODULES: Partial<Record<PlayerClass, () => Promise<{ default: Troupe }>>> = {
  druid: () => import('./druidShows'),
  mage: () => import('./mage/mageShows'),
  paladin: () => import('./paladin/paladinShows'),
  priest: () => import('./priestShows'),
  shaman: () => import('./shamanShows'),
  warlock: () => import('./warlock/warlockShows'),
  warrior: () => import('./warriorShows'),
};

// Seconds of frames.
const FIRST_LOOK = 1.5; // the first step comes before
const LOOK_EVERY = 0.25;
const RETRY_AFTER = 20;

export type LoaderStage = Pick<Stage, 'sim' | 'seed' | 'views' | 'lowGfx' | 'compileGate'> & {
  webgl: { domElement: HTMLElement };
};

export class ShowLoader {
  /** Told once of each class. */
  onClassSeen: ((playerClass: PlayerClass) => void) | null = null;
  /** The classes whose shows are on. */
  readonly loaded = new Set<PlayerClass>();
  /** When each class that was seen may be asked for again. */
  private readonly retryAt = new Map<PlayerClass, number>();
  private lookAt = FIRST_LOOK;
  private shows: ShowStage | null = null;
  private disposed = false;

  constructor(
    private readonly stage: LoaderStage,
    private readonly director: AbilityVfxDirector,
  ) {}

  /** What a class has left behind calls for its shows too: its maker may be out of sight. */
  look(): void {
    const { time } = this.director.fx;
    if (time < this.lookAt) return;
    this.lookAt = time + LOOK_EVERY;
    const { sim, views } = this.stage;
    for (const { entity } of views.values()) {
      if (entity.kind === 'player') this.see(entity.templateId as PlayerClass);
      for (const aura of entity.auras) {
        const frozenFast = aura.kind === 'root' && aura.school === 'frost';
        this.see(frozenFast ? 'mage' : abilityDefs[visualOfAura(aura).id]?.class);
      }
    }
    if (sim.activeTemporalHourglasses.length + sim.activeFrostRings.length > 0) this.see('mage');
    if (sim.activeConsecrations.length > 0) this.see('paladin');
  }

  dispose(): void {
    this.disposed = true;
    this.shows?.dispose();
    this.director.shows = null;
  }

  private see(playerClass: PlayerClass | undefined): void {
    const { time } = this.director.fx;
    if (!playerClass || time < (this.retryAt.get(playerClass) ?? 0)) return;
    if (!this.retryAt.has(playerClass)) this.onClassSeen?.(playerClass);
    this.retryAt.set(playerClass, Infinity);
    this.load(playerClass).catch((error: unknown) => {
      console.warn(`The shows of the ${playerClass} could not be loaded`, error);
      this.retryAt.set(playerClass, this.director.fx.time + RETRY_AFTER);
    });
  }

  private async load(playerClass: PlayerClass): Promise<void> {
    const fetchModule = MODULES[playerClass];
    if (!fetchModule) return;
    const [{ ShowStage }, { default: troupe }] = await Promise.all([import('./base/showStage'), fetchModule()]);
    if (this.disposed) return;
    this.shows ??= new ShowStage(this.stage, this.director);
    await this.shows.prepare();
    if (this.disposed) return;
    this.shows.engage(troupe);
    this.director.shows = this.shows;
    this.loaded.add(playerClass);
  }
}
