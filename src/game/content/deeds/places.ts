// Deeds of places: what there is to see in each land, to do for its people, and to take from its ground.
import { resourceNodes } from '../professions/nodes';
import { zoneQuests } from '../zones/allQuests';
import { zoneList } from '../zones/allZones';
import type { ZoneDef } from '../zones/zoneDef';
import { border, type Deed, type DeedMark, deeds, title } from './deed';

type Rows = Parameters<typeof deeds>[1];

/** Short enough for an id, and what its three deeds are called. */
const LANDS: Record<string, [key: string, explorer: string, helper: string, gatherer: string]> = {
  eastbrook_vale: ['vale', 'Every Stone in the Vale', 'Everybody’s Friend', 'The Vale Provides'],
  mirefen_marsh: ['marsh', 'Dry Feet Are a Memory', 'The Fen Owes You', 'Whatever Floats'],
  thornpeak_heights: ['peaks', 'Above the Weather', 'The Watch Stands Easy', 'Pockets Full of Mountain'],
  veiled_hollow: ['hollow', 'By No Light at All', 'Nothing Stays Buried', 'What Grows in the Dark'],
  drakelands: ['drakelands', 'Warm Underfoot', 'Scales in the Balance', 'Still Smoking'],
  frostveil: ['frostveil', 'Breath Before You', 'They Kept a Fire for You', 'Cold Harvest'],
  amberfall: ['amberfall', 'Where Autumn Went', 'The Last Warm Day', 'Windfall'],
  willowfen: ['willowfen', 'Under the Long Leaves', 'Friend of the Quiet Water', 'Reed, Root and Branch'],
  nightbloom: ['nightbloom', 'The Garden That Wakes Late', 'Sworn by Moonlight', 'Picked After Dark'],
  wraithwood: ['wraithwood', 'No Path Twice', 'The Dead Say Thank You', 'Do Not Ask What It Was'],
  palmreach: ['palmreach', 'Sand in Everything', 'Shade for All', 'From Beach to Basket'],
  evergarden: ['evergarden', 'Every Turn of the Hedge', 'The Gardeners Nod', 'Mind the Flower Beds'],
  galecrest: ['galecrest', 'Hold On to Your Hat', 'A Good Wind Behind You', 'What the Gale Leaves'],
  farshore_isle: ['farshore', 'All the Way Round', 'The Island Remembers', 'Flotsam and Better'],
};

const pointsOf = ({ id, pois }: ZoneDef): DeedMark[] =>
  pois.flatMap((poi): DeedMark[] => (poi.id ? [`poi:${id}:${poi.id}`] : []));

const explorers: Rows = zoneList.map((zone) => {
  const [key, name] = LANDS[zone.id];
  const description = `Visit every place of note in ${zone.name}.`;
  return [`exp_${key}`, name, description, 10, { kind: 'visits', markIds: pointsOf(zone) }];
});

/** Quests that everybody can finish, once. */
function storyOf(zoneId: string): string[] {
  const { quests, order } = zoneQuests[zoneId] ?? { quests: {}, order: [] };
  return order.filter((id) => {
    const { retired, repeatable, requiredClass, completionEffect } = quests[id] ?? { retired: true };
    return !retired && !repeatable && !requiredClass && !completionEffect;
  });
}

const NODE_NAMES = { ore: 'a vein', wood: 'a tree', herb: 'a herb' };

const chronicles: Rows = zoneList.flatMap((zone): Rows => {
  const [key, , helper, gatherer] = LANDS[zone.id];
  const questIds = storyOf(zone.id);
  const types = [...new Set(resourceNodes.filter(({ zoneId }) => zoneId === zone.id).map(({ type }) => type))];
  const rows: Rows[number][] = [];
  if (questIds.length > 0) {
    const description = `Finish the ${questIds.length} stories that ${zone.name} has to tell.`;
    rows.push([`chr_${key}_quests`, helper, description, 25, { kind: 'quests', questIds }]);
  }
  if (zone.lakes.length > 0) {
    const name = `A Line in ${zone.name}`;
    rows.push([
      `chr_${key}_first_cast`,
      name,
      `Catch a fish in ${zone.name}.`,
      5,
      { kind: 'visit', markId: `fish:${zone.id}` },
    ]);
  }
  if (types.length > 0) {
    const things = new Intl.ListFormat('en-GB').format(types.map((type) => NODE_NAMES[type]));
    const markIds = types.map((type): DeedMark => `gather:${zone.id}:${type}`);
    rows.push([
      `chr_${key}_gatherer`,
      gatherer,
      `Gather from ${things} in ${zone.name}.`,
      5,
      { kind: 'visits', markIds },
    ]);
  }
  return rows;
});

// biome-ignore format: a table
export const explorationDeeds: Deed[] = deeds('exploration', [
  ...explorers,
  ['exp_all_lands', 'There and Back and There', 'Visit every place of note in every land.', 50, { kind: 'meta', deedIds: explorers.map(([id]) => id) }, border],
  ['exp_something_shiny', 'Something Shiny', 'Pick up something that somebody left lying about.', 5, { kind: 'stat', stat: 'groundObjectsLooted', count: 1 }],
  ['exp_last_keep', 'Nobody Home', 'Set foot in the Last Keep.', 10, { kind: 'visit', markId: 'dungeon:the_last_keep' }],
  ['exp_dawnhold', 'Wipe Your Boots', 'Set foot in Dawnhold.', 10, { kind: 'visit', markId: 'dungeon:dawnhold_castle' }],
  ['exp_temple', 'Mind the Step, It’s Wet', 'Set foot in the Drowned Temple.', 10, { kind: 'visit', markId: 'dungeon:drowned_temple' }],
  ['exp_waking_peak', 'That Hill Just Moved', 'See Thunzharr awake, from nearer than is wise.', 10, { kind: 'visit', markId: 'witness:thunzharr_waking_peak' }],
]);

// biome-ignore format: a table
export const chronicleDeeds: Deed[] = deeds('chronicle', [
  ...chronicles,
  ['chr_vale_packbreaker', 'Packbreaker', 'Kill three forest wolves within ten seconds.', 10, { kind: 'manual' }],
  ['chr_marsh_hush_the_mending', 'Hush the Mending', 'Kill a Gravecaller mender while one of its charges still stands, having harmed none of them.', 25, { kind: 'manual' }],
  ['chr_marsh_clean_bloat', 'Not a Drop on You', 'Kill ten bog bloats without being caught by their bursting.', 10, { kind: 'stat', stat: 'bloatCleanKills', count: 10 }],
  ['chr_chroniclers', 'For the Record', 'Talk to all three chroniclers.', 10, { kind: 'visits', markIds: ['npc:chronicler_saul', 'npc:chronicler_osric_fenn', 'npc:chronicler_edda_hartwell'] }, title],
]);
