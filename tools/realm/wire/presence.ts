// A character in the world, and whoever holds him at the moment. The socket says who acts, never the frame.

import type { Id } from '../../../src/game/content/shared/constants';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import {
  LOGOUT,
  type OutcomeFrame,
  TRANSIENT_PRESSES,
  type TransientInput,
  UNSPECTATE,
} from '../../../src/game/session/protocol';
import { cellOf } from '../../../src/game/sim/items/bags';
import { stopFollow } from '../../../src/game/sim/movement/steering';
import { type CommandName, commands, decodeCommand } from '../../../src/game/sim/world/commands';
import type { Viewer } from '../../../src/game/sim/world/viewer';
import type { BagRef } from '../../../src/game/sim/world/views';
import type { World } from '../../../src/game/sim/world/world';
import { worldMessages } from '../../../src/game/sim/world/worldMessages';
import type { Community } from '../community/community';
import type { CharacterSave } from './characterStore';
import type { Link, LinkListener } from './link';
import type { Snapshots, Stream } from './snapshots';
import { decodeInput } from './upFrames';

const LONGEST_HOLD_MS = 1000;
/** So long it may take until a page has heard that a door has turned him, and its mouse with him. */
const TURN_HEARD = 0.3; // seconds
/** How long a unit stays without a client, so that pulling the plug escapes no fight. */
const LINGER_MS = 60_000;

export interface Holder {
  link: Link;
  tokenId: string;
  /** The client's own, which tells one page from another. */
  seed: string;
}

/** By command, which argument names a unit that he must see. */
const AIMED_BY: { readonly [Name in CommandName]?: number } = {
  targetEntity: 0,
  castAbilityOn: 1,
  kal7BasicAttack: 0,
  kal7CastSkill: 1,
};

/** They change whom he fights, which is looked at in every tick anyway, and nothing else of his. */
const AIMING: ReadonlySet<CommandName> = new Set(['tabTarget', 'startAutoAttack', 'stopAutoAttack']);

/** All that one who watches may still say. */
const isUnspectate = ({ cmd, text }: Record<string, unknown>): boolean => cmd === 'chat' && text === UNSPECTATE;

export class Presence implements LinkListener {
  readonly pid: Id;
  /** The last one, also after his socket has closed. */
  holder: Holder | null = null;
  savedLevel: number;
  readonly enteredAtMs: number;
  savedAtMs: number;
  /** Told of each command, and whether it went through. */
  onCommand: ((ok: boolean) => void) | null = null;
  private stream: Stream | null = null;
  private lostAtMs = 0;
  private loggedOut = false;
  /** The player over whose shoulder he looks, instead of playing. */
  watched: Presence | null = null;
  private expelled = false;
  private keys = emptyMoveInput();
  private keysAtMs = 0;
  /** Seen since the last tick, though they may have been let go again. */
  private presses: TransientInput = {};
  private outcomes: OutcomeFrame[] = [];

  constructor(
    readonly accountId: number,
    readonly characterId: number,
    readonly viewer: Viewer,
    private readonly world: World,
    private readonly snapshots: Snapshots,
    private readonly now: () => number,
    private readonly community?: Community,
  ) {
    this.pid = viewer.pid;
    this.savedLevel = viewer.unit.level;
    this.enteredAtMs = this.savedAtMs = now();
  }

  /** Whoever held him before must have been sent away. */
  takeUp(holder: Holder): void {
    this.holder = holder;
    this.loggedOut = this.expelled = false;
    this.viewer.record.connectionLost = false;
    holder.link.listener = this;
    this.stream = this.snapshots.open(this.viewer, (text) => this.sendSnapshot(text));
  }

  lose(): void {
    this.snapshots.close(this.pid);
    this.stream = this.watched = null;
    this.lostAtMs = this.now();
    this.viewer.record.connectionLost = true;
    this.keys = emptyMoveInput();
    this.presses = {};
    this.outcomes = [];
    stopFollow(this.viewer.ctx, this.viewer.unit);
  }

  /** From the next snapshot on he is shown what the other sees; null: what he sees himself. */
  watch(other: Presence | null): void {
    const send = (text: string) => this.sendSnapshot(text);
    this.watched = other;
    this.keys = emptyMoveInput();
    this.presses = {};
    stopFollow(this.viewer.ctx, this.viewer.unit);
    this.stream = other ? this.snapshots.follow(this.pid, other.viewer, send) : this.snapshots.open(this.viewer, send);
  }

  get address(): string {
    return this.holder?.link.address ?? '';
  }

  /** Null while a client holds him. Who has logged out in a fight won't come back for his body. */
  get leftAtMs(): number | null {
    if (this.stream) return null;
    return this.loggedOut ? 0 : this.lostAtMs;
  }

  isDueToLeave(nowMs: number): boolean {
    if (this.stream) return false;
    return this.expelled || (this.loggedOut && !this.viewer.unit.inCombat) || nowMs - this.lostAtMs >= LINGER_MS;
  }

  /** He is gone with the next tick, whatever he was doing. */
  expel(reason: string): void {
    this.expelled = true;
    this.holder?.link.bye(reason);
  }

  hear(frame: Record<string, unknown>): void {
    if (this.watched && frame.cmd !== LOGOUT && !isUnspectate(frame)) return;
    if (frame.t === 'input') this.hearInput(frame);
    else if (frame.cmd === LOGOUT) {
      this.loggedOut = true;
      this.holder?.link.close();
    } else {
      const ok = this.obey(frame);
      this.onCommand?.(ok);
      if (Number.isSafeInteger(frame.rid)) this.outcomes.push({ t: 'outcome', rid: frame.rid as number, ok });
    }
  }

  /** Just before a tick. */
  pressKeys(nowMs: number): void {
    const held = nowMs - this.keysAtMs <= LONGEST_HOLD_MS ? this.keys : emptyMoveInput();
    Object.assign(this.viewer.record.moveInput, held, this.presses).swimSteer = held.swimSteer;
    this.presses = {};
  }

  toSave(): CharacterSave {
    const { accountId, characterId, pid } = this;
    const { actionBarLayout = null, accountCosmetics: cosmetics } = this.viewer.record;
    return { accountId, characterId, saved: this.world.saveCharacter(pid), barLayout: actionBarLayout, cosmetics };
  }

  private hearInput(frame: unknown): void {
    const input = decodeInput(frame);
    if (!input || !this.stream) return;
    this.stream.ack = input.seq;
    this.keys = input.keys;
    this.keysAtMs = this.now();
    for (const press of TRANSIENT_PRESSES) if (input.keys[press]) this.presses[press] = true;
    const { turnedAt = -TURN_HEARD } = this.viewer.record;
    // At once, so that a command which follows finds him facing its way.
    if (input.facing !== null && this.viewer.ctx.time - turnedAt >= TURN_HEARD)
      this.world.run(this.pid, 'setMoveInput', [input.keys, input.facing]);
  }

  private obey(frame: unknown): boolean {
    const { world, pid, stream } = this;
    const command = decodeCommand(frame);
    if (!command || !stream) return this.refuse(worldMessages.invalidRequest);
    const aimedAt = command.args[AIMED_BY[command.name] ?? command.args.length];
    if (typeof aimedAt === 'number' && !stream.sight.has(aimedAt)) return this.refuse(worldMessages.noSuchTarget);

    const ref = command.args[commands[command.name].fields.findIndex(([field]) => field === 'ref')] as
      | BagRef
      | undefined;
    if (ref) ref.slotIndex = cellOf(this.viewer.record, ref);

    try {
      const ok = this.community?.obey(this.characterId, command) ?? world.attempt(pid, command.name, command.args);
      // What is refused has changed nothing.
      if (ok && !AIMING.has(command.name)) stream.self.stirred = true;
      return ok;
    } catch (error) {
      console.error(`The command ${command.name} of character ${this.characterId} failed`, error);
      return this.refuse(worldMessages.cannotDoThat);
    }
  }

  private refuse(sentence: string): false {
    this.world.ctx.error(this.pid, sentence);
    return false;
  }

  private sendSnapshot(text: string): void {
    const { link } = this.holder as Holder;
    link.sendText(text);
    if (this.outcomes.length > 0) for (const outcome of this.outcomes.splice(0)) link.send(outcome);
  }
}
