import { expect, test } from 'vitest';
import { abilityList } from '../content/abilities/abilityDefs';
import { kal7SkillAbilityCatalog } from '../content/kal7/skills/skillAbilities';
import { kal7SkillAbilities } from '../content/kal7/skills/visuals';
import { clips } from './clips';
import { abilityFxSoundCue, controlCue, hitCue, tickCue, useCue } from './cues';
import { SoundEffects } from './soundEffects';

const between = { sourceId: 1, targetId: 2 };

test('every clip that an ability can ask for exists', () => {
  const keys = abilityList.flatMap(({ id: ability, school }) => [
    ...['projectile', 'selfCast', 'nova'].map((fx) => abilityFxSoundCue({ ...between, fx, school, ability })?.key),
    controlCue(ability),
    hitCue(ability),
    tickCue(ability),
  ]);
  expect(keys.filter((key) => key && !clips.has(key))).toEqual([]);
});

test('a blow that only hurts later is heard as it is struck', () => {
  const later = new Set(['dot', 'stun', 'finisherStun', 'incapacitate', 'interrupt', 'sunder']);
  const blows = abilityList.filter(
    ({ school, range, requiresTarget, effects }) =>
      school === 'physical' && range === 0 && requiresTarget && effects.every(({ type }) => later.has(type)),
  );
  expect(blows.length).toBeGreaterThan(8);
  expect(blows.filter(({ id }) => !useCue(id)).map(({ id }) => id)).toEqual([]);
});

test('every skill of KAL7 is heard as it begins, and asks for clips that exist', () => {
  for (const [id, row] of Object.entries(kal7SkillAbilities)) {
    const skill = `kal7_skill_${id}`;
    const key = abilityFxSoundCue({ ...between, ...row, skill } as never)?.key ?? '';
    expect(clips.has(key), `${skill} begins with ${key}`).toBe(true);
  }
  const keys = kal7SkillAbilityCatalog.flatMap(({ id }) => [useCue(id), hitCue(id)]);
  expect(keys.filter((key) => key && !clips.has(key))).toEqual([]);
});

test('every cue of the interface has its clip', () => {
  const played: string[] = [];
  const playUi = (key: string) => void played.push(key);
  const effects = new SoundEffects({ init() {}, setVolume() {}, hasVariants: () => true, playUi });
  for (const cue of Object.values(effects)) if (typeof cue === 'function') cue();
  for (const weight of [-2, 1, 2, 7]) effects.fiestaWord(weight);
  for (const mine of [true, false]) effects.fiestaScorePing(mine);
  expect(played.length).toBeGreaterThan(40);
  expect(played.filter((key) => !clips.has(key))).toEqual([]);
});

test.each([
  [
    { fx: 'projectile', school: 'physical' },
    { key: 'melee_bow', anchorId: 1 },
  ],
  [
    { fx: 'projectile', school: 'shadow', wand: true },
    { key: 'wand_shadow', anchorId: 1 },
  ],
  [
    { fx: 'projectile', school: 'frost', wand: true },
    { key: 'proj_frost', anchorId: 1 },
  ],
  [
    { fx: 'nova', school: 'holy', targetId: 'area' },
    { key: 'spell_nova', anchorId: 1 },
  ],
  [
    { fx: 'selfCast', school: 'physical', ability: 'backstab' },
    { key: 'backstab', anchorId: 2 },
  ],
  [
    { fx: 'selfCast', school: 'frost', ability: 'glacial_front' },
    { key: 'frost_nova', anchorId: 2 },
  ],
  [
    { fx: 'selfCast', school: 'fire', ability: 'dragons_breath' },
    { key: 'flamestrike', anchorId: 2 },
  ],
  [
    { fx: 'paladinAscensionImpact', school: 'holy', impact: 'area' },
    { key: 'proj_holy', anchorId: 1 },
  ],
  [{ fx: 'constructor', school: 'fire' }, null],
] as const)('%o sounds as %o', (event, cue) => {
  expect(abilityFxSoundCue({ ...between, ...event })).toEqual(cue);
});
