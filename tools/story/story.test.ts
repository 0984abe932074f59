// The first zone, played from end to end with a player's means: no teleport, no gift, no number set by hand.
import { describe, expect, it } from 'vitest';
import { classDefs } from '../../src/game/content/classes/classDefs';
import { deedTable } from '../../src/game/content/deeds/deedTable';
import { resourceNodes } from '../../src/game/content/professions/nodes';
import { PLAYER_CLASSES, type PlayerClass } from '../../src/game/content/shared/constants';
import { xpToNextLevel } from '../../src/game/content/shared/formulas';
import { lotContainsPoint } from '../../src/game/content/towns/buildings';
import { questDefs } from '../../src/game/content/zones/allQuests';
import { eastbrookQuestOrder } from '../../src/game/content/zones/eastbrook/quests';
import { eastbrookZone } from '../../src/game/content/zones/eastbrook/zone';
import { eventsOf, run, testWorld } from '../../src/game/sim/world/testWorld';
import { Adventurer } from './adventurer';
import { accept, carryOut, fulfil, handIn } from './errands';
import { isOpen, playZone } from './journey';
import { gather } from './objectives';
import { restock } from './shopping';
import { seekLife } from './survival';

/**
 * Plays one fixed course for a class: the quest, a round of trade, a death and the walk back. It
 * returns the living hero, whose story, world and body the test then inspects. The test calls it
 * twice for a class to compare two runs, so each call starts from a fresh Adventurer.
 */
function firstQuest(cls: PlayerClass): Adventurer {
  const hero = new Adventurer(cls);
  const { world, me } = hero;
  accept(hero, 'q_wolves');
  fulfil(hero, 'q_wolves');
  handIn(hero, 'q_wolves');

  restock(hero);
  const { mainhand = '' } = world.equipment;
  // The smith has nothing for a purse of this size.
  world.unequipItem('mainhand');
  // Selling comes first because a buyback needs a sale to undo. Equipping the weapon again matters
  // too, since the test expects the start weapon in his main hand at the end.
  world.sellItem(mainhand);
  world.buyBackItem(mainhand);
  world.equipItem(mainhand);

  // He walks up to the old wolf with his hands in his pockets.
  const greyjaw =
    [...world.entities.values()].find((unit) => unit.templateId === 'old_greyjaw') ?? expect.unreachable();
  // The step only walks him to within 3 of the wolf and strikes no blow, so the loop ends through
  // his death.
  hero.until(
    'dying',
    120,
    () => me.dead,
    () => hero.approach(greyjaw.pos, 3),
  );
  // Each call of seekLife is one tick of the way: first it releases the spirit, then it walks to
  // the corpse, and within range it revives him.
  hero.until(
    'the way back',
    60,
    () => !me.dead,
    () => seekLife(hero, 'corpse'),
  );
  return hero;
}

describe.each(PLAYER_CLASSES)('a new %s', (cls) => {
  it('does the first quest, trades, dies and comes back, the same way every time', () => {
    const { world, me, story } = firstQuest(cls);
    // Deaths are told apart by template. A unit that has left the world gives undefined, which
    // matches neither filter below.
    const deaths = eventsOf(story, 'death').map(({ entityId }) => world.entities.get(entityId)?.templateId);
    expect(deaths.filter((id) => id === 'forest_wolf').length).toBeGreaterThanOrEqual(8);
    // Exactly one, so a death during the quest would fail here as well as a missing one at the old
    // wolf.
    expect(deaths.filter((id) => id === cls)).toHaveLength(1);
    expect(eventsOf(story, 'loot').some(({ lootOrigin }) => lootOrigin === 'monster-drop')).toBe(true);
    expect(new Set(eventsOf(story, 'vendor').map(({ action }) => action))).toEqual(new Set(['sell', 'buy', 'buyback']));
    expect([world.questState('q_wolves'), world.equipment.mainhand]).toEqual(['done', classDefs[cls].startWeapon]);
    expect(me).toMatchObject({ level: 2, dead: false, ghost: false });
    // Comparing strings also checks the order of events, and a mismatch reports only false instead
    // of two whole stories.
    expect(JSON.stringify(firstQuest(cls).story) === JSON.stringify(story)).toBe(true);
  });
});

/** The highest level among the creatures that a quest sends one to kill. */
function levelOfQuarry({ world }: Adventurer, questId: string): number | undefined {
  // A creature counts if an objective names it or if its loot has a row for the quest, so
  // collecting quests are covered too.
  const levels = [...world.entities.values()].flatMap(({ template, templateId }) => {
    const named = questDefs[questId].objectives.some(({ targetMobId }) => targetMobId === templateId);
    return template && (named || template.loot.some((row) => row.questId === questId)) ? [template.maxLevel] : [];
  });
  // Math.max of nothing would be -Infinity, so a quest without quarry answers undefined.
  return levels.length > 0 ? Math.max(...levels) : undefined;
}

it("every quest on offer in the vale can be done in turn, each against creatures of about the character's level", () => {
  // A paladin has one quest more than the others.
  const hero = new Adventurer('paladin');
  const { world, me } = hero;
  const takenAt = playZone(hero, eastbrookZone).quests;
  const open = eastbrookQuestOrder.filter((id) => isOpen(hero, questDefs[id]));
  // The last two lead into the crypt, where nobody goes alone.
  expect([world.questsDone.size, open]).toEqual([20, ['q_sexton', 'q_hollow']]);
  // A gap of two levels passes: taken at 5, a quarry of 7 is fine and one of 8 is a misfit.
  // Without quarry the level is compared with itself, which gives 0.
  const misfits = [...takenAt].filter(([id, level]) => Math.abs((levelOfQuarry(hero, id) ?? level) - level) > 2);
  expect(misfits).toEqual([]);
  expect([7, 8]).toContain(me.level);

  // No quest asks for herbs.
  const herbs = gather(resourceNodes.filter(({ type }) => type === 'herb')) ?? expect.unreachable();
  carryOut(hero, 'picking a herb', herbs, () => hero.count('silverleaf_herb') > 0);

  const { deedsEarned } = world;
  expect(deedsEarned.size).toBeGreaterThanOrEqual(6);
  expect(world.renown).toBe([...deedsEarned.keys()].reduce((sum, id) => sum + deedTable[id].renown, 0));
  // He finds his book again as he left it, and hears nothing anew.
  const later = testWorld({ playerClass: 'paladin' });
  later.loadCharacter(later.playerId, hero.host.saveCharacter(world.playerId));
  const told = run(later, 0.2).filter(({ type }) => type === 'deedUnlocked' || type === 'reliquaryUnlock');
  // Spreading the map keeps its insertion order, so the deeds must come back in the same order as
  // well.
  expect([told, [...later.deedsEarned], later.reliquaryRecent]).toEqual([[], [...deedsEarned], world.reliquaryRecent]);
});

it('ten minutes by the inn earn a twentieth of a level of rest', () => {
  const hero = new Adventurer('mage');
  const { world, me } = hero;
  const inn = world.cfg.world.props.buildings.find(({ kind }) => kind === 'inn') ?? expect.unreachable();
  hero.until(
    'the way to the inn',
    30,
    () => lotContainsPoint(inn, me.pos.x, me.pos.z, 4),
    () => hero.approach(inn, 0),
  );
  // The clock starts on arrival, so the walk isn't counted in the 600 seconds.
  const arrival = world.time;
  while (world.time < arrival + 600) hero.tick();
  // Two digits allow a difference of less than 0.005, so a share between 0.045 and 0.055 passes.
  expect(world.restedXp / xpToNextLevel(1)).toBeCloseTo(0.05, 2);
});
