// What lasts as long as a state lasts. It is drawn from that state in every frame, so it ends in the frame the state does.
import type { AuraKind } from '../../game/content/abilities/auraKind';
import type { Id } from '../../game/content/shared/constants';
import type { Aura } from '../../game/sim/world/aura';
import type { Entity } from '../../game/sim/world/entity';
import type { AbilityFxLayer } from './abilityFxLayer';
import type { AbilityVfxDirector } from './abilityVfxDirector';
import { drawOrbit, drawWindup } from './bands';
import { ccPickKey, drawCcBand, drawShackles, severityOf, strongestCrowdControl } from './crowdControl';
import { TAPERS, vectors } from './draw/shapeBatch';
import type { Orbit, SpellVisual } from './visuals/spellVisual';
import type { StreamName } from './visuals/streams';
import { lookupSpellVisualSpec, visualOfAura } from './visuals/visualDefs';

const MOST = { ccBands: 8, windups: 24, orbitsEach: 3, orbits: 24, groundAurasEach: 2 };
/** Buffs of this many seconds and more are seen only when they are gained. */
const LONG_BUFF = 300;
const FADE_IN = 0.25; // seconds

/** What an aura shows when its ability names nothing. */
const ORBIT_OF_KIND: Partial<Record<AuraKind, Orbit>> = {
  dot: { orbit: 'leaves', up: 1.6 },
  hot: { orbit: 'leaves' },
  slow: { orbit: 'runes', rate: 0.5 },
  buff_speed: { orbit: 'speedlines' },
  silence: { orbit: 'halo', tex: 'magicRune', n: 1, radius: 0, size: 0.45 },
};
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

const [offset, forward, hand, victim] = vectors(4);
const strand = vectors(24);

function isHeldBuff(aura: Aura, { buff }: SpellVisual): boolean {
  if (buff?.style === 'veil' || buff?.style === 'morph') return false;
  return buff?.persist ?? (!aura.permanent && aura.duration < LONG_BUFF);
}

export class HeldVisuals {
  private orbits = 0;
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
      if (!spec || this.director.shows?.coversCast(unit.id) || windups++ >= MOST.windups) continue;
      const progress = unit.channeling ? 0.8 : unit.castTotal > 0 ? 1 - unit.castRemaining / unit.castTotal : 0;
      drawWindup(this.fx, unit.id, spec, progress);
      this.fx.bodyGlow(unit.id, spec.color, 0.6 * spec.power);
      if (unit.channeling && unit.castTargetId !== null && !spec.bolt)
        this.drawChannel(unit.id, unit.castTargetId, spec);
    }
    this.orbits = 0;
    for (const unit of units) if (unit.auras.length > 0 || unit.queuedOnSwing) this.drawAuras(unit, dt);
  }

  /** Two strands that wind about each other, from the caster's hand to his victim. */
  private drawChannel(casterId: Id, targetId: Id, { color, accent, beam }: SpellVisual): void {
    const { host, strips, time } = this.fx;
    if (casterId === targetId || !host.handOf(casterId, 'right', hand) || !host.anchorOf(targetId, 0.55, victim))
      return;
    const run = time * (beam?.drain ? 7 : -7);
    for (let side = -1; side <= 1; side += 2) {
      for (let k = 0; k < strand.length; k++) {
        const along = k / (strand.length - 1);
        strand[k].lerpVectors(hand, victim, along).y +=
          side * 0.25 * Math.sin(Math.PI * along) * Math.sin(14 * along + run);
      }
      strips
        .brush('ribbon', side < 0 ? color : accent, 1.6, 1, 0.5, 0.3)
        .strip(strand, strand.length, 0.26, TAPERS.blunt);
    }
  }

  private drawCrowdControl(units: readonly Entity[]): void {
    const { fx, keys } = this;
    const { camera } = fx.host;
    camera.getWorldDirection(forward);
    for (let k = 0; k < units.length; k++) {
      const aura = strongestCrowdControl(units[k].auras);
      offset.subVectors(units[k].pos, camera.position);
      keys[k] =
        aura && !this.director.shows?.covers(aura)
          ? ccPickKey(severityOf(aura), offset.lengthSq(), offset.dot(forward) > 0)
          : Infinity;
    }
    for (let drawn = 0; drawn < MOST.ccBands && units.length > 0; drawn++) {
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
    const orbitLimit = Math.min(MOST.orbits, this.orbits + MOST.orbitsEach);
    const reduced = director.peekTier(id) > 0;
    let groundAuras = 0;
    let shackled = false;
    for (const aura of unit.auras) {
      if (director.shows?.covers(aura)) continue;
      const spec = visualOfAura(aura);
      const stream = STREAM_OF_KIND[aura.kind];
      if (stream) fx.recipes.stream(stream, id, dt);
      if (aura.kind === 'root' && !shackled) drawShackles(fx, id, aura);
      shackled ||= aura.kind === 'root';
      const debuff = director.isDebuff(unit, aura);
      if (debuff && spec.palette === 'frost') fx.bodyGlow(id, spec.color, 2);
      if (!debuff && !isHeldBuff(aura, spec)) continue;

      const shielded = !debuff && (aura.kind === 'absorb' || spec.barrier);
      if (shielded) fx.shells.hold(id, spec.color, id === director.cast.playerId);
      const fade = aura.permanent ? 1 : Math.min(1, 0.3 + (aura.duration - aura.remaining) / FADE_IN);
      const own = debuff ? spec.debuff : spec.buff;
      const options = own?.orbit
        ? own
        : aura.kind === 'dot' && (spec.mote === 'drop' || spec.strike?.bleed)
          ? DRIPPING
          : ORBIT_OF_KIND[aura.kind];
      if (options?.orbit && this.orbits < orbitLimit) {
        this.orbits++;
        drawOrbit(fx, id, options.orbit, options, spec, fade, reduced);
      } else if (!debuff && !shielded && spec.archetype === 'buff' && groundAuras < MOST.groundAurasEach) {
        const cloth = fx.clothUnder(id, 0.95 + 0.25 * groundAuras++);
        cloth?.draw(
          fx.ground.brush('aura', spec.color, 1.5, 0.8 * fade, 0.3),
          fx.reducedMotion ? 0 : fx.time * (1.5 - groundAuras),
        );
      }
    }
    const queued = unit.queuedOnSwing ? lookupSpellVisualSpec(unit.queuedOnSwing) : undefined;
    if (queued?.buff?.orbit && this.orbits < orbitLimit)
      drawOrbit(fx, id, queued.buff.orbit, queued.buff, queued, 1, reduced);
  }
}
