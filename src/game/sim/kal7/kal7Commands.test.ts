import { expect, it } from 'vitest';
import { kal7EquipmentById, kal7StarterItem } from '../../content/kal7/gear/equipment';
import { kal7ClassSkills } from '../../content/kal7/skills/skills';
import { kal7Commands } from '../profile/commands';
import { decodeCommand } from '../world/commands';
import { eventsOf, testWorld } from '../world/testWorld';
import type { World } from '../world/world';
import { closedMessages } from '../world/worldMessages';
import { kal7Rules } from './kal7Rules';

const subCommands = Object.values(kal7Commands).map(({ wire, fields }) => ({ m: String(wire?.m), fields }));
const foreignSkill = kal7ClassSkills(2)[0].skillId;
const foreignItem = kal7StarterItem(2, 1)?.itemId ?? 0;

const ownItem = kal7StarterItem(1, 1)?.itemId ?? 0;

/** What each field could well be, so that only the one which is spoilt can be at fault. */
const right: Readonly<Record<string, unknown>> = {
  on: true,
  enabled: false,
  accept: true,
  kind: 'health',
  percent: 35,
  layer: 'enchantment',
  itemId: ownItem,
  skillId: kal7ClassSkills(1)[0].skillId,
  skill: kal7ClassSkills(1)[0].skillId,
  branchId: 1,
  expectedCurrentLevel: 0,
  expectedRegistered: 0,
  grade: 1,
  ticketId: 'mount-ticket-dawn',
  equipSlot: 1,
  achievementId: 1,
};
const wrong: unknown[] = [
  ...['constructor', '__proto__', 'nothing', '', Number.NaN, 1.5, -1, 1e300, {}, []],
  ...[foreignSkill, foreignItem],
];

function hero(rules = true): World {
  const config = rules ? { rules: kal7Rules, playerClassKal7: 'warrior' } : {};
  const world = testWorld({ level: rules ? 60 : 20, config });
  const { record } = world;
  record.copper = 1_000_000;
  if (!rules) return world;
  record.kal7Materials = { solarScroll: 50, lunarSeal: 50, sunStone: 50, knowledgeTomeCommon: 500 };
  record.kal7Currencies = { energy: 10_000, darksteel: 10_000_000 };
  record.kal7ArcRewards = { systems: ['mount-summon', 'spirit-summon'], tickets: { 'mount-ticket-dawn': 5 } };
  world.tick();
  return world;
}

/** All that is kept of him, and whatever else a command could set going. */
function stateOf({ ctx, playerId, player }: World): string {
  const { autoBattle, kal7TargetCombat, copper } = ctx.players.get(playerId) ?? {};
  const { targetId, autoAttack, kal7PendingImpacts, mountKey } = player;
  const rest = [autoBattle, kal7TargetCombat, copper, targetId, autoAttack, kal7PendingImpacts?.length, mountKey];
  return JSON.stringify([kal7Rules.save(ctx.players.get(playerId) as never, player, ctx.time), ...rest]);
}

it('has 35 sub-commands, each of which a classic world refuses with a sentence', () => {
  expect(new Set(subCommands.map(({ m }) => m)).size).toBe(35);
  const world = hero(false);
  for (const name of Object.keys(kal7Commands)) {
    world.attempt(world.playerId, name as never, []);
    const [refusal] = eventsOf(world.tick(), 'error');
    expect(refusal?.text, name).toBe(closedMessages.profile);
  }
});

it('changes nothing by wrong arguments, nor by what belongs to another class', () => {
  const world = hero();
  const before = stateOf(world);
  for (const { m, fields } of subCommands) {
    for (const [spoilt] of fields) {
      for (const value of wrong) {
        const frame = Object.fromEntries(fields.map(([field]) => [field, field === spoilt ? value : right[field]]));
        const command = decodeCommand({ cmd: 'kal7', m, ...frame });
        if (command) world.attempt(world.playerId, command.name, command.args);
        expect(stateOf(world), `${m} with ${spoilt} ${JSON.stringify(value)}`).toBe(before);
      }
    }
  }
  expect(kal7EquipmentById(foreignItem)?.classId).toBe(2);
});

it('takes an order only for the level that the player saw', () => {
  const world = hero();
  const [skill] = kal7ClassSkills(1);
  world.kal7UpgradeSkill(skill.skillId, 1);
  expect(world.record.kal7SkillLevels).toEqual({ [skill.skillId]: 2 });
  const before = stateOf(world);
  world.kal7UpgradeSkill(skill.skillId, 1);
  world.kal7TrainConstitution(1, 3);
  world.kal7TrainInnerForce(1, 1);
  world.kal7TrainSolitude(1, 1);
  expect(stateOf(world)).toBe(before);
});
