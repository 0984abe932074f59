// A figure is a handful of one sign that moves in formation about a body: swords that fan out, shields that stand round it.
// The form says what kind of deed it is and the sign whose, so it is known without its colour.
import { Vector3 } from 'three';
import { clamp01, FULL_TURN, lerp } from '../../game/content/shared/numbers';
import type { AbilityFxLayer } from './abilityFxLayer';
import { BEHIND_BODY } from './draw/inSight';
import type { Sequence } from './spellSequencer';

/** Where one sign is, as the eye sees it: yards from the subject's feet. */
class Spot {
  across = 0;
  up = 0;
  back = 0;
  /** Share of the way to the caster. */
  toCaster = 0;
  /** Clockwise from upright. */
  angle = 0;
  scale = 1;
  alpha = 1;

  circle(turn: number, radius: number, up: number): void {
    this.across = radius * Math.sin(FULL_TURN * turn);
    this.back = radius * Math.cos(FULL_TURN * turn);
    this.up = up;
  }

  /** On the face of a clock that stands behind the body. */
  dial(angle: number, radius: number, hub: number): void {
    this.across = radius * Math.sin(angle);
    this.up = hub + radius * Math.cos(angle);
    this.back = 0.6;
    this.angle = angle;
  }
}

interface Form {
  count: number;
  /** Yards. */
  size: number;
  /** `place` runs from 0 to 1 through the signs, `t` over the figure's life; `reach` is the yards of an area. */
  put(spot: Spot, place: number, t: number, height: number, reach: number): void;
}

const swift = (t: number): number => 1 - (1 - clamp01(t)) ** 4;
const fraction = (value: number): number => value - Math.floor(value);
const arc = (t: number): number => Math.sin(Math.PI * clamp01(t));
const sideOf = (place: number): number => (place < 0.5 ? -1 : 1);
const form = (count: number, size: number, put: Form['put']): Form => ({ count, size, put });

/** A row of signs on their way from one unit to the other. */
const passing = (toCaster: boolean): Form =>
  form(6, 0.4, (spot, place, t, height) => {
    const way = clamp01(0.25 + 1.5 * t - 0.9 * place);
    spot.toCaster = toCaster ? way : 1 - way;
    spot.up = 0.6 * height + arc(way) * (0.5 + 1.2 * fraction(2.3 * place));
    spot.alpha = 4 * arc(way);
  });

/** Two files of signs beside the body. */
const files = (rises: boolean): Form =>
  form(6, 0.45, (spot, place, t, height) => {
    const step = fraction(2 * place + 0.8 * t);
    spot.across = 0.95 * sideOf(place);
    spot.up = 0.2 + (height + 0.4) * (rises ? step : 1 - step);
    spot.angle = rises ? 0 : Math.PI;
    spot.alpha = 3 * arc(step);
  });

const FORMS = {
  // What guards stands round the body.
  wall: form(6, 0.6, (spot, place, t, height) => spot.circle(place + 0.12 * t, 1.25, 0.45 * height * swift(2 * t))),
  wheel: form(9, 0.4, (spot, place, t, height) =>
    spot.dial(FULL_TURN * (place - 0.3 * t), 1.45 * swift(2 * t), 0.65 * height),
  ),
  // What strengthens rises.
  fan: form(7, 0.65, (spot, place, t, height) => spot.dial(3.2 * (place - 0.5) * swift(2 * t), 1.5, 0.55 * height)),
  ladder: files(true),
  giant: form(1, 1.6, (spot, _place, t, height) => {
    spot.up = height + 0.3 * t;
    spot.back = 1.2;
    spot.scale = 0.5 + 0.5 * swift(3 * t);
    spot.alpha = 0.9;
  }),
  crown: form(6, 0.4, (spot, place, t, height) =>
    spot.circle(place + 0.4 * t, 0.75, height + 0.2 + 1.2 * (1 - swift(2 * t))),
  ),
  tracks: form(7, 0.45, (spot, place, t, height) => {
    const way = fraction(place + 1.3 * t);
    spot.across = 4 * (way - 0.5);
    spot.up = height * (0.15 + 0.6 * fraction(3 * place));
    spot.angle = Math.PI / 2;
    spot.alpha = 2 * arc(way);
  }),
  // What mends winds and opens.
  spiral: form(11, 0.4, (spot, place, t, height) =>
    spot.circle(1.6 * place + 0.7 * t, 0.95, (height + 0.7) * place * swift(1.5 * t) + 0.2),
  ),
  bloom: form(9, 0.5, (spot, place, t) => {
    spot.circle(place, 0.5 + 1.5 * swift(t), 0.35);
    spot.angle = 0.6 * spot.across;
  }),
  arch: form(5, 0.45, (spot, place, t, height) => {
    spot.dial(2.1 * (place - 0.5), 1.5, height - 0.6);
    spot.angle = 0;
    spot.scale = swift(8 * t - place);
  }),
  // What hurts comes at it.
  converge: form(5, 0.65, (spot, place, t, height) => {
    spot.dial(2.6 * (place - 0.5), lerp(2.8, 0.95, swift(2.5 * t - 0.2 * place)), 0.5 * height);
    spot.angle += Math.PI;
    spot.back = 0;
  }),
  jaws: form(2, 0.85, (spot, place, t, height) => {
    spot.across = sideOf(place) * lerp(2.3, 0.8, swift(3 * t));
    spot.up = 0.6 * height;
    spot.angle = (-sideOf(place) * Math.PI) / 2;
  }),
  stamp: form(1, 0.7, (spot, _place, t, height) => {
    // It bounces off, and leaves the body in sight.
    spot.up = lerp(0.7 * height, height + 0.7, swift(2 * t - 0.3));
    spot.scale = lerp(2.2, 1, swift(3 * t));
    spot.alpha = 0.85 * swift(4 * t);
  }),
  radiate: form(14, 0.55, (spot, place, t, height, reach) => {
    spot.circle(place + 0.04 * t, 0.8 + (reach - 0.8) * (1 - (1 - t) ** 2), 0.5 * height);
    spot.angle = FULL_TURN * place;
  }),
  rain: form(14, 0.5, (spot, place, t, _height, reach) => {
    const fall = fraction(5 * place + 1.4 * t);
    spot.circle(6.1 * place, 0.8 * reach * Math.sqrt(place), 0.3 + 4 * (1 - fall));
    spot.scale = Math.min(1, 0.3 + reach / 8);
    spot.alpha = 4 * arc(fall);
  }),
  // What hinders closes in and weighs down.
  cage: form(12, 0.4, (spot, place, t, height) =>
    spot.circle(
      2 * place + 0.15 * t * sideOf(place),
      lerp(2.2, 1, swift(2 * t)),
      height * (0.55 + 0.35 * sideOf(place)),
    ),
  ),
  sink: files(false),
  swarm: form(14, 0.35, (spot, place, t, height) =>
    spot.circle(
      7 * place + (1 + place) * t * sideOf(place),
      0.9 + 0.5 * Math.sin(40 * place + 9 * t),
      height * (0.75 + 0.5 * Math.sin(23 * place + 7 * t)),
    ),
  ),
  // And what passes between two.
  give: passing(false),
  take: passing(true),
  links: form(18, 0.4, (spot, place, t, height) => {
    spot.toCaster = lerp(1, place, swift(4 * t));
    spot.up = 0.55 * height - 0.6 * arc(place) * (1 - swift(1.5 * t));
  }),
} satisfies Record<string, Form>;

export type FigureForm = keyof typeof FORMS;

const SECONDS = { plain: 1.15, great: 1.8 };
const GREAT_SCALE = 1.3;
const PLAIN_REACH = 2.6; // yards
const FADE_SHARE = 0.25;
/** One has read the signs after so many seconds. From then on they are a shimmer, and the fight is in sight. */
const READ = { after: 0.25, fadesIn: 0.2, left: 0.4 };
/** So many yards behind a sign the ground rises into sight, for each yard that it is up. */
const ROOM_BEHIND = 1.2;
/** Yards. What is farther out covers nobody. */
const AT_BODY = 1.7;
/** Where a figure stands for those who want less motion. */
const RESTING = 0.4;
const [spot, unmoved] = [new Spot(), new Spot()];
const [feet, caster, right] = [new Vector3(), new Vector3(), new Vector3()];

export const figureSeconds = ({ spec }: Sequence): number => (spec.great ? SECONDS.great : SECONDS.plain);

/** Of a sign, so many seconds after it has appeared. */
export const readAlpha = (since: number): number => lerp(1, READ.left, clamp01((since - READ.after) / READ.fadesIn));

export function drawFigure(fx: AbilityFxLayer, show: Sequence): void {
  const { spec, subjectId, casterId, at, tier } = show;
  const { host, overlay } = fx;
  const since = show.age - show.impactAt;
  const t = since / figureSeconds(show);
  if (!spec.figure || t >= 1) return;
  const [name, sign] = spec.figure;
  const { count, size, put } = FORMS[name];
  if (subjectId < 0) feet.set(at.x, host.groundAt(at.x, at.z), at.z);
  else if (!host.anchorOf(subjectId, 0, feet)) return;
  if (!host.anchorOf(casterId, 0, caster)) caster.copy(feet);
  right.setFromMatrixColumn(host.camera.matrixWorld, 0).setY(0).normalize();
  const height = subjectId < 0 ? 2 : Math.max(1.4, host.heightOf(subjectId));
  const reach = spec.radius ?? PLAIN_REACH;
  // An area's signs keep to its true reach.
  const spread = name === 'radiate' || name === 'rain' ? 1 : Math.max(1, show.girth) * (spec.great ? 1.15 : 1);
  const fade = Math.min(1, (1 - t) / FADE_SHARE) * readAlpha(since);
  for (let k = 0; k < count; k += count > 6 ? tier + 1 : 1) {
    put(Object.assign(spot, unmoved), (k + 0.5) / count, fx.reducedMotion ? RESTING : t, height, reach);
    const x = lerp(feet.x, caster.x, spot.toCaster) + spread * (right.x * spot.across + right.z * spot.back);
    const z = lerp(feet.z, caster.z, spot.toCaster) + spread * (right.z * spot.across - right.x * spot.back);
    const y = spot.up + (name === 'radiate' ? host.groundAt(x, z, feet.y) : lerp(feet.y, caster.y, spot.toCaster));
    const yards = size * spot.scale * (spec.great ? GREAT_SCALE : 1);
    const alpha = fade * clamp01(spot.alpha) * (tier > 0 ? 0.7 : 1);
    const isAtBody = Math.hypot(spot.across, spot.back) < AT_BODY;
    const behind = BEHIND_BODY + Math.max(0, -spread * spot.back);
    overlay.setBack = isAtBody ? Math.min(behind, ROOM_BEHIND * spot.up) : 0;
    // A dark breath behind it lifts a pale sign off a sunlit meadow.
    if (tier === 0) overlay.push(x, y, z, spec.color, 1.5 * yards, 'glowSoft', 0.8 * alpha, 0.25);
    overlay.push(x, y, z, k % 2 && !spec.great ? spec.color : spec.accent, yards, sign, alpha, 1.6, spot.angle);
  }
  overlay.setBack = 0;
}
