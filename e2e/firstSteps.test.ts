import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { distXZ, wrapAngle } from '../src/game/content/shared/geometry';
import { ScriptedPlayer } from './player';
import { HEATH } from './wild';

describe('hands', () => {
  let player: ScriptedPlayer;
  const yaw = () => player.page.evaluate(() => window.__game.input.camYaw);
  /** Yards that the character moves in the next half second, once the keys so far have been heard. */
  async function drift(): Promise<number> {
    await player.wait(0.15);
    const before = await player.me();
    await player.wait(0.5);
    return distXZ(before, await player.me());
  }

  beforeAll(async () => {
    player = await (await ScriptedPlayer.visit({ width: 800, height: 450 })).enter('mage', 'Ilsabet');
  });
  afterAll(() => player.leave());

  it('walk 30 yards along the road and turn, in the world and on the picture', async () => {
    const drawn = () =>
      player.page.evaluate(() => {
        const { renderer, world } = window.__game;
        const { x, z } = renderer.views.get(world.playerId)?.group.position ?? { x: Number.NaN, z: Number.NaN };
        return { body: { x, z }, camera: { x: renderer.camera.position.x, z: renderer.camera.position.z } };
      });
    const start = await player.me();
    const before = await drawn();
    await player.walkTo({ x: -8, z: 31 });
    await player.wait(0.5);
    const there = await player.me();
    const after = await drawn();
    expect(distXZ(start, there)).toBeGreaterThan(30);
    expect(distXZ(after.body, there)).toBeLessThan(0.5);
    expect(distXZ(before.camera, after.camera)).toBeGreaterThan(20);

    await player.hold('a', 0.4);
    await player.wait(0.2);
    expect(wrapAngle((await player.me()).facing - there.facing)).toBeGreaterThan(1);
    await player.page.keyboard.press('Space');
    await player.until(() => !window.__game.world.player.onGround);
    await player.until(() => window.__game.world.player.onGround);
  });

  it('let go when the window loses the focus', async () => {
    await player.placeAt(HEATH);
    await player.page.keyboard.down('w');
    expect(await drift()).toBeGreaterThan(2);
    await player.page.evaluate(() => dispatchEvent(new Event('blur')));
    expect(await drift()).toBe(0);
    await player.page.keyboard.up('w');
  });

  it('never walk while they type', async () => {
    const { keyboard } = player.page;
    await keyboard.press('Enter');
    await keyboard.down('w');
    expect(await drift()).toBe(0);
    await keyboard.up('w');
    await keyboard.type('ell met');
    await keyboard.press('Enter');
    await player.until(() => document.getElementById('chatlog')?.textContent?.includes('well met'));
  });

  it('walk on both buttons, and turn the view by a drag', async () => {
    const { mouse } = player.page;
    await player.placeAt(HEATH);
    await mouse.move(400, 120);
    await mouse.down();
    await mouse.down({ button: 'right' });
    expect(await drift()).toBeGreaterThan(2);
    await mouse.up({ button: 'right' });
    expect(await drift()).toBe(0);

    const [before, { facing }] = [await yaw(), await player.me()];
    await mouse.move(440, 120, { steps: 4 });
    await mouse.up();
    expect(before - (await yaw())).toBeGreaterThan(0.2);
    expect((await player.me()).facing).toBe(facing);
  });

  it('still click when they wobble by 3 px', async () => {
    const marshal = await player.find('marshal_redbrook');
    await player.placeAt({ x: 4.5, z: -4 });
    const { x, y } = await player.screenPointOf(marshal);
    // Sent together: a slow frame between them would make a long press of it.
    const { mouse } = player.page;
    await mouse.move(x, y);
    await Promise.all([mouse.down(), mouse.move(x + 3, y), mouse.up()]);
    await player.until((id) => window.__game.world.player.targetId === id, marshal);
    expect(await yaw()).toBeCloseTo(0);
  });

  it('lock the pointer for a drag and give it back', async () => {
    const { page } = player;
    await page.evaluate(() => window.__game.settings.set('lockCursorOnRotate', true));
    await page.mouse.move(400, 100);
    await page.mouse.down({ button: 'right' });
    await page.mouse.move(430, 100, { steps: 3 });
    await player.until(() => document.pointerLockElement);
    await page.mouse.up({ button: 'right' });
    await player.until(() => !document.pointerLockElement);
    expect(player.faults).toEqual([]);
  });
});
