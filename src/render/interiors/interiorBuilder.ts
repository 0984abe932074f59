// Shows the interior that the player is in. What builds it is fetched at the door, and what it built is given back when
// he has left.

import { type Group, type Object3D, Vector3 } from 'three';
import { isFieldLaid, loadFieldGround } from '../../game/content/contests/field/loadField';
import { type InteriorSite, interiorSitesNear, interiorsRevision } from '../../game/content/instances/interiors';
import { isInJail, jailSite } from '../../game/content/instances/jail';
import { isInstanceSpace, spaceAt } from '../../game/content/instances/space';
import type { Pos } from '../../game/content/shared/geometry';
import { followShare } from '../../game/content/shared/numbers';
import { groundHeight } from '../../game/content/terrain/height';
import { onDemand } from '../../game/files/onDemand';
import { disposeTree } from '../assets/materials';
import { AttachCancelledError, attachGated } from '../compiling';
import { plumePixelHeight } from '../dressing/flames';
import { sightSubject } from '../dressing/merging/sightHole';
import { isInTheWay, segmentRectEntry } from '../dressing/occluder';
import { registerLightAnchors } from '../look/nightLights';
import { inCategory } from '../measuring/renderCategory';
import type { Frame, PictureSystem, Stage } from '../stage';
import type { BuiltInterior } from './buildInterior';

/** Yards from which a neighbouring room is built. */
const SIGHT = 60;
const OPENING_RATE = 7; // a second
/** Until a hall is tried again whose files were lost on the way. */
const RETRY_SECONDS = 5;

const fieldGround = onDemand('the ground of the battleground', async () => {
  await loadFieldGround();
  return true;
});

const [eyeHere, subjectHere] = [new Vector3(), new Vector3()];

interface Shown {
  site: InteriorSite;
  ready: Promise<void>;
  built: BuiltInterior | null;
  left: boolean;
  /** Seconds; 0 unless it couldn't be built. */
  retryIn: number;
}

export class InteriorBuilder implements PictureSystem {
  private readonly shown = new Map<InteriorSite, Shown>();
  private readonly lookedAt = new Vector3(Infinity, 0, 0);
  private revision = 0;
  private ways: Pick<typeof import('./givingWay'), 'sightOpen' | 'aloftGone'> | null = null;

  constructor(private readonly stage: Stage) {}

  get ready(): Promise<void> {
    return Promise.all([...this.shown.values()].map(({ ready }) => ready)).then(() => {});
  }

  /** Whether all that is seen from a point stands already. */
  isReadyAt(x: number, z: number): boolean {
    if (spaceAt(x) === 'battleground' && !isFieldLaid()) return false;
    return !isInstanceSpace(x) || interiorSitesNear(x, z, 0).every((site) => this.shown.get(site)?.built);
  }

  sync(frame: Frame): void {
    const { focus } = frame;
    this.retryFailed(frame.dt);
    // Once it has come, the sites have changed.
    if (spaceAt(focus.x) === 'battleground') fieldGround();
    if (this.revision !== interiorsRevision() || this.lookedAt.distanceToSquared(focus) > 9) this.lookAround(focus);
    if (this.shown.size === 0) return;
    sightSubject.value.copy(frame.subject);
    plumePixelHeight.value = frame.pixelHeight;
    for (const { built } of this.shown.values()) built?.update?.(frame.time, frame.dt, frame);
    this.openSight(frame);
  }

  dispose(): void {
    for (const entry of this.shown.values()) this.leave(entry);
  }

  private retryFailed(dt: number): void {
    for (const entry of this.shown.values()) {
      if (entry.retryIn === 0) continue;
      entry.retryIn = Math.max(0, entry.retryIn - dt);
      if (entry.retryIn > 0) continue;
      this.leave(entry);
      this.lookedAt.x = Infinity;
    }
  }

  private lookAround(focus: Vector3): void {
    this.revision = interiorsRevision();
    this.lookedAt.copy(focus);
    const wanted = isInJail(focus.x, focus.z)
      ? [jailSite]
      : isInstanceSpace(focus.x)
        ? interiorSitesNear(focus.x, focus.z, SIGHT)
        : [];
    for (const entry of this.shown.values()) if (!wanted.includes(entry.site)) this.leave(entry);
    for (const site of wanted) if (!this.shown.has(site)) this.enter(site);
  }

  private enter(site: InteriorSite): void {
    const entry: Shown = { site, ready: Promise.resolve(), built: null, left: false, retryIn: 0 };
    this.shown.set(site, entry);
    entry.ready = this.build(entry).catch((error: unknown) => {
      console.error(`The interior "${site.interior.key}" could not be built`, error);
      entry.retryIn = RETRY_SECONDS;
    });
  }

  private async build(entry: Shown): Promise<void> {
    const { stage } = this;
    const { interior, origin } = entry.site;
    const [{ buildInterior }, ways] = await Promise.all([import('./buildInterior'), import('./givingWay')]);
    if (entry.left) return;
    const built = await buildInterior(interior, stage.lowGfx);
    const { group, lights, hearths = [] } = built;
    // Floors are drawn at their own height; only the ground under the jail lies somewhere else.
    const foot = groundHeight(origin.x, origin.z, stage.seed) - interior.floorAt(0, 0);
    group.position.set(origin.x, foot, origin.z);
    group.updateMatrixWorld(true);
    group.traverse((object) => {
      object.matrixAutoUpdate = false;
    });
    try {
      const compile = (made: Object3D) => stage.compileGate(made);
      await attachGated(stage.scene, inCategory('dungeon', group), compile, () => entry.left);
    } catch (error) {
      this.freeUnfinished(group);
      if (error instanceof AttachCancelledError) return;
      throw error;
    }
    entry.built = built;
    this.ways = ways;
    const outside = ({ x, y, z }: Pos) => ({ x: x + origin.x, y: y + foot, z: z + origin.z });
    const name = nameOf(entry.site);
    registerLightAnchors(
      name,
      lights.map((light) => ({ ...light, ...outside(light) })),
    );
    const fires = hearths.map((at, k) => ({ id: `${name}:${k}`, kind: 'brazier' as const, ...outside(at) }));
    stage.ambientPointSources.push(...fires);
  }

  private leave(entry: Shown): void {
    entry.left = true;
    this.shown.delete(entry.site);
    const name = nameOf(entry.site);
    registerLightAnchors(name, []);
    const { ambientPointSources: heard } = this.stage;
    const first = heard.findIndex(({ id }) => id.startsWith(`${name}:`));
    if (first >= 0) heard.splice(first, entry.built?.hearths?.length ?? 0);
    if (entry.built) this.free(entry.built.group);
    if (this.ways) this.ways.sightOpen.value = this.ways.aloftGone.value = 0;
  }

  /** Must not hide why it was given up. */
  private freeUnfinished(group: Group): void {
    try {
      this.free(group);
    } catch (error) {
      console.warn('Failed to dispose dungeon interior resources after build failure', error);
    }
  }

  private free(group: Group): void {
    group.removeFromParent();
    disposeTree(group);
  }

  /** A cone before the camera opens as soon as a pillar or a stub hides the player; what hangs over him goes as a whole. */
  private openSight({ eye, subject, dt, reducedMotion }: Frame): void {
    const { ways } = this;
    if (!ways) return;
    let hidden = false;
    let isUnder = false;
    for (const { site, built } of this.shown.values()) {
      if (built?.aloft) {
        const { position } = built.group;
        isUnder ||= isInTheWay(
          built.aloft,
          eyeHere.subVectors(eye, position),
          subjectHere.subVectors(subject, position),
        );
      }
      const { origin, interior } = site;
      const [ex, ez, sx, sz] = [eye.x - origin.x, eye.z - origin.z, subject.x - origin.x, subject.z - origin.z];
      for (const shape of interior.colliders) {
        const [hw, hd, rot] = shape.type === 'circle' ? [shape.r, shape.r, 0] : [shape.hw, shape.hd, shape.rot];
        const entry = segmentRectEntry({ x: shape.x, z: shape.z, rot, hw, hd }, sx, sz, ex, ez);
        if (entry <= 1 && subject.y + (eye.y - subject.y) * entry < (shape.cameraTopY ?? 8)) {
          hidden = true;
          break;
        }
      }
    }
    const share = reducedMotion ? 1 : followShare(OPENING_RATE, dt);
    follow(ways.sightOpen, hidden, share);
    follow(ways.aloftGone, isUnder, share);
  }
}

function follow(openness: { value: number }, isOpen: boolean, share: number): void {
  openness.value += ((isOpen ? 1 : 0) - openness.value) * share;
  if (Math.abs(openness.value - (isOpen ? 1 : 0)) < 0.02) openness.value = isOpen ? 1 : 0;
}

const nameOf = ({ origin }: InteriorSite): string => `interior:${origin.x},${origin.z}`;
