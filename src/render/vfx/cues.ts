// The rules give one cue for each use of an ability. This is what each kind of cue looks like.
import { Vector3 } from 'three';
import { abilityDefs } from '../../game/content/abilities/abilityDefs';
import { isBallStrike } from '../../game/content/abilities/sport';
import type { Id } from '../../game/content/shared/constants';
import { own } from '../../game/content/shared/records';
import type { WorldEventOf } from '../../game/sim/world/worldEvent';
import type { AbilityVfxDirector } from './abilityVfxDirector';
import { beamChannelTick } from './channelBeams';
import { showBreath, showSweep } from './coneAttacks';
import { coneOf } from './ground/groundAim';
import { lookOf } from './recipes';
import type { RecipeName } from './visuals/bursts';
import { drawnArea } from './visuals/derive';
import { schoolLook } from './visuals/palettes';
import type { SpellVisual } from './visuals/spellVisual';
import { lookupSpellVisualSpec, schoolVisual } from './visuals/visualDefs';

interface Cue extends WorldEventOf<'spellfx'> {
  targetId: Id;
  /** Of the ability it names. */
  spec: SpellVisual | undefined;
}
type Show = (director: AbilityVfxDirector, cue: Cue) => void;

/** Creatures' spells and aimed areas hurt as they are cast, so their bolts hurry to be there with the number. */
export const HURRIED_SPEED = 70; // yards a second
const point = new Vector3();

/** A runner has no hand free, and a rogue readies himself in silence. */
function isDoneWithoutHands({ id, archetype }: SpellVisual): boolean {
  const def = own(abilityDefs, id);
  if (archetype === 'dash') return true;
  if (def?.school !== 'physical' || def.requiresTarget) return false;
  return (
    (def.class === 'rogue' && archetype === 'buff') ||
    def.effects.some((effect) => effect.type === 'sportDash' || ('kind' in effect && effect.kind === 'buff_speed'))
  );
}

function gesture({ deps }: AbilityVfxDirector, { sourceId, spec }: Cue): void {
  // Slipping into the shadows or into another shape is gesture enough.
  if (!spec?.buff?.style && !(spec && isDoneWithoutHands(spec)))
    deps.triggerAttack(sourceId, spec?.id ?? null, spec?.spin);
}

const bolt: Show = (director, cue) => {
  const { sourceId, targetId, school, spec, level } = cue;
  const source = director.deps.entity(sourceId);
  if (spec) {
    // A bounce leaves its last victim, who throws nothing.
    if (!level) gesture(director, cue);
    director.play(spec, sourceId, targetId, true);
  } else if (cue.attackAnimation === 'ranged-shot' || cue.wand) {
    director.deps.triggerAttack(sourceId, cue.wand ? 'wand' : 'auto_shot');
    director.play(
      (!cue.wand && lookupSpellVisualSpec('Auto Shot')) || schoolVisual(school, 'bolt'),
      sourceId,
      targetId,
      true,
    );
  } else {
    const name = source?.template?.petSpell?.name;
    if (name) gesture(director, cue);
    const visual = (name && lookupSpellVisualSpec(name)) || schoolVisual(school, 'bolt');
    director.play(visual, sourceId, targetId, true, HURRIED_SPEED);
  }
};

const instant: Show = (director, cue) => {
  const { fx } = director;
  const { sourceId, targetId, school, spec, level = 1, radius = 0 } = cue;
  const cone = coneOf(spec?.id ?? null);
  if (cone && spec && fx.host.anchorOf(sourceId, 0, point))
    fx.cones.spawn(point, fx.host.facingOf(sourceId), cone, level, spec);
  if (spec && !abilityDefs[spec.id]?.channel) gesture(director, cue);
  const visual = spec ?? schoolVisual(school, cue.fx === 'shout' ? 'shout' : 'nova');
  // A talent may have widened it.
  director.play(radius > 0 ? { ...visual, ...drawnArea(radius) } : visual, sourceId, targetId);
};

/** The cue names the block of the creature's template, which knows the blow's name and reach. */
const AREA_BLOCKS = ['aoePulse', 'stomp', 'bigCast', 'terrify', 'aoeSlow', 'deathThroes'] as const;

/** In the colour of its school; those whom it blesses show its own record with their aura. */
const BLESSING: Partial<SpellVisual> = {
  figure: ['radiate', 'chevron'],
  motifs: ['halos'],
  impact: { flipbook: false },
};

/** What tears the body apart that it names. */
const DETONATIONS: ReadonlySet<string> = new Set(['deathThroes', 'ossuary_mark_detonate']);

const nova: Show = (director, cue) => {
  const { sourceId, school, ability } = cue;
  if (ability && DETONATIONS.has(ability) && director.castTier(sourceId, ability) < 2)
    director.fx.recipes.play('detonate', cue.targetId, cue.spec ?? schoolLook(school));
  const source = director.deps.entity(sourceId);
  const template = source?.template;
  if (source && ability === 'arcCleave' && template?.arcCleave)
    return showSweep(director.fx, source, template.arcCleave);
  if (source && ability === 'breathCone' && template?.breathCone) {
    gesture(director, cue);
    return showBreath(director.fx, source, template.breathCone);
  }
  if (ability === 'blessing')
    return instant(director, { ...cue, spec: { ...schoolVisual(school, 'nova'), ...BLESSING } });
  const block = AREA_BLOCKS.find((key) => key === ability);
  const mechanic = block && template?.[block];
  // A nova that goes off on somebody else is no deed of the caster's body.
  if (!mechanic && cue.spec && cue.targetId !== sourceId) return director.play(cue.spec, sourceId, cue.targetId);
  if (!mechanic) return instant(director, cue);
  gesture(director, cue);
  const spec = lookupSpellVisualSpec(mechanic.name) ?? schoolVisual(school, 'nova');
  director.play({ ...spec, radius: mechanic.radius }, sourceId, sourceId);
};

/** One tick of a channel, or one leap of a healing chain. */
const beam: Show = (director, cue) => {
  const { fx } = director;
  const { sourceId, targetId, school, spec = schoolVisual(school, 'bolt') } = cue;
  const channel = abilityDefs[spec.id]?.channel;
  if (!channel && spec.figure?.[0] === 'links') director.play(spec, sourceId, targetId);
  else if (!channel) {
    fx.recipes.beam(sourceId, targetId, spec, 1.2);
    fx.ribbons.spawnBolt(sourceId, targetId, spec.color, 0.4, 0.08, 0.15);
  } else if (spec.bolt) director.play(spec, sourceId, targetId, true);
  else if (director.castTier(sourceId, spec.id) === 2) fx.recipes.beam(sourceId, targetId, spec);
  else {
    const tick = director.beamChannels.count(sourceId, spec.id, channel, fx.time);
    beamChannelTick(fx, sourceId, targetId, spec, tick);
    if (tick === channel.ticks) director.play(spec, sourceId, targetId);
  }
};

/** The plain form of a great show, for the moments before that is fetched. */
const standIn =
  (id: string): Show =>
  (director, { sourceId, targetId, school }) =>
    director.play(lookupSpellVisualSpec(id) ?? schoolVisual(school, 'cc'), sourceId, targetId);

const recipe =
  (name: RecipeName): Show =>
  (director, { sourceId, targetId, school }) => {
    if (director.castTier(sourceId, name) < 2) director.fx.recipes.play(name, targetId, schoolLook(school));
  };

const SUNLIGHT = 0xffd85c;
const ASCENSION: Record<NonNullable<Cue['impact']>, [RecipeName, colour: number][]> = {
  offensive: [['holyStrike', SUNLIGHT]],
  area: [
    ['nova', SUNLIGHT],
    ['holyStrike', SUNLIGHT],
  ],
  healing: [
    ['healGlow', SUNLIGHT],
    ['buffSwirl', 0xfff0c7],
  ],
  defensive: [
    ['wardBloom', SUNLIGHT],
    ['buffSwirl', 0x9fd7ff],
  ],
};

const CUES: Record<string, Show> = {
  projectile: bolt,
  heavyBolt: bolt,
  paladinSunwardDisc: bolt,
  lightning(director, cue) {
    const { sourceId, targetId, school, spec = schoolVisual(school, 'bolt'), level } = cue;
    if (!level) return bolt(director, cue);
    // From one victim to the next it is there at once.
    director.fx.ribbons.spawnBolt(sourceId, targetId, spec.color, 0.35, 0.13);
    director.play(spec, sourceId, targetId);
  },
  selfCast: instant,
  flourish: instant,
  shout: instant,
  nova,
  beam,
  windup({ fx }, { sourceId, school }) {
    fx.glowPulse(sourceId, schoolLook(school).color, 2, true);
    fx.recipes.play('buffSwirl', sourceId, schoolLook(school));
  },
  /** The jet itself is drawn from the cast; this is its first splash. */
  bubbleBeam(director, { sourceId, targetId, spec, duration = 0 }) {
    if (spec && duration > 0) director.play(spec, sourceId, targetId);
  },
  evilEyeGaze: standIn('evil_eye'),
  sentenceBurst: standIn('sentence'),
  paladinSunwardDiscImpact: standIn('sunward_disc'),
  temporalClock: standIn('temporal_rewind'),
  /** What a creature's blow or blessing does at once, on whom it does it to. */
  mechanic(director, { targetId, spec, school }) {
    director.play(spec ?? schoolVisual(school, 'cc'), targetId, targetId);
  },
  /** Only a wound's tick names no ability; the other is the jerk of a chain. */
  tick(director, cue) {
    if (!cue.spec) plain(director, cue);
    else if (director.peekTier(cue.sourceId) < 2) director.fx.recipes.play('echoBurst', cue.targetId, cue.spec);
  },
  procSurge: recipe('procSurge'),
  wardBloom: recipe('wardBloom'),
  echoBurst: recipe('echoBurst'),
  temporalGlyph: recipe('buffSwirl'),
  temporalRewindNova: recipe('nova'),
  paladinAscensionImpact({ fx }, { targetId, impact = 'offensive' }) {
    for (const [name, colour] of ASCENSION[impact]) fx.recipes.play(name, targetId, lookOf(colour));
  },
};

/** The ticks of a poison, and whatever a newer server may send. */
const plain: Show = ({ fx, budget }, { targetId, school }) => {
  if (budget.admitAccent(fx.time) && fx.host.anchorOf(targetId, 0.55, point)) fx.recipes.burst(point, school, 8, 0.6);
};

export function showCue(director: AbilityVfxDirector, event: WorldEventOf<'spellfx'>): void {
  const { sourceId, ability } = event;
  // What is struck there is the ball, which draws its own trail.
  if (ability && isBallStrike(ability)) {
    director.deps.triggerAttack(sourceId, ability);
    return;
  }
  const targetId = event.targetId === 'area' ? sourceId : event.targetId;
  const spec = ability ? lookupSpellVisualSpec(ability) : undefined;
  (own(CUES, event.fx) ?? plain)(director, { ...event, targetId, spec });
}
