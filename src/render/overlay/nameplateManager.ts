// A frame's plates, in four steps: who is in range and in sight, who gives way in a crowd, stacking, painting.

import { Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import { clamp, followShare, lerp } from '../../game/content/shared/numbers';
import type { EntityView } from '../entityView';
import type { ViewportSize } from '../pacing/viewport';
import type { Frame, Stage } from '../stage';
import { declutterNameplates } from './declutter';
import { InterfaceCover } from './interfaceCover';
import { fillNameplateHonours } from './nameplateBadges';
import { NameplateCanvas } from './nameplateCanvas';
import {
  applyNameplateVisibility,
  fillNameplateBars,
  fillNameplateTexts,
  type NameplateSettings,
} from './nameplateContent';
import { NameplatePlacement, NameplateRecord } from './nameplateRecord';
import { projectToViewport } from './picking';
import {
  type Figure,
  mustCrossHero,
  type PlateClaim,
  type PlateForm,
  STANDING,
  stepOffHero,
  thinPlateCrowd,
} from './plateCrowd';
import type { Sight } from './sight';

type NameplateHost = Pick<Stage, 'sim' | 'views' | 'camera'> &
  NameplateSettings & { viewport: ViewportSize; sight: Sight; showDevBadges: boolean };

const emptyBox = () => ({ sx: 0, sy: 0, width: 0, height: 0 });

class Plate extends NameplatePlacement implements PlateClaim {
  readonly record = new NameplateRecord();
  readonly owner: Figure = { ...emptyBox(), id: this.id, depth: 0 };
  readonly full = emptyBox();
  readonly brief = emptyBox();
  nameLift = 0;
  standing: number = STANDING.bystander;
  form: PlateForm = 'none';
  refreshAt = 0;
  /** The frame in which it was last on the screen. */
  seenIn = -1;
  behindSomething = false;
  /** Pixels by which stacking and the hero move it, eased. */
  shiftX = 0;
  shiftY = 0;
  /** The own plate, switched off, shows nothing but the bubble. */
  emoteOnly = false;
}

const REFRESH_SECONDS = { urgent: 0.1, calm: 0.3 };
/** A plate is readable or gone: it is faint only for this long, while it comes or goes. */
const FADE_SECONDS = 0.2;
/** Yards within which each part shows on a screen 720 pixels high. A large creature's shows from further off. */
const RANGES = { calling: 6, npc: 18, mob: 30, player: 40, object: 40, marker: 48 };
const SCREEN_SCALE = { height: 720, least: 1, most: 1.15 };
/** Yards by which a plate that shows may go beyond its range, so that it doesn't blink at the edge. */
const RANGE_SLACK = 1.5;
/** A body lower than this is a speck that nobody takes a name to belong to. */
const SMALLEST_FIGURE = 16; // pixels
const SCREEN_MARGIN = 60; // pixels
const [anchor, crown, feet] = [new Vector3(), new Vector3(), new Vector3()];

export class NameplateManager {
  private readonly canvas: NameplateCanvas;
  private readonly cover: InterfaceCover;
  private readonly plates = new Map<Id, Plate>();
  // Filled anew in each frame.
  private readonly figures: Figure[] = [];
  private readonly claims: Plate[] = [];
  private readonly stacking: Plate[] = [];
  private readonly painted: Plate[] = [];
  private wasEmpty = false;

  constructor(
    private readonly host: NameplateHost,
    layer: HTMLElement,
  ) {
    this.canvas = new NameplateCanvas(layer);
    this.cover = new InterfaceCover(layer);
  }

  update(frame: Frame): void {
    const { figures, claims, painted, cover } = this;
    const { views, sim } = this.host;
    figures.length = claims.length = painted.length = 0;
    cover.update(frame.time);
    let nearest: Plate | undefined;
    let nearestYards = Infinity;
    for (const view of views.values()) {
      const plate = view.onScreen && view.group.visible ? this.gather(view, frame) : null;
      if (!plate || plate.id === sim.playerId || view.entity.dead || view.distance >= nearestYards) continue;
      nearest = plate;
      nearestYards = view.distance;
    }
    if (nearest) nearest.standing = Math.max(nearest.standing, STANDING.nearest);
    thinPlateCrowd(claims, figures, cover.boxes);
    this.stack(frame);
    this.paint(frame);
  }

  remove(id: Id): void {
    this.plates.delete(id);
  }

  dispose(): void {
    this.canvas.dispose();
  }

  /** Answers the plate if it asks for room. */
  private gather(view: EntityView, { time, index, eye }: Frame): Plate | null {
    const { host } = this;
    const { sim, viewport, camera } = host;
    const { entity, group, motion } = view;
    let plate = this.plates.get(entity.id);
    if (!plate) {
      plate = new Plate(entity.id);
      this.plates.set(entity.id, plate);
    }
    const { record, owner } = plate;
    const height = view.drawnHeight;
    applyNameplateVisibility(plate, entity, sim.player, height, host);
    const self = entity.id === sim.playerId;
    // Who is seen to stand keeps his plate until he is seen to fall.
    const falling = entity.kind === 'mob' && entity.dead && !motion.dead;
    if (falling) plate.hidden = !host.showNameplates;
    // A group's marker is an order, and is seen whatever the player has hidden.
    else if (plate.hidden && entity.kind === 'mob' && sim.markerFor(entity.id) !== null) plate.hidden = false;
    if (plate.hidden && (!view.visual || (motion.dead && !self))) return null;

    crown.copy(group.position).y += height * entity.scale;
    if (time >= plate.refreshAt && !falling) {
      plate.behindSomething = !self && host.sight.hides(view);
      if (!plate.hidden) fillNameplateTexts(record, entity, sim);
      if (!plate.hidden && entity.kind === 'player') fillNameplateHonours(record, entity, host.showDevBadges);
      plate.refreshAt = time + (plate.urgent ? REFRESH_SECONDS.urgent : REFRESH_SECONDS.calm);
    }
    anchor.copy(group.position).y += plate.anchorYOffset;
    if (!projectToViewport(anchor, camera, viewport)) return null;
    if (anchor.x < -SCREEN_MARGIN || anchor.x > viewport.width + SCREEN_MARGIN || anchor.y < 0) return null;
    projectToViewport(crown, camera, viewport);
    projectToViewport(feet.copy(group.position), camera, viewport);
    owner.sx = crown.x;
    owner.sy = feet.y;
    owner.height = feet.y - crown.y;
    owner.width = (owner.height * 2 * (view.visual?.outline.side ?? 0)) / height;
    owner.depth = eye.distanceTo(group.position);
    if (view.visual && !plate.behindSomething && owner.height >= SMALLEST_FIGURE) this.figures.push(owner);
    if (plate.hidden) return null;

    if (plate.seenIn !== ((index - 1) & 0xffff)) record.opacity = plate.shiftX = plate.shiftY = 0;
    plate.seenIn = index;
    if (!falling) fillNameplateBars(record, entity, sim);
    record.hpFill = view.health / Math.max(1, entity.maxHp);
    plate.full.sx = plate.brief.sx = anchor.x;
    plate.full.sy = plate.brief.sy = anchor.y;
    plate.emoteOnly = self && !host.showOwnNameplate;
    this.painted.push(plate);
    if (plate.emoteOnly || !this.claimRoom(plate, view)) {
      plate.form = 'none';
      return null;
    }
    this.claims.push(plate);
    return plate;
  }

  /** Works out a plate's standing and the sizes of its two forms. False when it has neither. */
  private claimRoom(plate: Plate, { entity, distance }: EntityView): boolean {
    const { record, full, brief } = plate;
    const chosen = record.currentTarget || entity.id === this.host.sim.playerId;
    if (plate.behindSomething && !chosen) return false;
    const { height, least, most } = SCREEN_SCALE;
    const scale = clamp(this.host.viewport.height / height, least, most) * Math.max(1, entity.scale);
    const yards = (distance - (plate.form === 'none' ? 0 : RANGE_SLACK)) / scale;
    const named = chosen || record.threat || this.host.showAllQuestObjects || yards <= RANGES[entity.kind];
    const marked = record.raidMarkerUrl !== '' || (record.marker !== '' && yards <= RANGES.marker);
    if (!named && !marked) return false;

    // Without the slack: a name that gave way to its own calling would come back without it, and go again.
    if (entity.kind === 'npc' && !chosen && distance / scale > RANGES.calling) record.guildLabel = '';
    const mark = record.markerTone === 'loot' ? STANDING.loot : STANDING.quest;
    const pressing = record.threat || record.raidMarkerUrl !== '';
    const other = marked ? mark : record.friend ? STANDING.friend : STANDING.bystander;
    plate.standing = chosen ? STANDING.target : pressing ? STANDING.attacker : other;
    plate.nameLift = this.canvas.measure(record, full, brief);
    if (!named) full.width = 0;
    if (!marked && !record.threat) brief.width = 0;
    return true;
  }

  private stack({ dt, reducedMotion }: Frame): void {
    const { stacking } = this;
    const hero = this.plates.get(this.host.sim.playerId)?.owner;
    stacking.length = 0;
    for (const plate of this.painted) {
      // One that is still fading keeps its room, or the names behind it would lie over it.
      const form = plate.form !== 'none' ? plate.form : plate.record.brief ? 'brief' : 'full';
      const isGone = plate.form === 'none' && plate.record.opacity <= 0;
      // Its bubble may still show, and belongs over the head.
      if (isGone) plate.shiftX = plate.shiftY = 0;
      if (isGone || plate.emoteOnly || plate[form].width === 0) continue;
      Object.assign(plate, plate[form]);
      if (hero && plate.owner !== hero) stepOffHero(plate, hero, true);
      stacking.push(plate);
    }
    declutterNameplates(stacking);
    for (const plate of stacking) {
      if (hero && plate.owner !== hero) stepOffHero(plate, hero, false);
      const jumps = hero !== undefined && mustCrossHero(plate.full.sx, plate.shiftX, hero);
      const ease = reducedMotion || jumps || plate.record.opacity === 0 ? 1 : followShare(18, dt);
      plate.sx = lerp(plate.full.sx + plate.shiftX, plate.sx, ease);
      plate.sy = lerp(plate.full.sy + plate.shiftY, plate.sy, ease);
      // Nor may it glide across him.
      if (hero && plate.owner !== hero) stepOffHero(plate, hero, true);
      plate.shiftX = plate.sx - plate.full.sx;
      plate.shiftY = plate.sy - plate.full.sy;
    }
  }

  private paint({ dt }: Frame): void {
    const { painted, canvas } = this;
    const { viewport } = this.host;
    let count = 0;
    for (const plate of painted) {
      const { record, form } = plate;
      record.opacity = clamp(record.opacity + (form === 'none' ? -dt : dt) / FADE_SECONDS, 0, 1);
      if (form !== 'none') record.brief = form === 'brief';
      plate.sx = Math.round(plate.full.sx + plate.shiftX);
      plate.sy = Math.round(plate.full.sy + plate.shiftY);
      // In a crowd names give way, but a greeting is to be seen.
      if (record.opacity > 0 || (plate.hasOverheadEmote && !plate.behindSomething)) painted[count++] = plate;
    }
    painted.length = count;
    // An untouched canvas costs the compositor nothing.
    if (count === 0 && this.wasEmpty) return;
    this.wasEmpty = count === 0;

    canvas.beginFrame(viewport.width, viewport.height, window.devicePixelRatio);
    for (const { record, sx, sy, emoteOnly } of painted)
      if (!emoteOnly && record.opacity > 0) canvas.drawBase(record, sx, sy);
    // Bubbles take no part in the stacking, and so lie over all names.
    for (const { hasOverheadEmote, record, sx, sy, emoteOnly } of painted)
      if (hasOverheadEmote) canvas.drawEmote(record, sx, sy, emoteOnly || record.opacity <= 0);
  }
}
