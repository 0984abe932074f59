// A deed's last step is taken in the stories. Whether one gets so far is asked here, of the tables.
import { expect, it } from 'vitest';
import { deedIds, deedTable } from '../../content/deeds/deedTable';
import { checkTool, nodeKinds } from '../../content/items/materials';
import { proficiencyAfterCatch } from '../../content/professions/angling';
import { craftProfessions } from '../../content/professions/crafts';
import { type ResourceNode, resourceNodes } from '../../content/professions/nodes';
import { recipeIndex } from '../../content/professions/recipeIndex';
import { craftTier, skillGain } from '../../content/professions/standing';
import { trainerState } from '../../content/professions/workshop';
import { questDefs } from '../../content/zones/allQuests';
import { npcDefs } from '../../content/zones/allZones';
import { stack } from '../items/testGoods';
import { grantGatherYield } from '../professions/gathering';
import type { PlayerRecord } from '../world/playerRecord';
import { testWorld } from '../world/testWorld';
import type { WorldContext } from '../world/worldContext';
import { deedCriterionMet } from './judging';

it('the stories that a deed asks for are open to everybody, one after the other', () => {
  const isOpen = (questId: string): boolean => {
    const { retired, requiredClass, requiresQuest } = questDefs[questId];
    return !retired && !requiredClass && (!requiresQuest || isOpen(requiresQuest));
  };
  const stories = deedIds.flatMap((id) => {
    const { trigger } = deedTable[id];
    return trigger.kind === 'quests' ? trigger.questIds : [];
  });
  expect([stories.length > 0, stories.filter((id) => !isOpen(id))]).toEqual([true, []]);
});

/** For as long as it still teaches him something. */
function practise(skills: Map<string, number>, id: string, work: (skill: number) => void): void {
  const skill = skills.get(id) ?? 0;
  work(skill);
  if ((skills.get(id) ?? 0) > skill) practise(skills, id, work);
}

function learnCrafts({ craftSkills, archetype }: PlayerRecord): void {
  for (const { id } of craftProfessions) {
    practise(craftSkills, id, (skill) => {
      const gains = recipeIndex
        .filter((recipe) => recipe.professionId === id && trainerState(recipe, new Set(), craftSkills) !== 'locked')
        .map(({ skillReq }) => skillGain(craftSkills, archetype, id, craftTier(skillReq)));
      craftSkills.set(id, skill + Math.max(0, ...gains));
    });
  }
}

/** With every tool that is sold or made. */
function learnGathering({ rng }: WorldContext, record: PlayerRecord): void {
  const { gatheringProficiency: skills } = record;
  const wares = Object.values(npcDefs).flatMap(({ vendorItems = [] }) => vendorItems);
  record.inventory = [...wares, ...recipeIndex.map(({ resultItemId }) => resultItemId)].map((id) => stack(id));
  const nodes = [...resourceNodes].sort((a, b) => b.tier - a.tier);
  for (const [type, { professionId }] of Object.entries(nodeKinds)) {
    practise(skills, professionId, (skill) => {
      const isInReach = ({ tier }: ResourceNode) => checkTool(record.inventory, professionId, skill, tier).enough;
      const node = nodes.find((each) => each.type === type && isInReach(each));
      record.nodeHarvestReadyAt.clear();
      if (node) grantGatherYield(record, node, 0, rng);
    });
  }
  practise(skills, 'fishing', (skill) => {
    skills.set('fishing', proficiencyAfterCatch(skill, 'raw_river_perch', 'eastbrook_vale'));
  });
}

it('there is work to learn from until each skill that a deed asks for is reached', () => {
  const { ctx, playerId, player } = testWorld({});
  const record = ctx.players.get(playerId) ?? expect.unreachable();
  learnCrafts(record);
  learnGathering(ctx, record);
  const asked = deedIds.filter((id) => ['craftSkill', 'gathering'].includes(deedTable[id].trigger.kind));
  expect(asked.filter((id) => deedCriterionMet(record, player, deedTable[id].trigger))).toEqual(asked);
});
