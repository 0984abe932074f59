// A flash in the hand, a link of light, and at its end a blessing or a blow.
import type { Id } from '../../../../game/content/shared/constants';
import { clamp, FULL_TURN } from '../../../../game/content/shared/numbers';
import { PROJECTILE_SPEED } from '../../../../game/sim/combat/projectiles';
import { between, jitter } from '../../chance';
import { TAPERS, vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import type { ShowStage } from '../base/showStage';
import { passes } from '../base/timing';
import type { Cue, Show } from '../show';
import { HOLY_PRIMARY, HOLY_SECONDARY, holyEvery } from './holyColours';

// Seconds.
const LINK_AT = 0.06;
const IMPACT_AT = 0.12;
/**
 * Counted from the impact. With 0.43 seconds and a beat of 0.07 there is room for six sparkles,
 * the last at 0.42.
 */
const AFTERGLOW = { lasts: 0.43, every: 0.07 };
/**
 * Seconds after the impact until the link has faded to nothing.
 */
const LINK_FADES_IN = 0.2;
const SCALES: Record<string, number> = { mercy_lance: 0.9, solar_invocation: 1.15 };

/**
 * Shared scratch that also passes values between the functions below: linkPoint reads from and to,
 * the halo reads to and the crack reads feet. Whoever calls them must have filled these first.
 */
const [from, to, feet, point] = vectors(4);
const link = vectors(16);

export function holyShock(stage: ShowStage): Show {
  const { sparks, host } = stage;
  // The slots are used again and again, so begin has to set every one of these fields each time.
  const holyShocks = new Slots(12, () => ({
    sourceId: -1,
    targetId: -1,
    abilityId: '',
    heals: false,
    scale: 1,
    impactAt: 0,
  }));
  type HolyShockState = (typeof holyShocks.all)[number];

  function emitHolyCasterFlash(sourceId: Id, scale: number): void {
    // Without a right hand to start from there is no flash, but begin goes on with the rest.
    if (!host.handOf(sourceId, 'right', from)) return;
    sparks.from(from).maybe('flash', HOLY_PRIMARY, 0.82 * scale, 0.11);
    sparks.always('glowCore', HOLY_PRIMARY, 0.42 * scale, 0.13);
    sparks.always('magicRune', HOLY_SECONDARY, 0.72 * scale, 0.1);
    for (let k = 0; k < 6; k++) {
      const [x, y] = [0.38 * Math.cos((FULL_TURN * k) / 6), 0.38 * Math.sin((FULL_TURN * k) / 6)];
      // The velocity is minus seven times the offset, so the six traces draw together into the
      // hand instead of bursting from it.
      sparks
        .from(from, x, y)
        .flying(-7 * x, -7 * y, 0)
        .maybe('trace', holyEvery(k, 2), 0.2 * scale, 0.1);
    }
  }

  /** Bowed upward and a little to the side. */
  function linkPoint(out: typeof point, along: number, scale: number): typeof point {
    // Level distance; the 1 keeps the sideways shift below from dividing by zero when one end is
    // straight above the other.
    const yards = Math.hypot(to.x - from.x, to.z - from.z) || 1;
    const lift = Math.sin(Math.PI * along);
    // The lift is 0 at both ends, so the bow meets hand and target exactly. Its height is 0.41 at
    // 10 yards and stops growing at 0.55, from 15.6 yards on.
    out.lerpVectors(from, to, along).y += lift * Math.min(0.55, 0.16 + 0.025 * yards);
    // This and the next line push along the level direction turned by a right angle, which bends
    // the link to one side whichever way it points.
    out.x -= (0.13 * lift * scale * (to.z - from.z)) / yards;
    out.z += (0.13 * lift * scale * (to.x - from.x)) / yards;
    return out;
  }

  /** An instant one is there at once; a thrown one lays its link as far as it has flown. */
  function emitHolyLink(shock: HolyShockState, dt: number): void {
    const { sourceId, targetId, scale, age, impactAt } = shock;
    const fade = 1 - Math.max(0, age - impactAt) / LINK_FADES_IN;
    // Someone who heals himself gets no link, and before LINK_AT or after the fade there is
    // nothing to draw.
    if (sourceId === targetId || age < LINK_AT || fade <= 0) return;
    // The ends are looked up again each frame, so the link follows both bodies as they move. From
    // here on, from is the caster's body and not his hand.
    if (!host.anchorOf(sourceId, 0.68, from) || !host.anchorOf(targetId, 0.56, to)) return;
    // Zero means that the whole link is there at once. That holds for an instant shock, and also
    // for a throw so short that begin has raised its impact to IMPACT_AT.
    const flight = impactAt > IMPACT_AT ? impactAt - LINK_AT : 0;
    // About one step for every 1.2 yards: 12 yards give 10 steps, while 5 yards still give 9 and
    // 30 yards no more than 18.
    const steps = clamp(Math.ceil(from.distanceTo(to) / 1.2), 9, 18);
    // For the rest of this function feet holds the direction of flight, not a position.
    feet.subVectors(to, from).normalize();
    for (let step = 0; step <= steps; step++) {
      // Each step has its own moment and throws its sparks in the frame that passes it. With no
      // flight all the steps share one moment and appear together.
      if (!passes(shock, dt, LINK_AT + (flight * step) / steps)) continue;
      const size = scale * (1 - (0.35 * step) / steps);
      sparks.from(linkPoint(point, step / steps, scale)).flying(feet.x, feet.y, feet.z);
      sparks.always('trace', HOLY_PRIMARY, 0.52 * size, 0.12);
      if (step % 2 === 0) sparks.maybe('glowSoft', HOLY_SECONDARY, 0.26 * size, 0.14);
    }
    const head = flight ? Math.min(1, (age - LINK_AT) / flight) : 1;
    // A thrown link is a streak at most 6 yards long. At 18 yards and half the flight, the head is
    // at 0.5 and the tail at 0.17; once the head has arrived, the streak stays there and fades.
    const tail = flight ? Math.max(0, head - 6 / from.distanceTo(to)) : 0;
    for (let k = 0; k < link.length; k++) linkPoint(link[k], tail + ((head - tail) * k) / (link.length - 1), scale);
    stage.air
      .brush('thread', HOLY_SECONDARY, 1.7, fade, 1)
      .strip(link, link.length, 0.2 * scale, flight ? TAPERS.blade : TAPERS.blunt);
  }

  /** Over the head of whom it has healed. */
  function emitHolyHealHalo(scale: number): void {
    sparks
      .from(to, 0, 1.35 * scale)
      .flying(0, 0.4, 0)
      .maybe('ring', HOLY_SECONDARY, scale, 0.38);
    sparks
      .from(to, 0, 0.65)
      .flying(0, 1.1, 0)
      .maybe('magicRune', HOLY_PRIMARY, 0.9 * scale, 0.32);
  }

  /** Under the feet of whom it has hurt. */
  function emitHolyDamageCrack(scale: number): void {
    for (let k = 0; k < 5; k++) {
      const angle = (FULL_TURN * k) / 5 + 0.22;
      sparks
        .around(feet, angle, 0.22 + 0.1 * (k % 2), 0.03)
        .outward(angle, 0.7, 0.05)
        .lying(angle)
        .maybe('slash', holyEvery(k, 2), 0.5 * scale, 0.3);
    }
    stage.fx.decals.spawn(feet, 0.9 * scale, HOLY_SECONDARY, 'crack', 0.9);
  }

  function emitHolyImpact({ targetId, heals, scale, abilityId }: HolyShockState): void {
    // Both lookups come first because the halo and the crack called below read to and feet. If
    // either fails, the impact is left out altogether.
    if (!host.anchorOf(targetId, 0.62, to) || !host.anchorOf(targetId, 0.08, feet)) return;
    sparks
      .from(to)
      .flying(0, 0.2, 0)
      .always(heals ? 'flash' : 'star', HOLY_PRIMARY, (heals ? 1.7 : 2) * scale, heals ? 0.24 : 0.2);
    stage.fx.rings.spawn(feet, 1.5 * scale, 0.45, HOLY_SECONDARY, 1.9);
    // A column of seven from 0.15 to 2.01 above the chest, rising for a heal and driven down for a
    // blow, with each one a little smaller than the one below.
    for (let k = 0; k < 7; k++) {
      sparks.from(to, 0, 0.15 + 0.31 * k).flying(0, heals ? 0.7 : -3.8, 0);
      sparks.always(k % 2 ? 'glowCore' : 'trace', holyEvery(k, 3), (0.46 - 0.022 * k) * scale, 0.18);
    }
    // A heal sends out six slow motes, a blow nine fast ones; the jitter keeps the circle from
    // looking regular.
    for (let k = 0, count = heals ? 6 : 9; k < count; k++) {
      const angle = (FULL_TURN * k) / count + jitter(0.15);
      sparks.from(to, 0, between(-0.1, 0.25));
      if (heals) sparks.outward(angle, between(0.6, 1.4), between(1.3, 2.2));
      else sparks.outward(angle, between(3.2, 5.2), between(1.4, 3.4));
      sparks.always(
        k % 2 ? 'sparkle' : 'sparkBurst',
        holyEvery(k, 3),
        between(0.17, 0.28) * scale,
        heals ? 0.4 : 0.3,
        heals ? 1.4 : 5,
      );
    }
    if (heals) emitHolyHealHalo(scale);
    else emitHolyDamageCrack(scale);
    stage.fx.glowPulse(targetId, HOLY_SECONDARY, 1.2, heals);
    host.lightPulse(to, 'holy', 5 * scale, 0.35);
    stage.sound('impact', abilityId, to);
  }

  function emitHolyAfterglow({ targetId, heals, scale }: HolyShockState): void {
    if (!host.anchorOf(targetId, heals ? 0.32 : 0.42, to)) return;
    const angle = between(0, FULL_TURN);
    sparks
      .around(to, angle, heals ? 0.34 : 0.48, between(-0.12, 0.25))
      .outward(angle, heals ? 0 : 0.8, between(0.8, 1.6));
    sparks.maybe(
      'sparkle',
      Math.random() < 0.35 ? HOLY_PRIMARY : HOLY_SECONDARY,
      between(0.12, 0.22) * scale,
      0.28,
      0.6,
    );
  }

  function begin({ sourceId, targetId, ability: abilityId = '', fx }: Cue): boolean {
    const [source, target] = [stage.sim.entities.get(sourceId), stage.sim.entities.get(targetId)];
    const flies = fx === 'projectile';
    // All the refusals stand before a slot is taken or a spark is thrown, so a refused cue leaves
    // no trace.
    if (!source || !target || !(flies || fx === 'selfCast') || stage.admit(sourceId, abilityId, targetId) === 2)
      return false;
    const flight = Math.hypot(target.pos.x - source.pos.x, target.pos.z - source.pos.z) / PROJECTILE_SPEED - 0.05;
    // The later of the two, so that even a throw at close range leaves time for the flash and the
    // link before it lands.
    const impactAt = flies ? Math.max(IMPACT_AT, flight) : IMPACT_AT;
    // Holds just the two abilities that begin is registered for below. Another one needs its own
    // entry, or its sizes would become NaN.
    const scale = SCALES[abilityId];
    // A first guess from the sides the two are on: an instant shock between two of the same side
    // is taken for a heal until noteBlow says otherwise.
    const heals = !flies && target.hostile === source.hostile;
    const shock = holyShocks.take(impactAt + AFTERGLOW.lasts, 0, stage.concernsPlayer(sourceId, targetId));
    Object.assign(shock, { sourceId, targetId, abilityId, heals, scale, impactAt });
    if (!flies) stage.director.noteArrival(sourceId, impactAt);
    emitHolyCasterFlash(sourceId, scale);
    stage.sound('release', abilityId, source.pos);
    return stage.gesture(sourceId, abilityId);
  }

  /** Between players only the blow tells that it was no blessing. */
  function noteBlow({ sourceId, targetId }: { sourceId: Id; targetId: Id }): void {
    // Works as long as the blow is heard before the impact is drawn. Idle slots may match as well,
    // but begin sets heals anew when they are taken.
    for (const shock of holyShocks.all)
      if (shock.sourceId === sourceId && shock.targetId === targetId) shock.heals = false;
  }

  return {
    cues: { mercy_lance: begin, solar_invocation: begin },
    blows: { mercy_lance: noteBlow, solar_invocation: noteBlow },
    draw(dt) {
      for (const shock of holyShocks.all) {
        if (!lives(shock, dt)) continue;
        emitHolyLink(shock, dt);
        // Passes in one frame alone, so the impact is drawn once, with whatever heals says by
        // then.
        if (passes(shock, dt, shock.impactAt)) emitHolyImpact(shock);
        // Beats since the impact. A sparkle is due when the whole number has gone up since the
        // last frame, so a long frame that skips several beats still gives just one.
        const glowing = (shock.age - shock.impactAt) / AFTERGLOW.every;
        if (glowing >= 1 && Math.floor(glowing) > Math.floor(glowing - dt / AFTERGLOW.every)) emitHolyAfterglow(shock);
      }
    },
    clear: () => holyShocks.clear(),
  };
}
