import type { LootRollView } from '../../game/sim/loot/readings';
import type { HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { keyboardFocusIn } from '../kit/repaint';
import './lootRolls.css';
import { type RollKind, RollPanel } from './rollPanel';

/** An answer that the world hasn't taken by then is lost, and the question is put again. */
const RESHOW_MS = 3000;

const keyOf = (kind: RollKind, { rollId }: LootRollView) => `${kind} ${rollId}`;

/** The stack of roll panels. It shows what the world lists as open, so no lost or doubled event can mislead it. */
export class LootRollWindow {
  readonly root = makeElement('div', { id: 'loot-rolls', 'aria-live': 'polite', 'data-covers-world': '' });
  private readonly panels = new Map<string, RollPanel>();
  /** When each was answered that the world still lists. */
  private readonly dismissedRolls = new Map<string, number>();
  private now = 0;
  private readonly failed = new Set<string>();

  constructor(private readonly hud: HudServices) {
    byId('ui').append(this.root);
  }

  update(now: number): void {
    const { panels, root } = this;
    this.now = now;
    const wanted = this.wantedPanels();
    if (wanted.size === 0 && panels.size === 0) return;
    const focused = keyboardFocusIn(root);
    for (const [key, panel] of panels) if (!wanted.has(key)) this.remove(key, panel);

    let next = root.firstElementChild;
    for (const [key, [kind, roll]] of wanted) {
      const panel = this.paintPanel(key, kind, roll);
      if (!panel) continue;
      if (panel.root === next) next = next.nextElementSibling;
      else root.insertBefore(panel.root, next);
    }
    // On to the next item, but not to its buttons: one press too many must not roll for it.
    if (focused && !focused.isConnected) root.querySelector<HTMLElement>(':not(.watch) > .loot-roll-item')?.focus();
  }

  relocalize(): void {
    for (const [key, panel] of this.panels) this.remove(key, panel);
  }

  /** One that can't be painted must stop neither the others nor the frames beside them. */
  private paintPanel(key: string, kind: RollKind, roll: LootRollView): RollPanel | null {
    try {
      const panel = this.panels.get(key) ?? new RollPanel(this.hud, kind, roll, () => this.dismiss(key));
      this.panels.set(key, panel);
      panel.update(roll);
      return panel;
    } catch (error) {
      if (!this.failed.has(key)) console.error('[hud] loot roll render failed', error);
      this.failed.add(key);
      return null;
    }
  }

  /** In their order on the screen. */
  private wantedPanels(): Map<string, [RollKind, LootRollView]> {
    const world = this.hud.world();
    const wanted = new Map<string, [RollKind, LootRollView]>();
    for (const roll of world.activeMasterLootRolls()) wanted.set(keyOf('master', roll), ['master', roll]);
    for (const roll of world.activeLootRolls()) wanted.set(keyOf('choose', roll), ['choose', roll]);
    for (const [key, at] of this.dismissedRolls) {
      if (this.now - at >= RESHOW_MS || !wanted.delete(key)) this.dismissedRolls.delete(key);
    }
    if (this.hud.isMobileLayout()) return wanted;
    for (const roll of world.lootRollGroupStatus()) {
      if (!wanted.has(keyOf('choose', roll))) wanted.set(keyOf('watch', roll), ['watch', roll]);
    }
    return wanted;
  }

  private dismiss(key: string): void {
    this.dismissedRolls.set(key, this.now);
    this.update(this.now);
  }

  private remove(key: string, { root }: RollPanel): void {
    if (root.matches(':hover, :focus-within')) this.hud.hideTooltip();
    root.remove();
    this.panels.delete(key);
  }
}
