// @vitest-environment happy-dom
import { describe, expect, test, vi } from 'vitest';
import type { PlayerClass } from '../../game/content/shared/constants';
import { SettingsStore } from '../../game/settings/settings';
import { kal7Rules } from '../../game/sim/kal7/kal7Rules';
import { addMob, eventsOf, run, testWorld } from '../../game/sim/world/testWorld';
import type { GroundAimMark } from '../hud/services';
import { SlotUse, type SlotUseDeps } from './slotUse';

/** Slot n holds the nth of `abilities`; a wolf stands ahead as the target. */
function withSlots(playerClass: PlayerClass, spec: string | null, abilities: string[], wolfAt = 4) {
  const world = testWorld({ playerClass, level: 20 });
  if (spec) world.applyTalents({ spec, rows: {} });
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: wolfAt }, 20, { hpBase: 9000 });
  world.targetEntity(wolf.id);
  const seen = { reticle: null as GroundAimMark | null, hovered: null as number | null };
  const deps: SlotUseDeps = {
    world: () => world,
    settings: new SettingsStore(),
    actionAt: (slot) => (slot === 0 ? 'attack' : { type: 'ability', id: abilities[slot - 1] }),
    hoveredUnitId: () => seen.hovered,
    flashActionSlot() {},
    showReticle: (aim) => Object.assign(seen, { reticle: aim }),
  };
  const use = new SlotUse(deps);
  const play = (seconds: number) => {
    for (let ticks = seconds * 20; ticks > 0; ticks--) {
      for (const event of run(world, 0.05)) {
        if (event.type === 'castStart' && event.entityId === world.playerId) use.onOwnCastStart(event.ability);
        if (event.type === 'castStop' && event.entityId === world.playerId) use.onOwnCastStop(event.success);
      }
    }
  };
  return { world, use, deps, seen, play };
}

describe('using a slot', () => {
  test('waits for the answer where something is asked first, by slot and by a cell of another bar', () => {
    const { world, use, deps } = withSlots('hunter', null, ['dismiss_pet']);
    const cast = vi.spyOn(world, 'castAbility');
    deps.asksFirst = ({ id }) => id === 'dismiss_pet' || id === 'revive_pet';
    use.pressSlot(1);
    use.castAction({ type: 'ability', id: 'revive_pet' }, 1);
    expect(cast).not.toHaveBeenCalled();
    use.castAction({ type: 'ability', id: 'tame_beast' }, 1);
    expect(cast).toHaveBeenCalledOnce();
  });

  test('two quick presses on the attack begin it, and a later one ends it', () => {
    const { world, use, play } = withSlots('warrior', null, []);
    use.pressSlot(0);
    play(0.2);
    use.pressSlot(0);
    expect(world.player.autoAttack).toBe(true);
    play(0.5);
    use.pressSlot(0);
    expect(world.player.autoAttack).toBe(false);
  });

  test('what is pressed from afar comes first when he has run up by himself, but not while he steers', () => {
    const pressed = (forward: boolean) => {
      const world = testWorld({ level: 20, config: { rules: kal7Rules, playerClassKal7: 'warrior' } });
      const foe = addMob(world, 'forest_wolf', { x: 0, z: 14 }, 20, { hpBase: 1e6, aggroRadius: 0 });
      const { deps } = withSlots('warrior', null, ['kal7_ultimate_1']);
      const use = new SlotUse({ ...deps, world: () => world });
      world.player.kal7UltGauge = 100;
      world.targetEntity(foe.id);
      world.record.moveInput.forward = forward;
      use.pressSlot(1);
      const events = run(world, forward ? 0.1 : 3);
      return [eventsOf(events, 'error').map(({ text }) => text), eventsOf(events, 'kal7AttackStart')[0]?.action];
    };
    expect([pressed(false), pressed(true)]).toEqual([
      [[], 'ultimate'],
      [['Out of range.'], undefined],
    ]);
  });

  test('the attack goes on to the next enemy, but not by one press more than the victory took', () => {
    const { world, use, play } = withSlots('warrior', null, []);
    const slain = world.player.targetId;
    const next = addMob(world, 'forest_wolf', { x: 0, z: 12 }, 20);
    use.pressSlot(0);
    use.settleAttack();
    Object.assign(world.entities.get(slain ?? 0) ?? {}, { hp: 0, dead: true, corpseTimer: 30 });
    play(0.2);
    use.pressSlot(0);
    expect(world.player.targetId).toBe(slain);
    play(1);
    use.pressSlot(0);
    expect([world.player.targetId, world.player.autoAttack]).toEqual([next.id, true]);
  });

  test('the attack finds an enemy past the villager to whom he has just spoken, but lets go of no friend', () => {
    const { world, use } = withSlots('warrior', null, []);
    const wolf = world.player.targetId;
    const villager = [...world.entities.values()].find(({ kind }) => kind === 'npc');
    world.targetEntity(villager?.id ?? null);
    use.pressSlot(0);
    expect([villager?.kind, world.player.targetId, world.player.autoAttack]).toEqual(['npc', wolf, true]);
    world.stopAutoAttack();
    const friend = world.addPlayer('priest', 'Ida');
    world.targetEntity(friend);
    use.pressSlot(0);
    expect([world.player.targetId, world.player.autoAttack]).toEqual([friend, false]);
  });

  test('a key hit twice takes on a shape, and uses nothing of what the bar then holds there', () => {
    const abilities = ['bear_form'];
    const { world, use, play } = withSlots('druid', null, abilities);
    const cast = vi.spyOn(world, 'castAbility');
    use.pressSlot(1);
    abilities[0] = 'barkskin';
    play(0.3);
    use.pressSlot(1);
    expect(cast.mock.calls).toEqual([['bear_form']]);
    play(0.3);
    use.pressSlot(1);
    expect(cast).toHaveBeenCalledTimes(2);
  });

  test('an aimed spell waits for its point, is pulled in to its range, and yields to another slot', () => {
    const { world, use, seen } = withSlots('mage', 'fire', ['flamestrike', 'fireball']);
    const castAt = vi.spyOn(world, 'castAbilityAt');
    const range = world.resolvedAbility('flamestrike')?.def.range ?? 0;
    use.pressSlot(1);
    use.updateGroundAimPoint({ x: 0, z: 200 });
    expect(seen.reticle).toMatchObject({ z: range, dimmed: true, school: 'fire' });
    expect(castAt).not.toHaveBeenCalled();

    use.pressSlot(1);
    expect(castAt.mock.calls[0][1].z).toBeCloseTo(range);
    expect(seen.reticle).toBeNull();

    use.pressSlot(1);
    use.pressSlot(2);
    expect(use.commitGroundAimAt({ x: 0, z: 5 })).toBe(false);
    expect(castAt).toHaveBeenCalledOnce();
  });

  test('an empowered spell charges until its own key comes up', () => {
    const { world, use, play } = withSlots('mage', 'fire', ['dragons_breath', 'fireball']);
    use.pressSlot(1);
    play(0.5);
    use.releaseSlot(2);
    expect(world.player.castingAbility).toBe('dragons_breath');
    use.releaseSlot(1);
    expect(world.player.castingAbility).toBeNull();
  });

  test('a heal goes to the unit under the pointer while it is in sight, a blow never does', () => {
    const { world, use, seen } = withSlots('priest', null, ['renew', 'smite']);
    const castOn = vi.spyOn(world, 'castAbilityOn');
    const cast = vi.spyOn(world, 'castAbility');
    seen.hovered = world.playerId;
    use.castSlot(1);
    use.castSlot(2);
    seen.hovered = 999_999;
    use.castSlot(1);
    expect(castOn.mock.calls).toEqual([['renew', world.playerId]]);
    expect(cast.mock.calls).toEqual([['smite'], ['renew']]);
  });

  test.each([
    ['an instant blow starts the attack at once', 'rogue', 'sinister_strike', true, true],
    ['a cast starts it when it ends', 'mage', 'fireball', false, true],
    ['a sheep is left asleep', 'mage', 'polymorph', false, false],
  ] as const)('%s', (_, playerClass, ability, atOnce, afterwards) => {
    const { world, use, play } = withSlots(playerClass, null, [ability]);
    use.castSlot(1);
    expect(world.player.autoAttack).toBe(atOnce);
    play(4);
    expect(world.player.autoAttack).toBe(afterwards);
  });

  test('a broken cast leaves no attack behind for the next one', () => {
    const { world, use, play } = withSlots('mage', null, ['fireball', 'polymorph'], 25);
    use.castSlot(1);
    play(0.5);
    use.onOwnCastStop(false);
    world.player.castingAbility = null;
    play(1.5);
    use.castSlot(2);
    play(3);
    expect(world.player.autoAttack).toBe(false);
  });
});
