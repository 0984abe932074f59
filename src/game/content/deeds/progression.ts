import { LIFETIME_XP_MILESTONES } from '../shared/formulas';
import { border, type CountedCriterion, deeds, title } from './deed';

const stat = (name: Extract<CountedCriterion, { kind: 'stat' }>['stat'], count = 1): CountedCriterion => ({
  kind: 'stat',
  stat: name,
  count,
});

/** Those who go on past the last level. */
const MILESTONES: Record<string, [name: string, description: string, renown: number]> = {
  veteran: ['The Long Road', 'Gather 250,000 experience over your life.', 25],
  champion: ['The Longer Road', 'Gather 500,000 experience over your life.', 25],
  paragon: ['No Road Left', 'Gather 1,000,000 experience over your life.', 50],
  mythic: ['They Will Not Believe You', 'Gather 2,500,000 experience over your life.', 50],
  eternal: ['Older Than the Inn', 'Gather 5,000,000 experience over your life.', 50],
};

const milestones = LIFETIME_XP_MILESTONES.map(({ id, lifetimeXp: amount, kind }, index) => {
  const [name, description, renown] = MILESTONES[id];
  const reward = kind === 'title' ? title : border;
  // The last three take longer than anybody should be asked for.
  const more = { ...reward, milestone: id, ...(index >= 2 && { feat: true as const }) };
  return [`prog_${id}`, name, description, renown, { kind: 'lifetimeXp', amount }, more] as const;
});

// biome-ignore format: a table
export const progressionDeeds = deeds('progression', [
  ['prog_level_5', 'Finding Your Feet', 'Reach level 5.', 5, { kind: 'level', level: 5 }],
  ['prog_level_10', 'Halfway Up the Hill', 'Reach level 10.', 10, { kind: 'level', level: 10 }],
  ['prog_level_15', 'The Air Gets Thin', 'Reach level 15.', 10, { kind: 'level', level: 15 }],
  ['prog_level_20', 'As Far As It Goes', 'Reach level 20.', 25, { kind: 'level', level: 20 }, title],
  ...milestones.map(([id, name, description, renown, trigger, more]): Parameters<typeof deeds>[1][number] => [id, name, description, renown, trigger, more]),
  ['prog_specialised', 'A Calling of Your Own', 'Choose a specialization.', 5, { kind: 'flag', flag: 'specialised' }],
  ['prog_prestige', 'Once More, With Feeling', 'Earn a rank of prestige.', 25, { kind: 'flag', flag: 'prestiged' }],
  ['prog_riding', 'Who Holds the Reins', 'Learn to ride.', 10, { kind: 'flag', flag: 'riding' }],
  ['prog_first_craft', 'Made, Not Bought', 'Craft anything.', 5, stat('craftsPerformed')],
  ['prog_guildsworn', 'Sworn to Two Trades', 'Attune yourself to a pair of crafts.', 10, stat('attunementsCompleted')],
  ['prog_well_rested', 'Up With the Lark', 'Fight until nothing is left of your rest.', 5, { kind: 'manual' }],
  ['prog_craft_75', 'Journeyman', 'Bring a craft to 75.', 10, { kind: 'craftSkill', level: 75 }],
  ['prog_craft_125', 'Master of the Bench', 'Bring a craft to 125.', 25, { kind: 'craftSkill', level: 125 }, title],
  ['prog_crafts_75', 'Three Aprons', 'Bring three crafts to 75.', 25, { kind: 'craftSkill', level: 75, count: 3 }],
  ['prog_bench_100', 'The Smith Knows Your Name', 'Craft 100 things at a station.', 25, stat('hubCraftsPerformed', 100)],
  ['prog_salvage_25', 'Worth More in Pieces', 'Salvage 25 things.', 10, stat('salvagesPerformed', 25)],
  ['prog_masterwork', 'Better Than It Had to Be', 'Craft a masterwork.', 25, stat('masterworksCrafted')],
  ['prog_gather_100', 'Dirt Under the Nails', 'Bring a gathering profession to 100.', 10, { kind: 'gathering', amount: 100 }],
  ['prog_gather_all', 'Nothing Left Lying', 'Bring all four gathering professions to 100.', 50, { kind: 'gathering', amount: 100, count: 4 }, title],
  ['prog_party', 'Better Company', 'Join a party.', 5, stat('partiesJoined')],
  ['prog_trade', 'A Fair Exchange', 'Complete a trade with another player.', 5, stat('tradesCompleted')],
  ['prog_parcel', 'Signed, Sealed', 'Send a parcel or money by mail.', 5, stat('mailAttachmentsSent')],
  ['prog_guild', 'A Name on the Wall', 'Found a guild.', 10, stat('guildsFounded')],
  ['prog_bank', 'Under Lock and Key', 'Visit a bank.', 5, { kind: 'visit', markId: 'npc:bank' }],
  ['prog_looted_gold', 'Finders, Keepers', 'Loot 10 gold from the fallen.', 10, stat('lootCopper', 100_000)],
  ['prog_market_gold', 'Buy Low', 'Earn 10 gold on the World Market.', 10, stat('marketSaleCopper', 100_000)],
]);
