// What a client and a realm say to each other over the game socket, each frame one JSON text. Both ends import this.
// Commands are described by their own table, `sim/world/commands.ts`.
import type { Id } from '../content/shared/constants';
import type { MoveInput } from '../content/shared/moveInput';
import type { AccountAdmin } from '../sim/world/playerRecord';
import { refusals } from './api/refusals';
import type { PartyNews } from './partyWire';

/** Raise it with any change to the frames below. */
export const PROTOCOL_NUMBER = 1;

/** First, and within five seconds. */
export interface HelloFrame {
  t: 'hello';
  token: string;
  character: number;
  /** Tells this page from another that plays the same character. */
  seed: string;
  profile: string;
  version: string;
  /** True on a reconnection. */
  resume: boolean;
}

/** The held keys, by their names on the wire. */
export const MOVE_FLAGS = {
  f: 'forward',
  b: 'back',
  tl: 'turnLeft',
  tr: 'turnRight',
  sl: 'strafeLeft',
  sr: 'strafeRight',
  j: 'jump',
  dv: 'dive',
  sf: 'surface',
} as const satisfies Record<string, keyof MoveInput>;
export type MoveFlag = keyof typeof MOVE_FLAGS;
export const moveFlags = Object.keys(MOVE_FLAGS) as MoveFlag[];

/** Presses so short that they may fall between two frames or ticks, and must count all the same. */
export const TRANSIENT_PRESSES = ['turnLeft', 'turnRight', 'jump'] as const;
export type TransientInput = { [Press in (typeof TRANSIENT_PRESSES)[number]]?: true };

export interface InputFrame {
  t: 'input';
  seq: number;
  mi: Record<MoveFlag, 0 | 1> & { ss?: number };
  facing?: number;
}

/** The one command that is the realm's and not the world's. */
export const LOGOUT = 'logout';

/** The line that ends watching another, and the only command that is sent meanwhile. */
export const UNSPECTATE = '/unspectate';

export interface WelcomeFrame {
  t: 'welcome';
  pid: Id;
  realm: string;
  /** The realm's wall clock, by which all share one sky. */
  clockMs: number;
  petSpecial: boolean;
  accountAdmin: AccountAdmin | null;
  /** The realm has them, and this account may use them. */
  devCommands?: boolean;
  barLayout: object | null;
}

/** A unit's id, and those of its fields that differ from what the client has (`unitFields.ts`). */
export type WireUnit = { id: Id } & Record<string, unknown>;

/** In a list of places each unit has five whole numbers: its id, then x, y, z and facing in hundredths. */
export const PLACE_LENGTH = 5;
export const PLACE_SCALE = 100;
/** Yards from which on a player is told of a unit, or of what burns on the ground. The client builds a body at 120. */
export const COME_RANGE = 130;
/** The place of a unit beyond these yards is told only once in so many ticks. */
export const NEAR_RANGE = 40;
export const FAR_PLACE_TICKS = 4;

/** One a tick. What is empty is left out. */
export interface SnapFrame {
  t: 'snap';
  tick: number;
  time: number;
  /** The last input that the tick has seen. */
  ack: number;
  /** Forget everything: all that he sees comes anew. */
  reset?: true;
  /** How timers travel. "stable", which is as deadlines, unless it says otherwise. */
  timers?: string;
  went?: Id[];
  came?: WireUnit[];
  changed?: WireUnit[];
  /** Places. Every unit that came is among the near ones, however far. */
  near?: number[];
  far?: number[];
  self?: SelfPart;
  events?: unknown[];
}

/** What nobody else is sent. */
export interface SelfPart {
  /** Of his own unit, unrounded: x, y, z, facing. */
  place?: [number, number, number, number];
  /** The private fields of his unit and his pets, and those fields of others that each is shown differently. */
  units?: WireUnit[];
  readings?: Record<string, unknown>;
  /** Null: he is in none any more. */
  party?: PartyNews | null;
}

/** After the snapshot that shows the command's effect. */
export interface OutcomeFrame {
  t: 'outcome';
  rid: number;
  ok: boolean;
}

export interface SpectateFrame {
  t: 'spectate';
  name: string | null;
}

/** Final. A close without it is retried. */
export interface ByeFrame {
  t: 'bye';
  reason: string;
}

export type DownFrame = WelcomeFrame | SnapFrame | OutcomeFrame | SpectateFrame | ByeFrame;

/** The client knows each of these sentences, and shows it in the player's language. */
export const byeReasons = {
  rejected: refusals.rejected,
  tooFast: refusals.messageRate,
  full: refusals.realmFull,
  crowdedAddress: refusals.tooManyConnections,
  otherVersion: refusals.incompatible,
  alreadyInWorld: refusals.alreadyInWorld,
  takenOver: refusals.takenOver,
  crowdedAccount: refusals.accountSessionLimit,
  signedOut: refusals.notAuthenticated,
  keepsFailing: refusals.characterFails,
} as const;

/** The session's own reason after its last attempt, and the only one after which coming back may well work. */
export const CONNECTION_LOST = refusals.connectionLost;
