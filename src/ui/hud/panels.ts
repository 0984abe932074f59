import { translate } from '../../game/language/translate';
import { read } from '../../game/settings/storage';
import type { HudOverlay, HudServices } from './services';

/** Opened by a key like a window, but part of the picture: Escape leaves it, and windows lie over it. */
export interface HudPanel extends HudOverlay {
  readonly isOpen: boolean;
  toggle(): void;
  resetFrames(): void;
}

interface PanelRow {
  /** Whether the player had it on his screen when he left. */
  wasShown(): boolean;
  load(): Promise<new (hud: HudServices) => HudPanel>;
}

/** By the action of their key. */
const panelRows = {
  meters: {
    wasShown: () => Boolean(read('qel_meters_separated')),
    load: async () => (await import('../meters/metersController')).MetersController,
  },
  targetAuras: {
    wasShown: () => read('qel_target_auras_visible') === '1',
    load: async () => (await import('../targetAuras/targetAurasWindow')).TargetAurasWindow,
  },
} satisfies Record<string, PanelRow>;

type PanelName = keyof typeof panelRows;
const NAMES = Object.keys(panelRows) as PanelName[];

/** Fetches each panel when it is first called for. */
export class Panels {
  private readonly loading = new Map<PanelName, Promise<HudPanel>>();
  private readonly loaded = new Map<string, HudPanel>();

  constructor(
    private readonly hud: HudServices,
    private readonly onBuilt: (panel: HudPanel) => void,
  ) {
    for (const name of NAMES) if (panelRows[name].wasShown()) this.use(name, () => {});
  }

  has(name: string): name is PanelName {
    return Object.hasOwn(panelRows, name);
  }

  isOpen(name: string): boolean {
    return this.loaded.get(name)?.isOpen ?? false;
  }

  toggle(name: PanelName): void {
    this.use(name, (panel) => panel.toggle());
  }

  resetFrames(): void {
    for (const name of NAMES) this.use(name, (panel) => panel.resetFrames());
  }

  private use(name: PanelName, act: (panel: HudPanel) => void): void {
    const loading = this.loading.get(name) ?? this.build(name);
    this.loading.set(name, loading);
    loading.then(act, (error) => {
      console.warn('A panel could not be loaded', error);
      this.loading.delete(name);
      this.hud.showError(translate('hud.errors.windowNotLoaded'));
    });
  }

  private async build(name: PanelName): Promise<HudPanel> {
    const Panel = await panelRows[name].load();
    const panel = new Panel(this.hud);
    this.loaded.set(name, panel);
    this.onBuilt(panel);
    return panel;
  }
}
