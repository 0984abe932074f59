// Picking a lock, page by page: the chests of the delves and the caches of the rifts alike. Whoever has locks holds the
// attempt in a `lockpick` of his own, and says what comes of it.
import {
  type LockAnteId,
  type LockTier,
  type LockTool,
  type LootTier,
  lockAntes,
} from '../../../content/instances/delves/lockTables';
import { type Id, TICK_SECONDS } from '../../../content/shared/constants';
import { refuse } from '../../world/replies';
import type { LockpickState } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { generateLockPage, judgeMove, type LockpickPage, visibleCells } from './lockPage';
import { lockMessages as text } from './messages';

export interface LockpickSession {
  sessionId: string;
  chestId: Id;
  ownerId: Id;
  baseSeed: number;
  pages: LockpickPage[];
  pageIndex: number;
  ante: LockAnteId;
  lootTier: LootTier;
  col: number;
  row: number;
  triesLeft: number;
  triesTotal: number;
  stepDeadlineTick: number;
  state: 'IN_PROGRESS' | 'SUCCESS' | 'ABANDONED';
}

export interface LockHolder {
  lockpick: LockpickSession | null;
}

/** Each clears the holder's `lockpick` and tells the owner how it ended. */
export interface LockEndings {
  opened(session: LockpickSession): void;
  /** No try is left. */
  failed(session: LockpickSession): void;
  /** What a failure leads to says enough: the last step isn't shown. */
  failsQuietly?: boolean;
}

const PAGE_STEP = 0x9e3779b1;

export const lockSeed = (runSeed: number, chestId: Id): number => (runSeed ^ Math.imul(chestId, 2654435761)) >>> 0;
const pageSeed = (baseSeed: number, page: number): number => (baseSeed ^ Math.imul(page + 1, PAGE_STEP)) >>> 0;

export const isAnte = (ante: unknown): ante is LockAnteId => lockAntes.some((row) => row.ante === ante);
const anteOf = (id: LockAnteId) => lockAntes.find(({ ante }) => ante === id) ?? lockAntes[0];
const pageOf = ({ pages, pageIndex }: LockpickSession): LockpickPage => pages[pageIndex];

function startPage(session: LockpickSession, pageIndex: number): void {
  session.pageIndex = pageIndex;
  session.col = 0;
  session.row = pageOf(session).startRow;
}

function armDeadline(ctx: WorldContext, session: LockpickSession): void {
  session.stepDeadlineTick = ctx.tickCount + Math.round(anteOf(session.ante).timerSeconds / TICK_SECONDS);
}

const stepFields = (session: LockpickSession) => ({
  sessionId: session.sessionId,
  col: session.col,
  row: session.row,
  page: session.pageIndex + 1,
  pageCount: session.pages.length,
  tries: session.triesLeft,
  triesTotal: session.triesTotal,
  visible: visibleCells(pageOf(session), session.col),
});

/** For its owner alone. */
export function lockViewOf(session: LockpickSession): LockpickState {
  const { rows, cols, allowedActions } = pageOf(session).tier;
  return {
    ...stepFields(session),
    objectId: session.chestId,
    w: cols,
    h: rows,
    lootTier: session.lootTier,
    allowed: [...allowedActions],
    stepTimeoutMs: anteOf(session.ante).timerSeconds * 1000,
  };
}

export function startLock(
  ctx: WorldContext,
  holder: LockHolder,
  lock: { prefix: 'lp' | 'rlp'; chestId: Id; ownerId: Id; ante: LockAnteId; tier: LockTier; baseSeed: number },
): void {
  const { prefix, chestId, ownerId, ante, tier, baseSeed } = lock;
  const { tries, pages, tier: lootTier } = anteOf(ante);
  const session: LockpickSession = {
    sessionId: `${prefix}_${chestId}_${ctx.tickCount}`,
    chestId,
    ownerId,
    baseSeed,
    pages: Array.from({ length: pages }, (_, page) => generateLockPage(pageSeed(baseSeed, page), tier)),
    pageIndex: 0,
    ante,
    lootTier,
    col: 0,
    row: 0,
    triesLeft: tries,
    triesTotal: tries,
    stepDeadlineTick: 0,
    state: 'IN_PROGRESS',
  };
  startPage(session, 0);
  armDeadline(ctx, session);
  holder.lockpick = session;
  ctx.emit({ type: 'lockpickSession', ...lockViewOf(session), pid: ownerId });
}

const tellStep = (ctx: WorldContext, session: LockpickSession, result: string): void =>
  ctx.emit({ type: 'lockpickStep', ...stepFields(session), result, pid: session.ownerId });

export function tellLockEnd(
  ctx: WorldContext,
  { sessionId, ownerId, lootTier }: LockpickSession,
  outcome: 'success' | 'fail' | 'abandoned',
): void {
  const won = outcome === 'success' && { lootTier };
  ctx.emit({ type: 'lockpickEnd', sessionId, outcome, ...won, pid: ownerId });
}

export function abandonLock(ctx: WorldContext, holder: LockHolder): void {
  const session = holder.lockpick;
  if (!session) return;
  session.state = 'ABANDONED';
  holder.lockpick = null;
  tellLockEnd(ctx, session, 'abandoned');
}

function loseTry(ctx: WorldContext, session: LockpickSession, endings: LockEndings): void {
  session.triesLeft--;
  const isOver = session.triesLeft <= 0;
  if (!isOver) {
    startPage(session, session.pageIndex);
    armDeadline(ctx, session);
  }
  if (!isOver || !endings.failsQuietly) tellStep(ctx, session, isOver ? 'fail' : 'retry');
  if (isOver) endings.failed(session);
}

/** False when the move was refused; a slip is a move like any other. */
export function movePick(
  ctx: WorldContext,
  holder: LockHolder | null,
  endings: LockEndings,
  move: { pid: Id; action: string; sessionId?: string },
): boolean {
  const { pid, action, sessionId } = move;
  const session = holder?.lockpick;
  if (!holder || !session || (sessionId !== undefined && sessionId !== session.sessionId))
    return refuse(ctx, pid, text.noAttempt);
  if (session.ownerId !== pid) return refuse(ctx, pid, text.notYourLock);
  if (session.state !== 'IN_PROGRESS') return false;
  if (action === 'abort') {
    abandonLock(ctx, holder);
    return true;
  }
  const page = pageOf(session);
  if (!page.tier.allowedActions.some((tool) => tool === action)) return refuse(ctx, pid, text.wrongTool);

  const judged = judgeMove(page, session.col, session.row, action as LockTool);
  if (!('col' in judged)) {
    loseTry(ctx, session, endings);
    return true;
  }
  const turnsPage = judged.result === 'success' && session.pageIndex < session.pages.length - 1;
  if (turnsPage) startPage(session, session.pageIndex + 1);
  else {
    session.col = judged.col;
    session.row = judged.row;
  }
  armDeadline(ctx, session);
  tellStep(ctx, session, turnsPage ? 'pageCleared' : judged.result);
  if (judged.result === 'success' && !turnsPage) endings.opened(session);
  return true;
}

/** Once a tick: a move that comes too late is a bad one. */
export function tickLockpickTimeout(ctx: WorldContext, { lockpick: session }: LockHolder, endings: LockEndings): void {
  if (session?.state === 'IN_PROGRESS' && ctx.tickCount >= session.stepDeadlineTick) loseTry(ctx, session, endings);
}
