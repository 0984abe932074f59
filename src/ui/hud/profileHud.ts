// The seam between the HUD and another game that is played in the same engine, as `sim/profile/profileRules.ts` is for
// the rules. The HUD asks here wherever such a game has something of its own to show; the classic one has nothing.
import type { KnownAbility } from '../../game/content/abilities/ability';
import { MAX_LEVEL, xpToNextLevel } from '../../game/content/shared/formulas';
import type { TextKey } from '../../game/language/translate';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { BoardName } from '../windows/leaderboard/boards';
import type { HudOverlays } from './overlays/overlays';
import type { ButtonRow } from './overlays/sideBar';
import type { HudOverlay, HudServices } from './services';
import type { WindowRow } from './windowRack';
import type { NamedWindow, WindowName } from './windows';

/** A window that stands in for a classic one answers to all that others ask of it: best to extend its class. */
type StandIn<Name extends WindowName> = () => Promise<new (hud: HudServices, root: HTMLElement) => NamedWindow<Name>>;

/** Windows that the profile builds and keeps itself, each under the action of its button. */
export interface KeptWindows extends HudOverlay {
  answersTo(action: string): boolean;
  isOpen(action: string): boolean;
  toggle(action: string): void;
  /** Answers false for an element that is none of its windows. */
  closeByRootId(id: string): boolean;
}

export interface LevelCurve {
  readonly max: number;
  xpToNext(level: number): number;
  /** For some matches a player stands above what he has earned. */
  readonly areLent: boolean;
  /** Past the last one, what is learnt counts as further levels. */
  readonly goOn: boolean;
}

export interface ProfileHud {
  readonly levels: LevelCurve;
  /** Parts that stand in for the classic one of that name. */
  readonly overlays: { readonly [Name in keyof HudOverlays]?: new (hud: HudServices) => HudOverlays[Name] };
  readonly standIns: { readonly [Name in WindowName]?: StandIn<Name> };
  /** Further windows of the rack, by the action that toggles them. */
  readonly windows: Readonly<Record<string, WindowRow>>;
  /** For side bar and touch drawer, behind the classic ones. */
  readonly buttons: readonly ButtonRow[];
  /** Actions whose buttons call, since something waits behind them. Asked four times a second. */
  calls(hud: HudServices): readonly string[];
  /** Names of classic windows that are something else in it, by their action. */
  readonly names: Readonly<Partial<Record<string, TextKey>>>;
  /** Actions of classic windows and panels that have no use in it: neither key nor button answers. */
  readonly without: readonly string[];
  /** Leaderboards likewise. */
  readonly withoutBoards: readonly BoardName[];
  /** Before bars, frames and overlays are built: it may ask for those only later on. */
  keptWindows(hud: HudServices): KeptWindows | null;
  /** The skins of the store show on its characters' weapons. */
  readonly wearsSkins: boolean;
  /** Its players strike with their weapons by themselves, at the pace of a swing. */
  readonly timesSwings: boolean;
  /** Tells in its own way that a quest is done. */
  readonly celebratesQuests: boolean;
  /** Actions of keys that only this game has. */
  readonly keys: readonly string[];
  /** Does what a key of its own stands for; answers false for any other action. */
  act(action: string, hud: HudServices): boolean;
  /** Null where the classic tooltip will do. */
  abilityTooltip(ability: KnownAbility, world: GameWorld): string | null;
  /** What else stands on the picture. The rest of the HUD is there. */
  pieces(hud: HudServices): readonly HudOverlay[];
}

export const classicHud: ProfileHud = {
  levels: { max: MAX_LEVEL, xpToNext: xpToNextLevel, areLent: true, goOn: true },
  overlays: {},
  standIns: {},
  windows: {},
  buttons: [],
  calls: () => [],
  names: {},
  without: [],
  withoutBoards: [],
  keptWindows: () => null,
  wearsSkins: true,
  timesSwings: true,
  celebratesQuests: false,
  keys: [],
  act: () => false,
  abilityTooltip: () => null,
  pieces: () => [],
};
