/*
 * Plays out how often one player may ask another, by party, trade and duel calls between seated
 * players. The scene drives the clock itself: each refused attempt adds a second to `ctx.time`, so
 * a wait is a count of refusals. Character ids are fixed from 100 up, since the block list and the
 * return after logging out depend on them.
 */
import { expect, it } from 'vitest';
import { groupScene } from '../groups/testGroup';
import { socialMessages } from './messages';

/** Ann asks Bob, by each way in turn. */
function pesterScene() {
  const scene = groupScene(7, 0);
  const { ctx } = scene.world;
  const [ann, bob] = scene.seats;
  for (const [index, record] of [...ctx.players.values()].entries()) record.characterId = 100 + index;
  const ways = [ann.partyInvite, ann.tradeRequest, ann.duelRequest].map((way) => () => way.call(ann, bob.playerId));
  let asked = 0;
  return {
    ...scene,
    ctx,
    /** How many seconds he had to wait. */
    askAgain(): number {
      // `asked` moves on only after a success, so the same way is tried each second until it goes
      // through.
      const from = ctx.time;
      while (!ways[asked % ways.length]()) ctx.time += 1;
      asked++;
      return Math.round(ctx.time - from);
    },
    decline: () => [bob.partyDecline(), bob.tradeDecline(), bob.duelDecline()],
  };
}

it('after a second "no" he waits longer each time, whatever he asks for; a "yes" is a new beginning', () => {
  const { seats, askAgain, decline } = pesterScene();
  const waits = Array.from({ length: 6 }, () => {
    const waited = askAgain();
    decline();
    return waited;
  });
  // The first has nothing before it; then come the pauses 0, 30, 120 and 600, and a fifth "no"
  // stays at the last.
  expect(waits).toEqual([0, 0, 30, 120, 600, 600]);
  askAgain();
  expect(seats[1].partyAccept()).toBe(true);
  seats[1].partyLeave();
  expect([askAgain(), decline(), askAgain()]).toMatchObject([0, {}, 0]);
});

it('silence counts as a "no", and he who is blocked cannot tell one from the other', () => {
  const [silent, blocked] = [false, true].map((isBlocked) => {
    const { ctx, seats, hear, askAgain } = pesterScene();
    const [annId, bobId] = seats.map(({ playerId }) => playerId);
    const bob = ctx.players.get(bobId) ?? expect.unreachable();
    const annKey = ctx.players.get(annId)?.characterId ?? 0;
    if (isBlocked) bob.shunned = { ignored: new Set(), blocked: new Set([annKey]) };
    const waits = Array.from({ length: 4 }, askAgain);
    const heard = hear();
    return { waits, told: heard(seats[0]) };
  });
  // A question stays open through second 30, so the next goes out at 31. Later waits are 30 of
  // silence plus the pause: 30 + 30, 30 + 120.
  expect(silent.waits).toEqual([0, 31, 60, 150]);
  expect(blocked).toEqual(silent);
});

it('nobody has more than five open questions, nor fewer by logging out', () => {
  const { world, ctx, seats, hear } = pesterScene();
  const [ann, ...others] = seats;
  expect(others.map(({ playerId }) => ann.partyInvite(playerId))).toEqual([true, true, true, true, true, false]);
  expect(hear()(ann).at(-1)).toBe(socialMessages.tooHasty);
  others[0].partyDecline();
  expect(ann.partyInvite(others[5].playerId)).toBe(true);

  // Five are open again, so the first invitation after the return needs them closed by the
  // leaving. The last one fails because the "no" from before still counts under id 100, which
  // makes two in a row.
  world.removePlayer(ann.playerId);
  const again = world.seat(world.addPlayer('warrior', 'Ann'));
  Object.assign(ctx.players.get(again.playerId) ?? {}, { characterId: 100 });
  expect([again.partyInvite(others[0].playerId), others[0].partyDecline()]).toEqual([true, true]);
  expect(again.partyInvite(others[0].playerId)).toBe(false);
});
