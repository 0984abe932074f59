import { DevotionGauge } from '../frames/devotionGauge';
import { Compass } from '../map/compass';
import { DayDial } from '../map/dayDial';
import { MapWindow } from '../map/mapWindow';
import { Minimap } from '../map/minimap';
import { QuestDialog } from '../map/quests/questDialog';
import { QuestLogWindow } from '../map/quests/questLogWindow';
import { QuestTracker } from '../map/quests/questTracker';
import { BagsWindow } from '../windows/bags/bagsWindow';
import { CharacterSheetWindow } from '../windows/character/characterSheetWindow';
import { LootWindow } from '../windows/loot/lootWindow';
import { OptionsWindow } from '../windows/options/optionsWindow';
import { SpellbookWindow } from '../windows/spellbook/spellbookWindow';
import { TalentsWindow } from '../windows/talents/talentsWindow';
import { VendorWindow } from '../windows/vendor/vendorWindow';
import { DeathPanel } from './overlays/deathPanel';
import { Hints } from './overlays/hints';
import { SideBar } from './overlays/sideBar';
import { BreathBar, LowResourceWarning, XpBar } from './overlays/statusBars';
import { ZoneHerald } from './overlays/zoneHerald';
import type { HudOverlay, HudServices, HudWindow } from './services';

/** Every window of the game. One that a key opens stands under the name of that key's action. */
const windowKinds = {
  bags: BagsWindow,
  char: CharacterSheetWindow,
  loot: LootWindow,
  vendor: VendorWindow,
  spellbook: SpellbookWindow,
  talents: TalentsWindow,
  questlog: QuestLogWindow,
  questDialog: QuestDialog,
  map: MapWindow,
  options: OptionsWindow,
} satisfies Record<string, new (hud: HudServices) => HudWindow>;

/** What stands on the picture besides frames, bars and chat. */
const overlayKinds = {
  xpBar: XpBar,
  breathBar: BreathBar,
  lowResource: LowResourceWarning,
  devotion: DevotionGauge,
  sideBar: SideBar,
  deathPanel: DeathPanel,
  zoneHerald: ZoneHerald,
  hints: Hints,
  minimap: Minimap,
  compass: Compass,
  dayDial: DayDial,
  questTracker: QuestTracker,
} satisfies Record<string, new (hud: HudServices) => HudOverlay>;

type Kinds = Record<string, new (hud: HudServices) => object>;
type Built<Table extends Kinds> = { readonly [Name in keyof Table]: InstanceType<Table[Name]> };

export type HudWindows = Built<typeof windowKinds>;
export type HudOverlays = Built<typeof overlayKinds>;

function build<Table extends Kinds>(kinds: Table, hud: HudServices): Built<Table> {
  return Object.fromEntries(Object.entries(kinds).map(([name, Kind]) => [name, new Kind(hud)])) as Built<Table>;
}

export const createWindows = (hud: HudServices): HudWindows => build(windowKinds, hud);
export const createOverlays = (hud: HudServices): HudOverlays => build(overlayKinds, hud);
