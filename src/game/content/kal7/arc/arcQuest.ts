// A quest of the campaign: a list of stages, each of a kind that says how it is met.

/** What a stage asks for, by the word under which the tracker names it. */
export const kal7StageFamilies = {
  talk: ['talk'],
  deliver: ['deliver', 'deliver-local-materials'],
  travel: ['travel', 'discover-waypoint'],
  defend: ['survive-zone', 'defend-anchor', 'defend-random-landmark'],
  gather: ['collect-quest-wallet', 'gather-resource-patches'],
  craft: ['craft-receipt', 'refine-receipt', 'salvage-receipt'],
  inspect: [
    'inspect-clues',
    'inspect-service-stations',
    'explore-landmarks',
    'discover-shortcut',
    'reconstruct-evidence',
    'track-signs',
  ],
  interact: [
    'accept-board-order',
    'activate-sequence',
    'certify-network',
    'lore-resolution',
    'prepare-civilians',
    'repair-public-anchor',
  ],
  combat: [
    'guardian-resolution',
    'inspect-and-resolve-elite',
    'interrupt-ritual',
    'optional-elite-resolution',
    'selective-hunt',
  ],
  dungeon: ['short-dungeon-clear', 'short-dungeon-or-public-event-contribution'],
  escort: ['escort-entity'],
  escortSupplies: ['escort-supply-run'],
  tutorial: ['system-tutorial'],
} as const;

export type Kal7StageFamily = keyof typeof kal7StageFamilies;
export type Kal7StageKind = (typeof kal7StageFamilies)[Kal7StageFamily][number];

const familyByKind: ReadonlyMap<string, Kal7StageFamily> = new Map(
  (Object.keys(kal7StageFamilies) as Kal7StageFamily[]).flatMap((family) =>
    kal7StageFamilies[family].map((kind) => [kind, family] as const),
  ),
);

export function kal7StageFamily(kind: Kal7StageKind): Kal7StageFamily {
  return familyByKind.get(kind) as Kal7StageFamily;
}

export interface Kal7ArcStage {
  readonly kind: Kal7StageKind;
  /** People, creatures, goods or places by kind; a list has one for each step. */
  readonly target?: string | readonly string[];
  readonly text: string;
  /** Of a lesson: the phrase that tells which deed completes it. Never shown. */
  readonly lesson?: string;
  /** Steps to take; one when absent. */
  readonly goal?: number;
  /** Further creatures whose death counts. */
  readonly sources?: readonly string[];
  readonly guardian?: string;
}

export interface Kal7ItemGrant {
  readonly itemId: string | number;
  readonly quantity: number;
  readonly binding?: string;
  /** Paid once to a character, whichever quest names it. */
  readonly grantId?: string;
}

/** The `moneyId` of copper, which goes into the purse. */
export const KAL7_COPPER = 2;

export interface Kal7AcceptGrants {
  readonly items?: readonly Kal7ItemGrant[];
  readonly currencies?: readonly { readonly moneyId: number; readonly quantity: number; readonly grantId?: string }[];
  readonly guarantees?: readonly { readonly guaranteeId: string; readonly uses: number }[];
  readonly recipes?: readonly string[];
}

export interface Kal7QuestRewards {
  readonly xp?: number;
  readonly copper?: number;
  /** `N*mapSequence^2`. */
  readonly copperFormula?: string;
  readonly materials?: readonly Kal7ItemGrant[];
  readonly items?: readonly Kal7ItemGrant[];
  readonly recipeUnlocks?: readonly string[];
  readonly systemUnlocks?: readonly string[];
  readonly cosmetics?: readonly string[];
  readonly accountGrants?: readonly Kal7TicketGrant[];
  readonly tickets?: readonly Kal7TicketGrant[];
  readonly professionXp?: number;
  readonly recipeFragments?: number;
  readonly cityReputation?: number;
}

export interface Kal7TicketGrant {
  readonly ticketId: string;
  readonly quantity: number;
  readonly grantId?: string;
}

export type Kal7Beat = 'accept' | 'reveal' | 'complete';

export interface Kal7DialogueBeat {
  readonly beat: Kal7Beat;
  readonly speaker: string;
  readonly text: string;
}

export interface Kal7ArcQuestDef {
  readonly questId: string;
  readonly mapId: string;
  /** Its place on the map, from 1: it finds the quest's site. */
  readonly order: number;
  readonly group: 'main' | 'side' | 'repeatable';
  readonly title: string;
  readonly purpose: string;
  /** Empty: taken and handed in at the noticeboard. */
  readonly giverNpcId: string;
  readonly turnInNpcId: string;
  readonly levelRange?: readonly [number, number];
  readonly repeatability: 'once-per-character' | 'daily';
  /** How many of the stages are drawn for a day. */
  readonly objectivePoolSelection?: number;
  readonly stages: readonly Kal7ArcStage[];
  readonly dialogue: readonly Kal7DialogueBeat[];
  /** How many stages lie behind the player when the giver's `reveal` reaches him; a half is midway through one. */
  readonly revealAt?: number;
  readonly onAcceptGrants?: Kal7AcceptGrants;
  readonly rewards?: Kal7QuestRewards;
  readonly xp?: number;
  readonly copper?: number;
}

export function kal7StageTargets({ target }: Kal7ArcStage): readonly string[] {
  if (target === undefined) return [];
  return typeof target === 'string' ? [target] : target;
}

/** At how many places a stage is played. */
export const kal7StagePointCount = (stage: Kal7ArcStage): number =>
  Math.max(1, stage.goal ?? 1, kal7StageTargets(stage).length);

export function kal7StageTarget(stage: Kal7ArcStage, step = 0): string | undefined {
  const targets = kal7StageTargets(stage);
  return targets[Math.min(step, targets.length - 1)];
}
