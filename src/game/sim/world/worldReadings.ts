import { bagCapacity } from '../../content/items/stacks';
import { resourceNodesById } from '../../content/professions/nodes';
import type { DungeonDifficulty, Id } from '../../content/shared/constants';
import { resolvedAbility } from '../casting/known';
import { nodeSecondsLeft } from '../professions/gathering';
import { questStateFor } from '../quests/availability';
import type { Entity } from './entity';
import type { GameWorldQueries, GameWorldState } from './gameWorld';
import { consecrationViews, frostRingViews, hourglassViews } from './groundViews';
import type { PlayerRecord } from './playerRecord';
import { craftingIdentityFor, leaderboardPage, pageOf, professionSkills } from './standings';
import type { WorldContext } from './worldContext';
import { closedMessages } from './worldMessages';

/** All that a client reads of a world in the page. Members speak of the primary player. */
export abstract class WorldReadings implements GameWorldState, GameWorldQueries {
  abstract readonly ctx: WorldContext;
  /** Offline the bars live in the browser's storage; what is saved here is handed back once. */
  protected savedBarLayout: unknown;

  readonly realm = 'Offline';
  readonly petSpecialCommandsSupported = true;

  // Of rooms still to come: nothing concerns the player.
  readonly accountAdmin = null;
  readonly archetypeTitle = null;
  readonly toolEffectSlots = [];
  readonly recipeList = [];
  readonly commissionOrders = [];
  readonly reliquaryMarks = new Set<string>();
  readonly reliquaryFirstFind = {};
  readonly reliquaryObtainCounts = {};
  readonly reliquaryRecent = [];
  readonly delveRun = null;
  readonly companionState = null;
  readonly lockpickState = null;
  readonly riftFloor = null;
  readonly riftEventExpiresAtMs = null;
  readonly mountRaceView = null;
  readonly partyInfo = null;
  readonly tradeInfo = null;
  readonly arenaInfo = null;
  readonly bgInfo = null;
  readonly duelInfo = null;
  readonly cupInfo = null;
  readonly cardMinigameInfo = null;
  readonly dungeonFinderInfo = null;
  readonly dungeonFinderBoard = [];
  readonly mailUnread = 0;
  readonly mailInfo = null;
  readonly marketInfo = null;
  readonly bankInfo = null;
  readonly guildBankInfo = null;
  readonly guildBankLog = null;
  readonly socialInfo = null;

  /** The primary player's record; there is none to read once the last player has left. */
  get record(): PlayerRecord {
    return this.ctx.players.get(this.ctx.primaryId) as PlayerRecord;
  }
  get player(): Entity {
    return this.ctx.entities.get(this.ctx.primaryId) as Entity;
  }
  get playerId() {
    return this.ctx.primaryId;
  }
  get entities() {
    return this.ctx.entities;
  }
  get cfg() {
    return this.ctx.cfg;
  }
  get time() {
    return this.ctx.time;
  }
  get tickCount() {
    return this.ctx.tickCount;
  }
  get riftCollisionToken() {
    return this.ctx.riftCollisionToken;
  }
  get stationPlacements() {
    return this.ctx.stationPlacements;
  }
  get accountCosmetics() {
    return this.ctx.accountCosmetics;
  }
  get inventory() {
    return this.record.inventory;
  }
  get copper() {
    return this.record.copper;
  }
  get bags() {
    return this.record.bags;
  }
  get equipment() {
    return this.record.equipment;
  }
  get equipmentInstance() {
    return this.record.equipmentInstance;
  }
  get known() {
    return this.record.known;
  }
  get talents() {
    return this.record.talents;
  }
  get talentMods() {
    return this.record.talentMods;
  }
  get loadouts() {
    return this.record.loadouts;
  }
  get activeLoadout() {
    return this.record.activeLoadout;
  }
  get questLog() {
    return this.record.questLog;
  }
  get questsDone() {
    return this.record.questsDone;
  }
  get xp() {
    return this.record.xp;
  }
  get restedXp() {
    return this.record.restedXp;
  }
  get lifetimeXp() {
    return this.record.lifetimeXp;
  }
  get prestigeRank() {
    return this.record.prestigeRank;
  }
  get honor() {
    return this.record.honor;
  }
  get fame() {
    return this.record.fame;
  }
  get renown() {
    return this.record.renown;
  }
  get playtimeSeconds() {
    return this.record.playtimeSeconds;
  }
  get unlockedMilestones() {
    return this.record.unlockedMilestones;
  }
  get activeTitle() {
    return this.record.activeTitle;
  }
  get activeBorder() {
    return this.record.activeBorder;
  }
  get deedsEarned() {
    return this.record.deedsEarned;
  }
  get deedStats() {
    return this.record.deedStats;
  }
  get craftSkills() {
    return this.record.craftSkills;
  }
  get gatheringProficiency() {
    return this.record.gatheringProficiency;
  }
  get townFocus() {
    return this.record.townFocus;
  }
  get vendorBuyback() {
    return this.record.vendorBuyback;
  }
  get delveMarks() {
    return this.record.delveMarks;
  }
  get companionUpgrades() {
    return this.record.companionUpgrades;
  }
  get bagCapacity() {
    return bagCapacity(this.record.bags);
  }
  get talentSpec() {
    return this.record.talentMods.spec;
  }
  get talentRole() {
    return this.record.talentMods.role;
  }
  get pkMarked() {
    return this.player.pkMarked;
  }
  get hobbyCraft() {
    return this.record.archetype.hobbyCraft;
  }
  get activeMobileStationCraft() {
    return this.record.mobileStation?.craftId ?? null;
  }
  get craftingIdentity() {
    return craftingIdentityFor(this.record, this.tickCount);
  }
  get professionsState() {
    return { skills: professionSkills(this.record) };
  }
  get activeFrostRings() {
    return frostRingViews(this.ctx);
  }
  get activeTemporalHourglasses() {
    return hourglassViews(this.ctx);
  }
  get activeConsecrations() {
    return consecrationViews(this.ctx);
  }
  get nodeCooldowns(): ReadonlyMap<string, number> {
    const ready = [...this.record.nodeHarvestReadyAt].filter(([, at]) => at > this.time);
    return new Map(ready.map(([nodeId, at]) => [nodeId, at - this.time]));
  }

  resolvedAbility = (abilityId: string, pid: Id = this.playerId) => resolvedAbility(this.ctx, pid, abilityId);
  questState = (questId: string, pid: Id = this.playerId) => questStateFor(this.ctx, pid, questId);
  nodeRespawnSeconds = (nodeId: string) => nodeSecondsLeft(this.record, nodeId, this.time);
  nodeHarvestableByMe = (nodeId: string) => resourceNodesById.has(nodeId) && this.nodeRespawnSeconds(nodeId) <= 0;
  dungeonDifficulty = (): DungeonDifficulty => this.record.dungeonDifficulty;
  ownedMounts = () => [...this.record.ownedMounts];
  leaderboard = async (page?: number, size?: number) => leaderboardPage(this.ctx, page, size);
  deedsRecent = async () => [...this.record.deedsEarned.keys()].slice(-8).reverse();

  async searchCharacters(text: string): Promise<{ name: string }[]> {
    const names = [...this.ctx.players.values()].map(({ name }) => ({ name }));
    return names.filter(({ name }) => name.toLowerCase().includes(text.toLowerCase()));
  }

  takeActionBarLayoutRestore(): unknown {
    const layout = this.savedBarLayout;
    this.savedBarLayout = undefined;
    return layout;
  }

  // Of rooms still to come, and of what only a realm knows.
  riftBossDeathZones = () => [];
  activeLootRolls = () => [];
  activeMasterLootRolls = () => [];
  lootRollGroupStatus = () => [];
  raidLockouts = () => [];
  delveShopOffers = () => [];
  markerFor = () => null;
  reliquaryPageCompletion = () => 0;
  reliquaryCatalogCompletion = () => 0;
  reliquaryCuratorRank = () => 0;
  reliquaryPageClearCount = () => 0;
  guildLeaderboard = emptyBoard;
  devLeaderboard = emptyBoard;
  deedsLeaderboard = emptyBoard;
  dailyRewardLeaderboard = emptyBoard;
  dailyRewards = () => Promise.reject(new Error(closedMessages.online));
  spinDailyReward = () => Promise.reject(new Error('daily spin unavailable'));
  dailyRewardHistory = async () => [];
  deedsRarity = async () => null;
  characterProfile = async () => null;
}

async function emptyBoard(page?: number, size?: number) {
  return pageOf([], page, size);
}
