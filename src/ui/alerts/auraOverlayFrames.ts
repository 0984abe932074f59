import type { KnownAbility } from '../../game/content/abilities/ability';
import type { TalentAllocation } from '../../game/content/classes/talents';
import { OVERPOWER_WINDOW } from '../../game/sim/combat/melee';
import type { HudOverlay, HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { AlertFrame, type Lighting } from './alertFrame';
import './alerts.css';
import { type AuraOverlayConfig, AuraOverlayConfigStore, type AuraOverlayLayout } from './configStore';
import { type AuraOverlayDef, COUNTERFANG, procDefsForLoadout } from './procDefs';

type AlertHost = Pick<HudServices, 'world' | 'writer'> & { picture: Pick<HudServices['picture'], 'setAuraRings'> };

/** The alerts that say "now": each lights while its aura is on the player, on the screen and on the ground. */
export class AuraOverlayFrames implements HudOverlay {
  readonly root = makeElement('div', { id: 'aura-overlays', 'aria-hidden': 'true' });
  /** Those of the present abilities and talents, in the order of their rings. */
  frames: AlertFrame[] = [];
  /** Counts the changes of abilities and talents. */
  loadoutRevision = 0;
  layout: AuraOverlayLayout;
  private readonly store: AuraOverlayConfigStore;
  private readonly counterfang: Lighting = { remaining: 0, duration: OVERPOWER_WINDOW };
  private knownIds: readonly string[] = [];
  private talents: TalentAllocation | null = null;
  private previewGroundRings = false;
  private ringsAreStale = true;

  constructor(private readonly hud: AlertHost) {
    const { cfg, player } = hud.world();
    this.store = new AuraOverlayConfigStore(cfg.playerClass, player.name);
    this.layout = this.store.getLayout();
    // First of all, so that everything else of the HUD lies over it.
    byId('ui').prepend(this.root);
  }

  everyFrame(): void {
    this.syncLoadout();
    for (const frame of this.frames) {
      const { isLit } = frame;
      frame.paint(this.lightingOf(frame.def));
      this.ringsAreStale ||= frame.isLit !== isLit;
    }
    if (this.ringsAreStale) this.sendRings();
  }

  patch(frame: AlertFrame, change: Partial<AuraOverlayConfig>): void {
    this.store.patch(frame.def.id, change);
    this.applyConfigs();
  }

  patchLayout(change: Partial<AuraOverlayLayout>): void {
    this.store.patchLayout(change);
    this.layout = this.store.getLayout();
    this.applyConfigs();
  }

  setAll(enabled: boolean): void {
    for (const { def } of this.frames) this.store.patch(def.id, { enabled });
    this.applyConfigs();
  }

  /** Swaps its ring and its crescents with those of the next alert inwards (-1) or outwards (1). */
  reorder(frame: AlertFrame, direction: number): void {
    const order = [...this.frames];
    const from = order.indexOf(frame);
    const neighbour = order[from + direction];
    if (!neighbour || from < 0) return;
    order[from] = neighbour;
    order[from + direction] = frame;
    this.arrange(order);
  }

  /** Its places go home; colour, size and switches stay. */
  reset(frame: AlertFrame): void {
    const home = ({ def }: AlertFrame) => this.store.defaultsFor(def.id);
    const { iconPosX, iconPosY, groundOrder } = home(frame);
    const place = this.frames.filter((other) => home(other).groundOrder < groundOrder).length;
    this.store.patch(frame.def.id, { iconPosX, iconPosY });
    this.arrange(this.frames.filter((other) => other !== frame).toSpliced(place, 0, frame));
  }

  /** While the player chooses their looks, the rings show without a proc. */
  setPlacement(on: boolean): void {
    this.previewGroundRings = on;
    this.ringsAreStale = true;
  }

  /** Deals the places that these alerts hold among themselves anew, so that none falls on that of an absent one. */
  private arrange(order: readonly AlertFrame[]): void {
    const orders = order.map(({ config }) => config.groundOrder).sort((a, b) => a - b);
    const sizes = order.map(({ config }) => config.arcsScale).sort((a, b) => a - b);
    let groundOrder = -1;
    for (const [place, { def }] of order.entries()) {
      groundOrder = Math.max(orders[place], groundOrder + 1);
      this.store.patch(def.id, { groundOrder, arcsScale: sizes[place] });
    }
    this.applyConfigs();
  }

  private applyConfigs(): void {
    for (const frame of this.frames) frame.apply(this.store.get(frame.def.id), this.layout.crescentBlockScale);
    this.frames.sort((a, b) => a.config.groundOrder - b.config.groundOrder);
    this.ringsAreStale = true;
  }

  private knowsTheSame(known: readonly KnownAbility[]): boolean {
    if (known.length !== this.knownIds.length) return false;
    for (let index = 0; index < known.length; index++) if (known[index].def.id !== this.knownIds[index]) return false;
    return true;
  }

  private syncLoadout(): void {
    const { cfg, known, talents } = this.hud.world();
    if (talents === this.talents && this.knowsTheSame(known)) return;
    this.talents = talents;
    this.knownIds = known.map(({ def }) => def.id);
    this.frames = procDefsForLoadout(cfg.playerClass, this.knownIds, talents).map((def) => {
      const kept = this.frames.find((frame) => frame.def.id === def.id);
      const frame = kept ?? new AlertFrame(def, this.store.get(def.id), this.hud.writer);
      frame.show(def);
      return frame;
    });
    this.root.replaceChildren(...this.frames.map(({ root }) => root));
    this.loadoutRevision++;
    this.applyConfigs();
  }

  private lightingOf({ auraKind, auraId }: AuraOverlayDef): Lighting | undefined {
    const { player, time } = this.hud.world();
    if (auraKind === COUNTERFANG) {
      this.counterfang.remaining = Math.min(OVERPOWER_WINDOW, player.overpowerUntil - time);
      return this.counterfang.remaining > 0 ? this.counterfang : undefined;
    }
    for (const aura of player.auras) if (aura.kind === auraKind && aura.id === (auraId ?? aura.id)) return aura;
    return undefined;
  }

  private sendRings(): void {
    this.ringsAreStale = false;
    this.hud.picture.setAuraRings(
      this.frames.map(({ def, config, isLit }) => ({
        id: def.id,
        visible: config.enabled && config.showGroundRing && (isLit || this.previewGroundRings),
        color: config.color,
        opacity: config.opacity,
        scale: this.layout.groundRingBlockScale,
      })),
    );
  }
}
