import '../../game/language/en/meters';
import { translate } from '../../game/language/translate';
import { read, write } from '../../game/settings/storage';
import type { HudPanel } from '../hud/panels';
import type { HudServices } from '../hud/services';
import type { MeterTab } from './meterModel';
import './meters.css';
import { type MeterHost, MeterWindow } from './meterWindow';
import { tabLabel } from './meterWords';

const SEPARABLE = ['heal', 'threat'] as const;
type SeparableTab = (typeof SEPARABLE)[number];

/** The meters' window, and the two that healing and threat may move into. */
export class MetersController implements HudPanel {
  private readonly main: MeterWindow;
  private readonly detached: Record<SeparableTab, MeterWindow>;
  private readonly windows: readonly MeterWindow[];
  /** Those that went with the main window, and come back with it. */
  private reopenDetached: SeparableTab[] = [];

  constructor(private readonly hud: HudServices) {
    const host: MeterHost = {
      hud,
      data: hud.encounters,
      onClose: ({ tab, root }) => (root === this.main.root || tab === 'dmg' ? this.toggle() : this.dock(tab)),
      openTabMenu: (tab, x, y) => tab !== 'dmg' && this.openTabMenu(tab, x, y),
    };
    this.main = new MeterWindow(host, 'dmg');
    this.detached = { heal: new MeterWindow(host, 'heal'), threat: new MeterWindow(host, 'threat') };
    this.windows = [this.main, ...Object.values(this.detached)];
    const stored = read('qel_meters_separated')?.split(',') ?? [];
    for (const tab of SEPARABLE) if (stored.includes(tab)) this.detached[tab].setOpen(true);
  }

  get isOpen(): boolean {
    return this.main.isOpen;
  }

  toggle(): void {
    const opens = !this.isOpen;
    const along = opens ? this.reopenDetached : this.separated();
    this.reopenDetached = opens ? [] : along;
    this.main.setOpen(opens);
    for (const tab of along) this.detached[tab].setOpen(opens);
    document.body.classList.toggle('meters-open', opens);
  }

  popOut(tab: SeparableTab): void {
    this.detached[tab].setOpen(true);
    this.main.showTab('dmg');
    this.persistDetached();
  }

  dock(tab: SeparableTab): void {
    this.detached[tab].setOpen(false);
    if (this.isOpen) this.main.showTab(tab);
    this.persistDetached();
  }

  everyQuarter(): void {
    for (const window of this.windows) window.render();
  }

  relocalize(): void {
    this.everyQuarter();
  }

  layOut(): void {
    for (const { frame } of this.windows) frame.refresh();
  }

  resetFrames(): void {
    for (const { frame } of this.windows) frame.reset();
  }

  private separated(): SeparableTab[] {
    return SEPARABLE.filter((tab) => this.detached[tab].isOpen);
  }

  private persistDetached(): void {
    write('qel_meters_separated', this.separated().join());
  }

  private openTabMenu(tab: Exclude<MeterTab, 'dmg'>, x: number, y: number): void {
    const meter = tabLabel(tab);
    const item = this.detached[tab].isOpen
      ? { label: translate('hudChrome.meters.regroup', { meter }), run: () => this.dock(tab) }
      : { label: translate('hudChrome.meters.separate', { meter }), run: () => this.popOut(tab) };
    this.hud.openMenu(meter, [item], x, y);
  }
}
