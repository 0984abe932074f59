// Patterns of sprites around a body: the gathering of a spell, and what circles the bearer of an aura.
import { Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import { clamp, FULL_TURN } from '../../game/content/shared/numbers';
import type { AbilityFxLayer } from './abilityFxLayer';
import { TAPERS, vectors } from './draw/shapeBatch';
import { decalCells } from './draw/sharedVfxTextures';
import type { VfxSprite } from './draw/spriteAtlas';
import type { Hand } from './host';
import type { Look } from './vfxEmitter';
import type { Orbit, OrbitStyle, SpellVisual, WindupStyle } from './visuals/spellVisual';

const [at, right] = [new Vector3(), new Vector3()];
const strand = vectors(12);
const HANDS: readonly Hand[] = ['right', 'left'];
const fraction = (value: number): number => value - Math.floor(value);

/** One sprite on a circle about `at`. */
function circling(
  fx: AbilityFxLayer,
  angle: number,
  radius: number,
  lift: number,
  colour: number,
  size: number,
  sprite: VfxSprite,
  alpha: number,
  spin = 0,
): void {
  fx.overlay.push(
    at.x + radius * Math.cos(angle),
    at.y + lift,
    at.z + radius * Math.sin(angle),
    colour,
    size,
    sprite,
    alpha,
    1.8,
    spin,
  );
}

/** `progress` runs from 0 to 1 over the cast; `time` stands still for those who want less motion. */
type Windup = (fx: AbilityFxLayer, id: Id, spec: SpellVisual, progress: number, time: number) => void;

/** A ball of the school's stuff grows in each hand. */
const glowingHands: Windup = (fx, id, { color, accent, mote, power }, progress, time) => {
  const size = (0.35 + 0.45 * progress) * power * (1 + 0.07 * Math.sin(14 * time)) * (0.75 + 0.25 * fx.quality);
  for (const hand of HANDS) {
    if (!fx.host.handOf(id, hand, at)) return;
    circling(fx, 0, 0, 0, color, 2.2 * size, 'glowSoft', 0.8);
    circling(fx, 0, 0, 0, accent, 1.1 * size, 'flash', 1, 3 * time);
    for (let k = 0; k < (fx.quality < 0.5 ? 1 : 3); k++) {
      const rise = fraction(1.6 * time + k / 3);
      circling(
        fx,
        5 * time + 2.1 * k,
        0.16,
        0.1 + 0.55 * rise,
        k % 2 ? accent : color,
        size * (1 - 0.7 * rise),
        mote,
        Math.min(1, 3 * (1 - rise)),
      );
    }
  }
};

/** Streams that wind in toward the chest. */
function inward(reach: number, turnRate: number): Windup {
  return (fx, id, spec, progress, time) => {
    glowingHands(fx, id, spec, progress, time);
    fx.host.anchorOf(id, 0.58, at);
    for (let k = 0; k < 9; k++) {
      const far = 1 - fraction(0.9 * time + k / 9);
      const angle = turnRate * (time - far) + 2.4 * k + id;
      circling(
        fx,
        angle,
        0.25 + reach * far,
        0.7 * far * Math.sin(5 * k),
        k % 2 ? spec.accent : spec.color,
        0.32,
        spec.mote,
        Math.min(1, 4 * (1 - far)),
        angle,
      );
    }
  };
}

const WINDUPS: Record<Exclude<WindupStyle, 'none'>, Windup> = {
  orb: glowingHands,
  vortex: inward(1.5, 2.8),
  compression: inward(1.1, 0),
  runes(fx, id, spec, progress, time) {
    glowingHands(fx, id, spec, progress, time);
    fx.host.anchorOf(id, 0, at);
    fx.clothUnder(id, 1.4)?.draw(
      fx.ground.brush('decal', spec.color, 1.7, 1, Math.max(0, 1 - 5 * progress), decalCells.rune),
      0.8 * time,
    );
    for (let k = 0; k < 4; k++)
      circling(
        fx,
        1.4 * time + (FULL_TURN * k) / 4,
        1.25 - 0.35 * progress,
        0.3 + 0.5 * progress,
        spec.accent,
        0.32,
        'magicRune',
        0.55 + 0.45 * progress,
      );
  },
  ascend(fx, id, spec, progress, time) {
    glowingHands(fx, id, spec, progress, time);
    fx.host.anchorOf(id, 0.04, at);
    const span = fx.host.heightOf(id) + 0.8;
    for (let k = 0; k < 6; k++) {
      const rise = fraction(0.45 * time + k / 6);
      circling(
        fx,
        2 * time + 2.3 * k,
        0.6,
        span * rise,
        spec.color,
        0.3,
        spec.mote,
        Math.sin(Math.PI * rise) * (0.5 + 0.5 * progress),
      );
    }
    circling(fx, 0, 0, span - 0.4, spec.accent, 0.7 * progress, 'sparkle', progress);
  },
  stance(fx, id, { color }, progress, time) {
    if (!fx.host.anchorOf(id, 0.06, at)) return;
    for (let k = 0; k < 3; k++)
      circling(
        fx,
        1.1 * time + 2.1 * k + id,
        0.5 + 0.35 * Math.sin(2.4 * time + k),
        0.12,
        color,
        0.4,
        'glowSoft',
        0.4 + 0.3 * progress,
      );
  },
  weapon(fx, id, { color, accent }, progress, time) {
    if (!fx.host.handOf(id, 'right', at)) return;
    circling(fx, 0, 0, 0, color, 0.5 + 0.5 * progress, 'glowSoft', 0.5);
    circling(fx, 0, 0, 0, accent, 0.4 + 0.7 * progress, 'sparkle', 0.55 + 0.45 * progress, time);
  },
};

/** A weighty spell is fed by two or three streams, which wind in from afar. */
const feedStreams: Windup = (fx, id, { streams, color, accent }, progress, time) => {
  if (!fx.host.handOf(id, 'right', at)) return;
  for (let stream = 0; stream < streams; stream++) {
    for (let k = 0; k < strand.length; k++) {
      const far = 1 - k / (strand.length - 1);
      const angle = 4 * time - 3.4 * far + (FULL_TURN * stream) / streams;
      const radius = far * (1.7 - 0.6 * progress);
      strand[k].set(radius * Math.cos(angle), far * far * (stream - 0.8), radius * Math.sin(angle)).add(at);
    }
    fx.strips.brush('ribbon', stream % 2 ? accent : color, 1.6, 0.4 + 0.6 * progress, 0.6, 0.3);
    fx.strips.strip(strand, strand.length, 0.16 + 0.14 * progress, TAPERS.blade);
  }
};

export function drawWindup(fx: AbilityFxLayer, id: Id, spec: SpellVisual, progress: number): void {
  const { windupStyle = 'orb', streams } = spec;
  const time = fx.reducedMotion ? 0 : fx.time;
  if (windupStyle === 'none' || !fx.host.anchorOf(id, 0, at)) return;
  WINDUPS[windupStyle](fx, id, spec, clamp(progress, 0, 1), time);
  if (streams > 1 && windupStyle !== 'weapon') feedStreams(fx, id, spec, clamp(progress, 0, 1), time);
}

/** A moment at which every pattern shows all its sprites. */
const STILL_TIME = 0.05; // seconds

interface Band extends Required<Omit<Orbit, 'orbit'>> {
  colour: number;
  alpha: number;
  phase: number;
  /** Stands still for those who want less motion. */
  time: number;
  /** Of the bearer, in yards. */
  height: number;
  weave: number;
}

const ring = (
  fx: AbilityFxLayer,
  { n, rate, radius, weave, incline, size, tex, colour, alpha, phase, time }: Band,
): void => {
  for (let k = 0; k < n; k++) {
    const angle = phase + rate * time + (FULL_TURN * k) / n;
    circling(
      fx,
      angle,
      radius,
      weave * Math.sin(2 * time + 2 * k) + incline * Math.sin(angle),
      colour,
      size,
      tex,
      alpha,
    );
  }
};

interface OrbitPattern extends Pick<Band, 'n' | 'rate' | 'radius' | 'weave' | 'size'> {
  /** Share of the bearer's height. */
  frac: number;
  /** The school's mote where absent. */
  tex?: VfxSprite;
  draw(fx: AbilityFxLayer, band: Band): void;
}

const ORBITS: Record<OrbitStyle, OrbitPattern> = {
  halo: { n: 3, rate: 0.8, radius: 0.42, weave: 0.08, frac: 1.08, size: 0.26, tex: 'star', draw: ring },
  sparks: { n: 3, rate: 2.6, radius: 0.72, weave: 0.16, frac: 0.62, size: 0.36, tex: 'sparkle', draw: ring },
  runes: { n: 4, rate: 1.1, radius: 0.8, weave: 0.08, frac: 0.12, size: 0.32, draw: ring },
  plates: { n: 4, rate: 0.9, radius: 0.9, weave: 0.1, frac: 0.45, size: 0.5, tex: 'shield', draw: ring },
  weaponGlow: {
    n: 1,
    rate: 1.7,
    radius: 0,
    weave: 0,
    frac: 0.46,
    size: 0.75,
    tex: 'sparkle',
    draw(fx, band) {
      const { rate, size, colour, alpha, time } = band;
      circling(fx, 0, 0, 0, colour, 1.6 * size * (1 + 0.15 * Math.sin(3.5 * rate * time)), 'glowSoft', 0.55 * alpha);
      ring(fx, band);
      // Sparks leap off the grip.
      for (let k = 0; k < 3; k++) {
        const leap = rate * time + k / 3;
        const rise = fraction(leap);
        const angle = 2.4 * (3 * Math.floor(leap) + k);
        circling(
          fx,
          angle,
          0.3 * rise,
          0.5 * rise - 0.1,
          colour,
          0.3 * (1 - 0.5 * rise),
          'glowCore',
          alpha * (1 - rise),
        );
      }
    },
  },
  wings: {
    n: 5,
    rate: 1.3,
    radius: 1,
    weave: 0.3,
    frac: 0.72,
    size: 0.95,
    tex: 'feather',
    draw(fx, { n, rate, radius, weave, size, tex, colour, alpha, time }) {
      right.setFromMatrixColumn(fx.host.camera.matrixWorld, 0);
      const flap = weave * Math.sin(rate * time);
      for (let k = 0; k < 2 * n; k++) {
        const side = k < n ? 1 : -1;
        const lean = 0.45 + (1.5 * (k % n)) / n - flap;
        const out = side * (0.2 + 0.8 * radius * Math.sin(lean));
        fx.overlay.push(
          at.x + right.x * out,
          at.y + 0.8 * radius * Math.cos(lean),
          at.z + right.z * out,
          colour,
          size,
          tex,
          0.8 * alpha,
          1.8,
          side * lean,
        );
      }
    },
  },
  heartbeat: {
    n: 1,
    rate: 1,
    radius: 1.1,
    weave: 0,
    frac: 0.58,
    size: 0.4,
    tex: 'glowSoft',
    draw(fx, { bpm, radius, size, tex, colour, alpha, phase, time }) {
      const beat = fraction((time * clamp(bpm, 30, 240)) / 60 + phase);
      fx.air.brush('ring', colour, 1.5, alpha * (1 - beat) ** 2, 1 - (1 - beat) ** 4, 0.25).billboard(at, radius);
      circling(fx, 0, 0, 0, colour, size * (1 + Math.exp(-5 * beat)), tex, 0.6 * alpha);
    },
  },
  speedlines: {
    n: 4,
    rate: 2.2,
    radius: 0.6,
    weave: 0,
    frac: 0.3,
    size: 0.9,
    tex: 'trace',
    draw(fx, { n, rate, radius, size, tex, colour, alpha, time }) {
      for (let k = 0; k < n; k++) {
        const pass = rate * time + k / n;
        const seed = 2.4 * (Math.floor(pass) + 7 * k);
        circling(
          fx,
          seed + 2 * fraction(pass),
          radius,
          0.3 + 0.5 * Math.sin(3 * seed),
          colour,
          size,
          tex,
          0.8 * alpha * Math.sin(Math.PI * fraction(pass)),
          Math.PI / 2,
        );
      }
    },
  },
  leaves: {
    n: 6,
    rate: 0.5,
    radius: 0.5,
    weave: 0,
    frac: 0.04,
    size: 0.32,
    draw(fx, { n, rate, radius, up, size, tex, colour, alpha, phase, height, time }) {
      for (let k = 0; k < n; k++) {
        const rise = fraction(time * rate * up + k / n);
        const out = radius * (0.6 + 0.7 * fraction(0.618 * k));
        circling(
          fx,
          phase + 2.4 * k + 0.3 * time,
          out,
          0.1 + height * rise,
          colour,
          size,
          tex,
          alpha * Math.min(1, 2 * Math.sin(Math.PI * rise)),
          0.3 * Math.sin(3 * time + k),
        );
      }
    },
  },
};

const band: Band = {
  n: 0,
  rate: 0,
  radius: 0,
  weave: 0,
  size: 0,
  tex: 'star',
  incline: 0,
  up: 1,
  bpm: 83,
  colour: 0,
  alpha: 1,
  phase: 0,
  time: 0,
  height: 2,
};

/** A `reduced` band has half its sprites. */
export function drawOrbit(
  fx: AbilityFxLayer,
  id: Id,
  style: OrbitStyle,
  options: Partial<Orbit>,
  look: Look,
  fade: number,
  reduced: boolean,
): void {
  const pattern = ORBITS[style];
  if (!(style === 'weaponGlow' ? fx.host.handOf(id, 'right', at) : fx.host.anchorOf(id, pattern.frac, at))) return;
  band.n = Math.ceil(Math.min(8, options.n ?? pattern.n) / (reduced ? 2 : 1));
  band.rate = pattern.rate * (options.rate ?? 1);
  band.radius = options.radius ?? pattern.radius;
  band.weave = pattern.weave;
  band.size = options.size ?? pattern.size;
  band.tex = options.tex ?? pattern.tex ?? look.mote;
  band.incline = options.incline ?? 0;
  band.up = options.up ?? 1;
  band.bpm = options.bpm ?? 83;
  band.colour = look.color;
  band.alpha = fade * (0.55 + 0.45 * fx.quality);
  band.phase = 2.4 * id;
  band.time = fx.reducedMotion ? STILL_TIME : fx.time;
  band.height = fx.host.heightOf(id);
  pattern.draw(fx, band);
}
