import { ClassHud } from '../../classes/classHud';
import { Compass } from '../../map/compass';
import { DayDial } from '../../map/dayDial';
import { Minimap } from '../../map/minimap';
import { QuestTracker } from '../../map/quests/questTracker';
import { MountRaceHud } from '../../riding/mountRaceHud';
import type { HudOverlay, HudServices } from '../services';
import { DeathPanel } from './deathPanel';
import { Hints } from './hints';
import { SideBar } from './sideBar';
import { BreathBar, LowResourceWarning, XpBar } from './statusBars';
import { ZoneHerald } from './zoneHerald';

/** What stands on the picture besides frames, bars and chat. */
const overlayKinds = {
  xpBar: XpBar,
  breathBar: BreathBar,
  lowResource: LowResourceWarning,
  classHud: ClassHud,
  sideBar: SideBar,
  deathPanel: DeathPanel,
  mountRace: MountRaceHud,
  zoneHerald: ZoneHerald,
  hints: Hints,
  minimap: Minimap,
  compass: Compass,
  dayDial: DayDial,
  questTracker: QuestTracker,
} satisfies Record<string, new (hud: HudServices) => HudOverlay>;

export type HudOverlays = { readonly [Name in keyof typeof overlayKinds]: InstanceType<(typeof overlayKinds)[Name]> };

export function createOverlays(hud: HudServices): HudOverlays {
  return Object.fromEntries(Object.entries(overlayKinds).map(([name, Kind]) => [name, new Kind(hud)])) as HudOverlays;
}
