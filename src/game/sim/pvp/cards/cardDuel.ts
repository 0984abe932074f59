// Two players, twenty cards each, and the higher card takes the round. Neither level nor gear helps.
import type { Id } from '../../../content/shared/constants';
import { distXZ } from '../../../content/shared/geometry';
import { type SeededRandom, shuffle } from '../../../content/shared/random';
import { own } from '../../../content/shared/records';
import { bumpDeedStat } from '../../quests/deeds';
import { isBot } from '../../world/playerRecord';
import { logLine, refuse } from '../../world/replies';
import type { CardMinigameInfo } from '../../world/views';
import type { WorldContext } from '../../world/worldContext';
import { cardMessages as text } from '../messages';

const HIGHEST = 10;
const COPIES = 2;
const HAND = 4;
export const ROUNDS_TO_WIN = 2;
const ROUND_SECONDS = 90;
const TABLE_RANGE = 8; // yards
const CARD_COLOR = '#fa6';

export interface CardHand {
  hand: number[];
  deck: number[];
  discard: number[];
}

/** Stands under both of its players. */
export interface CardDuelMatch {
  readonly a: Id;
  readonly b: Id;
  readonly handA: CardHand;
  readonly handB: CardHand;
  playedA: number | null;
  playedB: number | null;
  roundsA: number;
  roundsB: number;
  /** World time. */
  roundDeadline: number;
}

type Seat = 'A' | 'B';

const seatOf = (duel: CardDuelMatch, pid: Id): Seat => (duel.a === pid ? 'A' : 'B');
const opponentOf = ({ a, b }: CardDuelMatch, pid: Id): Id => (a === pid ? b : a);

// The cards.

/** Answers whether the played cards had to be shuffled anew. */
function draw(rng: SeededRandom, cards: CardHand): boolean {
  const isEmpty = cards.deck.length === 0;
  if (isEmpty) {
    cards.deck = cards.discard.splice(0);
    shuffle(rng, cards.deck);
  }
  const card = cards.deck.pop();
  if (card !== undefined) cards.hand.push(card);
  return isEmpty;
}

function deal(rng: SeededRandom): CardHand {
  const values = Array.from({ length: HIGHEST }, (_, index) => index + 1);
  const cards: CardHand = { hand: [], deck: Array.from({ length: COPIES }, () => values).flat(), discard: [] };
  shuffle(rng, cards.deck);
  while (cards.hand.length < HAND) draw(rng, cards);
  return cards;
}

// The queue.

function isAtCardMaster(ctx: WorldContext, pid: Id): boolean {
  const player = ctx.entities.get(pid);
  let isNear = false;
  if (!player) return isNear;
  ctx.grid.forEachInRadius(player.pos.x, player.pos.z, TABLE_RANGE, ({ kind, templateId, pos }) => {
    const isMaster = kind === 'npc' && own(ctx.worldContent.npcs ?? {}, templateId)?.cardMaster;
    isNear ||= Boolean(isMaster) && distXZ(player.pos, pos) <= TABLE_RANGE;
  });
  return isNear;
}

/** Whoever else might sit down. Bots play no cards. */
function hasCompany(ctx: WorldContext, pid: Id): boolean {
  for (const record of ctx.players.values()) if (record.entityId !== pid && !isBot(record)) return true;
  return false;
}

export function queueCardDuel(ctx: WorldContext, pid: Id): boolean {
  const unit = ctx.entities.get(pid);
  if (!unit) return false;
  if (unit.dead) return refuse(ctx, pid, text.dead);
  if (!isAtCardMaster(ctx, pid)) return refuse(ctx, pid, text.notAtTable);
  if (!hasCompany(ctx, pid)) return refuse(ctx, pid, text.alone);
  if (ctx.cardDuels.has(pid)) return refuse(ctx, pid, text.inDuel);
  if (ctx.cardDuelQueue.includes(pid)) return refuse(ctx, pid, text.queued);
  ctx.cardDuelQueue.push(pid);
  logLine(ctx, pid, CARD_COLOR, text.youQueue);
  return true;
}

export function leaveCardDuelQueue(ctx: WorldContext, pid: Id): boolean {
  const place = ctx.cardDuelQueue.indexOf(pid);
  if (place < 0) return false;
  ctx.cardDuelQueue.splice(place, 1);
  logLine(ctx, pid, CARD_COLOR, text.youLeaveQueue);
  return true;
}

/** Once a tick: the first two who wait sit down together. */
export function updateCardDuelQueue(ctx: WorldContext): void {
  while (ctx.cardDuelQueue.length >= 2) {
    const [a, b] = ctx.cardDuelQueue.splice(0, 2);
    startCardDuel(ctx, a, b);
  }
}

export function startCardDuel(ctx: WorldContext, a: Id, b: Id): void {
  const duel: CardDuelMatch = {
    a,
    b,
    handA: deal(ctx.rng),
    handB: deal(ctx.rng),
    playedA: null,
    playedB: null,
    roundsA: 0,
    roundsB: 0,
    roundDeadline: ctx.time + ROUND_SECONDS,
  };
  for (const pid of [a, b]) {
    ctx.cardDuels.set(pid, duel);
    say(ctx, pid, opponentOf(duel, pid), text.begins, text.beginsUnnamed);
    ctx.emit({ type: 'cardDuelMatchStart', pid });
  }
}

/** With the opponent's name, if he is still here. */
function say(ctx: WorldContext, pid: Id, opponent: Id, named: string, unnamed: string): void {
  const player = ctx.players.get(opponent)?.name;
  if (!ctx.players.has(pid)) return;
  if (player === undefined) logLine(ctx, pid, CARD_COLOR, unnamed);
  else logLine(ctx, pid, CARD_COLOR, named, { player });
}

// A round.

export function playCardDuelCard(ctx: WorldContext, pid: Id, value: number): boolean {
  const duel = ctx.cardDuels.get(pid);
  if (!duel) return refuse(ctx, pid, text.notInDuel);
  const seat = seatOf(duel, pid);
  const { hand } = duel[`hand${seat}`];
  if (ctx.entities.get(pid)?.dead) return refuse(ctx, pid, text.dead);
  if (duel[`played${seat}`] !== null) return refuse(ctx, pid, text.alreadyPlayed);
  const place = hand.indexOf(value);
  if (place < 0) return refuse(ctx, pid, text.notHeld);
  hand.splice(place, 1);
  duel[`played${seat}`] = value;
  ctx.emit({ type: 'cardPlayed', pid });
  if (duel.playedA !== null && duel.playedB !== null) resolveCardRound(ctx, duel, duel.playedA, duel.playedB);
  return true;
}

function resolveCardRound(ctx: WorldContext, duel: CardDuelMatch, playedA: number, playedB: number): void {
  if (playedA > playedB) duel.roundsA += 1;
  if (playedB > playedA) duel.roundsB += 1;
  duel.playedA = duel.playedB = null;
  duel.roundDeadline = ctx.time + ROUND_SECONDS;
  for (const pid of [duel.a, duel.b]) {
    const seat = seatOf(duel, pid);
    const [mine, theirs] = seat === 'A' ? [playedA, playedB] : [playedB, playedA];
    const cards = duel[`hand${seat}`];
    cards.discard.push(mine);
    const reshuffled = draw(ctx.rng, cards);
    const outcome = mine > theirs ? 'win' : mine < theirs ? 'lose' : 'push';
    logLine(ctx, pid, CARD_COLOR, text.round, { mine, theirs });
    ctx.emit({ type: 'cardRoundResolved', mine, theirs, outcome, reshuffled, pid });
  }
  if (duel.roundsA >= ROUNDS_TO_WIN) endCardDuel(ctx, duel, duel.a);
  else if (duel.roundsB >= ROUNDS_TO_WIN) endCardDuel(ctx, duel, duel.b);
}

// The end.

function clearTable(ctx: WorldContext, { a, b }: CardDuelMatch): void {
  ctx.cardDuels.delete(a);
  ctx.cardDuels.delete(b);
}

function announceEnd(ctx: WorldContext, pid: Id, won: boolean): void {
  if (ctx.players.has(pid)) ctx.emit({ type: 'cardDuelMatchEnd', won, pid });
}

function endCardDuel(ctx: WorldContext, duel: CardDuelMatch, winner: Id): void {
  const loser = opponentOf(duel, winner);
  clearTable(ctx, duel);
  bumpDeedStat(ctx, winner, 'cardDuelsWon');
  say(ctx, winner, loser, text.youWin, text.youWinUnnamed);
  say(ctx, loser, winner, text.youLose, text.youLoseUnnamed);
  announceEnd(ctx, winner, true);
  announceEnd(ctx, loser, false);
}

/** Before anybody has won a round it decides nothing. */
export function concedeCardDuel(ctx: WorldContext, pid: Id): boolean {
  const duel = ctx.cardDuels.get(pid);
  if (!duel) return refuse(ctx, pid, text.notInDuel);
  if (duel.roundsA + duel.roundsB === 0) {
    voidCardDuel(ctx, duel);
    return true;
  }
  const winner = opponentOf(duel, pid);
  clearTable(ctx, duel);
  bumpDeedStat(ctx, winner, 'cardDuelsWon');
  if (ctx.players.has(pid)) logLine(ctx, pid, CARD_COLOR, text.youForfeit);
  if (ctx.players.has(winner)) logLine(ctx, winner, CARD_COLOR, text.theyForfeit);
  announceEnd(ctx, pid, false);
  announceEnd(ctx, winner, true);
  return true;
}

function voidCardDuel(ctx: WorldContext, duel: CardDuelMatch): void {
  clearTable(ctx, duel);
  for (const pid of [duel.a, duel.b]) if (ctx.players.has(pid)) logLine(ctx, pid, CARD_COLOR, text.voided);
}

/** Once a tick: whoever lets the others wait too long gives up. */
export function updateCardDuelDeadlines(ctx: WorldContext): void {
  for (const [pid, duel] of ctx.cardDuels) {
    if (pid !== duel.a || ctx.time < duel.roundDeadline) continue;
    if (duel.playedA === null && duel.playedB === null) voidCardDuel(ctx, duel);
    else concedeCardDuel(ctx, duel.playedA === null ? duel.a : duel.b);
  }
}

/** For one who leaves the world. */
export function leaveCardMinigameEntirely(ctx: WorldContext, pid: Id): void {
  leaveCardDuelQueue(ctx, pid);
  if (ctx.cardDuels.has(pid)) concedeCardDuel(ctx, pid);
}

/** Nobody is told more than he would see across a table. */
export function cardMinigameInfoFor(ctx: WorldContext, pid: Id): CardMinigameInfo {
  const duel = ctx.cardDuels.get(pid);
  if (!duel) return { queued: ctx.cardDuelQueue.includes(pid), available: hasCompany(ctx, pid), match: null };
  const seat = seatOf(duel, pid);
  const { hand, deck, discard } = duel[`hand${seat}`];
  const opponent = opponentOf(duel, pid);
  return {
    queued: false,
    available: true,
    match: {
      opponent: { pid: opponent, name: ctx.players.get(opponent)?.name ?? '' },
      hand: [...hand],
      deckCount: deck.length,
      discardCount: discard.length,
      myRounds: seat === 'A' ? duel.roundsA : duel.roundsB,
      opponentRounds: seat === 'A' ? duel.roundsB : duel.roundsA,
      waitingOnOpponent: duel[`played${seat}`] !== null,
    },
  };
}
