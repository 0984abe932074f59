// The scan must name what is wrong. One cause at a time is planted, from outside the game's code.
import type { Mesh } from 'three';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { claimStrongCard } from './drawing/strongCard';
import { ScriptedPlayer } from './player';

let player: ScriptedPlayer;

/** Each is run in the page, and answers how to take the cause away again. */
const PLANTED = {
  hud() {
    const { hud } = window.__game;
    const update = hud.updateHud;
    hud.updateHud = function (...args) {
      for (const end = performance.now() + 30; performance.now() < end; );
      update.apply(this, args);
    };
    return () => Reflect.deleteProperty(hud, 'updateHud');
  },
  rules() {
    const { world } = window.__game;
    const tick = world.tick;
    world.tick = function () {
      for (const end = performance.now() + 30; performance.now() < end; );
      return tick.call(this);
    };
    return () => Reflect.deleteProperty(world, 'tick');
  },
  nameplates() {
    const { nameplates } = window.__game.renderer;
    const update = nameplates.update;
    nameplates.update = function (frame) {
      for (const end = performance.now() + 30; performance.now() < end; );
      update.call(this, frame);
    };
    return () => Reflect.deleteProperty(nameplates, 'update');
  },
  stranger() {
    const timer = setInterval(() => {
      for (const end = performance.now() + 200; performance.now() < end; );
    }, 1000);
    return () => clearInterval(timer);
  },
  shaders() {
    const { renderer } = window.__game;
    const gl = renderer.webgl.getContext();
    gl.linkProgram = function (program) {
      for (const end = performance.now() + 60; performance.now() < end; );
      WebGL2RenderingContext.prototype.linkProgram.call(this, program);
    };
    let made = 0;
    let last: Mesh | null = null;
    const timer = setInterval(() => {
      const model = renderer.marks.group.getObjectByProperty('isMesh', true) as Mesh;
      last?.removeFromParent();
      last = model.clone();
      const material = (Array.isArray(model.material) ? model.material[0] : model.material).clone();
      material.defines = { ...material.defines, PLANTED: ++made };
      Object.assign(last, { material, visible: true, frustumCulled: false });
      renderer.scene.add(last);
    }, 1000);
    return () => {
      clearInterval(timer);
      last?.removeFromParent();
      Reflect.deleteProperty(gl, 'linkProgram');
    };
  },
  crowdedTown() {
    const { renderer } = window.__game;
    const gl = renderer.webgl.getContext();
    const draw = gl.drawElements;
    gl.drawElements = () => {
      for (const end = performance.now() + 0.01; performance.now() < end; );
    };
    const town = renderer.scene.getObjectByName('dressing');
    const model = renderer.marks.group.getObjectByProperty('isMesh', true) as Mesh;
    const extras = Array.from({ length: 2000 }, () =>
      Object.assign(model.clone(), { visible: true, frustumCulled: false }),
    );
    town?.add(...extras);
    return () => {
      town?.remove(...extras);
      gl.drawElements = draw;
    };
  },
};

beforeAll(async () => {
  player = await ScriptedPlayer.visit({ query: 'diagnostics&gfx=low' });
  await player.enter();
  await claimStrongCard(player);
  // The first scan begins by itself, and sees what entering has left to do.
  await findings();
});
afterAll(() => player.leave());

/** Those of the scan that is running, when it is complete. */
async function findings(): Promise<{ ids: string[]; text: string }> {
  const { page } = player;
  await page.waitForSelector('#qel-diagnostics-panel .diag-buttons button:nth-child(3):enabled');
  return page.evaluate(() => {
    const cards = [...document.querySelectorAll<HTMLElement>('.diag-finding')];
    const results = document.querySelector('.diag-results');
    return { ids: cards.map((card) => card.dataset.finding ?? ''), text: results?.textContent ?? '' };
  });
}

async function scanWith(cause: keyof typeof PLANTED): Promise<{ ids: string[]; text: string }> {
  const { page } = player;
  const planted = await page.evaluateHandle(`(${PLANTED[cause].toString().replace(/^(async )?\w+/, 'function')})()`);
  await page.click('#qel-diagnostics-panel .diag-buttons button');
  const found = await findings();
  await planted.evaluate((remove) => (remove as () => void)());
  console.info(cause, found.ids);
  return found;
}

it.each([
  ['hud', 'hud-cpu'],
  ['rules', 'sim-cpu'],
  ['nameplates', 'renderer-nameplates'],
] as const)('names first what takes too long: %s', async (cause, id) => {
  expect((await scanWith(cause)).ids[0]).toBe(id);
});

it('tells a stranger on the page from the game', async () => {
  const { ids } = await scanWith('stranger');
  expect(ids).toEqual(expect.arrayContaining(['main-thread-long-tasks', 'hitch-off-frame', 'system-browser-stalls']));
});

it('finds shaders that are linked while one plays', async () => {
  expect((await scanWith('shaders')).ids).toContain('hitch-shader-compile');
});

it('finds what there is too much of', async () => {
  const { ids, text } = await scanWith('crowdedTown');
  expect(ids).toContain('scene-draw-pressure');
  expect(text).toContain('towns and scenery');
});
