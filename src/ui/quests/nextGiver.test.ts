import { expect, test } from 'vitest';
import { zoneAt } from '../../game/content/activeWorld';
import { builtinWorld } from '../../game/content/builtinWorld';
import { DEFAULT_SEED } from '../../game/content/shared/constants';
import { killXp, levelForXp, MAX_LEVEL, xpForLevel } from '../../game/content/shared/formulas';
import type { Point } from '../../game/content/shared/geometry';
import { mobTemplates } from '../../game/content/zones/allMobs';
import { questDefs } from '../../game/content/zones/allQuests';
import type { QuestDef } from '../../game/content/zones/quest';
import { levelForQuest } from '../../game/content/zones/questStrength';
import { veiledHollowPassages } from '../../game/content/zones/veiledHollow/zone';
import { World } from '../../game/sim/world/world';
import { questGiverMarkers } from '../map/questPlaces';
import { nextGiver, wayOn } from './nextGiver';

const [{ a: inThePeaks, b: inTheHollow }] = veiledHollowPassages;
const world = new World({ playerClass: 'mage', seed: DEFAULT_SEED, world: builtinWorld });
const { player } = world;
const me = world.ctx.players.get(world.playerId) ?? expect.unreachable();

function standIn(zoneId: string): void {
  const { hub } = builtinWorld.zones.find(({ id }) => id === zoneId) ?? expect.unreachable();
  Object.assign(player.pos, { x: hub.x, z: hub.z });
}

/** What he does alone and is strong enough for, but for fishing and riding. */
function workHere() {
  const here = zoneAt(player.pos.x, player.pos.z);
  return questGiverMarkers(world, builtinWorld)
    .filter(({ pos }) => zoneAt(pos.x, pos.z) === here)
    .flatMap(({ quests }) => quests.flatMap(({ questId, kind }) => (kind === 'available' ? questDefs[questId] : [])))
    .filter(({ id, suggestedPlayers }) => !suggestedPlayers && !/^q_(prof|the_codfather|riding)/.test(id))
    .filter((quest) => levelForQuest(quest) <= player.level);
}

/** The level of each that must fall for it, if every body has what is sought. */
function foesFor({ id, objectives }: QuestDef): number[] {
  return objectives.flatMap(({ targetMobId, itemId, count }) => {
    const foe = Object.values(mobTemplates).find(
      (mob) => mob.id === targetMobId || mob.loot.some((row) => row.itemId === itemId && row.questId === id),
    );
    return foe ? Array<number>(count).fill(foe.maxLevel) : [];
  });
}

function begin(zoneId: string, level: number): void {
  me.questsDone.clear();
  world.setPlayerLevel(level);
  standIn(zoneId);
}

test.each([
  ['eastbrook_vale', 1],
  ['mirefen_marsh', 9],
  ['frostveil', 17],
])('who begins in %s at level %i, and goes where he is sent, finds work in every land', (zoneId, level) => {
  begin(zoneId, level);
  let xp = xpForLevel(level);
  const seen = new Set<string>();
  const landOf = (pos?: Point) => pos && zoneAt(pos.x, pos.z).id;
  for (let land: string | undefined = zoneId; land; land = landOf(nextGiver(world)?.pos)) {
    seen.add(land);
    standIn(land);
    expect(workHere(), land).not.toEqual([]);
    for (let [quest] = workHere(); quest; [quest] = workHere()) {
      me.questsDone.add(quest.id);
      xp += quest.xpReward + foesFor(quest).reduce((sum, foe) => sum + killXp(foe, player.level), 0);
      if (levelForXp(xp) > player.level) world.setPlayerLevel(levelForXp(xp));
    }
  }
  expect([player.level, seen.size]).toEqual([MAX_LEVEL, builtinWorld.zones.length]);
});

test.each([
  ['thornpeak_heights', 14, 'keeper_saelwyn', inThePeaks],
  ['thornpeak_heights', 16, 'keeper_saelwyn', inThePeaks],
  ['frostveil', 16, 'keeper_saelwyn', inThePeaks],
  ['veiled_hollow', 18, 'captain_thessaly', inTheHollow],
])('from %s at level %i the way leads to %s through the passage', (zoneId, level, giver, passage) => {
  begin(zoneId, level);
  expect(nextGiver(world)).toBeUndefined();
  for (let quests = workHere(); quests.length > 0; quests = workHere())
    for (const { id } of quests) me.questsDone.add(id);
  expect(nextGiver(world)?.npcId).toBe(giver);
  expect(wayOn(world)).toBe(passage);
});
