// What lasts as long as a state lasts. It is drawn from that state in every frame, so it ends in the frame the state does.
import type { AuraKind } from '../../game/content/abilities/auraKind';
import { auraOfKind } from '../../game/sim/auras/find';
import type { Aura } from '../../game/sim/world/aura';
import type { Entity } from '../../game/sim/world/entity';
import type { AbilityFxLayer } from './abilityFxLayer';
import type { AbilityVfxDirector } from './abilityVfxDirector';
import { drawOrbit, drawWindup } from './bands';
import { drawChannel } from './channelBeams';
import { ccPickKey, drawCcBand, drawShackles, severityOf, strongestCrowdControl } from './crowdControl';
import { vectors } from './draw/shapeBatch';
import type { Orbit, SpellVisual } from './visuals/spellVisual';
import type { StreamName } from './visuals/streams';
import { lookupSpellVisualSpec, visualOfAura } from './visuals/visualDefs';

/**
 * Limits for one frame: `orbitsEach` and `groundAurasEach` hold for one unit, the others for all
 * units together. Since units come most important first, the least important go without windups
 * and orbits.
 */
const MOST = { ccBands: 8, windups: 24, orbitsEach: 3, orbits: 24, groundAurasEach: 2 };
/** Buffs of this many seconds and more are seen only when they are gained. */
const LONG_BUFF = 300;
const FADE_IN = 0.25; // seconds
/** An area is renewed in each frame in which its caster is seen at it. */
const CHANNELLED_SECONDS = 0.3;
/** Of one who has spent a long cooldown on himself, for as long as it lasts. */
const GREAT_GLOW = 1.3;

/** What an aura shows when its ability names nothing. */
const ORBIT_OF_KIND: Partial<Record<AuraKind, Orbit>> = {
  dot: { orbit: 'leaves', up: 1.6 },
  hot: { orbit: 'leaves' },
  slow: { orbit: 'runes', rate: 0.5 },
  buff_speed: { orbit: 'speedlines' },
  silence: { orbit: 'halo', tex: 'magicRune', n: 1, radius: 0, size: 0.45 },
};
/** A harm that has no look of its own hangs its spell's sign over the bearer, if it ends within so many seconds. */
const MARKED_WITHIN = 60;
/**
 * One shared object: `orbitOf` rewrites its `tex` before each return, so the answer must be used
 * before the next call.
 */
const mark: Orbit = { orbit: 'halo', n: 2, radius: 0.35, size: 0.4 };
const DRIPPING: Orbit = { orbit: 'leaves', up: -2, size: 0.24 };
const STREAM_OF_KIND: Partial<Record<AuraKind, StreamName>> = {
  enrage: 'recklessFlame',
  buff_reckless: 'recklessFlame',
  form_metamorph: 'metamorph',
  form_fireball: 'metamorph',
  form_moonkin: 'moonkin',
  form_shadow: 'shadowform',
  form_lich: 'lichAura',
};

const SOULS_OF_A_FULL_LICH = 5;
/** A second, along the ground around him. */
const SOUL_WAVES = 3.5;

/**
 * Scratch, overwritten at each use. `offset` is a distance from the camera in `drawCrowdControl`,
 * but a point on a unit in `drawAuras`.
 */
const [offset, forward] = vectors(2);

/**
 * The order decides: a veil is refused and a morph accepted whatever their length, then the
 * spell's own `persist` counts, and only without one the duration. A buff of 299 seconds is held,
 * one of 300 is not.
 */
function isHeldBuff(aura: Aura, { buff }: SpellVisual): boolean {
  if (buff?.style === 'veil') return false;
  // Nothing else tells a druid from a wild beast.
  if (buff?.style === 'morph') return true;
  return buff?.persist ?? (!aura.permanent && aura.duration < LONG_BUFF);
}

/**
 * From the particular to the general: the spell's own orbit, drops for what bleeds, the usual one
 * of the aura's kind, and last the shared mark. Only a debuff of 60 seconds or less gets that far.
 */
function orbitOf(bearer: Entity, aura: Aura, spec: SpellVisual, debuff: boolean): Partial<Orbit> | undefined {
  const own = debuff ? spec.debuff : spec.buff;
  if (own?.orbit) return own;
  if (aura.kind === 'dot' && (spec.mote === 'drop' || spec.strike?.bleed)) return DRIPPING;
  const usual = ORBIT_OF_KIND[aura.kind];
  if (usual || !debuff || aura.duration > MARKED_WITHIN) return usual;
  // Shackles or a band show these already. The comparison is by identity, so a weaker control on
  // the same bearer can still be marked.
  if (aura.kind === 'root' || aura === strongestCrowdControl(bearer.auras)) return undefined;
  mark.tex = spec.figure?.[1] ?? spec.emblem ?? spec.mote;
  return mark;
}

export class HeldVisuals {
  private orbits = 0;
  /**
   * Runs parallel to `units` and is reused. It may be longer than they are now, so read it only up
   * to `units.length`.
   */
  private readonly keys: number[] = [];

  constructor(
    private readonly fx: AbilityFxLayer,
    private readonly director: AbilityVfxDirector,
  ) {}

  /** `units` are the living in view, the most important first. */
  draw(units: readonly Entity[], dt: number): void {
    this.drawCrowdControl(units);
    let windups = 0;
    for (const unit of units) {
      const spec = unit.castingAbility === null ? undefined : lookupSpellVisualSpec(unit.castingAbility);
      // A storm that is called down stands there before it first strikes.
      if (spec?.zone && spec.radius && unit.channeling && unit.castAim)
        this.fx.zones.keepIfRoom(spec, unit.id, unit.castAim, spec.radius, CHANNELLED_SECONDS);
      // The count rises only for a cast that passed the first two tests, so idle or covered units
      // use up no place. The zone above is kept before this limit and isn't subject to it.
      if (!spec || this.director.shows?.coversCast(unit.id) || windups++ >= MOST.windups) continue;
      // With 0.5 of 2 seconds remaining this is 0.75; a total of 0 gives 0 and no division.
      const progress = unit.castTotal > 0 ? 1 - unit.castRemaining / unit.castTotal : 0;
      drawWindup(this.fx, unit.id, spec, unit.channeling ? 0.8 : progress);
      this.fx.bodyGlow(unit.id, spec.color, 0.6 * spec.power);
      if (unit.channeling && unit.castTargetId !== null && !spec.bolt)
        drawChannel(this.fx, unit.id, unit.castTargetId, spec, progress, dt);
    }
    // The count spans all units of one frame, so it must be cleared before the first of them.
    this.orbits = 0;
    for (const unit of units)
      if (unit.auras.length > 0 || unit.queuedOnSwing || unit.kal7Shield) this.drawAuras(unit, dt);
  }

  private drawCrowdControl(units: readonly Entity[]): void {
    const { fx, keys } = this;
    const { camera } = fx.host;
    let held = 0;
    for (let k = 0; k < units.length; k++) {
      keys[k] = Infinity;
      const aura = strongestCrowdControl(units[k].auras);
      if (!aura || this.director.shows?.covers(aura)) continue;
      if (held++ === 0) camera.getWorldDirection(forward);
      offset.subVectors(units[k].pos, camera.position);
      keys[k] = ccPickKey(severityOf(aura), offset.lengthSq(), offset.dot(forward) > 0);
    }
    // Picks the smallest key again and again instead of sorting, for at most eight bands. On a tie
    // the earlier unit wins. Infinity means nothing to draw, and a unit that has been picked is
    // set to it.
    for (let drawn = 0; drawn < Math.min(MOST.ccBands, held); drawn++) {
      let best = 0;
      for (let k = 1; k < units.length; k++) if (keys[k] < keys[best]) best = k;
      const aura = keys[best] < Infinity && strongestCrowdControl(units[best].auras);
      if (!aura) return;
      keys[best] = Infinity;
      drawCcBand(fx, units[best].id, aura);
    }
  }

  private drawAuras(unit: Entity, dt: number): void {
    const { fx, director } = this;
    const { id } = unit;
    // With 23 orbits drawn, this unit may add one and not three.
    const orbitLimit = Math.min(MOST.orbits, this.orbits + MOST.orbitsEach);
    let groundAuras = 0;
    let shackled = false;
    let shelled = false;
    for (const aura of unit.auras) {
      if (director.shows?.covers(aura)) continue;
      const spec = visualOfAura(aura);
      const isFull =
        aura.kind === 'form_lich' && (auraOfKind(unit, 'soul_fragments')?.stacks ?? 0) >= SOULS_OF_A_FULL_LICH;
      const stream = isFull ? 'lichAuraFull' : STREAM_OF_KIND[aura.kind];
      // Comes before the test for held buffs, so a permanent form streams too, though it may get
      // no orbit.
      if (stream) fx.recipes.stream(stream, id, dt);
      if (isFull && fx.emitter.emitCount(SOUL_WAVES, dt) > 0 && fx.host.anchorOf(id, 0, offset))
        fx.rings.spawn(offset, 1.5, 0.55, 0xd995ff, 1.4);
      if (aura.kind === 'root' && !shackled) drawShackles(fx, id, aura);
      shackled ||= aura.kind === 'root';
      const debuff = director.isDebuff(unit, aura);
      if (debuff && spec.palette === 'frost') fx.bodyGlow(id, spec.color, 2);
      if (!debuff && !isHeldBuff(aura, spec)) continue;

      const shielded = !debuff && (aura.kind === 'absorb' || spec.barrier);
      if (shielded) fx.shells.hold(id, spec.color, id === director.deps.localPlayerId);
      shelled ||= shielded === true;
      if (!debuff && !shielded && spec.great) fx.bodyGlow(id, spec.accent, GREAT_GLOW * spec.power);
      // Starts at 0.3 and is full after 0.175 seconds: at 0.1 seconds it is 0.3 + 0.4 = 0.7.
      const fade = aura.permanent ? 1 : Math.min(1, 0.3 + (aura.duration - aura.remaining) / FADE_IN);
      const options = orbitOf(unit, aura, spec, debuff);
      if (options?.orbit && this.orbits < orbitLimit) {
        this.orbits++;
        drawOrbit(fx, id, options.orbit, options, spec, fade, director.peekTier(id) > 0);
      } else if (!debuff && !shielded && spec.archetype === 'buff' && groundAuras < MOST.groundAurasEach) {
        // The count rises within this call, so the sizes are 0.95 and 1.2, while the clock below
        // is already multiplied by 0.5 and then -0.5: the two run opposite ways.
        const cloth = fx.clothUnder(id, 0.95 + 0.25 * groundAuras++);
        cloth?.draw(
          fx.ground.brush('aura', spec.buff?.style === 'morph' ? spec.accent : spec.color, 1.5, 0.8 * fade, 0.3),
          fx.reducedMotion ? 0 : fx.time * (1.5 - groundAuras),
        );
      }
    }
    // Only if no aura above has already held a shell for this unit.
    const ward = unit.kal7Shield && !shelled && lookupSpellVisualSpec('power_word_shield');
    if (ward) fx.shells.hold(id, ward.color, id === director.deps.localPlayerId);
    const queued = unit.queuedOnSwing ? lookupSpellVisualSpec(unit.queuedOnSwing) : undefined;
    if (queued?.buff?.orbit && this.orbits < orbitLimit)
      drawOrbit(fx, id, queued.buff.orbit, queued.buff, queued, 1, director.peekTier(id) > 0);
  }
}
