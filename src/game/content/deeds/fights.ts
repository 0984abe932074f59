// Deeds of the fight: against creatures, in dungeons, between players.
import { delveList } from '../instances/delves/delveDefs';
import { dungeonDefs, heroicDungeonTuning } from '../instances/dungeonDefs';
import { mobTemplates } from '../zones/allMobs';
import { border, type CountedCriterion, type Deed, type DeedCriterion, type DeedMark, deeds, title } from './deed';

type Rows = Parameters<typeof deeds>[1];
type Stat = Extract<DeedCriterion, { kind: 'stat' }>['stat'];
const stat = (name: Stat, count = 1): CountedCriterion => ({ kind: 'stat', stat: name, count });
const MANUAL = { kind: 'manual' } as const;

/** Whose death leaves a mark with all who had a part in it. */
export const slainMarkTemplates: ReadonlySet<string> = new Set(
  Object.values(mobTemplates)
    .filter(({ rare }) => rare)
    .map(({ id }) => id),
);

// biome-ignore format: a table
export const combatDeeds: Deed[] = deeds('combat', [
  ['cmb_kills_10', 'First Blood, Mostly Theirs', 'Kill 10 creatures.', 5, stat('kills', 10)],
  ['cmb_kills_250', 'A Reputation Among Wolves', 'Kill 250 creatures.', 10, stat('kills', 250)],
  ['cmb_kills_2500', 'The Forest Is Very Quiet', 'Kill 2,500 creatures.', 25, stat('kills', 2500), title],
  ['cmb_damage_100k', 'It Adds Up', 'Deal 100,000 damage.', 10, stat('damageDealt', 100_000)],
  ['cmb_damage_1m', 'It Has Added Up', 'Deal 1,000,000 damage.', 25, stat('damageDealt', 1_000_000)],
  ['cmb_crits_500', 'Right Between the Ribs', 'Land 500 critical hits.', 10, stat('crits', 500)],
  ['cmb_dummy_10k', 'It Had It Coming', 'Deal 10,000 damage to training dummies.', 5, stat('dummyDamage', 10_000)],
  ['cmb_giantslayer', 'Giantslayer', 'Land the killing blow on a creature five levels above you.', 10, MANUAL],
  ['cmb_rares_5', 'Rarer Now', 'Kill five different rare creatures.', 25, { kind: 'visits', markIds: [...slainMarkTemplates].map((id): DeedMark => `slain:${id}`), count: 5 }],
  ['cmb_thunzharr', 'Back to Sleep', 'Have a part in putting Thunzharr down.', 25, stat('thunzharrKills')],
  ['cmb_thunzharr_10', 'Lullaby', 'Have a part in putting Thunzharr down ten times.', 50, stat('thunzharrKills', 10), title],
]);

const RENOWN = { normal: 10, heroic: 25 };
const HEROIC_NAMES: Record<string, string> = {
  hollow_crypt: 'Hollower Still',
  sunken_bastion: 'Twice Sunk',
  drowned_temple: 'Deep Breath',
  gravewyrm_sanctum: 'The Wyrm Turned',
  wildheart_basin: 'Wilder at Heart',
  nythraxis_boss_arena: 'The Scourge Ends Here',
};

const clears: Rows = Object.keys(heroicDungeonTuning).flatMap((dungeonId): Rows => {
  const { name } = dungeonDefs[dungeonId];
  const clear = (difficulty: 'normal' | 'heroic') =>
    ({ kind: 'dungeonClears', dungeonId, difficulty, count: 1 }) as const;
  return [
    [`dgn_${dungeonId}`, name, `Finish ${name}.`, RENOWN.normal, clear('normal')],
    [
      `dgn_${dungeonId}_heroic`,
      HEROIC_NAMES[dungeonId] ?? name,
      `Finish ${name} on Heroic.`,
      RENOWN.heroic,
      clear('heroic'),
    ],
  ];
});

const delves: Rows = delveList.flatMap(
  ({ id, name, tiers }): Rows =>
    tiers.map((tier) => {
      const heroic = tier.id === 'heroic';
      const where = heroic ? `${name} on Heroic` : name;
      return [
        `dgn_${id}_${tier.id}`,
        heroic ? `${name}, and Deeper` : name,
        `Finish ${where}.`,
        heroic ? RENOWN.heroic : RENOWN.normal,
        { kind: 'delveClears', delveId: id, tier: tier.id, count: 1 },
      ];
    }),
);

// biome-ignore format: a table
export const dungeonDeeds: Deed[] = deeds('dungeons', [
  ...clears,
  ['dgn_all_heroic', 'Nothing Left to Prove', 'Finish every dungeon and the raid on Heroic.', 50, { kind: 'meta', deedIds: clears.map(([id]) => id).filter((id) => id.endsWith('_heroic')) }, border],
  ['dgn_full_party', 'All Five of Us', 'Finish a dungeon in a full party.', 10, stat('fullPartyDungeonClears')],
  ['dgn_bosses_50', 'Last One Standing', 'See the last boss of a dungeon fall 50 times.', 50, stat('dungeonFinalBossKills', 50), title],
  ['dgn_morthen_deathless', 'No Candles for Us', 'Kill Morthen on Heroic without a death in your party.', 25, MANUAL],
  ['dgn_korzul_deathless', 'Not One More Grave', 'Kill Korzul on Heroic without a death in your party.', 25, MANUAL],
  ['dgn_nythraxis_deathless', 'All Present and Correct', 'Kill Nythraxis on Heroic without a death in your raid.', 50, MANUAL, title],
  ['dgn_morthen_three', 'Three Is a Crowd', 'Kill Morthen with no more than three players.', 25, MANUAL],
  ['dgn_vael_alone', 'Through the Mist, One by One', 'Kill Vael once everything he called is dead.', 10, MANUAL],
  ['dgn_velkhar_alone', 'No Mourners', 'Kill Velkhar once everything he called is dead.', 10, MANUAL],
  ['dgn_nythraxis_untouched', 'Mind the Cleaver', 'Kill Nythraxis with nobody but his victim touched by Gravebreaker.', 25, MANUAL],
  ['dgn_nythraxis_wardens', 'The Stones Held', 'Kill Nythraxis without ever letting him speak his rage to its end.', 25, MANUAL],
  ['dgn_korzul_swift', 'Home for Supper', 'Kill Korzul within 15 minutes of walking in.', 25, MANUAL],
  ...delves,
  ['dgn_nhalia_unstruck', 'For Whom It Doesn’t', 'Finish the Drowned Litany with nobody touched by Sister Nhalia’s bells.', 25, MANUAL],
  ['dgn_rite_faultless', 'Perfect Pitch', 'Open the drowned reliquary without touching a wrong shrine.', 10, MANUAL],
  ['dgn_companion_rescue', 'Good Help Is Hard to Lose', 'Be there when your companion in a delve raises the fallen.', 10, MANUAL],
  ['dgn_lock_one_pick', 'One Pick, No Spare', 'Open a warded chest with a single pick.', 10, MANUAL],
  ['dgn_rift', 'Through and Back', 'Close a rift.', 10, stat('riftClears')],
  ['dgn_rift_25', 'Seamstress of the World', 'Close 25 rifts.', 25, stat('riftClears', 25)],
  ['dgn_rift_s', 'Past the Last Stair', 'Close a rift of the highest rank.', 50, stat('riftSRankClears'), title],
]);

// biome-ignore format: a table
export const pvpDeeds: Deed[] = deeds('pvp', [
  ['pvp_duel', 'Shake Hands After', 'Win a duel.', 5, stat('duelsWon')],
  ['pvp_duel_25', 'Any Time, Any Place', 'Win 25 duels.', 25, stat('duelsWon', 25), title],
  ['pvp_arena_first_match', 'Sand in Your Boots', 'Fight a rated bout in the arena.', 5, MANUAL],
  ['pvp_rating_1v1', 'Alone at the Top', 'Reach a rating of 1700 in single bouts.', 50, { kind: 'arenaRating', bracket: '1v1', rating: 1700 }, border],
  ['pvp_rating_2v2', 'Back to Back', 'Reach a rating of 1700 in bouts of pairs.', 50, { kind: 'arenaRating', bracket: '2v2', rating: 1700 }, title],
  ['pvp_fiesta_first_bout', 'You Are Invited', 'Play a Fiesta to its end among players.', 5, MANUAL],
  ['pvp_fiesta_first_win', 'Life of the Party', 'Win a Fiesta among players.', 10, MANUAL],
  ['pvp_fiesta_full_build', 'Dressed for the Occasion', 'Win a Fiesta among players with three augments.', 10, MANUAL],
  ['pvp_fiesta_double', 'Two for the Price of One', 'Take two down within four seconds of each other in a Fiesta among players.', 10, MANUAL],
  ['pvp_fiesta_shutdown', 'The Music Stops', 'End a streak of three in a Fiesta among players.', 10, MANUAL],
  ['pvp_fiesta_ten', 'Dancing on the Tables', 'Take down ten in one Fiesta among players.', 25, MANUAL],
  ['pvp_fiesta_powerups', 'One of Everything', 'Pick up every kind of gem in Fiestas among players.', 10, { kind: 'visits', markIds: ['powerup:pow_berserker', 'powerup:pow_colossus', 'powerup:pow_speed_demon', 'powerup:pow_moon_boots'] }],
  ['pvp_bg_win', 'Three Flags Home', 'Win a battle in Thornhollow Fields.', 10, { kind: 'meter', meter: 'fieldWins', amount: 1 }],
  ['pvp_bg_win_25', 'Lord of the Thorns', 'Win 25 battles in Thornhollow Fields.', 50, { kind: 'meter', meter: 'fieldWins', amount: 25 }, title],
  ['pvp_bg_captures_10', 'Light Fingers, Fast Feet', 'Carry ten flags home.', 25, { kind: 'meter', meter: 'fieldCaptures', amount: 10 }],
  ['pvp_vcup_first_goal', 'One for the Village', 'Score in a rated match on the Sowfield.', 5, MANUAL],
  ['pvp_vcup_first_win', 'The Whole Inn Sings', 'Win a rated match on the Sowfield.', 10, MANUAL],
  ['pvp_vcup_golden_goal', 'Next One Wins', 'Score the golden goal of a rated match.', 25, MANUAL],
  ['pvp_vcup_hat_trick', 'Hats on the Turf', 'Score three times in one rated match of three a side or more.', 25, MANUAL],
  ['pvp_vcup_first_save', 'Nothing Gets Past Nan', 'Keep a shot out of your goal in a rated match.', 10, MANUAL],
  ['pvp_vcup_clean_sheet', 'Washed and Ironed', 'Keep your goal for a whole rated match and let nothing in.', 25, MANUAL],
  ['pvp_card_duel', 'Nothing Up My Sleeve', 'Win a card duel.', 5, stat('cardDuelsWon')],
]);

// biome-ignore format: a table
export const collectionDeeds: Deed[] = deeds('collection', [
  ['col_items_50', 'It Might Come in Useful', 'Find 50 different things.', 5, { kind: 'meter', meter: 'itemsFound', amount: 50 }],
  ['col_items_250', 'A Place for Everything', 'Find 250 different things.', 25, { kind: 'meter', meter: 'itemsFound', amount: 250 }, title],
  ['col_page_crypt', 'Every Last Candle', 'Fill the heroic page of the Hollow Crypt in the reliquary.', 25, MANUAL],
  ['col_page_raid', 'The Scourge’s Estate', 'Fill the raid’s page in the reliquary.', 50, MANUAL],
  ['col_page_rares', 'They Were One of a Kind', 'Kill every rare creature that the reliquary remembers.', 50, MANUAL],
  ['col_curator', 'Do Not Touch the Glass', 'Become a curator of the highest rank.', 50, MANUAL, border],
  ['col_reliquary_conquerors', 'To the Victor', 'Fill every counted page on the conquerors’ shelf of the reliquary.', 50, MANUAL],
  ['col_reliquary_complete', 'Room for One More', 'Own every relic that the reliquary counts.', 50, MANUAL, { feat: true }],
  ['col_mount', 'Four More Legs', 'Own a mount.', 10, { kind: 'meter', meter: 'mounts', amount: 1 }],
  ['col_mounts_3', 'A Stable of Your Own', 'Own three mounts.', 25, { kind: 'meter', meter: 'mounts', amount: 3 }],
]);

// biome-ignore format: a table
export const hiddenDeeds: Deed[] = deeds('hidden', [
  ['hid_keepers_toll_twice', 'The Keeper’s Toll, Twice', 'Die while still sick from dying.', 5, MANUAL, { hidden: true }],
  ['hid_deaths_100', 'On First-Name Terms', 'Die 100 times.', 10, stat('deaths', 100), { hidden: true, ...title }],
  ['hid_duels_lost_10', 'A Good Sport', 'Lose 10 duels.', 10, stat('duelsLost', 10), { hidden: true }],
]);
