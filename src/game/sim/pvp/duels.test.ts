import { describe, expect, it } from 'vitest';
import { applyAura } from '../auras/applyAura';
import { dealDamage } from '../combat/damage';
import { launchProjectile } from '../combat/projectiles';
import { isHostileTo } from '../combat/relations';
import { counterScene } from '../economy/testCounters';
import { addMob, teleport } from '../world/testWorld';
import { duelMessages as text } from './messages';

const BLOW = { school: 'physical' } as const;

function duelScene() {
  const scene = counterScene([[], [], []]);
  const [me, bo, cy] = scene.players.map(({ entityId }) => scene.world.seat(entityId));
  const { ctx } = scene.world;
  const begin = () => {
    me.duelRequest(bo.playerId);
    bo.duelAccept();
    return scene.told(3.1);
  };
  const strike = (from: typeof me, to: typeof me, amount: number) =>
    dealDamage(ctx, from.player, to.player, amount, BLOW);
  return { ...scene, ctx, me, bo, cy, begin, strike };
}

it('is asked for within thirty yards, one question at a time', () => {
  const { world, me, bo, cy, told } = duelScene();
  teleport(world, cy.player, { x: 31, z: 0 });
  expect([me.duelRequest(cy.playerId), told()]).toEqual([false, [text.tooFar]]);
  expect([me.duelRequest(bo.playerId), me.duelRequest(bo.playerId), told()]).toEqual([
    true,
    false,
    ['You have challenged Bo to a duel.', 'Bo already has a pending invitation.'],
  ]);
  expect(bo.duelInvitation?.fromName).toBe('Tester');
  expect([bo.duelDecline(), bo.duelAccept(), told()]).toEqual([
    true,
    false,
    ['Bo declines your challenge.', text.expired],
  ]);
});

it('is not won over one who lies dead', () => {
  const { me, bo, told } = duelScene();
  me.duelRequest(bo.playerId);
  me.player.dead = true;
  expect([bo.duelAccept(), bo.duelRequest(me.playerId), me.duelRequest(bo.playerId), me.duelInfo]).toEqual([
    false,
    false,
    false,
    null,
  ]);
  expect(told().slice(-3)).toEqual([text.targetDead, text.targetDead, text.dead]);
});

describe('a duel', () => {
  it('makes two players foes after the countdown, and nobody else', () => {
    const { world, ctx, me, bo, cy, begin, strike } = duelScene();
    expect(strike(me, bo, 5)).toBe(0);
    me.tradeRequest(bo.playerId);
    expect(bo.tradeAccept()).toBe(true);
    begin();
    expect(me.tradeInfo).toBeNull();
    addMob(world, 'forest_wolf', { x: 0, z: 3 }).aggroTargetId = me.playerId;
    me.tabTarget();
    expect(me.player.targetId).toBe(bo.playerId);
    expect([me.duelInfo, isHostileTo(ctx, me.player, bo.player), isHostileTo(ctx, cy.player, bo.player)]).toEqual([
      { state: 'active', otherPid: bo.playerId },
      true,
      false,
    ]);
    expect([strike(me, bo, 5), strike(cy, bo, 5)]).toEqual([5, 0]);
  });

  it('ends when one of them dies, and takes all that was left behind with it', () => {
    const { ctx, me, bo, begin, strike, wait } = duelScene();
    begin();
    const poison = {
      id: 'poison',
      name: 'Poison',
      kind: 'dot',
      sourceId: me.playerId,
      value: 50,
      duration: 9,
    } as const;
    applyAura(ctx, bo.player, { ...poison, remaining: 9, tickInterval: 1, school: 'nature' });
    let landed = false;
    launchProjectile(ctx, me.player, bo.player, () => {
      landed = true;
    });
    strike(me, bo, 100_000);
    const events = wait(2);
    expect(events.filter(({ type }) => type === 'duelEnd')).toMatchObject([{ winnerName: 'Tester', loserName: 'Bo' }]);
    expect([bo.player.dead, bo.player.auras, landed, me.duelInfo]).toEqual([true, [], false, null]);
    expect(ctx.duels.size).toBe(0);
  });

  it('has no winner when the two part, and one when the other leaves the world', () => {
    const { world, me, bo, cy, begin, wait, told } = duelScene();
    begin();
    teleport(world, bo.player, { x: 51, z: 0 });
    expect(told()).toEqual([text.ended, text.ended]);
    me.duelRequest(cy.playerId);
    cy.duelAccept();
    world.removePlayer(cy.playerId);
    expect(wait().filter(({ type }) => type === 'duelEnd')).toMatchObject([{ winnerName: 'Tester', loserName: 'Cy' }]);
  });
});
