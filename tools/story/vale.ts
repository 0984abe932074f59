// The vale from its first quest to its last, as one would advise a friend to play it.
import { questDefs } from '../../src/game/content/zones/allZones';
import type { Adventurer } from './adventurer';
import { accept, buy, fulfil, handIn, outfit, restock } from './errands';

/** Quests that lie in the same direction are done on one outing. */
const OUTINGS: { quests: string[]; needs?: string }[] = [
  { quests: ['q_wolves'] },
  { quests: ['q_boars', 'q_prof_workorder_kitchens'] },
  { quests: ['q_spiders', 'q_prof_workorder_loom', 'q_prof_workorder_toolworks'], needs: 'handaxe' },
  { quests: ['q_greyjaw'] },
  { quests: ['q_murlocs'] },
  { quests: ['q_bandits', 'q_supplies'] },
  { quests: ['q_mine', 'q_prof_intro', 'q_prof_workorder_forge'] },
  { quests: ['q_bones'] },
  { quests: ['q_ringleader'] },
  { quests: ['q_whispers', 'q_divine_tome'] },
  { quests: ['q_names_of_the_dead'] },
  { quests: ['q_silence_the_call', 'q_rite'] },
];

/** Answers the level at which each quest was taken up. `withOrders` adds the crafters' work orders. */
export function playVale(hero: Adventurer, withOrders: boolean): Map<string, number> {
  const takenAt = new Map<string, number>();
  for (const outing of OUTINGS) {
    const quests = outing.quests.filter((id) => {
      const { requiredClass, repeatable } = questDefs[id];
      return (requiredClass?.includes(hero.cls) ?? true) && (withOrders || !repeatable);
    });
    if (outing.needs && withOrders) buy(hero, 'trader_wilkes', outing.needs);
    restock(hero);
    outfit(hero);
    for (const id of quests) {
      accept(hero, id);
      takenAt.set(id, hero.me.level);
    }
    for (const id of quests) fulfil(hero, id);
    for (const id of quests) handIn(hero, id);
  }
  return takenAt;
}
