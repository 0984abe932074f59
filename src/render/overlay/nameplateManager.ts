import { Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import { followShare, smoothstep } from '../../game/content/shared/numbers';
import type { EntityView } from '../entityView';
import type { ViewportSize } from '../pacing/viewport';
import type { Frame, Stage } from '../stage';
import { declutterNameplates } from './declutter';
import { NameplateCanvas } from './nameplateCanvas';
import {
  applyNameplateVisibility,
  fillNameplateBars,
  fillNameplateTexts,
  NAMEPLATE_RANGE,
  type NameplateSettings,
} from './nameplateContent';
import { NameplatePlacement, NameplateRecord } from './nameplateRecord';
import { projectToViewport } from './picking';

type NameplateHost = Pick<Stage, 'sim' | 'views' | 'camera'> & NameplateSettings & { viewport: ViewportSize };

class Plate extends NameplatePlacement {
  readonly record = new NameplateRecord();
  refreshAt = 0;
  /** Pixels by which the stack it is in moves it, eased. */
  shift = 0;
  anchorY = 0;
  /** The own plate, switched off, shows nothing but the bubble. */
  emoteOnly = false;
}

const REFRESH_SECONDS = { urgent: 0.1, calm: 0.3 };
/** Yards within which townspeople show their calling, and their name. From afar only a quest marker is left. */
const CALLING_RANGE = 9;
const NPC_NAME_RANGE = 24;
/** A plate this faint pushes no other aside. */
const FAINT = 0.3;
const SCREEN_MARGIN = 60; // pixels
const CORPSE_SHARE = 0.45; // of the standing height
const anchor = new Vector3();

export class NameplateManager {
  private readonly canvas: NameplateCanvas;
  private readonly plates = new Map<Id, Plate>();
  private readonly shown: Plate[] = [];
  /** The shown plates that need room for a name. */
  private readonly stacking: Plate[] = [];
  private wasEmpty = false;

  constructor(
    private readonly host: NameplateHost,
    layer: HTMLElement,
  ) {
    this.canvas = new NameplateCanvas(layer);
  }

  update(frame: Frame): void {
    const { shown, stacking, canvas } = this;
    const { views, viewport } = this.host;
    shown.length = stacking.length = 0;
    for (const view of views.values()) if (view.onScreen && view.group.visible) this.gather(view, frame);
    // An untouched canvas costs the compositor nothing.
    if (shown.length === 0 && this.wasEmpty) return;
    this.wasEmpty = shown.length === 0;

    canvas.beginFrame(viewport.width, viewport.height, window.devicePixelRatio);
    for (const plate of stacking) canvas.measure(plate.record, plate);
    declutterNameplates(stacking);
    const ease = frame.reducedMotion ? 1 : followShare(14, frame.dt);
    for (const plate of shown) {
      plate.shift += (plate.sy - plate.anchorY - plate.shift) * ease;
      const y = Math.round(plate.anchorY + plate.shift);
      if (!plate.emoteOnly) canvas.drawBase(plate.record, Math.round(plate.sx), y);
    }
    // Bubbles take no part in the stacking, and so lie over all names.
    for (const { hasOverheadEmote, record, sx, anchorY, shift, emoteOnly } of shown)
      if (hasOverheadEmote) canvas.drawEmote(record, Math.round(sx), Math.round(anchorY + shift), emoteOnly);
  }

  remove(id: Id): void {
    this.plates.delete(id);
  }

  dispose(): void {
    this.canvas.dispose();
  }

  private gather({ entity, group, height, mountLift, motion, distance }: EntityView, { time }: Frame): void {
    const { host } = this;
    const { sim, viewport } = host;
    let plate = this.plates.get(entity.id);
    if (!plate) {
      plate = new Plate(entity.id);
      this.plates.set(entity.id, plate);
    }
    applyNameplateVisibility(plate, entity, sim.player, motion.dead ? height * CORPSE_SHARE : height + mountLift, host);
    if (plate.hidden) return;
    anchor.copy(group.position).y += plate.anchorYOffset;
    if (!projectToViewport(anchor, host.camera, viewport)) return;
    if (anchor.x < -SCREEN_MARGIN || anchor.x > viewport.width + SCREEN_MARGIN || anchor.y < 0) return;

    const { record } = plate;
    if (time >= plate.refreshAt) {
      fillNameplateTexts(record, entity, sim);
      plate.refreshAt = time + (plate.urgent ? REFRESH_SECONDS.urgent : REFRESH_SECONDS.calm);
    }
    fillNameplateBars(record, entity, sim);
    record.opacity = record.currentTarget ? 1 : 1 - 0.9 * smoothstep(0.45 * NAMEPLATE_RANGE, NAMEPLATE_RANGE, distance);
    if (entity.kind === 'npc' && !record.currentTarget) {
      if (distance > CALLING_RANGE) record.guildLabel = '';
      if (distance > NPC_NAME_RANGE) record.name = '';
    }
    if (!record.name && !record.marker) return;
    plate.emoteOnly = entity.id === sim.playerId && !host.showOwnNameplate;
    if (record.name && record.opacity > FAINT && !plate.emoteOnly) this.stacking.push(plate);
    plate.sx = anchor.x;
    plate.sy = plate.anchorY = anchor.y;
    this.shown.push(plate);
  }
}
