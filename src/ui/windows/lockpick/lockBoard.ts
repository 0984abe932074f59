// A lock as it is drawn: one track a column, with the notches that the player has been shown.
import type { LockCell } from '../../../game/sim/instances/delves/views';
import type { LockpickState } from '../../../game/sim/world/views';

export interface LockColumn {
  col: number;
  /** Behind the pick, under it, shown ahead of it, or still in the dark. */
  state: 'set' | 'active' | 'ahead' | 'fog';
  /** From the top. */
  notches: LockCell[];
  markerRow: number | null;
  isGate: boolean;
  isSeat: boolean;
}

export interface LockBoard {
  w: number;
  h: number;
  activeCol: number;
  markerRow: number;
  seatCol: number;
  columns: LockColumn[];
}

export function lockpickBoardLayout({
  w,
  h,
  col: activeCol,
  row: markerRow,
  visible,
}: Pick<LockpickState, 'w' | 'h' | 'col' | 'row' | 'visible'>): LockBoard {
  const lastSeen = Math.max(-1, ...visible.map(({ col }) => col));
  const seatCol = visible.find(({ kind }) => kind === 'seat')?.col ?? w - 1;
  const columns = Array.from({ length: w }, (_, col): LockColumn => {
    const state = col < activeCol ? 'set' : col === activeCol ? 'active' : col <= lastSeen ? 'ahead' : 'fog';
    const notches = state === 'fog' ? [] : visible.filter((cell) => cell.col === col).sort((a, b) => a.row - b.row);
    return {
      col,
      state,
      notches,
      markerRow: state === 'active' ? markerRow : null,
      isGate: notches.some(({ kind }) => kind === 'gate'),
      isSeat: col === seatCol,
    };
  });
  return { w, h, activeCol, markerRow, seatCol, columns };
}

export type FeedbackTone = 'good' | 'bad' | 'win';

const TONES = {
  advanced: 'good',
  slip: 'bad',
  bind: 'bad',
  trap: 'bad',
  retry: 'bad',
  pageCleared: 'win',
  success: 'win',
  fail: 'bad',
} as const satisfies Record<string, FeedbackTone>;
export type LockStepResult = keyof typeof TONES;

const isResult = (result: string): result is LockStepResult => Object.hasOwn(TONES, result);

export function lockpickFeedbackLine(result: string): { result: LockStepResult | null; tone: FeedbackTone } {
  return isResult(result) ? { result, tone: TONES[result] } : { result: null, tone: 'good' };
}

/** Changes whenever the rules begin to count a new move. */
export const moveKeyOf = ({ sessionId, page, col, tries }: LockpickState): string =>
  `${sessionId} ${page} ${col} ${tries}`;
