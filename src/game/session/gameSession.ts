// The online `GameWorld`: it reads from a mirror of the realm's world, and sends every command there.

import { installWorld } from '../content/activeWorld';
import { builtinWorld } from '../content/builtinWorld';
import { recipeIndex } from '../content/professions/recipeIndex';
import { DEFAULT_SEED, type Id, type PlayerClass } from '../content/shared/constants';
import { emptyMoveInput, type MoveInput } from '../content/shared/moveInput';
import { onPageHiddenChange } from '../settings/pageHidden';
import { checkArguments } from '../sim/world/command';
import { type CommandName, commandNames, commands, encodeCommand } from '../sim/world/commands';
import type { GameWorld } from '../sim/world/gameWorld';
import type { AccountCosmetics } from '../sim/world/playerRecord';
import { queries } from '../sim/world/readings';
import type { GameProfile, SeatConfig, WorldConfig } from '../sim/world/worldContext';
import type { WorldEvent } from '../sim/world/worldEvent';
import { worldMessages } from '../sim/world/worldMessages';
import { Connection } from './connection';
import { foresight } from './foresight';
import { type InputReason, InputSender } from './inputSender';
import { Mirror } from './mirror';
import { NetPipelineStats } from './netPipelineStats';
import { LOGOUT, PLACE_LENGTH, type SnapFrame, UNSPECTATE, type WelcomeFrame } from './protocol';
import { realmQueries } from './realmQueries';
import { type SessionReading, sentReadings } from './selfReadings';
import { sessionQueries } from './sessionQueries';

const INPUT_BEAT_MS = 50;
/** A beat this late was slept through, by a page in the background or a busy one. */
const LATE_BEAT_MS = 2000;
/** Dragging things about on the bars is saved once it has come to rest. */
const BAR_SAVE_DELAY_MS = 1000;

const QUEST_COMMANDS: { [Name in CommandName]?: 'accept' | 'turnIn' } = {
  acceptQuest: 'accept',
  acceptLinkedQuest: 'accept',
  turnInQuest: 'turnIn',
};

/** The readings that the mirror doesn't simply hold as they were sent. Those that are never sent must be here. */
type OwnReadings = { [Name in SessionReading]: (session: GameSession) => GameWorld[Name] } & {
  [Name in keyof GameWorld]?: (session: GameSession) => GameWorld[Name];
};

export type SessionGame = Partial<Pick<WorldConfig, 'rules' | 'world'>>;

export interface GameSession extends GameWorld {}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the members that the interface names are generated from the tables
export class GameSession extends Connection {
  /** The realm's wall clock, less the page's. */
  clockOffsetMs = 0;
  readonly input: InputSender;
  private readonly mirror: Mirror;
  private readonly stats = new NetPipelineStats();
  private welcome: WelcomeFrame | null = null;
  private readonly sendTimer: ReturnType<typeof setInterval>;
  private readonly stopWatchingPage: () => void;
  private beatAtMs = performance.now();
  private readonly pendingQuestCommands = new Map<string, 'accept' | 'turnIn'>();
  /** The frames of `once` commands that are on their way. */
  private readonly underway = new Set<string>();
  private barLayoutHandedOver = false;
  private unsavedBarLayout: { layout: object; dueAtMs: number } | null = null;

  /** Starts connecting at once. */
  constructor(
    token: string,
    characterId: number,
    readonly ownPlayerClass: PlayerClass,
    origin = '',
    clientSeed = '',
    gameProfile: GameProfile = 'qel-classic',
    /** Rules and ground of a game other than the classic one, which are fetched before. */
    { rules, world = builtinWorld }: SessionGame = {},
  ) {
    super(token, characterId, origin, clientSeed, gameProfile);
    installWorld(world);
    this.mirror = new Mirror({ seed: DEFAULT_SEED, playerClass: ownPlayerClass, gameProfile, rules, world });
    this.input = new InputSender(this.stats);

    const { values } = this.mirror;
    for (const name of commandNames) Reflect.set(this, name, (...args: unknown[]) => this.send(name, args));
    for (const { name } of sentReadings) if (name in queries) Reflect.set(this, name, () => values[name]);
    Object.assign(
      this,
      sessionQueries(this.mirror, this.pendingQuestCommands),
      realmQueries(this.base, token, characterId, gameProfile),
    );
    this.setMoveInput = (held, facing) => this.hold(held, facing);
    this.takeActionBarLayoutRestore = () => this.handOverBarLayout();
    this.saveActionBarLayout = (layout) => {
      this.unsavedBarLayout = { layout, dueAtMs: performance.now() + BAR_SAVE_DELAY_MS };
      return true;
    };

    this.openSocket();
    this.sendTimer = setInterval(() => this.beat(), INPUT_BEAT_MS);
    this.stopWatchingPage = onPageHiddenChange((hidden) => this.handlePageHidden(hidden));
  }

  static {
    const own: OwnReadings = {
      playerId: ({ mirror }) => mirror.pid,
      player: ({ mirror }) => mirror.unit,
      entities: ({ mirror }) => mirror.entities,
      cfg: ({ mirror }) => mirror.ctx.cfg as SeatConfig,
      time: ({ mirror }) => mirror.ctx.time,
      tickCount: ({ mirror }) => mirror.ctx.tickCount,
      stationPlacements: ({ mirror }) => mirror.ctx.stationPlacements,
      recipeList: () => recipeIndex,
      known: ({ mirror }) => mirror.record.known,
      talentMods: ({ mirror }) => mirror.record.talentMods,
      nodeCooldowns: ({ mirror }) => mirror.timers.nodeCooldowns,
      realm: ({ welcome }) => welcome?.realm ?? '',
      devCommandsAvailable: ({ welcome }) => welcome?.devCommands === true,
      accountAdmin: ({ welcome }) => welcome?.accountAdmin ?? null,
      socialInfo: ({ mirror }) => mirror.social,
      partyInfo: ({ mirror }) => mirror.party,
      petSpecialCommandsSupported: ({ welcome, connected }) => connected && welcome?.petSpecial === true,
      accountCosmetics({ mirror: { values, echoes, unit } }) {
        const told = values.accountCosmetics as AccountCosmetics;
        return echoes.has('weaponSkinLoadout') ? { ...told, weaponSkinLoadout: unit.weaponSkinLoadout } : told;
      },
    };
    const getters: Record<string, (session: GameSession) => unknown> = {};
    for (const { name, followsEvents } of sentReadings) {
      if (name in queries) continue;
      getters[name] = ({ mirror }) => (followsEvents ? Reflect.get(mirror.activities, name) : mirror.values[name]);
    }
    for (const [name, read] of Object.entries<(session: GameSession) => unknown>({ ...getters, ...own })) {
      Object.defineProperty(GameSession.prototype, name, {
        get(this: GameSession) {
          return read(this);
        },
      });
    }
  }

  // For the frame.

  /** Each event since the last call, once and in order. */
  drainEvents(): readonly WorldEvent[] {
    return this.mirror.events.drain();
  }

  /** Sets every unit's `prevPos` and `prevFacing` to where it is to be drawn now, so the picture's alpha is 0. */
  glide(nowMs: number): void {
    this.mirror.gliding.advance(nowMs);
    this.stats.onAnimationFrame(nowMs);
  }

  get echoMs(): number {
    return this.input.echoMs;
  }

  get jitterMs(): number {
    return this.mirror.gliding.jitterMs;
  }

  get snapshotIntervalMs(): number {
    return this.stats.intervalMs;
  }

  get snapshotAgeMs(): number {
    return performance.now() - this.stats.lastSnapshotAtMs;
  }

  get serverTickHz(): number {
    return this.stats.tickHz;
  }

  netPipeline(): NetPipelineStats {
    return this.stats;
  }

  /** True when a frame went out. */
  sendInput(nowMs = performance.now(), reason: InputReason = 'periodic'): boolean {
    if (!this.ws || this.spectating !== null || !this.canSendCommand()) return false;
    return this.input.send(this.ws, nowMs, reason);
  }

  // Leaving, and looking away.

  /** The realm lets him go at once, unless he is in a fight. */
  logout(): void {
    this.flushActionBarLayoutSave();
    if (this.canSendCommand()) this.rawCmd({ cmd: LOGOUT });
    this.close();
  }

  flushActionBarLayoutSave(): void {
    const unsaved = this.unsavedBarLayout;
    if (unsaved && this.cmd(encodeCommand('saveActionBarLayout', [unsaved.layout]))) this.unsavedBarLayout = null;
  }

  handleForegroundBackground(active: boolean): void {
    if (active) this.comeToForeground();
    else this.flushActionBarLayoutSave();
  }

  private handlePageHidden(hidden: boolean): void {
    this.stats.noteVisibilityChange();
    this.handleForegroundBackground(!hidden);
    if (!hidden) return;
    // No frame will come to say that the keys were let go.
    this.hold(emptyMoveInput(), null);
    this.sendInput(performance.now(), 'forced-neutral');
  }

  protected beforeEnd(): void {
    this.flushActionBarLayoutSave();
    clearInterval(this.sendTimer);
    this.stopWatchingPage();
  }

  // Up.

  private beat(): void {
    const nowMs = performance.now();
    this.watchSilence(nowMs, nowMs - this.beatAtMs < LATE_BEAT_MS);
    this.beatAtMs = nowMs;
    this.sendInput(nowMs);
    if (this.unsavedBarLayout && nowMs >= this.unsavedBarLayout.dueAtMs) this.flushActionBarLayoutSave();
  }

  private hold(held: MoveInput, facing: number | null): boolean {
    Object.assign(this.input.moveInput, held).swimSteer = held.swimSteer;
    this.input.mouselookFacing = facing;
    return true;
  }

  private send(name: CommandName, given: unknown[]): unknown {
    const { fields, trim, closed, answers, awaited } = commands[name];
    // Checked here too, since JSON would make a null of what is no number, and null may be a choice.
    const args = checkArguments(fields, trim?.(...given) ?? given);
    if (!args)
      this.mirror.events.push([{ type: 'error', text: closed ?? worldMessages.invalidRequest, pid: this.playerId }]);
    else this.sendInput(performance.now(), 'ahead');

    if (awaited) return args ? this.cmdWithOutcome(encodeCommand(name, args as never)) : Promise.resolve(false);
    const sent = args !== null && this.sendChecked(name, args);
    return answers ? answers[sent ? 'sent' : 'refused'] : sent;
  }

  private sendChecked(name: CommandName, args: unknown[]): boolean {
    if (this.spectating !== null && name === 'targetEntity') this.mirror.unit.targetId = args[0] as Id | null;
    if (!this.canSendCommand()) return false;
    if (this.spectating !== null) {
      const ends = name === 'chat' && args[0] === UNSPECTATE;
      if (ends) this.rawCmd(encodeCommand(name, args as never));
      return ends;
    }
    const foresee = foresight[name] as ((mirror: Mirror, ...args: unknown[]) => boolean) | undefined;
    if (foresee?.(this.mirror, ...args) === false) return false;
    const frame = encodeCommand(name, args as never);
    const { once, fields } = commands[name];
    // Who names an item and no place in the bags means one more of it.
    const anyCopy = frame.ref === undefined && fields.some(([field]) => field === 'ref');
    if (!once || anyCopy) return this.cmd(frame);

    const text = JSON.stringify(frame);
    if (this.underway.has(text)) return false;
    this.underway.add(text);
    const questCommand = QUEST_COMMANDS[name];
    if (questCommand) this.pendingQuestCommands.set(args[0] as string, questCommand);
    return this.cmdThen(frame, () => {
      this.underway.delete(text);
      if (questCommand) this.pendingQuestCommands.delete(args[0] as string);
    });
  }

  // Down.

  protected takeWelcome(welcome: WelcomeFrame): void {
    this.welcome = welcome;
    this.clockOffsetMs = welcome.clockMs - Date.now();
    this.mirror.activities.clockOffsetMs = this.clockOffsetMs;
    this.input.startOver();
  }

  protected takeSnapshot(snap: SnapFrame, approxBytes: number, arrivedAtMs: number): void {
    const { mirror, stats } = this;
    const parsedAtMs = performance.now();
    if (snap.reset) stats.noteReset();
    mirror.apply(snap, this.welcome?.pid ?? -1, arrivedAtMs);
    this.input.acknowledge(snap.ack, snap.tick, arrivedAtMs);
    stats.noteTick(snap.tick, arrivedAtMs);
    const entCount = (snap.changed?.length ?? 0) + ((snap.near?.length ?? 0) + (snap.far?.length ?? 0)) / PLACE_LENGTH;
    stats.recordSnapshot({
      approxBytes,
      entCount,
      keepCount: Math.max(0, mirror.entities.size - entCount),
      parseMs: parsedAtMs - arrivedAtMs,
      applyMs: performance.now() - parsedAtMs,
      rawGapMs: snap.reset ? null : arrivedAtMs - stats.lastSnapshotAtMs,
      nowMs: arrivedAtMs,
    });
  }

  /** Nothing until the realm has said; then, once, its layout or null. */
  private handOverBarLayout(): unknown {
    if (!this.welcome || this.barLayoutHandedOver) return undefined;
    this.barLayoutHandedOver = true;
    return this.welcome.barLayout;
  }
}
