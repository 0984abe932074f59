import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import type { Entity } from '../../world/entity';
import type { WorldContext } from '../../world/worldContext';
import { type DungeonInstance, instanceAt } from '../copies';
import { BOSS, GRAVEBREAKER, PARTICIPANT_RADIUS, RAGE, RAISE_FALLEN, SOUL_REND } from './tuning';

export interface WardChannel {
  objectId: Id;
  playerId: Id | null;
  remaining: number;
  complete: boolean;
}

export interface SoulRendMark {
  playerId: Id;
  remaining: number;
}

/** All that the king's fight remembers, from the first blow until he is dead or whole again. */
export class NythraxisEncounter {
  phase: 1 | 2 | 'transition' | 'dead' = 1;
  transitionTimer = 0;
  dialogueBusyUntil = 0;
  /** Lines of an older token are never spoken. */
  dialogueToken = 0;
  gravebreakerTimer: number = GRAVEBREAKER.first;
  gravebreakerCasts = 0;
  gravebreakerCharged = false;
  raiseFallenTimer: number = RAISE_FALLEN.first;
  soulRendTimer: number = SOUL_REND.every;
  soulRendMarks: SoulRendMark[] = [];
  soulRendLockout = 0;
  deathlessTimer: number = RAGE.every;
  deathlessCastRemaining = 0;
  deathlessStunRemaining = 0;
  wardChannels: WardChannel[] = [];
  finalStand = false;
  attemptParticipantIds: Id[] = [];
  dreadCurseTargetId: Id | null = null;
  dreadCurseStacks = 0;
  dreadCurseTimer = 0;
  heroicSummonChannelRemaining = 0;
}

/** What every part of the fight is given. */
export interface Fight {
  ctx: WorldContext;
  copy: DungeonInstance;
  boss: Entity;
  state: NythraxisEncounter;
}

export const passed = (timer: number): number => Math.max(0, timer - TICK_SECONDS);

export const isHeroic = ({ copy }: Fight): boolean => copy.difficulty === 'heroic';

export function bossOf(ctx: WorldContext, copy: DungeonInstance): Entity | undefined {
  for (const id of copy.mobIds) {
    const mob = ctx.entities.get(id);
    if (mob?.templateId === BOSS) return mob;
  }
  return undefined;
}

/** By id, so that a draw among them is the same in every run. */
export function participantsOf({ ctx, copy, boss }: Fight): Entity[] {
  const units: Entity[] = [];
  for (const pid of ctx.players.keys()) {
    const unit = ctx.entities.get(pid);
    if (!unit || instanceAt(ctx, unit.pos) !== copy) continue;
    if (distXZ(unit.pos, boss.spawnPos) <= PARTICIPANT_RADIUS) units.push(unit);
  }
  return units.sort((a, b) => a.id - b.id);
}

export const livingOf = (fight: Fight): Entity[] => participantsOf(fight).filter((unit) => !unit.dead && !unit.ghost);
