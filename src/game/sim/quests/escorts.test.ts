import { describe, expect, it } from 'vitest';
import { distXZ } from '../../content/shared/geometry';
import { mobTemplates } from '../../content/zones/allMobs';
import { questDefs } from '../../content/zones/allQuests';
import { escortDefs } from '../../content/zones/allZones';
import type { EscortDef } from '../../content/zones/escort';
import { dealDamage } from '../combat/damage';
import { isFriendlyTo } from '../combat/relations';
import { eventsOf, run, teleport, testWorld } from '../world/testWorld';
import { offersEscort, placeEscorts } from './escorts';
import { acceptQuestForPlayer } from './log';

const def: EscortDef = {
  id: 'esc_pedlar',
  npcMobId: 'pedlar',
  questId: 'q_pedlar',
  start: { x: 0, z: 3 },
  waypoints: [
    { x: 0, z: 20 },
    { x: 20, z: 20 },
  ],
  moveSpeed: 4.5,
  ambushes: [{ atWaypoint: 0, mobId: 'forest_wolf', count: 2 }],
  creditRadius: 40,
  respawnSeconds: 30,
  startText: 'Stay close.',
  successText: 'Home at last.',
  failText: 'Tell my wife.',
};
escortDefs[def.id] = def;
mobTemplates.pedlar = { ...mobTemplates.vale_bandit, id: 'pedlar', hpBase: 200, dmgBase: 1, dmgPerLevel: 0, loot: [] };
questDefs.q_pedlar = {
  ...questDefs.q_wolves,
  id: def.questId,
  objectives: [{ type: 'escort', escortId: def.id, count: 1, label: 'Pedlar seen home' }],
};

function journey({ hasQuest = true, fences = [] as { x1: number; z1: number; x2: number; z2: number }[] } = {}) {
  const world = testWorld({ level: 20, props: { fences } });
  const { ctx } = world;
  const record = ctx.players.get(world.playerId);
  if (record && hasQuest) acceptQuestForPlayer(ctx, record, questDefs.q_pedlar);
  placeEscorts(ctx, [def]);
  const living = (id: string) => [...world.entities.values()].filter((unit) => unit.templateId === id && !unit.dead);
  const wound = (unit: typeof world.player, amount: number) =>
    dealDamage(ctx, world.player, unit, amount, { school: 'fire' });
  const lines = (seconds: number) => eventsOf(run(world, seconds), 'log').flatMap(({ chat }) => chat?.words ?? []);
  world.interact();
  return { world, npc: living('pedlar')[0], living, wound, lines };
}

describe('an escort', () => {
  it('waits for somebody who has the quest', () => {
    const { npc, lines, world } = journey({ hasQuest: false });
    expect(lines(2)).toEqual([]);
    expect(distXZ(npc.pos, def.start)).toBe(0);
    expect(isFriendlyTo(world.ctx, world.player, npc)).toBe(true);
  });

  it('stands through an ambush, which one blow takes off him, and is seen home whole', () => {
    const { world, npc, living, wound, lines } = journey();
    expect(lines(1)).toEqual([def.startText]);
    expect(living('forest_wolf')).toEqual([]);
    run(world, 14);
    const wolves = living('forest_wolf');
    expect(wolves.map(({ aggroTargetId }) => aggroTargetId)).toEqual([npc.id, npc.id]);
    expect(npc.hp).toBeLessThan(npc.maxHp);
    expect(npc.pos.x).toBe(0);

    for (const wolf of wolves) wound(wolf, 2);
    run(world, 0.1);
    expect(wolves.map(({ aggroTargetId }) => aggroTargetId)).toEqual([world.playerId, world.playerId]);
    for (const wolf of wolves) wound(wolf, 1000);
    expect(lines(6)).toEqual([def.successText]);
    expect(npc.hp).toBe(npc.maxHp);
    expect(world.questState(def.questId)).toBe('ready');
  });

  it('credits nobody who stayed behind, and passes a waypoint that he cannot reach', () => {
    const { world, living, wound, lines } = journey({ fences: [{ x1: -90, z1: 10, x2: 90, z2: 10 }] });
    run(world, 10, () => living('forest_wolf').length > 0);
    for (const wolf of living('forest_wolf')) wound(wolf, 1000);
    teleport(world, world.player, { x: 0, z: -100 });
    lines(15);
    expect(world.ctx.escortRuns.get(def.id)?.run).toBeNull();
    expect(world.questState(def.questId)).toBe('active');
  });

  it('fails with his death, takes the ambushers along, and is back at the start later', () => {
    const { world, npc, living, lines } = journey();
    run(world, 5);
    expect(offersEscort(world, npc)).toBe(false);
    npc.hp = 1;
    expect(lines(20)).toEqual([def.failText]);
    expect([...living('forest_wolf'), ...living('pedlar')]).toEqual([]);
    run(world, 30);
    expect(living('pedlar').map(({ pos }) => distXZ(pos, def.start))).toEqual([0]);
    expect(living('pedlar').map((back) => offersEscort(world, back))).toEqual([true]);
    expect(world.entities.has(npc.id)).toBe(false);
  });
});
