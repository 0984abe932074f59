import { own } from '../../../game/content/shared/records';
import { translate } from '../../../game/language/translate';
import type { WorldEvent, WorldEventType } from '../../../game/sim/world/worldEvent';
import type { KeptWindows } from '../../hud/profileHud';
import type { HudServices } from '../../hud/services';
import { WindowRack, type WindowRow } from '../../hud/windowRack';
import { byId } from '../../kit/elements';
import type { Kal7ResultOverlay } from './resultOverlay';

/** The windows that only KAL7 has, by the action of their button. */
export const kal7WindowRows = {
  kal7Mounts: {
    id: 'mount-sanctuary-window',
    load: async () => (await import('../sanctuaries/sanctuaryWindow')).Kal7MountCodexWindow,
  },
  kal7Spirits: {
    id: 'spirit-sanctuary-window',
    load: async () => (await import('../sanctuaries/sanctuaryWindow')).Kal7SpiritCodexWindow,
  },
  kal7Codex: { id: 'codex-window', load: async () => (await import('../codex/codexWindow')).Kal7CodexWindow },
  kal7Training: {
    id: 'training-window',
    load: async () => (await import('../training/growthWindow')).Kal7GrowthWindow,
  },
} satisfies Record<string, WindowRow>;

const RESULTS: ReadonlySet<WorldEventType> = new Set<WorldEventType>([
  'kal7EnhancementResult',
  'kal7CollectionResult',
  'kal7CombinationResult',
  'kal7SolitudeTrainingResult',
  'questDone',
  'delveComplete',
  'delveFailed',
]);

/** Sanctuaries, codex and training, and the cards that tell how their rituals ended. Each is fetched at its first use. */
export class Kal7HudSystems implements KeptWindows {
  private readonly rack: WindowRack<typeof kal7WindowRows>;
  private overlay: Promise<Kal7ResultOverlay> | null = null;
  private shownOverlay: Kal7ResultOverlay | null = null;

  constructor(private readonly hud: HudServices) {
    this.rack = new WindowRack(kal7WindowRows, {
      hud,
      parent: byId('ui'),
      onLoadFailure: (error) => {
        console.warn('A KAL7 window could not be loaded', error);
        hud.showError(translate('hud.errors.windowNotLoaded'));
      },
    });
  }

  answersTo(action: string): boolean {
    return this.rack.has(action);
  }

  isOpen(action: string): boolean {
    return this.rack.has(action) && this.rack.loaded[action]?.isOpen === true;
  }

  toggle(action: string): void {
    if (!this.rack.has(action)) return;
    const wasOpen = this.isOpen(action);
    this.rack.toggle(action);
    if (wasOpen) this.restoreCollectionPreview();
  }

  closeByRootId(id: string): boolean {
    const window = this.rack.built.find(({ root }) => root.id === id);
    window?.close();
    if (window) this.restoreCollectionPreview();
    return window !== undefined;
  }

  dismiss(): boolean {
    if (this.rack.dismissWanted()) return true;
    // A card goes by itself: whoever is at a window means that.
    const isAtWindow = document.body.classList.contains('mobile-window-open');
    return this.shownOverlay?.skip() === true && !isAtWindow;
  }

  everyQuarter(): void {
    for (const window of this.rack.built) if (window.isOpen) window.refreshIfChanged?.();
  }

  relocalize(): void {
    for (const window of this.rack.built) window.relocalize?.();
  }

  onEvent(event: WorldEvent): void {
    this.rack.handEvent(event);
    if (event.type === 'kal7CollectionResult' || event.type === 'kal7CombinationResult') {
      const { kal7Mounts, kal7Spirits } = this.rack.loaded;
      (event.collection === 'mount' ? kal7Mounts : kal7Spirits)?.refreshIfOpen(event.collectionId);
    }
    if (RESULTS.has(event.type)) void this.tell(event);
  }

  private async tell(event: WorldEvent): Promise<void> {
    this.overlay ??= this.buildOverlay();
    try {
      this.shownOverlay = await this.overlay;
    } catch (error) {
      // The outcome stands all the same; the next result tries again.
      console.warn('The result cards could not be loaded', error);
      this.overlay = null;
      return;
    }
    this.shownOverlay.handle(event);
  }

  private async buildOverlay(): Promise<Kal7ResultOverlay> {
    const [{ Kal7ResultOverlay }, visuals] = await Promise.all([
      import('./resultOverlay'),
      import('../sanctuaries/collectibleVisuals'),
    ]);
    return new Kal7ResultOverlay(document, {
      mountCollectionPreview: (element, collection, id) => {
        const table = collection === 'mount' ? visuals.kal7MountVisuals : visuals.kal7SpiritVisuals;
        const visual = own<(typeof visuals.kal7MountVisuals)[string]>(table, id);
        if (visual) this.hud.windows.char.preview.mountCreature(element, visual.visualKey, visual.portraitMobId);
      },
      restoreCollectionPreview: () => this.restoreCollectionPreview(),
    });
  }

  /** The one 3D preview goes back to whoever is still open. */
  private restoreCollectionPreview(): void {
    const { kal7Mounts, kal7Spirits } = this.rack.loaded;
    const { char } = this.hud.windows;
    // A window that has just been closed is still seen while it fades.
    char.preview.endLoan();
    kal7Mounts?.restorePreview();
    kal7Spirits?.restorePreview();
    char.restorePreview();
  }
}
