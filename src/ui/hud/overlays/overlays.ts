import { AuraOverlayFrames } from '../../alerts/auraOverlayFrames';
import { ClassHud } from '../../classes/classHud';
import { CommunityHud } from '../../community/communityHud';
import { CommunityMenu } from '../../community/communityMenu';
import { ContestHud } from '../../contests/contestHud';
import { CupHud } from '../../cup/cupHud';
import { EmoteWheel } from '../../emotes/emoteWheel';
import { GroupHud } from '../../groups/groupHud';
import { ArenaStrip } from '../../indicators/arenaStrip';
import { GoodsBadges } from '../../indicators/goodsBadges';
import { RaidLockouts } from '../../indicators/raidLockouts';
import { RewardLaunchers } from '../../indicators/rewardLaunchers';
import { MinimapStackOffset } from '../../indicators/stackOffset';
import { InstanceHud } from '../../instances/instanceHud';
import { Compass } from '../../map/compass';
import { DayDial } from '../../map/dayDial';
import { Minimap } from '../../map/minimap';
import { TownFocusButton } from '../../map/townFocusButton';
import { QuestTracker } from '../../quests/questTracker';
import { MountRaceHud } from '../../riding/mountRaceHud';
import { DeedTracker } from '../../trackers/deedTracker';
import { ReliquaryTracker } from '../../trackers/reliquaryTracker';
import type { HudOverlay, HudServices } from '../services';
import { DeathPanel } from './deathPanel';
import { DuelWatch } from './duelWatch';
import { Hints } from './hints';
import { ProposalWatch } from './proposalWatch';
import { SideBar } from './sideBar';
import { SpokenLines } from './spokenLines';
import { BreathBar, LowResourceWarning, XpBar } from './statusBars';
import { SwingTimer } from './swingTimer';
import { TradeWatch } from './tradeWatch';
import { ZoneHerald } from './zoneHerald';

/** What stands on the picture besides frames, bars and chat. */
const overlayKinds = {
  xpBar: XpBar,
  breathBar: BreathBar,
  swingTimer: SwingTimer,
  lowResource: LowResourceWarning,
  classHud: ClassHud,
  groups: GroupHud,
  community: CommunityHud,
  sideBar: SideBar,
  deathPanel: DeathPanel,
  mountRace: MountRaceHud,
  zoneHerald: ZoneHerald,
  hints: Hints,
  spokenLines: SpokenLines,
  proposalWatch: ProposalWatch,
  tradeWatch: TradeWatch,
  duelWatch: DuelWatch,
  minimap: Minimap,
  townFocusButton: TownFocusButton,
  compass: Compass,
  dayDial: DayDial,
  questTracker: QuestTracker,
  deedTracker: DeedTracker,
  reliquaryTracker: ReliquaryTracker,
  instances: InstanceHud,
  procAlerts: AuraOverlayFrames,
  emoteWheel: EmoteWheel,
  goodsBadges: GoodsBadges,
  rewardLaunchers: RewardLaunchers,
  raidLockouts: RaidLockouts,
  communityMenu: CommunityMenu,
  arenaStrip: ArenaStrip,
  contests: ContestHud,
  cup: CupHud,
  stackOffset: MinimapStackOffset,
} satisfies Record<string, new (hud: HudServices) => HudOverlay>;

export type HudOverlays = { readonly [Name in keyof typeof overlayKinds]: InstanceType<(typeof overlayKinds)[Name]> };

export function createOverlays(hud: HudServices): HudOverlays {
  const kinds: Record<string, new (hud: HudServices) => HudOverlay> = { ...overlayKinds, ...hud.profile.overlays };
  return Object.fromEntries(Object.entries(kinds).map(([name, Kind]) => [name, new Kind(hud)])) as HudOverlays;
}
