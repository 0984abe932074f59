// Going places for a reason: quests from their giver to their reward.
import { nodeKinds } from '../../src/game/content/items/materials';
import { questDefs } from '../../src/game/content/zones/allQuests';
import { npcDefs } from '../../src/game/content/zones/allZones';
import { objectiveTargetCount } from '../../src/game/content/zones/quest';
import type { Entity } from '../../src/game/sim/world/entity';
import type { Adventurer } from './adventurer';
import { makeRoom } from './gear';
import { type Task, taskFor } from './objectives';
import { buyTool } from './shopping';
import { advance, attendToSelf } from './survival';

// seconds, with the fights and the deaths on the way
const LONGEST_WALK = 2400;
const LONGEST_OBJECTIVE = 3600;
const TALKING_DISTANCE = 6; // yards

export function visit(hero: Adventurer, npcId: string): Entity {
  const find = () => hero.nearest((unit) => unit.templateId === npcId);
  const isThere = () => {
    const npc = find();
    return !hero.me.dead && !!npc && hero.distanceTo(npc) <= TALKING_DISTANCE;
  };
  const walk = () => attendToSelf(hero) || advance(hero, npcDefs[npcId].pos, TALKING_DISTANCE - 1);
  hero.until(`the way to ${npcId}`, LONGEST_WALK, isThere, walk);
  return find() as Entity;
}

export function accept(hero: Adventurer, questId: string, trade?: string): void {
  visit(hero, questDefs[questId].giverNpcId);
  if (!hero.world.acceptQuest(questId, trade)) hero.giveUp(`is not given ${questId}`);
}

/** False when he has broken off. */
export function fulfil(hero: Adventurer, questId: string, breaksOff = () => false): boolean {
  const entry = () => hero.world.questLog.get(questId) ?? hero.giveUp(`is not on ${questId}`);
  const steps = questDefs[questId].objectives.map((objective, index) => ({
    label: objective.label,
    task: taskFor(objective) ?? hero.giveUp(`finds nothing in the world for "${objective.label}"`),
    isMet: () => entry().counts[index] >= objectiveTargetCount(questDefs[questId], entry(), index),
  }));
  // The followers before their master.
  for (const { label, task, isMet } of steps.toSorted((a, b) => a.task.level - b.task.level)) {
    if (!isMet()) carryOut(hero, label, task, () => isMet() || breaksOff());
  }
  return steps.every(({ isMet }) => isMet());
}

export function carryOut(hero: Adventurer, what: string, task: Task, isDone: () => boolean): void {
  if (task.needs) buyTool(hero, nodeKinds[task.needs].professionId);
  const newlyDared = task.champions.map(({ id }) => id).filter((id) => !hero.dares.has(id));
  for (const id of newlyDared) hero.dares.add(id);
  hero.until(what, LONGEST_OBJECTIVE, isDone, task.begin(hero));
  for (const id of newlyDared) hero.dares.delete(id);
}

export function handIn(hero: Adventurer, questId: string): void {
  visit(hero, questDefs[questId].turnInNpcId);
  makeRoom(hero);
  if (!hero.world.turnInQuest(questId)) hero.giveUp(`cannot hand in ${questId}`);
}
