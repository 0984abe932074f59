// What becomes of each field of a player's record when he leaves. A feature that makes one last gives it a keeper here.
import { isDeedMark } from '../../content/deeds/deed';
import { skinRanks } from '../../content/items/skins';
import { validateTownFocusAllocation } from '../../content/professions/focus';
import { DEED_STAT_KEYS, EQUIP_SLOTS } from '../../content/shared/constants';
import { isRecord } from '../../content/shared/records';
import { loadReliquaryJournal, saveReliquaryJournal } from '../deeds/reliquary';
import { soundBank } from '../economy/bank';
import type { Kal7PlayerFields } from '../kal7/playerFields';
import { parseToolEffectSlots } from '../professions/toolSlots';
import { type HonorArenaDaily, sanitizeHonorArenaDaily } from '../pvp/honor';
import type { PlayerRecord } from '../world/playerRecord';
import {
  amount,
  anyNumber,
  type Decisions,
  flag,
  isKey,
  type Keeper,
  key,
  listOf,
  mapOf,
  mended,
  oneOf,
  orElse,
  orNull,
  plain,
  recordOf,
  savedAs,
  setOf,
  shape,
  text,
  wholeNumber,
  worldTime,
} from './keepers';
import { bagSockets, bankStacks, equipment, equipmentInstances, itemId, stacks } from './keptGoods';
import { questCadence, questId, questLog } from './keptQuests';

/** Saved whole, and checked by a rule of its own once class and level are known. */
const checkedLater: Keeper<never> = { save: (value) => JSON.parse(JSON.stringify(value)), load: () => undefined };

type Field<Name extends keyof PlayerRecord> = NonNullable<PlayerRecord[Name]>;

const keys = orElse(setOf(key), () => new Set());
const tallies = orElse(mapOf(wholeNumber), () => new Map());
const focusAllocation = mended(
  recordOf(wholeNumber),
  (points) => validateTownFocusAllocation({}, points, true).allocation,
);
const zeroOrMore = orElse(wholeNumber, () => 0);

/** What another game profile adds to a record is kept by its own rules. */
export const keptRecord: Decisions<Omit<PlayerRecord, keyof Kal7PlayerFields>> = {
  // Whoever adds him to a world says who he is there.
  entityId: 'notSaved',
  characterId: 'notSaved',
  name: 'notSaved',
  cls: 'notSaved',
  isDevBot: 'notSaved',
  isFiestaBot: 'notSaved',
  isVcupBot: 'notSaved',
  connectionLost: 'notSaved',

  // the account's and the client's, which a realm keeps apart
  accountCosmetics: 'notSaved',
  actionBarLayout: 'notSaved',

  // this session
  leaving: 'notSaved',
  joinedAt: 'notSaved',
  lastActiveTick: 'notSaved',
  wireRev: 'notSaved',
  moveInput: 'notSaved',
  marketQuery: 'notSaved',
  sellPriceItemId: 'notSaved',
  runningCast: 'notSaved',
  queuedTap: 'notSaved',
  pendingUnstuck: 'notSaved',
  refusedDoorId: 'notSaved',
  turnedAt: 'notSaved',
  riftSilence: 'notSaved',
  attackHintDue: 'notSaved',
  tooNearSince: 'notSaved',
  tabbedAt: 'notSaved',
  lastUse: 'notSaved',
  lastWhisperer: 'notSaved',
  shunned: 'notSaved',
  away: 'notSaved',

  // purse and goods
  copper: wholeNumber,
  honor: wholeNumber,
  delveMarks: wholeNumber,
  renown: wholeNumber,
  fame: wholeNumber,
  inventory: stacks,
  bags: bagSockets,
  bank: mended(
    shape<Field<'bank'>>({
      inventory: orElse(bankStacks, () => []),
      purchasedSlots: zeroOrMore,
      bonusSlots: zeroOrMore,
    }),
    soundBank,
  ),
  bankBonusSources: 'notSaved',
  equipment,
  equipmentInstance: equipmentInstances,
  equipmentRecipe: recordOf(key, oneOf(EQUIP_SLOTS)),
  vendorBuyback: stacks,
  autoEquip: flag,
  firebottleReadyAt: worldTime,

  // growth
  xp: amount,
  lifetimeXp: amount,
  restedXp: amount,
  prestigeRank: wholeNumber,
  playtimeSeconds: amount,
  talents: checkedLater,
  loadouts: checkedLater,
  activeLoadout: checkedLater,
  talentMods: 'derived',
  known: 'derived',

  // quests and deeds
  questLog,
  questsDone: setOf(questId),
  questCadence,
  counters: recordOf(amount),
  deedStats: shape<Field<'deedStats'>>({
    counters: orElse(recordOf<number>(amount, oneOf(DEED_STAT_KEYS)), () => ({})),
    itemsDiscovered: orElse(setOf(itemId), () => new Set()),
    visited: orElse(setOf(plain<string>((mark) => isKey(mark) && isDeedMark(mark))), () => new Set()),
    dungeonClears: tallies,
  }),
  deedsEarned: mapOf(text),
  unlockedMilestones: setOf(key),
  visited: setOf(key),
  reliquary: orNull(savedAs(plain<unknown>(isRecord), saveReliquaryJournal, loadReliquaryJournal)),

  // professions
  archetype: checkedLater,
  townFocus: focusAllocation,
  pendingTownFocus: orNull(
    shape<Field<'pendingTownFocus'>>({
      allocation: focusAllocation,
      readyAtTime: worldTime,
      coin: wholeNumber,
      materials: wholeNumber,
    }),
  ),
  craftSkills: mapOf(amount),
  gatheringProficiency: mapOf(amount),
  knownRecipes: setOf(key),
  nodeHarvestReadyAt: mapOf(worldTime),
  toolEffectSlots: {
    save: (slots) => Object.fromEntries(Array.from(slots, ([professionId, slot]) => [professionId, { ...slot }])),
    load: (stored) => parseToolEffectSlots(stored),
  },
  craftActionTimes: 'notSaved',
  mobileStation: 'notSaved',
  lastCraftResult: 'notSaved',
  lastTrainResult: 'notSaved',
  lastSalvageResult: 'notSaved',
  lastDisenchantResult: 'notSaved',
  lastEnchantResult: 'notSaved',
  lastMasterwork: 'notSaved',

  // riding
  ridingTrained: flag,
  ownedMounts: setOf(key),
  lastMountKey: key,
  mountTraining: 'notSaved',
  mountRace: 'notSaved',

  // looks and honours; an opened cache is kept, or leaving would roll it anew
  skin: wholeNumber,
  skinCatalog: oneOf(['class', 'mech']),
  weaponSkins: setOf(key),
  pendingSkinRank: oneOf(skinRanks),
  pendingSkinCatalog: oneOf(['class', 'mech']),
  pendingSkinItemId: itemId,
  titles: listOf(key),
  activeTitle: orNull(key),
  activeBorder: orNull(key),

  // instances; a lockout ends by the wall's clock, in milliseconds
  dungeonDifficulty: oneOf(['normal', 'heroic']),
  dungeonClears: mapOf(wholeNumber),
  delveClears: mapOf(wholeNumber),
  companionUpgrades: mapOf(wholeNumber),
  raidLockouts: mapOf(amount),
  heroicDaily: shape<Field<'heroicDaily'>>({ date: text, marked: keys }),
  delveDaily: shape<Field<'delveDaily'>>({ date: text, firstClearXp: keys, markClears: zeroOrMore }),

  // matches
  arenaRating: amount,
  arenaWins: wholeNumber,
  arenaLosses: wholeNumber,
  arenaDraws: wholeNumber,
  arena2v2Rating: amount,
  arena2v2Wins: wholeNumber,
  arena2v2Losses: wholeNumber,
  arena2v2Draws: wholeNumber,
  bgRating: amount,
  bgWins: wholeNumber,
  bgLosses: wholeNumber,
  bgDraws: wholeNumber,
  bgCaptures: wholeNumber,
  vcupWins: wholeNumber,
  vcupLosses: wholeNumber,
  vcupDraws: wholeNumber,
  vcupGuildWins: wholeNumber,
  vcupGuildLosses: wholeNumber,
  vcupBetWins: wholeNumber,
  vcupBetLosses: wholeNumber,
  vcupBetNet: anyNumber,
  honorArenaDaily: orNull(mended(plain<HonorArenaDaily>(isRecord), (kept) => sanitizeHonorArenaDaily({ ...kept }))),
  fiestaAugments: 'notSaved',
  fiestaMods: 'notSaved',
  fiestaRestore: 'notSaved',
  fiestaSpecial: 'notSaved',
  sportRole: 'notSaved',
  vcupKit: 'notSaved',
};
