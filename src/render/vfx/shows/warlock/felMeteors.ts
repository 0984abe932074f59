// Burning rocks from the sky: the many of a rain of fire, and the great one that brings the Colossus.
import { IcosahedronGeometry, Vector3 } from 'three';
import type { Id } from '../../../../game/content/shared/constants';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import type { Aura } from '../../../../game/sim/world/aura';
import type { Entity } from '../../../../game/sim/world/entity';
import { vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import { faceted, opaqueForm } from '../base/forms';
import { matter } from '../base/paints';
import { places } from '../base/place';
import { type PulsingArea, PulsingAreas } from '../base/pulsingAreas';
import type { ShowStage } from '../base/showStage';
import { hash } from '../base/timing';
import type { GroundCue, Show } from '../show';
import { type Fragment, planFelMeteorShower } from './felShowerPlan';

const FEL = 0x20e838;
const BRIGHT_FEL = 0xb4ff4a;
const SMOKE = 0x16220f;
/** Rains beyond so many keep only their edge. */
const MOST_SHOWERS = 4;
/** With so few seconds left, the last pulse renews nothing. */
const AT_ITS_END = 0.2;

/** What sets the great one apart from a rock of the rain. */
const KINDS = {
  rain: { trails: 3, spin: [7.2, 5.4], seconds: 0.72, flash: 1.25, flashHeight: 0.34, cracks: 5, puffs: 3, sparks: 9 },
  infernal: {
    trails: 5,
    spin: [3.8, 2.5],
    seconds: 1.55,
    flash: 1.8,
    flashHeight: 0.58,
    cracks: 12,
    puffs: 9,
    sparks: 26,
  },
};
type Kind = (typeof KINDS)['rain'];

/** Each rock of a rain has broken on its way: so many pieces fall side by side. */
const PIECES = 2;
const APART = 1.1; // yards
/** Yards of flame behind a rock, and how much of that grows with it. */
const FLAME = { width: [0.15, 1.6], length: [2.2, 3.4] };

export const FEL_ROCK = opaqueForm(80, () => faceted(new IcosahedronGeometry(1, 1)));
const STONE = matter(0x1c2018, FEL, 0.05, 0.6);

const [point, heading, head, tail] = vectors(4);
const [body, part] = places(2);

const createRock = () => ({
  start: new Vector3(),
  end: new Vector3(),
  kind: KINDS.rain,
  scale: 1,
  impactRadius: 1,
  eventRadius: 0,
  seed: 0,
  sourceId: -1,
});
const createImpact = () => ({ at: new Vector3(), kind: KINDS.rain, radius: 1 });
type Rock = WarlockMeteorFx['rain']['all'][number];
type Impact = WarlockMeteorFx['impacts']['all'][number];

function pieceOf(fragment: Fragment, piece: number): Fragment {
  const { x, z, seed, fallDuration, rockScale, impactRadius } = fragment;
  const angle = FULL_TURN * (hash(seed) + piece / PIECES);
  return {
    ...fragment,
    x: x + 0.5 * APART * Math.cos(angle),
    z: z + 0.5 * APART * Math.sin(angle),
    seed: seed + 7 * piece,
    fallDuration: fallDuration * (1 - 0.16 * piece),
    rockScale: rockScale / PIECES,
    impactRadius: 0.75 * impactRadius,
  };
}

export class WarlockMeteorFx implements Show {
  /** Kept apart, so that no rain can push the great ones out. */
  readonly rain = new Slots(64, createRock);
  readonly great = new Slots(6, createRock);
  readonly impacts = new Slots(40, createImpact);
  private readonly greatImpacts = new Slots(4, createImpact);
  private readonly showers: PulsingAreas;
  private readonly pending = new Map<PulsingArea, Fragment[]>();

  // His gesture; the record would drop a second rock on the warlock himself.
  readonly cues: Show['cues'] = { summon_infernal: ({ sourceId }) => this.stage.gesture(sourceId, 'summon_infernal') };
  readonly groundCues: Show['groundCues'] = {
    rain_of_fire: (cue) => this.keepRain(cue),
    summon_infernal: (cue) => (cue.fx === 'meteorFall' ? this.spawnInfernal(cue) : this.pulse(cue)),
  };
  readonly auras: Show['auras'] = { pyre_guardian: (colossus, aura) => this.hideUntilLanded(colossus, aura) };

  constructor(private readonly stage: ShowStage) {
    this.showers = new PulsingAreas(stage, 'rain_of_fire');
  }

  onDeath(id: Id): void {
    this.stopRain(id);
  }

  onAreaEnd({ ability, sourceId = -1 }: GroundCue): void {
    if (ability === 'rain_of_fire') this.stopRain(sourceId);
  }

  draw(dt: number): void {
    for (const shower of this.showers.slots.all) if (lives(shower, dt)) this.drawShower(shower);
    for (const rock of this.great.all) this.fall(rock, dt);
    for (const rock of this.rain.all) this.fall(rock, dt);
    for (const impact of this.greatImpacts.all) if (lives(impact, dt)) this.drawImpact(impact);
    for (const impact of this.impacts.all) if (lives(impact, dt)) this.drawImpact(impact);
  }

  clear(): void {
    for (const slots of [this.rain, this.great, this.impacts, this.greatImpacts, this.showers.slots]) slots.clear();
  }

  private stopRain(id: Id): void {
    this.showers.endOf(id);
    for (const rock of this.rain.all) if (rock.sourceId === id) rock.active = false;
  }

  private keepRain(cue: GroundCue): boolean {
    const { stage, showers } = this;
    if (cue.fx === 'tick' && cue.duration !== undefined && cue.duration < AT_ITS_END) return true;
    const shower = showers.keep(cue, cue.duration);
    if (!shower || shower.age > 0) return shower !== undefined;
    const { at, radius, duration, sourceId, tier } = shower;
    const densityScale = tier === 0 ? stage.fx.quality : 0.4;
    const bare = tier === 2 || (showers.slots.activeCount > MOST_SHOWERS && sourceId !== stage.sim.playerId);
    const plan = bare ? [] : planFelMeteorShower({ x: at.x, z: at.z, radius, duration, sourceId, densityScale });
    this.pending.set(shower, plan.reverse());
    return true;
  }

  private drawShower(shower: PulsingArea): void {
    const { at, radius, duration, age, life, sourceId } = shower;
    const { ground, still, clock } = this.stage;
    const alpha =
      Math.min(1, (life - age) / 0.2) * (still ? 0.75 : 0.65 + 0.2 * Math.sin((12 * Math.PI * age) / duration));
    ground.brush('edge', FEL, 1.6, alpha, 1, 0.15 / radius).drape(at, radius);
    if (shower.tier < 2)
      ground.brush('maw', FEL, 1.6, 0.3 * Math.min(1, 4 * age, 4 * (life - age)), clock, 0.5).drape(at, radius);
    if (shower.tier < 2) ground.brush('runeTicks', FEL, 1.6, 0.7 * alpha, 24).drape(at, radius, 0.18 * clock);
    const pending = this.pending.get(shower);
    if (!pending) return;
    for (let next = pending.at(-1); next && next.at <= age; next = pending.at(-1)) {
      for (let piece = 0; piece < PIECES; piece++)
        this.addMeteor(this.rain, KINDS.rain, pieceOf(next, piece), sourceId);
      pending.pop();
    }
  }

  private spawnInfernal({ x, z, radius = 6, duration = 1.2, sourceId = 1 }: GroundCue): true {
    const seed = 29 * sourceId + Math.round(13 * x + 23 * z);
    const fragment = {
      x,
      z,
      at: 0,
      fallDuration: Math.max(0.1, duration),
      rockScale: 1.28,
      impactRadius: Math.max(2.4, 0.56 * radius),
      seed,
    };
    if (this.stage.admit(sourceId, 'summon_infernal') === 2)
      this.stage.fx.rings.spawn(this.stage.onGround(point, x, z), radius, 0.7, FEL, 2);
    else this.addMeteor(this.great, KINDS.infernal, fragment, sourceId).eventRadius = radius;
    return true;
  }

  private pulse({ x, z, radius }: GroundCue): true {
    if (radius) this.stage.fx.rings.spawn(this.stage.onGround(point, x, z), radius, 0.7, FEL, 1.6);
    return true;
  }

  /** The world has him there, and on the run, at once: the rock keeps to where he is, and he is seen when it lands. */
  private hideUntilLanded({ id }: Entity, { sourceId }: Aura): false {
    for (const rock of this.great.all) {
      if (!rock.active || rock.sourceId !== sourceId || !this.stage.host.anchorOf(id, 0, point)) continue;
      rock.end.set(point.x, point.y + 0.32, point.z);
      this.stage.hideBody(id);
    }
    return false;
  }

  private addMeteor(
    rocks: WarlockMeteorFx['rain'],
    kind: Kind,
    { x, z, fallDuration, rockScale, impactRadius, seed }: Fragment,
    sourceId: Id,
  ): Rock {
    const rock = Object.assign(rocks.take(fallDuration, 0, this.stage.concernsPlayer(sourceId)), {
      kind,
      scale: rockScale,
      impactRadius,
      eventRadius: 0,
      seed,
      sourceId,
    });
    this.stage.onGround(rock.end, x, z).y += 0.32;
    rock.start.set(12 * (hash(seed + 31) - 0.5), 19.68 + 5 * rockScale, 12 * (hash(seed + 53) - 0.5)).add(rock.end);
    return rock;
  }

  private fall(rock: Rock, dt: number): void {
    if (!rock.active) return;
    if (!lives(rock, dt)) {
      this.spawnImpact(rock);
      return;
    }
    const { solids, air, still, ground, host } = this.stage;
    const { start, end, kind, scale, seed, age, eventRadius } = rock;
    const share = age / rock.life;
    const time = still ? 0 : age;
    point.lerpVectors(start, end, 1 - (1 - share) ** 2.35);
    body
      .at(point)
      .aim(heading.subVectors(start, end))
      .scale(still ? 1 : 0.94 + 0.12 * Math.sin(8 * Math.PI * share));
    solids.put(
      FEL_ROCK,
      part
        .within(body)
        .turnX(kind.spin[0] * time)
        .turnZ(kind.spin[1] * time)
        .scale(0.82 * scale, 1.16 * scale, scale),
      STONE,
    );
    heading.normalize();
    for (let k = 0; k < kind.trails; k++) {
      const off = (hash(seed + 3.7 * k) - 0.5) * scale;
      const length = (FLAME.length[0] + FLAME.length[1] * scale) * (1 - 0.15 * k) * (1.6 - share);
      const width = (FLAME.width[0] + FLAME.width[1] * scale) * (1 + 0.2 * k);
      head.copy(point).addScaledVector(heading, -0.7 * width);
      tail.copy(point).addScaledVector(heading, length);
      tail.x += 1.6 * off;
      tail.z -= 1.6 * off;
      air.brush('blaze', k === 0 ? BRIGHT_FEL : FEL, 1.7, 0.95 - 0.12 * k, 0, hash(seed + k));
      air.post(head, tail, width, -scale);
    }
    if (eventRadius === 0) return;
    ground.brush('edge', FEL, 1.7, 0.9, 1, 0.12 / eventRadius).drape(end, eventRadius);
    if (age <= dt) host.lightPulse(end, 'nature', 9, rock.life, 26);
  }

  private spawnImpact({ end, kind, impactRadius, eventRadius }: Rock): void {
    const { stage } = this;
    const great = kind === KINDS.infernal;
    const impact = Object.assign((great ? this.greatImpacts : this.impacts).take(kind.seconds), {
      kind,
      radius: impactRadius,
    });
    stage.onGround(impact.at, end.x, end.z);
    stage.fx.decals.spawn(end, 0.8 * impactRadius, FEL, 'char', great ? 5 : 1.2);
    if (!great) return;
    stage.fx.rings.spawn(end, eventRadius, 0.7, FEL, 2);
    stage.host.lightPulse(end, 'nature', 24, 0.7, 28);
    stage.fx.screenFxAt(end, 0.45, 1, true);
    stage.sound('impact', 'summon_infernal', end);
  }

  /** All its sizes are shares of its radius. */
  private drawImpact({ at, kind, radius, age, life }: Impact): void {
    const { stage } = this;
    const { ground, air, still } = stage;
    const share = age / life;
    const left = 1 - share;
    const time = still ? 0 : age;
    for (let k = 0; k < 3; k++) {
      const reach = still ? 0.72 + 0.13 * k : 0.12 + share * (0.72 + 0.13 * k);
      ground
        .brush('edge', k === 1 ? BRIGHT_FEL : FEL, 1.6, (0.72 - 0.12 * k) * left, reach / 1.1, 0.025)
        .drape(at, 1.1 * radius);
    }
    ground.brush('fissures', BRIGHT_FEL, 1.6, Math.min(0.9, 3 * left), kind.cracks, at.x % 1).drape(at, 1.1 * radius);
    body.at(at).scale(radius);
    for (let k = 0; k < kind.puffs; k++) {
      part.within(body).orbit((FULL_TURN * k) / kind.puffs, 0.28 + 0.3 * time, 0.18 + 0.12 * (k % 3) + 0.4 * time);
      stage.sprite('smoke', part.point(point), SMOKE, radius * (0.55 + 0.25 * (k % 2)), 0.58 * left, k);
    }
    // Out of the great one's crater somebody climbs, who is to be seen.
    if (kind === KINDS.rain) {
      tail.copy(at).y += radius * (0.6 + 1.9 * Math.sqrt(left));
      air.brush('blaze', BRIGHT_FEL, 1.6, Math.min(1, 2.5 * left), 0, at.x % 1);
      air.post(at, tail, 0.6 * radius * Math.sqrt(left));
    }
    const flash = radius * kind.flash * (still ? 1 : 0.72 + 0.52 * share);
    stage.sprite(
      'flash',
      body.point(point, 0, 0.6 * kind.flashHeight, 0),
      BRIGHT_FEL,
      flash,
      0.82 * left ** 3,
      0.7 * time,
    );
    for (let k = 0; k < kind.sparks && !still; k++) {
      const angle = (FULL_TURN * k) / kind.sparks + 0.18 * hash(k + 3 * at.z);
      const height = (0.65 + 0.9 * hash(k + 77)) * time - 0.9 * time * time;
      part.within(body).orbit(angle, (0.45 + 0.65 * hash(k + 5 * at.x)) * time, height);
      if (height >= 0)
        stage.sprite('glowCore', part.point(point), BRIGHT_FEL, 0.2 * Math.sqrt(radius), Math.min(1, 3 * left));
    }
  }
}
