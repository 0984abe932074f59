// The held keys on their way to the realm, and how long they take to come back as a snapshot.
import { TICK_SECONDS } from '../content/shared/constants';
import { emptyMoveInput } from '../content/shared/moveInput';
import { clamp } from '../content/shared/numbers';
import type { NetPipelineStats } from './netPipelineStats';
import { type InputFrame, MOVE_FLAGS, moveFlags, TRANSIENT_PRESSES, type TransientInput } from './protocol';

const BACKPRESSURE_BYTES = 64 * 1024;
const LEAST_SPACING_MS = 16;
/** On a stalled line only the beat goes on: all that piles up there arrives at once, and would be taken for a flood. */
const MOST_UNANSWERED_FRAMES = 60;
const REMEMBERED_FRAMES = 120;
const TICK_MS = TICK_SECONDS * 1000;
/** The share of a new measure in a running mean. */
const SMOOTHING = 0.1;

/** "ahead" goes before a command, which must find the unit facing as the player sees it: changed, however soon. */
export type InputReason = 'periodic' | 'changed' | 'ahead' | 'forced-neutral';

export class InputSender {
  readonly moveInput = emptyMoveInput();
  mouselookFacing: number | null = null;
  /** From an input to the snapshot that has seen it; 0 until there is one. */
  echoMs = 0;
  /** How many inputs have come back, and how long the last took. */
  echoes = 0;
  lastEchoMs = 0;
  /** When, by the page's clock, the keys were held that the last snapshot's tick went by. */
  echoedAtMs = 0;
  inputSeq = 0;
  readonly pendingInputSeqSentAt = new Map<number, number>();
  private pendingTransientInput: TransientInput | null = null;
  private lastInputSentAt = -Infinity;
  /** The signature of what was sent last: the flags as bits, the steering, the facing. */
  private readonly lastInputSig = { flags: -1, swimSteer: 1, facing: null as number | null };
  private lastAck = 0;
  private echoedTick: number | null = null;

  constructor(private readonly stats: NetPipelineStats) {}

  send(ws: WebSocket, nowMs: number, reason: InputReason): boolean {
    const { moveInput, mouselookFacing: facing, lastInputSig: last } = this;
    if (reason !== 'forced-neutral' && ws.bufferedAmount > BACKPRESSURE_BYTES) {
      this.keepPresses();
      this.stats.noteInputBackpressure(ws.bufferedAmount);
      return false;
    }
    let flags = 0;
    for (const flag of moveFlags) flags = 2 * flags + Number(moveInput[MOVE_FLAGS[flag]]);
    const swimSteer = moveInput.swimSteer ?? 1;
    const same = flags === last.flags && swimSteer === last.swimSteer && facing === last.facing;
    if ((reason === 'changed' || reason === 'ahead') && same && !this.pendingTransientInput) return false;
    if (reason === 'changed' && nowMs - this.lastInputSentAt < LEAST_SPACING_MS) return false;
    if (reason === 'changed' && this.inputSeq - this.lastAck > MOST_UNANSWERED_FRAMES) return false;

    const held = reason === 'forced-neutral' ? moveInput : { ...moveInput, ...this.pendingTransientInput };
    const mi = Object.fromEntries(moveFlags.map((flag) => [flag, Number(held[MOVE_FLAGS[flag]])])) as InputFrame['mi'];
    if (swimSteer !== 1) mi.ss = swimSteer;
    const frame: InputFrame = { t: 'input', seq: ++this.inputSeq, mi, ...(facing !== null && { facing }) };
    ws.send(JSON.stringify(frame));

    this.pendingTransientInput = null;
    this.lastInputSentAt = nowMs;
    Object.assign(last, { flags, swimSteer, facing });
    this.pendingInputSeqSentAt.set(frame.seq, nowMs).delete(frame.seq - REMEMBERED_FRAMES);
    return true;
  }

  private keepPresses(): void {
    for (const press of TRANSIENT_PRESSES) {
      if (this.moveInput[press]) this.pendingTransientInput = { ...this.pendingTransientInput, [press]: true };
    }
  }

  /** A new connection knows nothing of what the old one was sent. */
  startOver(): void {
    this.lastInputSig.flags = -1;
    this.lastAck = this.inputSeq;
    this.pendingTransientInput = this.echoedTick = null;
    this.pendingInputSeqSentAt.clear();
  }

  acknowledge(ack: number, tick: number, nowMs: number): void {
    const sentAt = this.pendingInputSeqSentAt.get(ack);
    if (sentAt !== undefined && ack !== this.lastAck) {
      this.echoes++;
      this.lastEchoMs = nowMs - sentAt;
      this.echoMs += (nowMs - sentAt - this.echoMs) * (this.echoMs === 0 ? 1 : SMOOTHING);
    }
    this.lastAck = Math.max(this.lastAck, ack);

    // Ticks are evenly spaced, and this one saw the frame `ack` but not the next: between them the guess is nudged.
    const steady = this.echoedTick === null ? null : this.echoedAtMs + (tick - this.echoedTick) * TICK_MS;
    const earliest = sentAt ?? nowMs - this.echoMs;
    const fitting = clamp(steady ?? earliest, earliest, this.pendingInputSeqSentAt.get(ack + 1) ?? nowMs);
    const near = steady !== null && Math.abs(fitting - steady) < 2 * TICK_MS;
    this.echoedAtMs = near ? steady + (fitting - steady) * 2 * SMOOTHING : fitting;
    this.echoedTick = sentAt === undefined ? null : tick;
  }
}
