import { MapWindow } from '../map/mapWindow';
import { QuestDialog } from '../quests/questDialog';
import { BagsWindow } from '../windows/bags/bagsWindow';
import { CharacterSheetWindow } from '../windows/character/characterSheetWindow';
import { LootWindow } from '../windows/loot/lootWindow';
import { VendorWindow } from '../windows/vendor/vendorWindow';
import type { WindowOf, WindowRow } from './windowRack';

/** Every window of the game. One that a key opens stands under the name of that key's action. */
export const windowRows = {
  bags: {
    id: 'bags',
    early: true,
    load: async () => BagsWindow,
  },
  char: {
    id: 'char-window',
    besideBags: 'char-bags-paired',
    early: true,
    load: async () => CharacterSheetWindow,
  },
  loot: {
    id: 'loot-window',
    early: true,
    fixedSize: true,
    placed: 'byItself',
    load: async () => LootWindow,
  },
  vendor: {
    id: 'vendor-window',
    early: true,
    tiedToNpc: true,
    besideBags: 'vendor-open',
    load: async () => VendorWindow,
  },
  bank: {
    id: 'bank-window',
    tiedToNpc: true,
    besideBags: 'bank-open',
    load: async () => (await import('../windows/bank/bankWindow')).BankWindow,
  },
  mailbox: {
    id: 'mailbox-window',
    tiedToNpc: true,
    besideBags: 'mailbox-open',
    load: async () => (await import('../windows/mailbox/mailboxWindow')).MailboxWindow,
  },
  market: {
    id: 'market-window',
    tiedToNpc: true,
    besideBags: 'market-open',
    load: async () => (await import('../windows/market/marketWindow')).MarketWindow,
  },
  trade: {
    id: 'trade-window',
    tiedToNpc: true,
    besideBags: 'trade-open',
    load: async () => (await import('../windows/trade/tradeWindow')).TradeWindow,
  },
  heroicShop: {
    id: 'heroic-shop-window',
    tiedToNpc: true,
    load: async () => (await import('../windows/heroicShop/heroicShopWindow')).HeroicShopWindow,
  },
  warfareShop: {
    id: 'warfare-window',
    tiedToNpc: true,
    load: async () => (await import('../windows/warfareShop/warfareShopWindow')).WarfareShopWindow,
  },
  delveBoard: {
    id: 'delve-board',
    tiedToNpc: true,
    load: async () => (await import('../windows/delveBoard/delveBoardWindow')).DelveBoardWindow,
  },
  lockpick: {
    id: 'lockpick-panel',
    opensOn: ['lockpickOffer', 'lockpickSession'],
    fixedSize: true,
    placed: 'byStyle',
    load: async () => (await import('../windows/lockpick/lockpickPanel')).LockpickPanel,
  },
  delveRite: {
    id: 'delve-rite-panel',
    opensOn: ['delveRiteChoosePrompt'],
    fixedSize: true,
    placed: 'byStyle',
    load: async () => (await import('../windows/delveRite/delveRitePanel')).DelveRitePanel,
  },
  delveLoot: {
    id: 'delve-loot-window',
    opensOn: ['delveChestLoot'],
    fixedSize: true,
    placed: 'byStyle',
    load: async () => (await import('../windows/delveLoot/delveLootWindow')).DelveLootWindow,
  },
  questDialog: {
    id: 'quest-dialog',
    early: true,
    tiedToNpc: true,
    fixedSize: true,
    load: async () => QuestDialog,
  },
  map: {
    id: 'map-window',
    early: true,
    fixedSize: true,
    load: async () => MapWindow,
  },
  spellbook: {
    id: 'spellbook',
    load: async () => (await import('../windows/spellbook/spellbookWindow')).SpellbookWindow,
  },
  talents: {
    id: 'talents-window',
    load: async () => (await import('../windows/talents/talentsWindow')).TalentsWindow,
  },
  questlog: {
    id: 'quest-log-window',
    load: async () => (await import('../quests/questLogWindow')).QuestLogWindow,
  },
  deeds: {
    id: 'deeds-window',
    load: async () => (await import('../windows/deeds/deedsWindow')).DeedsWindow,
  },
  reliquary: {
    id: 'reliquary-window',
    load: async () => (await import('../windows/reliquary/reliquaryWindow')).ReliquaryWindow,
  },
  arena: {
    id: 'arena-window',
    load: async () => (await import('../windows/pvp/pvpPanel')).PvpPanel,
  },
  valecup: {
    id: 'valecup-window',
    load: async () => (await import('../windows/valecup/valeCupQueueWindow')).ValeCupQueueWindow,
  },
  cardDuel: {
    id: 'card-duel-window',
    opensOn: ['cardDuelMatchStart'],
    fixedSize: true,
    load: async () => (await import('../windows/cardDuel/cardDuelPanel')).CardDuelPanel,
  },
  dungeonFinder: {
    id: 'dungeon-finder-window',
    load: async () => (await import('../windows/finder/dungeonFinderWindow')).DungeonFinderWindow,
  },
  devCommands: {
    id: 'dev-command-window',
    load: async () => (await import('../windows/dev/devCommandWindow')).DevCommandWindow,
  },
  skinEvent: {
    id: 'skin-event',
    opensOn: ['skinEvent'],
    modal: true,
    fixedSize: true,
    placed: 'byStyle',
    load: async () => (await import('../windows/skinEvent/skinEventWheel')).SkinEventWheel,
  },
  inspect: {
    id: 'inspect-window',
    fixedSize: true,
    load: async () => (await import('../windows/inspect/inspectWindow')).InspectWindow,
  },
  report: {
    id: 'report-window',
    fixedSize: true,
    load: async () => (await import('../windows/report/reportWindow')).ReportWindow,
  },
  lootSettings: {
    id: 'loot-settings-window',
    fixedSize: true,
    placed: 'byItself',
    load: async () => (await import('../windows/lootSettings/lootSettingsWindow')).LootSettingsWindow,
  },
  emoteEditor: {
    id: 'emote-editor',
    fixedSize: true,
    load: async () => (await import('../emotes/emoteEditor')).EmoteEditor,
  },
  crafting: {
    id: 'crafting-window',
    load: async () => (await import('../windows/crafts/crafting/craftingWindow')).CraftingWindow,
  },
  professions: {
    id: 'professions-window',
    load: async () => (await import('../windows/crafts/professions/professionsWindow')).ProfessionsWindow,
  },
  professionTutorial: {
    id: 'profession-tutorial',
    opensOn: ['profTierTutorial'],
    modal: true,
    fixedSize: true,
    placed: 'byStyle',
    load: async () => (await import('../windows/crafts/professions/professionTutorial')).ProfessionTutorial,
  },
  trainer: {
    id: 'train-window',
    tiedToNpc: true,
    load: async () => (await import('../windows/crafts/stations/trainerWindow')).TrainerWindow,
  },
  unbind: {
    id: 'unbind-window',
    tiedToNpc: true,
    load: async () => (await import('../windows/crafts/stations/unbindWindow')).UnbindWindow,
  },
  commissions: {
    id: 'commission-board-window',
    load: async () => (await import('../windows/crafts/commissionBoard')).CommissionBoard,
  },
  townFocus: {
    id: 'town-focus-window',
    load: async () => (await import('../windows/crafts/townFocusWindow')).TownFocusWindow,
  },
  enchanting: {
    id: 'enchanting-window',
    load: async () => (await import('../windows/crafts/enchanting/enchantingWindow')).EnchantingWindow,
  },
  social: {
    id: 'social-window',
    load: async () => (await import('../windows/social/socialWindow')).SocialWindow,
  },
  leaderboard: {
    id: 'leaderboard-window',
    load: async () => (await import('../windows/leaderboard/leaderboardWindow')).LeaderboardWindow,
  },
  calendar: {
    id: 'calendar-window',
    load: async () => (await import('../windows/calendar/calendarWindow')).GuildCalendarWindow,
  },
  discord: {
    id: 'discord-window',
    load: async () => (await import('../windows/community/communityPanel')).CommunityPanel,
  },
  dailyRewards: {
    id: 'daily-rewards-window',
    load: async () => (await import('../store/storeRewardsWindow')).StoreRewardsWindow,
  },
  sorvium: {
    id: 'sorvium-window',
    fixedSize: true,
    load: async () => (await import('../store/storePanel')).StorePanel,
  },
  playerCard: {
    id: 'player-card-modal',
    modal: true,
    load: async () => (await import('../windows/playerCard/playerCardModal')).PlayerCardModal,
  },
  barEditor: {
    id: 'bar-editor',
    load: async () => (await import('../touch/ring/barEditor')).BarEditor,
  },
  moreDrawer: {
    id: 'mobile-extra-controls',
    fixedSize: true,
    placed: 'byStyle',
    load: async () => (await import('../touch/mobileMoreMenu')).MobileMoreMenu,
  },
  options: {
    id: 'options-menu',
    modal: true,
    fixedSize: true,
    // Its pages differ in size: held by a corner, the large ones would reach off the screen.
    placed: 'byStyle',
    load: async () => (await import('../windows/options/optionsWindow')).OptionsWindow,
  },
} satisfies Record<string, WindowRow>;

type Rows = typeof windowRows;
export type WindowName = keyof Rows;
export type NamedWindow<Name extends WindowName> = WindowOf<Rows[Name]>;
export type EarlyWindows = {
  readonly [Name in WindowName as Rows[Name] extends { early: true } ? Name : never]: NamedWindow<Name>;
};
