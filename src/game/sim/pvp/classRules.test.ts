// What classes do to creatures, done to players: in an arena, by the same commands.
import { expect, it, vi } from 'vitest';
import type { AuraKind } from '../../content/abilities/auraKind';
import { arenaOrigin } from '../../content/contests/arenas';
import { warfareGear } from '../../content/items/tables/warfareItems';
import type { PlayerClass } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { recalcPlayer } from '../combat/stats';
import { tamePet } from '../pets/taming';
import { setPlayerLevel } from '../world/population/players';
import { addMob, run, teleport, testWorld } from '../world/testWorld';
import { startArenaMatch } from './arena/matches';

/** Two who face each other across some yards of open sand. */
function bout(cls: PlayerClass, other: PlayerClass = 'mage', apart = 12, talent?: string) {
  const world = testWorld({ playerClass: cls, level: 20 });
  const { ctx } = world;
  const pids = [world.playerId, world.addPlayer(other, 'Osk')];
  setPlayerLevel(ctx, pids[1], 20);
  const [me, foe] = pids.map((pid) => world.seat(pid));
  if (cls === 'hunter') tamePet(ctx, me.player, addMob(world, 'forest_wolf', me.player.pos));
  if (talent) me.applyTalents({ spec: 'frost', rows: { 14: talent } });
  const match = startArenaMatch(ctx, '1v1', [pids[0]], [pids[1]]);
  if (!match) throw new Error('There is no arena');
  run(world, 10.1);
  const origin = arenaOrigin(match.slot);
  const face = (a = { x: 0, z: 2 }, b = { x: 0, z: 2 + apart }) => {
    teleport(world, me.player, { x: origin.x + a.x, z: origin.z + a.z });
    teleport(world, foe.player, { x: origin.x + b.x, z: origin.z + b.z });
    me.player.facing = Math.atan2(b.x - a.x, b.z - a.z);
    foe.player.facing = me.player.facing + Math.PI;
  };
  face();
  me.targetEntity(pids[1]);
  foe.targetEntity(pids[0]);
  return { world, ctx, me, foe, face };
}

const held = ({ player }: { player: { auras: readonly { kind: AuraKind }[] } }, kind: AuraKind) =>
  player.auras.some((aura) => aura.kind === kind);

it.each<[PlayerClass, string, AuraKind, number]>([
  ['mage', 'polymorph', 'polymorph', 12],
  ['warlock', 'fear', 'fear', 12],
  ['warrior', 'charge', 'stun', 12],
  ['rogue', 'gouge', 'incapacitate', 3],
])('a %s holds a player with %s', (cls, ability, kind, apart) => {
  const { world, me, foe, face } = bout(cls, 'warrior', apart);
  const place = { ...foe.player.pos };
  const tried = () => {
    me.player.resource = me.player.maxResource;
    me.player.cooldowns.clear();
    face();
    me.castAbility(ability);
    run(world, 2.5, () => held(foe, kind));
    return held(foe, kind);
  };
  // One may resist.
  expect([1, 2, 3, 4].some(tried)).toBe(true);
  run(world, 1);
  if (kind === 'fear') expect(distXZ(foe.player.pos, place)).toBeGreaterThan(2);
});

it('control of one kind on one player lasts less and less', () => {
  const { world, me, foe, face } = bout('mage', 'warrior');
  const lasted: number[] = [];
  for (let casts = 0; casts < 8 && lasted.length < 4; casts++) {
    me.player.resource = me.player.maxResource;
    face();
    me.castAbility('polymorph');
    run(world, 2, () => held(foe, 'polymorph'));
    lasted.push(...foe.player.auras.flatMap(({ kind, duration }) => (kind === 'polymorph' ? duration : [])));
    foe.player.auras = [];
  }
  expect(lasted).toEqual([10, 6, 3, 3]);
});

it("a kick ends a player's spell and locks its school, and a theft takes his blessing", () => {
  const kicker = bout('rogue', 'mage', 3);
  kicker.foe.castAbility('frostbolt');
  run(kicker.world, 0.2);
  kicker.me.castAbility('kick');
  run(kicker.world, 0.1);
  expect([kicker.foe.player.castingAbility, held(kicker.foe, 'lockout')]).toEqual([null, true]);

  const thief = bout('mage', 'mage', 12, 'mag_r14_spellsteal');
  const blessing = 'arcane_intellect';
  thief.foe.castAbilityOn(blessing, thief.foe.playerId);
  run(thief.world, 2);
  const bearers = () => [thief.me, thief.foe].map(({ player }) => player.auras.some(({ id }) => id === blessing));
  expect(bearers()).toEqual([false, true]);
  thief.me.castAbility('spellsteal');
  run(thief.world, 0.2);
  expect(bearers()).toEqual([true, false]);
});

it('a rogue sneaks up to a player, a trap catches one, and a pet turns on who attacks its master', () => {
  const sneak = bout('rogue', 'warrior', 3);
  sneak.me.castAbility('stealth');
  run(sneak.world, 1.2);
  sneak.foe.startAutoAttack();
  run(sneak.world, 0.1);
  expect([sneak.me.player.stealthed, sneak.foe.player.autoAttack]).toEqual([true, false]);
  sneak.me.targetEntity(sneak.foe.playerId);
  sneak.me.castAbility('sap');
  run(sneak.world, 0.2);
  expect(held(sneak.foe, 'incapacitate')).toBe(true);

  const hunt = bout('hunter', 'warrior', 8);
  const wolf = hunt.ctx.entities.get(hunt.me.player.petId ?? -1);
  hunt.me.castAbility('frostjaw_trap');
  run(hunt.world, 2);
  const { pos } = hunt.me.player;
  teleport(hunt.world, hunt.foe.player, { x: pos.x, z: pos.z + 1 });
  run(hunt.world, 0.3);
  expect(held(hunt.foe, 'root')).toBe(true);
  run(hunt.world, 4);
  hunt.foe.startAutoAttack();
  run(hunt.world, 3);
  expect(wolf?.aggroTargetId).toBe(hunt.foe.playerId);
});

it('a pillar stands between two players as it does between a player and a beast', () => {
  for (const [cls, ability] of [
    ['mage', 'frostbolt'],
    ['warrior', 'charge'],
    ['hunter', 'arcane_shot'],
  ] as const) {
    const { world, me, foe, face } = bout(cls);
    // The floor that stands under water has a pillar here.
    face({ x: -9, z: -4 }, { x: -9, z: 8 });
    me.castAbility(ability);
    me.startAutoAttack();
    me.setPetMode('passive');
    run(world, 4);
    expect([cls, foe.player.hp]).toEqual([cls, foe.player.maxHp]);
  }
});

it.each<[string, PlayerClass, string, string]>([
  ['furyforged', 'warrior', 'unbroken_oath', 'mortal_strike'],
  ['stormbound', 'shaman', 'emberward', 'lightning_bolt'],
  ['ashstalker', 'rogue', 'ashen_step', 'sinister_strike'],
  ['cinderweave', 'mage', 'emberward', 'frostbolt'],
  ['thornhide', 'druid', 'thornguard', 'wrath'],
])('the seven pieces of %s answer to a critical hit on a player', (set, cls, proc, ability) => {
  const { world, ctx, me, foe } = bout(cls, 'warrior', 4);
  const pieces = Object.values(warfareGear).filter((item) => item.set === `warfare_${set}`);
  Object.assign(
    ctx.players.get(me.playerId)?.equipment ?? {},
    Object.fromEntries(pieces.map(({ slot, id }) => [slot, id])),
  );
  recalcPlayer(ctx, me.player);
  const wears = () => me.player.auras.some(({ id }) => id === `set_warfare_${proc}`);
  vi.spyOn(ctx.rng, 'chance').mockReturnValue(true);
  vi.spyOn(ctx.rng, 'next').mockReturnValue(0.2);
  me.player.critChance = 1;
  foe.player.dodgeChance = foe.player.blockChance = 0;
  me.startAutoAttack();
  me.castAbility(ability);
  run(world, 5, wears);
  expect(wears()).toBe(true);
});
