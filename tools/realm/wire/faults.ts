// What a running realm outlives: a creature or a player whose step fails. What is broken in general ends it all the same.
import type { Id } from '../../../src/game/content/shared/constants';
import type { Entity } from '../../../src/game/sim/world/entity';

const MINUTE_MS = 60_000;
const MOST_IN_A_MINUTE = 20;
/** So often in so long he is let in again at once, and then he has to wait. */
const RETURNS = { most: 2, withinMs: 10 * MINUTE_MS, waitMs: 10 * MINUTE_MS };

const isOfTheStore = (error: unknown): boolean =>
  error instanceof Error && 'code' in error && String(error.code).startsWith('SQLITE');

/** One line, so that a log can be searched for it. */
const inOneLine = (error: unknown): string =>
  String((error instanceof Error && error.stack) || error).replaceAll(/\s*\n\s*/g, ' | ');

export class Faults {
  private latest: number[] = [];
  private readonly players = new Map<Id, unknown>();
  /** By character id, when he was sent back. */
  private readonly returns = new Map<number, number[]>();
  /** By character id. */
  private readonly outUntil = new Map<number, number>();

  constructor(private readonly now: () => number) {}

  /** Throws what must end the tick. */
  hear(unit: Entity, error: unknown): void {
    const nowMs = this.now();
    this.latest = [...this.latest.filter((at) => nowMs - at < MINUTE_MS), nowMs];
    if (isOfTheStore(error) || this.latest.length > MOST_IN_A_MINUTE) throw error;
    console.error(`${unit.name} (${unit.templateId}) has failed, and the others play on: ${inOneLine(error)}`);
    if (unit.kind === 'player') this.players.set(unit.id, error);
  }

  /** The players who have failed in this tick, and at what. */
  takePlayers(): [Id, unknown][] {
    const failed = [...this.players];
    this.players.clear();
    return failed;
  }

  /** He is being sent away. False when he has to stay out for a while, or he would fail every second. */
  mayReturn(characterId: number): boolean {
    const nowMs = this.now();
    for (const [id, times] of this.returns)
      if (nowMs - times[times.length - 1] >= RETURNS.withinMs) this.returns.delete(id);
    const times = (this.returns.get(characterId) ?? []).filter((at) => nowMs - at < RETURNS.withinMs);
    this.returns.set(characterId, [...times, nowMs]);
    if (times.length < RETURNS.most) return true;
    this.returns.delete(characterId);
    this.outUntil.set(characterId, nowMs + RETURNS.waitMs);
    return false;
  }

  keepsOut(characterId: number): boolean {
    const isOut = this.now() < (this.outUntil.get(characterId) ?? 0);
    if (!isOut) this.outUntil.delete(characterId);
    return isOut;
  }
}
