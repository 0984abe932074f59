import { expect, test, vi } from 'vitest';
import { worldPassages } from '../../../../src/game/content/activeWorld';
import { angleToward, distXZ } from '../../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../../src/game/content/shared/moveInput';
import { escortDefs } from '../../../../src/game/content/zones/allZones';
import { eventsOf } from '../../../../src/game/sim/world/testWorld';
import { layTable, type Player } from '../testClients';

test('two bring Bram home in one run, and both are credited', async () => {
  const { id, questId, start, startText, successText } = escortDefs.esc_fs_bram;
  const table = await layTable();
  const onTheQuest = { level: 12, pos: start, questLog: [{ questId, counts: [0] }] };
  const both = [await table.join('Ada', 'warrior', onTheQuest), await table.join('Bo', 'rogue', onTheQuest)];
  const playOn = ({ session }: Player) => {
    const units = [...session.entities.values()].filter((unit) => !unit.dead);
    const bram = units.find(({ escortId }) => escortId === id) ?? expect.unreachable();
    const foe = units.find((unit) => unit.hostile && distXZ(unit.pos, bram.pos) < 10);
    const { pos } = foe ?? bram;
    const forward = distXZ(session.player.pos, pos) > 3;
    session.setMoveInput({ ...emptyMoveInput(), forward }, angleToward(session.player.pos, pos));
    session.sendInput();
    if (!foe || (session.player.targetId === foe.id && session.player.autoAttack)) return;
    session.targetEntity(foe.id);
    session.startAutoAttack();
  };
  const states = () => both.map(({ session }) => session.questState(questId));

  for (const { session } of both) session.interact();
  for (let turn = 0; turn < 600 && states().includes('active'); turn++) {
    both.forEach(playOn);
    await table.step(4);
  }
  expect(states()).toEqual(['ready', 'ready']);
  for (const { events } of both)
    expect(eventsOf(events, 'log').flatMap(({ chat }) => chat?.words ?? [])).toEqual([startText, successText]);
});

test('who takes the passage is never drawn inside the mountain', async () => {
  const [{ a, b, enterText }] = worldPassages;
  const table = await layTable();
  const { session, events } = await table.join('Ada', 'warrior', { level: 20, pos: a.landing });
  const { player } = session;
  session.setMoveInput({ ...emptyMoveInput(), forward: true }, angleToward(a.landing, a));
  const strayed: number[] = [];
  for (let tick = 0; tick < 20; tick++) {
    session.sendInput();
    await table.step();
    for (let frame = 0; frame < 3; frame++) {
      vi.advanceTimersByTime(17);
      session.glide(performance.now());
      strayed.push(Math.min(distXZ(player.prevPos, a.landing), distXZ(player.prevPos, b.landing)));
    }
  }
  expect(distXZ(player.prevPos, b.landing)).toBeLessThan(6);
  expect(Math.max(...strayed)).toBeLessThan(6);
  expect(eventsOf(events, 'log').map(({ text }) => text)).toContain(enterText);
});
