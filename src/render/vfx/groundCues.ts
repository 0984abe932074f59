// What the rules show at a place and not on a unit: areas that warn, stay, roll and pulse, and where a spell comes down.
import { Vector3 } from 'three';
import { abilityDefs } from '../../game/content/abilities/abilityDefs';
import { findEffect } from '../../game/content/abilities/effect';
import type { Id } from '../../game/content/shared/constants';
import type { Pos } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import { own } from '../../game/content/shared/records';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import type { AbilityVfxDirector } from './abilityVfxDirector';
import { HURRIED_SPEED } from './cues';
import { PALETTES } from './visuals/palettes';
import type { SpellVisual } from './visuals/spellVisual';
import { lookupSpellVisualSpec, schoolVisual } from './visuals/visualDefs';

interface GroundCue extends WorldEventOf<'spellfxAt'> {
  /** -1 for nobody's. */
  sourceId: Id;
  radius: number;
  duration: number;
  at: Pos;
  spec: SpellVisual;
  /** Whether that is the look of the ability it names, and not merely of its school. */
  isOwn: boolean;
}
type Show = (director: AbilityVfxDirector, cue: GroundCue) => void;

/** An area is given up when its pulse is this many seconds late. */
const PULSE_SLACK = 0.35;
const TRAP = { radius: 1, pulseEvery: 2 };
const DEPARTURE_RADIUS = 1.2; // yards
const point = new Vector3();

/** Seconds between the pulses of an ability's area, if it has one that stays. */
function pulseInterval(abilityId: string): number | undefined {
  const def = abilityDefs[abilityId];
  if (def?.channel) return def.channel.duration / def.channel.ticks;
  return def && findEffect(def.effects, 'groundAoE')?.interval;
}

/** The small sign of life of an area that strikes again. */
const rehit: Show = (director, { spec, sourceId, at, radius }) => {
  const { fx } = director;
  const tier = director.peekTier(sourceId);
  fx.countPrimitive(spec.id, 1, 1);
  if (tier === 2 || !director.budget.admitAccent(fx.time)) return;
  fx.host.abilityAudio?.('pulse', spec.id, at);
  fx.rings.spawn(at, clamp(0.85 * radius, 1.6, 6), 0.5, spec.color, 1.1);
  fx.burstAt(at, spec, tier === 0 ? 8 : 5, 0.8, 'motes');
  if (tier === 0)
    fx.rings.spawn(point.copy(at).setY(at.y + 0.5), Math.min(2.4, 0.42 * radius), 0.4, spec.accent, 1.2, true);
};

const tick: Show = (director, cue) => {
  const { spec, sourceId, at, radius } = cue;
  if (radius > 0) director.fx.zones.keep(spec, sourceId, at, radius, (pulseInterval(spec.id) ?? 1) + PULSE_SLACK);
  rehit(director, cue);
};

const orb: Show = ({ fx }, cue) => {
  const { spec, sourceId, at, radius, duration, phase, dirX = 0, dirZ = 0, speed = 0 } = cue;
  if (phase !== 'release') fx.zones.setRolling(sourceId, at, phase === 'resume');
  else fx.zones.launch(spec, sourceId, at, radius, duration, { x: dirX * speed, z: dirZ * speed });
};

/** What is left where somebody has just been. */
const departure: Show = (director, { spec, sourceId, at }) => {
  const look: SpellVisual = {
    ...schoolVisual(PALETTES[spec.palette].school, 'cc'),
    color: spec.color,
    accent: spec.accent,
    windupStyle: 'weapon',
    motifs: ['smoke', 'wisps'],
    radius: DEPARTURE_RADIUS,
  };
  director.play(look, sourceId, at);
};

/** A player's spell comes down where he aimed it. */
const landing: Show = (director, cue) => {
  const { fx, landings } = director;
  const { spec, sourceId, at, radius } = cue;
  if (landings.has(sourceId, spec.id, fx.time)) {
    fx.rings.spawn(at, radius, 0.6, spec.color, 1.8);
    rehit(director, cue);
    return;
  }
  landings.note(sourceId, spec.id, fx.time);
  director.deps.triggerAttack(sourceId, spec.id);
  director.play(spec, sourceId, at, spec.bolt !== undefined, HURRIED_SPEED);
  const every = pulseInterval(spec.id);
  if (every) fx.zones.keep(spec, sourceId, at, radius, every + PULSE_SLACK);
};

const burst: Show = (director, cue) => {
  const { spec, isOwn, sourceId, at, radius } = cue;
  if (radius === 0) departure(director, cue);
  else if (isOwn && radius <= TRAP.radius) director.fx.zones.keep(spec, -1, at, radius, TRAP.pulseEvery + PULSE_SLACK);
  else if (isOwn && sourceId >= 0) landing(director, cue);
  else director.play({ ...spec, radius, spirit: undefined }, sourceId, at);
};

/** Any other cue is a burst. */
const GROUND_CUES: Record<string, Show> = {
  end: ({ fx }, { spec, sourceId, at }) => fx.zones.end(spec, sourceId, at),
  runeCircle: ({ fx }, { sourceId, at, radius, duration }) => fx.zones.warn(sourceId, at, radius, duration),
  meteorFall: ({ fx }, { spec, sourceId, at, radius, duration }) => fx.zones.keep(spec, sourceId, at, radius, duration),
  orb,
  tick,
};

export function showGroundCue(director: AbilityVfxDirector, event: WorldEventOf<'spellfxAt'>): void {
  const { x, z, school, ability, sourceId = -1, radius = 0, duration = 1 } = event;
  const look = ability ? lookupSpellVisualSpec(ability) : undefined;
  const at = { x, y: director.fx.host.groundAt(x, z) + 0.4, z };
  const spec = look ?? schoolVisual(school, 'burst');
  const show = own(GROUND_CUES, event.fx) ?? burst;
  show(director, { ...event, sourceId, radius, duration, at, spec, isOwn: look !== undefined });
}
