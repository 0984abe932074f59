// Where the quests of another game lead. Signs over heads and on maps follow it in place of the classic quest tables; the
// page that plays such a game sets it.
import type { Point } from '../../content/shared/geometry';
import type { GameWorld } from '../world/gameWorld';

export interface GuidedOffer {
  readonly questId: string;
  readonly kind: 'ready' | 'available' | 'repeat';
}

export interface GuidedArea {
  readonly questId: string;
  readonly center: Point;
  readonly radius: number;
}

/** A step that a creature's death counts for. */
export interface GuidedStep {
  readonly questId: string;
  readonly label: string;
  readonly current: number;
  readonly total: number;
}

export interface QuestGuide {
  /** What a person has for this player, the most pressing first. */
  offersOf(world: GameWorld, npcTemplateId: string): readonly GuidedOffer[];
  /** Where open steps are taken. */
  areas(world: GameWorld): readonly GuidedArea[];
  stepsFor(world: GameWorld, mobTemplateId: string): readonly GuidedStep[];
  /** The quest whose next place, or whose giver, is pointed out from afar. */
  followed(world: GameWorld): string | undefined;
  /** Where the player goes next to get to a place: that itself, or the passage to its land. */
  wayTo(world: GameWorld, place: Point): Point;
}

let guide: QuestGuide | null = null;

/** Null in the classic game. */
export const questGuide = (): QuestGuide | null => guide;

export function followQuestGuide(next: QuestGuide): void {
  guide = next;
}
