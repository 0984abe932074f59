import type { WindowOf, WindowRow } from './windowRack';

/** Every window of the game. One that a key opens stands under the name of that key's action. */
export const windowRows = {
  bags: {
    id: 'bags',
    early: true,
    load: async () => (await import('../windows/bags/bagsWindow')).BagsWindow,
  },
  char: {
    id: 'char-window',
    besideBags: 'char-bags-paired',
    early: true,
    load: async () => (await import('../windows/character/characterSheetWindow')).CharacterSheetWindow,
  },
  loot: {
    id: 'loot-window',
    early: true,
    fixedSize: true,
    placed: 'byItself',
    load: async () => (await import('../windows/loot/lootWindow')).LootWindow,
  },
  vendor: {
    id: 'vendor-window',
    early: true,
    tiedToNpc: true,
    besideBags: 'vendor-open',
    load: async () => (await import('../windows/vendor/vendorWindow')).VendorWindow,
  },
  questDialog: {
    id: 'quest-dialog',
    early: true,
    tiedToNpc: true,
    fixedSize: true,
    load: async () => (await import('../map/quests/questDialog')).QuestDialog,
  },
  map: {
    id: 'map-window',
    early: true,
    fixedSize: true,
    load: async () => (await import('../map/mapWindow')).MapWindow,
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
    load: async () => (await import('../map/quests/questLogWindow')).QuestLogWindow,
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

/** Their code can be on its way long before there is a HUD to build them in. */
export function fetchEarlyWindows(): Promise<unknown> {
  return Promise.all(Object.values<WindowRow>(windowRows).map((row) => row.early && row.load()));
}
