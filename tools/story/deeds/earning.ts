// How every deed is earned. What a deed asks for decides the recipe, and those that a rule grants have one each:
// a new kind of either, or a new statistic or mark, doesn't build before it has its row.
import type { Deed, DeedCriterion, DeedFlag, DeedMeter, GrantedDeedId } from '../../../src/game/content/deeds/deed';
import { deedTable } from '../../../src/game/content/deeds/deedTable';
import type { DelveTierId } from '../../../src/game/content/instances/delves/delveDefs';
import { resourceNodes } from '../../../src/game/content/professions/nodes';
import { recipeIndex } from '../../../src/game/content/professions/recipeIndex';
import { craftTier, skillGain } from '../../../src/game/content/professions/standing';
import { xpToNextLevel } from '../../../src/game/content/shared/formulas';
import { npcDefs } from '../../../src/game/content/zones/allZones';
import { stack } from '../../../src/game/sim/items/testGoods';
import { attuneProfessionPair } from '../../../src/game/sim/professions/archetype';
import { workshop } from '../../../src/game/sim/professions/testWorkshop';
import { addMob, run, teleport } from '../../../src/game/sim/world/testWorld';
import { type Attempt, corpse, fall, hero, recordOf, strikeDown } from './attempt';
import { collectionDeeds } from './collecting';
import { contestDeeds, fieldCapture, wonBout } from './contests';
import { delveClear, depthDeeds, dungeonClear } from './depths';
import { lastMark, lastQuest, visitor } from './places';
import { statistics } from './statistics';

/**
 * An attempt has everything ready but the last act, which waits in `earn`. A recipe may return a
 * promise, since some scenes, such as the guild's table in `statistics`, can't be laid at once.
 */
type Recipe<Trigger> = (trigger: Trigger) => Attempt | Promise<Attempt>;

/** A kill of his own level, for its experience. */
function lesson(level: number, prepare: (record: ReturnType<typeof recordOf>) => void): Attempt {
  const { world, pid, record } = hero({ level });
  run(world, 0.1);
  // The record is changed after the world has run and before the wolf is there, so the kill finds
  // exactly what the caller wrote.
  prepare(record);
  const wolf = addMob(world, 'forest_wolf', { x: 0, z: 2 }, level);
  return { world, pid, earn: () => strikeDown(world, pid, wolf) };
}

/** The work that still teaches somebody who knows nearly so much. */
function masterpiece(level: number, count = 1): Attempt {
  const pairId = 'weaponcrafting+armorcrafting';
  const { world, me } = workshop();
  attuneProfessionPair(world.ctx, world.playerId, pairId, 'new');
  // These crafts already stand at the level, and armorcrafting makes up the last of `count`. With
  // a count of 3, cooking and tailoring are set. There are only three to take, so a count above 4
  // would fall short.
  const others = ['cooking', 'tailoring', 'alchemy'].slice(0, count - 1);
  for (const craft of others) me.craftSkills.set(craft, level);
  // One hundredth short: for level 50 he stands at 49.99, so a single craft that teaches at least
  // 0.01 carries him over.
  me.craftSkills.set('armorcrafting', level - 0.01);
  // The search reads his skills and archetype, so the attunement and the skills above must be set
  // before it. It takes the first armorcrafting recipe without a combo requirement that would
  // still raise his skill.
  const recipe = recipeIndex.find(
    ({ professionId, comboRequirement, skillReq }) =>
      professionId === 'armorcrafting' &&
      !comboRequirement &&
      skillGain(me.craftSkills, me.archetype, professionId, craftTier(skillReq)) > 0,
  );
  if (!recipe) throw new Error(`nothing teaches an armorsmith of ${level}`);
  me.knownRecipes.add(recipe.id);
  me.copper = 1e6;
  // His bag is replaced, not added to: it holds the reagents for one craft and nothing else.
  me.inventory = recipe.reagents.map(({ itemId, count: needed }) => stack(itemId, needed));
  return { world, pid: world.playerId, earn: () => world.craftItem(recipe.id) };
}

/**
 * Mining takes the last step and the other skills fill the count. With an amount of 100 and a
 * count of 2, logging is 100, herbalism and fishing are 0 and mining is 99.99. The zeros matter,
 * because `visitor` hands him over with 100 in all four.
 */
function lastSwing(amount: number, count = 1): Attempt {
  const { world, pid, unit, record } = visitor();
  const skills = ['logging', 'herbalism', 'fishing'];
  for (const [index, skill] of skills.entries()) record.gatheringProficiency.set(skill, index < count - 1 ? amount : 0);
  record.gatheringProficiency.set('mining', amount - 0.01);
  // The filter makes a new array, so the sort leaves the shared node table in its order. The vein
  // of the highest tier comes first.
  const veins = resourceNodes.filter(({ type }) => type === 'ore').sort((a, b) => b.tier - a.tier);
  return {
    world,
    pid,
    earn() {
      teleport(world, unit, veins[0].pos);
      world.harvestNode(veins[0].id, false, pid);
    },
  };
}

/**
 * The item lies on the corpse while `prepare` sets the record, and he takes it only in `earn`. So
 * `prepare` can bring a collection to one short of what is asked.
 */
function loot(itemId: string, prepare: (record: ReturnType<typeof recordOf>) => void): Attempt {
  const { world, pid, record } = hero();
  const { id } = corpse(world, pid, [itemId]);
  prepare(record);
  return { world, pid, earn: () => world.lootCorpse(id) };
}

const meters: Record<DeedMeter, (amount: number) => Attempt> = {
  itemsFound: (amount) =>
    loot('worn_sword', ({ deedStats: { itemsDiscovered } }) => {
      // The sword must be new to him, or looting it would add nothing to the set.
      itemsDiscovered.delete('worn_sword');
      // Each made-up name holds the current size, so it is new and the loop ends. For an amount of
      // 10 the set is filled to 9, and the sword is the tenth.
      while (itemsDiscovered.size < amount - 1) itemsDiscovered.add(`find ${itemsDiscovered.size}`);
    }),
  mounts: (amount) =>
    loot('reins_valorsteed', ({ ownedMounts }) => {
      // Two names allow for an amount of up to 3, the looted reins being the last. A higher amount
      // needs more names here.
      for (const mount of ['grag_bear', 'drakemaw_raptor'].slice(0, amount - 1)) ownedMounts.add(mount);
    }),
  fieldWins: (amount) => fieldCapture((record) => Object.assign(record, { bgWins: amount - 1 })),
  fieldCaptures: (amount) => fieldCapture((record) => Object.assign(record, { bgCaptures: amount - 1 })),
};

const flags: Record<DeedFlag, () => Attempt> = {
  specialised() {
    const { world, pid } = hero();
    return { world, pid, earn: () => world.applyTalents({ spec: 'arms', rows: {} }) };
  },
  prestiged() {
    const { world, pid, record } = hero();
    record.lifetimeXp = 1e7;
    return { world, pid, earn: () => world.prestige() };
  },
  riding() {
    const { world, pid, record } = hero({ npcs: [{ ...npcDefs.stablemaster_marla, pos: { x: 0, z: 3 } }] });
    record.copper = 1e6;
    // `hero` is given only her definition, so her entity is looked up by template to get the id
    // that `buyItem` takes.
    const [marla] = [...world.entities.values()].filter(({ templateId }) => templateId === 'stablemaster_marla');
    return { world, pid, earn: () => world.buyItem(marla.id, 'riding_training') };
  },
};

/**
 * Ids that begin with `dgn_`, `pvp_` or `col_` have their rows in the other tables spread into
 * `granted`; what is left must have one here.
 */
type FieldDeed = Exclude<GrantedDeedId, `${'dgn' | 'pvp' | 'col'}_${string}`>;
const fieldDeeds: Record<FieldDeed, () => Attempt> = {
  prog_well_rested: () => lesson(5, (record) => Object.assign(record, { restedXp: 1 })),
  chr_vale_packbreaker() {
    const { world, pid } = hero();
    const wolves = [0, 1, 2].map((index) => addMob(world, 'forest_wolf', { x: index, z: 2 }));
    return {
      world,
      pid,
      earn() {
        for (const wolf of wolves) strikeDown(world, pid, wolf);
      },
    };
  },
  chr_marsh_hush_the_mending() {
    const { world, pid } = hero();
    // This cultist stays alive while the mender dies. In the missed tests one of two cultists
    // falls first, and the same kill then earns nothing.
    addMob(world, 'gravecaller_cultist', { x: 8, z: 8 });
    const mender = addMob(world, 'gravecaller_mender', { x: 0, z: 2 });
    return { world, pid, earn: () => strikeDown(world, pid, mender) };
  },
  cmb_giantslayer() {
    const { world, pid } = hero({ level: 10 });
    // Five levels above him. Four, as in the missed tests, are not enough.
    const giant = addMob(world, 'forest_wolf', { x: 0, z: 2 }, 15);
    return { world, pid, earn: () => strikeDown(world, pid, giant) };
  },
  hid_keepers_toll_twice() {
    const { world, pid } = hero();
    // The first death and the return from it belong to the preparation; only the second one is the
    // deed.
    fall(world, pid);
    world.releaseSpirit();
    world.resurrectAtHealer();
    return { world, pid, earn: () => fall(world, pid) };
  },
};

/**
 * Should two tables hold the same id, the later spread would win without a word.
 */
const granted: Record<GrantedDeedId, () => Attempt> = {
  ...fieldDeeds,
  ...depthDeeds,
  ...contestDeeds,
  ...collectionDeeds,
};

type Counted = Exclude<DeedCriterion, { kind: 'manual' }>;
const recipes: { [Kind in Counted['kind']]: Recipe<Extract<Counted, { kind: Kind }>> } = {
  // For level 10 he is level 9 and one point of experience short, and the level 9 wolf supplies
  // it.
  level: ({ level }) => lesson(level - 1, (record) => Object.assign(record, { xp: xpToNextLevel(level - 1) - 1 })),
  lifetimeXp: ({ amount }) => lesson(20, (record) => Object.assign(record, { lifetimeXp: amount - 1 })),
  quest: ({ questId }) => lastQuest([questId]),
  quests: ({ questIds }) => lastQuest(questIds),
  async stat({ stat, count }) {
    const attempt = await statistics[stat]();
    // Set after the scene is laid, so it overwrites whatever the preparation counted. For a count
    // of 50 it stands at 49, and `earn` must add at least one.
    recordOf(attempt.world, attempt.pid).deedStats.counters[stat] = count - 1;
    return attempt;
  },
  dungeonClears: ({ dungeonId, difficulty }) => dungeonClear(dungeonId, difficulty === 'any' ? 'normal' : difficulty),
  delveClears: ({ delveId, tier }) => delveClear(delveId, tier as DelveTierId),
  arenaRating: ({ bracket, rating }) => wonBout(bracket, rating),
  craftSkill: ({ level, count }) => masterpiece(level, count),
  gathering: ({ amount, count }) => lastSwing(amount, count),
  // The first item lies on the corpse and the others count as found already, so looting it
  // completes the list.
  collectItems: ({ itemIds }) =>
    loot(itemIds[0], ({ deedStats }) => {
      for (const id of itemIds.slice(1)) deedStats.itemsDiscovered.add(id);
    }),
  visit: ({ markId }) => lastMark([markId]),
  visits: ({ markIds, count }) => lastMark(markIds, count),
  async meta({ deedIds, questIds = [] }) {
    // The last deed is earned in earnest, by its own recipe, which may be another meta deed. It
    // has to come first, because the record that the other deeds and quests are written to belongs
    // to the world it makes.
    const attempt = await attemptAt(deedTable[deedIds.at(-1) ?? '']);
    const { deedsEarned, questsDone } = recordOf(attempt.world, attempt.pid);
    for (const id of deedIds.slice(0, -1)) deedsEarned.set(id, '');
    for (const id of questIds) questsDone.add(id);
    return attempt;
  },
  meter: ({ meter, amount }) => meters[meter](amount),
  flag: ({ flag }) => flags[flag](),
};

/**
 * Manual deeds are looked up by their id, all others by the kind of their trigger. The cast is
 * needed because the compiler can't tell that the row found matches the trigger passed to it. As
 * the function is async, an error thrown while a scene is laid reaches the caller as a rejected
 * promise.
 */
export async function attemptAt({ id, trigger }: Deed): Promise<Attempt> {
  if (trigger.kind === 'manual') return granted[id as GrantedDeedId]();
  return (recipes[trigger.kind] as Recipe<DeedCriterion>)(trigger);
}
