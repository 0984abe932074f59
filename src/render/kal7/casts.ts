// How blows and skills are begun. The rules settle each impact at a time of its own, and the body and its spell are there
// at the first of them.
import { kal7UltimateAbilityId } from '../../game/content/kal7/skills/skillAbilities';
import { BLOW_SHARE } from '../../game/content/models/blows';
import type { Id } from '../../game/content/shared/constants';
import { distXZ } from '../../game/content/shared/geometry';
import { clamp } from '../../game/content/shared/numbers';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import type { AbilityVfxDirector } from '../vfx/abilityVfxDirector';
import { lookOf } from '../vfx/recipes';
import type { SpellVisual } from '../vfx/visuals/spellVisual';
import { lookupSpellVisualSpec } from '../vfx/visuals/visualDefs';

/** The rules let a body stand for a moment after its last impact. */
const FOLLOW_THROUGH = 0.2; // seconds
/** A blow drawn out further would look tired. */
const SLOWEST_BLOW = 0.6;
/** The arm is there a tick before its impact, or it couldn't stop in what it strikes. */
const HEADSTART = 0.06;
/** A bolt leaves the hand this long after the gesture has begun. */
const THROWN_AFTER = 0.15;
const SPEED = { least: 9, most: 80 }; // yards a second

function gesture(
  { deps }: AbilityVfxDirector,
  sourceId: Id,
  spellId: string | null,
  delay: number,
  spin = false,
): void {
  deps.triggerAttack(sourceId, spellId, spin, (Math.min(SLOWEST_BLOW, delay) - HEADSTART) / BLOW_SHARE);
}

/** Lands on its target `delay` seconds from now. */
function play(director: AbilityVfxDirector, look: SpellVisual, sourceId: Id, targetId: Id, delay: number): void {
  // A nova spreads from its caster; these go off where they are aimed.
  const spec: SpellVisual = look.archetype === 'nova' && sourceId !== targetId ? { ...look, archetype: 'burst' } : look;
  const { fx, deps } = director;
  const [source, target] = [deps.entity(sourceId), deps.entity(targetId)];
  if (spec.bolt && source && target && source !== target) {
    const speed = clamp(distXZ(source.pos, target.pos) / Math.max(0.1, delay - THROWN_AFTER), SPEED.least, SPEED.most);
    director.play({ ...spec, bolt: { ...spec.bolt, speed } }, sourceId, targetId, true);
    return;
  }
  const tier = director.castTier(sourceId, spec.id);
  if (tier === 2) {
    director.play(spec, sourceId, targetId);
    return;
  }
  const precious = sourceId === deps.localPlayerId || targetId === deps.localPlayerId;
  fx.sequencer.start({ spec, casterId: sourceId, target: targetId, tier, blowIn: delay, precious });
}

/** A spirit's help names no spell, only what kind of help it was. */
const SPIRIT = 'kal7/spirit/';
const spiritLights: Readonly<Record<string, number>> = {
  execute: 0xff4030,
  'life-siphon': 0x7df060,
  'mana-surge': 0x5ca8ff,
  'armor-rend': 0xc8a0ff,
};

/** Answers false for what any world casts, such as a creature's spell. */
export function beginKal7Cast(director: AbilityVfxDirector, event: WorldEventOf<'spellfx'>): boolean {
  const { sourceId, targetId, skill, ability, impactDelayMs = 0 } = event;
  const { school } = event;
  if (school.startsWith(SPIRIT)) {
    const light = lookOf(spiritLights[school.slice(SPIRIT.length)] ?? 0xffd85c);
    if (director.budget.admitAccent(director.fx.time)) director.fx.recipes.play('procSurge', sourceId, light);
    return true;
  }
  // An ultimate begins with its blow.
  if (ability?.startsWith('kal7_ultimate_')) return true;
  const spec = skill ? lookupSpellVisualSpec(skill) : undefined;
  if (!spec || typeof targetId !== 'number') return false;
  const delay = impactDelayMs / 1000;
  gesture(director, sourceId, spec.id, delay, spec.spin);
  play(director, spec, sourceId, targetId, delay);
  return true;
}

export function beginKal7Attack(director: AbilityVfxDirector, event: WorldEventOf<'kal7AttackStart'>): void {
  const { sourceId, targetId, action, durationMs } = event;
  const classId = director.deps.entity(sourceId)?.kal7VisualClassId ?? '1';
  const whole = durationMs / 1000 - FOLLOW_THROUGH;
  if (action === 'basic') {
    const bolt = lookupSpellVisualSpec(`kal7_basic_${classId}`);
    gesture(director, sourceId, bolt?.id ?? null, whole);
    if (bolt) play(director, bolt, sourceId, targetId, whole);
    return;
  }
  const spec = lookupSpellVisualSpec(kal7UltimateAbilityId(Number(classId)));
  if (!spec) return;
  gesture(director, sourceId, spec.id, whole / 2, spec.spin);
  // Its show lasts from the first impact to the last.
  play(director, spec, sourceId, targetId, whole / 3);
}
