// A player of the realm without a page: what he sends and is sent goes through the realm's own end of a socket.
import type { PlayerClass } from '../../../src/game/content/shared/constants';
import { emptyMoveInput, type MoveInput } from '../../../src/game/content/shared/moveInput';
import type { SeededRandom } from '../../../src/game/content/shared/random';
import { LOGOUT, MOVE_FLAGS, moveFlags } from '../../../src/game/session/protocol';
import { WIRE_VERSION } from '../../../src/game/session/version';
import { type CommandName, encodeCommand } from '../../../src/game/sim/world/commands';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';
import { Seat } from '../../../src/game/sim/world/seat';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import type { Build } from '../../story/training/trainingGround';
import type { TestCharacter, TestRealm } from '../testRealm';
import { type Line, Link } from '../wire/link';
import type { Presence } from '../wire/presence';
import type { Accounts } from './accounts';

/** The keys are held for a second at most, so they are sent again before that. */
const KEYS_EVERY = 10; // ticks
const NO_KEYS = emptyMoveInput();

/** The far end of his line: nobody reads there. */
class DeadLetterBox implements Line {
  /** The reason of its `bye`. */
  sentAway = '';

  say(text: string): void {
    if (text.startsWith('{"t":"bye"')) this.sentAway = text;
  }

  close(): void {}

  cut(): void {}
}

/** Whoever answers it keeps his keys down. */
export const HOLD = 'hold';

/** What somebody does with his time. */
export interface Life {
  /** Once before each tick. May answer `HOLD`. */
  act(): unknown;
  /** After it. */
  live?(events: readonly WorldEvent[]): void;
}

export class Resident {
  seat: GameWorld | null = null;
  life: Life | null = null;
  /** Somebody else moves him for the while. */
  isLed = false;
  private link: Link | null = null;
  private presence: Presence | null = null;
  private went = false;
  private seq = 0;
  private flagsSent = -1;
  private facingSent: number | null = null;
  private keysSentAt = 0;
  private hasPressed = false;

  constructor(
    readonly name: string,
    readonly build: Build,
    readonly character: TestCharacter,
    private readonly realm: TestRealm,
    private readonly accounts: Accounts,
    readonly random: SeededRandom,
    private readonly begin: (self: Resident, seat: GameWorld) => Life,
  ) {}

  get cls(): PlayerClass {
    return this.build.cls;
  }

  /** False when the realm doesn't let him in. */
  enter(): boolean {
    const { realm, character } = this;
    const { live } = realm;
    const { token, characterId } = character;
    const wasHere = live.isInWorld(characterId);
    const line = new DeadLetterBox();
    this.link = new Link(line, '127.0.0.1');
    const greeting = { t: 'hello', token, character: characterId, seed: this.name, profile: 'qel-classic' } as const;
    live.receive(this.link, { ...greeting, version: WIRE_VERSION, resume: false });
    this.presence = [...live.people].find((each) => each.characterId === characterId) ?? null;
    if (!this.presence || line.sentAway) return false;
    const { presence } = this;
    if (!wasHere) {
      this.accounts.watch(presence);
      const tell = presence.onCommand;
      presence.onCommand = (ok) => {
        this.went = ok;
        tell?.(ok);
      };
    }
    this.flagsSent = -1;
    this.seat = new Seat(presence.viewer, (name, args) => this.send(name, args)) as Seat & GameWorld;
    this.life = this.begin(this, this.seat);
    return true;
  }

  /** As one who logs out, or as one whose line goes dead. */
  leave(orderly: boolean): void {
    if (orderly) this.say({ cmd: LOGOUT });
    else this.link?.end();
    this.seat = this.life = this.presence = null;
  }

  /** The realm is gone. */
  forget(): void {
    this.seat = this.life = this.presence = null;
    this.isLed = false;
  }

  /** After a tick. */
  live(events: readonly WorldEvent[]): void {
    if (!this.isLed) this.life?.live?.(events);
  }

  /** Once before each tick. */
  act(): void {
    if (!this.seat) return;
    const holds = !this.isLed && this.life?.act() === HOLD;
    if (!this.hasPressed && !holds) this.press(NO_KEYS, null);
    this.hasPressed = false;
  }

  private say(frame: object): void {
    this.link?.hear(JSON.stringify(frame));
  }

  private send(name: CommandName, args: unknown[]): boolean {
    const { presence } = this;
    if (!presence) return false;
    if (name === 'setMoveInput') {
      this.hasPressed = true;
      this.press(args[0] as MoveInput, (args[1] as number | null) ?? null);
      return true;
    }
    return this.accounts.check(presence.viewer.record, name, () => {
      this.went = false;
      this.say(encodeCommand(name, args as never));
      return this.went;
    });
  }

  private press(keys: MoveInput, facing: number | null): void {
    let flags = 0;
    for (const flag of moveFlags) flags = 2 * flags + Number(keys[MOVE_FLAGS[flag]]);
    const { tickCount } = this.realm.live.world;
    const isNews = flags !== this.flagsSent || (facing !== null && facing !== this.facingSent);
    if (!isNews && (flags === 0 || tickCount < this.keysSentAt + KEYS_EVERY)) return;
    this.flagsSent = flags;
    this.facingSent = facing;
    this.keysSentAt = tickCount;
    const mi = Object.fromEntries(moveFlags.map((flag) => [flag, Number(keys[MOVE_FLAGS[flag]])]));
    this.say({ t: 'input', seq: ++this.seq, mi, ...(facing !== null && { facing }) });
  }
}
