// Fleeting spirits: the wolf that lunges with a command, the bear that rises beside a druid. Two at most, and no two alike.
import { type Object3D, Vector3 } from 'three';
import type { PlayerClass } from '../../../game/content/shared/constants';
import { distXZ, wrapAngle } from '../../../game/content/shared/geometry';
import { clamp, clamp01 } from '../../../game/content/shared/numbers';
import { loadGltf } from '../../assets/loaders';
import type { AbilityFxLayer } from '../abilityFxLayer';
import type { Sequence } from '../spellSequencer';
import type { Spirit } from '../visuals/spellVisual';
import { classSpiritModels } from './classSpirits';
import { SPIRIT_MODELS, type SpiritModel } from './spiritModels';
import { type PathPoint, SPIRIT_PATHS, type SpiritPath } from './spiritPaths';
import { SpiritPuppet } from './spiritPuppet';

const MOST_SPIRITS = 2;
const SEEN_WITHIN = 40; // yards from the camera
const SECONDS = { usual: 1.5, shortest: 0.6, fadeIn: 0.25, fadeOut: 0.35 };
const OPACITY = 0.75;
/** Yards by which one that rises at its caster stands beside him. */
const BESIDE = 1.2;
const TURN_RATE = 9; // a second
const STEEPEST = 0.55; // radians
/** A diving hawk holds its wings still. */
const GLIDE = { from: 0.22, tempo: 0.1 };
/** The progress at which it stands for those who want less motion. */
const RESTING = 0.35;

interface Haunt {
  puppet: SpiritPuppet;
  path: SpiritPath;
  x: number;
  z: number;
  /** The way it faced when it came. Its path hangs on this, not on how it has turned since. */
  heading: number;
  /** It stands beside him, and looks where he does. */
  overlapsCaster: boolean;
  age: number;
  seconds: number;
  atkFired: boolean;
}

const [anchor, landing, from, to] = [new Vector3(), new Vector3(), new Vector3(), new Vector3()];
const point: PathPoint = { ahead: 0, aside: 0, up: 0 };

export class SpiritPuppetPool {
  /** Those that are built and compiled. */
  readonly puppets = new Map<SpiritModel, SpiritPuppet>();
  readonly haunts: Haunt[] = [];
  /** A model that failed stays here, and isn't asked for again. */
  private readonly asked = new Set<SpiritModel>();
  /** Drivers finish a program only at its first draw, so each is drawn once unseen. */
  private readonly compileQueue: SpiritPuppet[] = [];
  private compiling: SpiritPuppet | undefined;
  private disposed = false;

  constructor(
    private readonly fx: AbilityFxLayer,
    private readonly compileGate: (root: Object3D) => Promise<void>,
  ) {}

  /** One after the other, so that no frame has to build two. */
  async warmForClass(playerClass: PlayerClass): Promise<void> {
    for (const model of classSpiritModels(playerClass)) await this.ensureLoaded(model);
  }

  /** False when it can't be shown just now; the rest of the spell goes on. */
  spiritAt(show: Sequence): boolean {
    const { spec, casterId, targetId } = show;
    if (!spec.spirit) return false;
    const { host } = this.fx;
    const { model, at = 'caster', path = 'rise', scale = 1, dur = SECONDS.usual, tint = spec.color } = spec.spirit;
    const puppet = this.puppets.get(model);
    if (!puppet) void this.ensureLoaded(model);
    if (!puppet || this.haunts.length >= MOST_SPIRITS || this.isOut(puppet)) return false;
    if (!host.anchorOf(targetId, 0, landing)) landing.copy(show.at);
    if (at !== 'caster' || !host.anchorOf(casterId, 0, anchor)) anchor.copy(at === 'portal' ? show.at : landing);
    if (distXZ(anchor, host.camera.position) > SEEN_WITHIN) return false;

    const aimed = path !== 'rise' && host.anchorOf(casterId, 0, from) && distXZ(from, landing) > 0.3;
    const heading = aimed ? Math.atan2(landing.x - from.x, landing.z - from.z) : host.facingOf(casterId);
    const beside = path === 'rise' && at === 'caster';
    // Beside him as the eye sees it, so that neither hides the other.
    if (beside) anchor.addScaledVector(from.setFromMatrixColumn(host.camera.matrixWorld, 0), BESIDE);
    const seconds = Math.max(SECONDS.shortest, dur);
    const { x, z } = anchor;
    const haunt = { puppet, path, x, z, heading, overlapsCaster: beside, age: 0, seconds, atkFired: false };
    this.haunts.push(haunt);
    puppet.colour.value.setHex(tint).multiplyScalar(brightnessOf(spec.spirit));
    puppet.opacity.value = 0;
    puppet.start(path !== 'rise');
    puppet.holder.scale.setScalar(scale);
    puppet.holder.rotation.set(0, heading, 0);
    this.place(haunt, 0, puppet.holder.position);
    this.fx.group.add(puppet.holder);
    this.drawAccents(show, path, scale);
    return true;
  }

  update(dt: number): void {
    const { haunts } = this;
    this.pumpVisibleCompile();
    for (let k = haunts.length - 1; k >= 0; k--) {
      const haunt = haunts[k];
      haunt.age += dt;
      if (haunt.age < haunt.seconds) this.moveAlongPath(haunt, dt);
      else haunts.splice(k, 1)[0].puppet.holder.removeFromParent();
    }
  }

  clear(): void {
    for (const { puppet } of this.haunts.splice(0)) puppet.holder.removeFromParent();
  }

  dispose(): void {
    this.disposed = true;
    this.clear();
    for (const puppet of this.puppets.values()) puppet.dispose();
    this.puppets.clear();
  }

  private async ensureLoaded(model: SpiritModel): Promise<void> {
    if (this.disposed || this.asked.has(model)) return;
    this.asked.add(model);
    const path = `/models/creatures/${SPIRIT_MODELS[model].file}.glb`;
    try {
      const loaded = await loadGltf(path);
      if (this.disposed) return;
      const puppet = new SpiritPuppet(model, loaded, this.fx.uniforms);
      // A gate that fails costs a hitch at the first cast, and no more.
      await this.compileGate(puppet.holder).catch(() => {});
      if (this.disposed) return puppet.dispose();
      this.puppets.set(model, puppet);
      this.compileQueue.push(puppet);
    } catch (error) {
      console.warn('[spirits] model load failed', model, path, error);
    }
  }

  private isOut(wanted: SpiritPuppet): boolean {
    return this.haunts.some(({ puppet }) => puppet === wanted);
  }

  private pumpVisibleCompile(): void {
    if (this.compiling && !this.isOut(this.compiling)) this.compiling.holder.removeFromParent();
    this.compiling = this.compileQueue.pop();
    if (this.compiling) this.fx.group.add(this.compiling.holder);
  }

  private drawAccents({ spec, precious }: Sequence, path: SpiritPath, scale: number): void {
    const { fx } = this;
    anchor.y = fx.host.groundAt(anchor.x, anchor.z) + 0.6;
    if (path === 'rise') {
      fx.burstAt(anchor, spec, 4, 0.5, 'smoke');
      fx.rings.spawn(anchor, 1.7 * scale, 0.5, spec.color, 1.2);
    } else if (path === 'lunge' || path === 'pounce') {
      fx.burstAt(anchor, spec, 8, 1.2, 'embers');
      fx.rings.spawn(anchor, 1.3 * scale, 0.4, spec.color, 1);
    }
    fx.pulseLight(anchor, spec, 3, 0.5);
    if (scale >= 1.05) fx.shakeAt(anchor, 0.22, precious);
  }

  private place({ path, x, z, heading }: Haunt, progress: number, out: Vector3): Vector3 {
    point.ahead = point.aside = point.up = 0;
    SPIRIT_PATHS[path].put(point, progress);
    out.x = x + point.ahead * Math.sin(heading) + point.aside * Math.cos(heading);
    out.z = z + point.ahead * Math.cos(heading) - point.aside * Math.sin(heading);
    out.y = this.fx.host.groundAt(out.x, out.z) + point.up;
    return out;
  }

  private moveAlongPath(haunt: Haunt, dt: number): void {
    const { puppet, path, age, seconds, heading } = haunt;
    const { position, rotation } = puppet.holder;
    const { host, reducedMotion, time } = this.fx;
    const progress = reducedMotion ? RESTING : age / seconds;
    puppet.opacity.value = OPACITY * clamp01(Math.min(age / SECONDS.fadeIn, (seconds - age) / SECONDS.fadeOut));
    if (!haunt.atkFired && progress > (SPIRIT_PATHS[path].strikesAt ?? 1)) {
      haunt.atkFired = true;
      puppet.fireAtk();
    }
    const glides = puppet.model === 'hawk' && path === 'swoop' && progress > GLIDE.from && !haunt.atkFired;
    puppet.advance(glides ? GLIDE.tempo * dt : dt);

    const step = this.place(haunt, progress, to).sub(position);
    const stride = Math.hypot(step.x, step.z);
    position.add(step);
    if (path === 'rise') {
      const hop = puppet.model === 'sheep' ? 0.4 * Math.sin(Math.PI * clamp01((progress - 0.4) / 0.15)) : 0;
      if (!reducedMotion) position.y += Math.max(0, 0.05 * Math.sin(1.8 * time) + hop);
      if (!haunt.overlapsCaster) rotation.y = heading + 0.55 * Math.sin(0.9 * Math.PI * progress);
    } else if (stride > 3e-4)
      rotation.y += wrapAngle(Math.atan2(step.x, step.z) - rotation.y) * Math.min(1, TURN_RATE * dt);
    // A flier points where it flies; whoever walks has all his feet on the slope.
    const [dx, dz] = [0.5 * Math.sin(rotation.y), 0.5 * Math.cos(rotation.y)];
    const rise = host.groundAt(position.x + dx, position.z + dz) - host.groundAt(position.x - dx, position.z - dz);
    const climb = path === 'swoop' ? 0.8 * Math.atan2(step.y, stride + 1e-4) : Math.atan(rise);
    rotation.x = -clamp(climb, -STEEPEST, STEEPEST);
  }
}

/** What covers a body or fills the view burns lower. */
function brightnessOf({ path = 'rise', at = 'caster', scale = 1, dim = 1 }: Spirit): number {
  const overBody = path === 'swoop' || (path === 'rise' && at === 'caster') || (path === 'pounce' && at === 'target');
  return dim * (overBody ? 1.3 : scale >= 1.05 ? 1.45 : 1.9);
}
