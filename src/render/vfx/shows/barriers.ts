// A shell for each kind of shield that swallows blows.
import { Vector3 } from 'three';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { sumAuras } from '../../../game/sim/auras/find';
import type { Aura } from '../../../game/sim/world/aura';
import type { Entity } from '../../../game/sim/world/entity';
import { BALL, CRYSTAL_BALL, GEM, HOOP } from './base/forms';
import { bubble, glass, light, matter } from './base/paints';
import { type Place, places } from './base/place';
import type { ShowStage } from './base/showStage';
import { ease, Onsets } from './base/timing';
import type { Show } from './show';

type ShieldTheme = 'frost' | 'fire' | 'temporal' | 'holy';

/**
 * Keyed by aura id; an id missing here gets no theme, and so no shell is drawn for it.
 */
const THEME_OF_AURA = new Map<string, ShieldTheme>([
  ['ice_barrier', 'frost'],
  ['blazing_barrier', 'fire'],
  ['temporal_barrier', 'temporal'],
  ['divine_protection', 'holy'],
]);

/**
 * A spent shield, or one whose value is not a number, fails `value > 0` and has no theme.
 * `mass_barrier` alone goes by its school, and any school but arcane or fire gives frost.
 */
export function absorbShieldTheme({ id, kind, value, school }: Aura): ShieldTheme | undefined {
  if (kind !== 'absorb' || !(value > 0)) return undefined;
  if (id !== 'mass_barrier') return THEME_OF_AURA.get(id);
  return school === 'arcane' ? 'temporal' : school === 'fire' ? 'fire' : 'frost';
}

const GROW_SECONDS = 0.2;
const FADE_SECONDS = 0.4;
/** It flares up when it swallows a blow. */
const FLARE = { seconds: 0.3, gain: 1.5 };
const ICE = glass(0x5fb8ff, 0x1a62b0, 0.8);
const ICICLE = matter(0xb1e5ff, 0x267cb5, 0.7, 1);
const FIRE = bubble(0xff4a0c, 1.3, 9);
const TIME = bubble(0x9a62ff, 1.1, 8);
const BRASS = light(0xffc85a);
const GOLD = bubble(0xffc23c, 1.2, 9);
const point = new Vector3();
/**
 * Scratch shared by all shields: `middle` holds the shell for the whole draw, while `part` is
 * rebuilt from it for each piece.
 */
const [middle, part] = places(2);

/** Each draws around a place in which the shell has the radius 1. */
const SHELLS: Record<ShieldTheme, (stage: ShowStage, shell: Place, radius: number, alpha: number) => void> = {
  frost({ solids, clock }, shell, _radius, alpha) {
    solids.put(CRYSTAL_BALL, part.within(shell).turnY(0.25 * clock), ICE, 0.15 * alpha);
    for (let k = 0; k < 6; k++) {
      part.within(shell).orbit(0.9 * clock + (FULL_TURN * k) / 6, 1.05, k % 2 ? 0.25 : -0.3);
      // A flare lifts alpha as far as 2.5; the cap lets icicles grow in with the shell but not
      // lengthen at a blow.
      solids.put(GEM, part.turnZ(0.25).scale(0.06, 0.22 * Math.min(1, alpha), 0.06), ICICLE);
    }
  },
  fire(stage, shell, radius, alpha) {
    stage.solids.put(BALL, shell, FIRE, 0.06 * alpha);
    for (let k = 0; k < 14; k++) {
      const rise = (0.37 * k + 0.7 * stage.clock) % 1;
      // Runs from -0.7 to 0.8, so the root below stays real and keeps each flame on the unit
      // sphere: at height 0.8 it circles at 0.6. The sine fades it out at both ends, which hides
      // the jump back to the bottom.
      const height = 1.5 * rise - 0.7;
      part.within(shell).orbit(2.4 * k + stage.clock, Math.sqrt(1 - height * height), height);
      stage.sprite(
        'flame',
        part.point(point),
        k % 2 ? 0xff5410 : 0xff9a24,
        0.55 * radius,
        alpha * Math.sin(Math.PI * rise),
      );
    }
  },
  temporal({ solids, air, clock }, shell, _radius, alpha) {
    solids.put(BALL, shell, TIME, 0.06 * alpha);
    // The two hoops spin opposite ways. A quarter turn about x lays one flat, and 0.6 more or less
    // tilts it.
    for (let k = -1; k <= 1; k += 2)
      solids.put(
        HOOP,
        part
          .within(shell)
          .turnY(k * clock)
          .turnX(1.571 + 0.6 * k)
          .scale(1.02, 1.02, 0.6),
        BRASS,
        0.8 * alpha,
      );
    for (let k = 0; k < 3; k++) {
      part
        .within(shell)
        .turnY(-0.6 * clock + (FULL_TURN * k) / 3)
        .move(0, 0, 1.03);
      // The long hand runs backward, half a turn per unit of clock, while the short one stays at a
      // quarter turn.
      air.brush('clock', 0x8ff7ff, 1.5, 0.9 * alpha, -0.5 * clock, 0.25).card(part.scale(0.28));
    }
  },
  holy({ solids, air, clock }, shell, _radius, alpha) {
    solids.put(BALL, shell, GOLD, 0.06 * alpha);
    for (let k = 0; k < 4; k++) {
      part
        .within(shell)
        .turnY(0.7 * clock + (FULL_TURN * k) / 4)
        .move(0, 0, 1.02);
      air.brush('diamond', 0xffd86a, 1.6, 0.85 * alpha).card(part.scale(0.36));
    }
  },
};

export function barriers(stage: ShowStage, auraIds: string[]): Show {
  const onsets = new Onsets();
  const worn = new WeakMap<Entity, { value: number; struckAt: number }>();
  // Compares the bearer's whole absorb total with that of the last call, so several shields on one
  // bearer share a flare. The first sight of a bearer only records the total. After a drop the
  // gain falls evenly: 1.5 at once, 0.75 after 0.15 seconds, 0 from 0.3 on.
  function flareOf(bearer: Entity): number {
    const value = sumAuras(bearer, 'absorb');
    const { time } = stage.fx;
    const wear = worn.get(bearer) ?? { value, struckAt: -Infinity };
    worn.set(bearer, wear);
    if (value < wear.value) wear.struckAt = time;
    wear.value = value;
    return FLARE.gain * Math.max(0, 1 - (time - wear.struckAt) / FLARE.seconds);
  }
  const draw = (bearer: Entity, aura: Aura): boolean => {
    const theme = absorbShieldTheme(aura);
    if (!theme || !stage.host.anchorOf(bearer.id, 0.5, point)) return false;
    const grown = ease(onsets.ageOf(bearer.id, aura, stage.fx.time) / GROW_SECONDS);
    // A bearer 2 high gets a full radius of 1.28; one of 1.5 would get 0.96 and is held at 1.05.
    const radius = Math.max(1.05, 0.64 * stage.host.heightOf(bearer.id)) * (0.7 + 0.3 * grown);
    const alpha = grown * Math.min(1, aura.remaining / FADE_SECONDS) * (1 + flareOf(bearer));
    // `at` resets the matrix, so nothing of the previous bearer's shell remains. It also copies
    // `point`, which the fire shell then overwrites.
    SHELLS[theme](stage, middle.at(point).scale(radius), radius, alpha);
    return true;
  };
  return { auras: Object.fromEntries(auraIds.map((id) => [id, draw])) };
}
