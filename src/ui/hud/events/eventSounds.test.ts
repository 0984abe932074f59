import { expect, test } from 'vitest';
import type { PlayOptions } from '../../../game/audio/audioEngine';
import '../../../game/content/kal7/skills/pageAbilities';
import { addMob, testWorld } from '../../../game/sim/world/testWorld';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';
import { EventSounds } from './eventSounds';

function listen() {
  const world = testWorld();
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 3 });
  const heard: string[] = [];
  const gains: (number | undefined)[] = [];
  const engine = {
    playAt(key: string, _x: number, _y: number, _z: number, options?: PlayOptions) {
      gains.push(options?.gain);
      return heard.push(key) > 0;
    },
    loop: (_: string, key: string) => heard.push(`loop ${key}`),
    unloop: (_: string, fade?: number) => heard.push(`unloop ${fade}`),
    preload() {},
    hasVariants: (key: string) => key === 'mob_frostmane_yeti_hurt',
    isBuffered: () => false,
  };
  const sounds = new EventSounds(
    () => world,
    engine,
    () => true,
    () => 0.5,
  );
  const strike = (more: Partial<WorldEventOf<'damage'>>) => {
    heard.length = 0;
    const blow = { sourceId: world.playerId, targetId: wolf.id, amount: 20, crit: false, ability: null };
    sounds.playEventSfx({ type: 'damage', school: 'physical', kind: 'hit', ...blow, ...more });
    return heard;
  };
  return { world, wolf, heard, gains, sounds, strike };
}

test('an avoided blow is swing and dodge; one that lands wakes the wolf, once', () => {
  const { strike } = listen();
  expect(strike({ kind: 'dodge', amount: 0 })).toEqual(['melee_swing_blade', 'combat_dodge']);
  expect(strike({ absorbed: 3 })).toEqual([
    'melee_swing_blade',
    'combat_block',
    'mob_beast_wolf_aggro',
    'impact_flesh',
    'mob_beast_wolf_hurt',
  ]);
  expect(strike({ school: 'fire', amount: 1, crit: true })).toEqual(['impact_fire', 'combat_crit']);
  // A wound bleeds on without another swing.
  expect(strike({ overTime: true })).not.toContain('melee_swing_blade');
});

test("KAL7's sword is heard as a skill begins, and as it lands only what it strikes", () => {
  const { heard, sounds, strike, wolf, world } = listen();
  const both = { sourceId: world.playerId, targetId: wolf.id };
  sounds.playEventSfx({ type: 'spellfx', ...both, school: 'physical', fx: 'selfCast', skill: 'kal7_skill_1102' });
  expect(heard).toEqual(['melee_swing_heavy']);
  const landed = strike({ ability: 'Corte do Vazio', attackAnimationStarted: true });
  expect(landed).toEqual(['mob_beast_wolf_aggro', 'ambush', 'mob_beast_wolf_hurt']);
});

test('what he does himself is heard above what is done to him', () => {
  const { gains, strike, wolf, world } = listen();
  const impactOf = (more: Parameters<typeof strike>[0]) => {
    gains.length = 0;
    return gains[strike(more).findIndex((key) => key.startsWith('impact'))] ?? 0;
  };
  const bite = impactOf({ sourceId: wolf.id, targetId: world.playerId });
  const plain = impactOf({});
  expect(bite).toBeLessThan(plain);
  expect(plain).toBeLessThan(impactOf({ ability: 'Heroic Strike' }));
});

test('a blessing that an area renews is heard once', () => {
  const { world, heard, sounds } = listen();
  const { player } = world;
  const blessing = { id: 'red_banner', name: 'Red Banner', kind: 'buff_ap', value: 1 } as const;
  player.auras.push({ ...blessing, school: 'physical', remaining: 2, duration: 2, sourceId: player.id });
  const event = { type: 'aura', targetId: player.id, name: blessing.name, gained: true } as const;
  for (const refresh of [undefined, true]) sounds.playEventSfx({ ...event, refresh });
  expect(heard).toEqual(['buff_apply']);
});

test('no cast loop outlives its cast', () => {
  const { wolf, heard, sounds } = listen();
  wolf.castingAbility = 'fireball';
  sounds.playEventSfx({ type: 'castStart', entityId: wolf.id, ability: 'fireball', time: 2 });
  sounds.reconcileSfx();
  expect(heard).toEqual(['loop cast_fire']);
  wolf.castingAbility = null;
  sounds.reconcileSfx();
  sounds.reconcileSfx();
  expect(heard).toEqual(['loop cast_fire', 'unloop 0.2']);
});

test('an idle wolf barks now and then, one far away or in a fight never', () => {
  const { world, heard, sounds } = listen();
  addMob(world, 'forest_wolf', { x: 0, z: 41 });
  addMob(world, 'forest_wolf', { x: 0, z: 5 }).aggroTargetId = world.playerId;
  for (let second = 0; second < 60; second++) sounds.sweepMobIdleBarks(second * 1000);
  expect(heard).toEqual(Array(4).fill('mob_beast_wolf_idle'));
});

test('a camp speaks no more often than one wolf, and everybody in it has his turn', () => {
  const { world, heard, sounds } = listen();
  for (let x = 0; x < 6; x++) addMob(world, x % 2 ? 'forest_wolf' : 'wild_boar', { x, z: 9 });
  for (let second = 0; second < 100; second++) sounds.sweepMobIdleBarks(second * 1000);
  expect([heard.length >= 5, heard.length <= 13]).toEqual([true, true]);
  expect(heard.filter((key, index) => key === heard[index - 1])).toEqual([]);
});

test('creatures speak by their family, if they have no clip of their own, and a cart that one escorts is silent', () => {
  const { wolf, strike } = listen();
  const voice = (templateId: string, mobFamily: string) => {
    Object.assign(wolf, { templateId, mobFamily });
    return strike({})
      .filter((key) => key.startsWith('mob_'))
      .at(-1);
  };
  expect(voice('kal7_m01-vila-do-vau_thorn_imp', 'demon')).toBe('mob_demon_hurt');
  expect(voice('kal7_quest_m01-q01_1_0_lobo_assustado', 'beast')).toBe('mob_beast_wolf_hurt');
  expect(voice('water_elemental', 'elemental')).toBe('mob_elemental_hurt');
  expect(voice('frostmane_yeti', 'beast')).toBe('mob_frostmane_yeti_hurt');
  wolf.escortId = 'own:1';
  expect(voice('kal7_escort_m02-q02_2_1_5', 'humanoid')).toBeUndefined();
});
