import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { clips } from '../src/game/audio/clips';
import { zoneAt } from '../src/game/content/activeWorld';
import { fitEars } from './ears';
import { ScriptedPlayer } from './player';

declare global {
  interface Window {
    /** The clips that were asked to play. */
    played: string[];
    /** The spoken lines that were heard to begin, and how long after they were asked for. */
    spoken: { line: string; afterMs: number }[];
  }
}

const CAMPFIRE = { x: -61, z: 56, id: 'world:campfire:-61:56' };
const MEADOW = { x: 30, z: 45 };

let player: ScriptedPlayer;
const asked: string[] = [];

const graphs = () =>
  player.page.evaluateHandle(() => {
    const { audio, music } = window.__game;
    if (!audio.graph || !music.graph) throw new Error('The page has no sound');
    return { effects: audio.graph, music: music.graph };
  });
const loops = async () => (await graphs()).evaluate(({ effects }) => [...effects.loops.running.keys()]);
const takePlayed = () => player.page.evaluate(() => window.played.splice(0));
const musicLevel = async (seconds: number) =>
  (await graphs()).evaluate(async ({ music }, length) => (await window.listen([music.output], length))[0], seconds);

beforeAll(async () => {
  player = await ScriptedPlayer.visit();
  player.page.on('request', (request) => asked.push(new URL(request.url()).pathname));
});
afterEach(() => expect(player.faults).toEqual([]));
afterAll(() => player.leave());

test('the start page plays its theme, the button switches it, and it ends at the entry', async () => {
  const { page } = player;
  await page.addInitScript(`
    const play = HTMLMediaElement.prototype.play;
    HTMLMediaElement.prototype.play = function () { window.theme ??= this; return play.call(this); };`);
  await page.reload();
  await page.mouse.click(4, 4);
  await page.waitForFunction('theme.currentTime > 0.2');
  await page.click('#homepage-music-toggle[aria-pressed=true]');
  expect(await page.evaluate('[theme.paused, localStorage.qel_music]')).toEqual([true, '0']);
  await page.click('#homepage-music-toggle[aria-pressed=false]');
  expect(await page.evaluate('theme.paused')).toBe(false);

  await player.enter('mage');
  await page.waitForFunction('theme.paused');
  await fitEars(page);
  await page.evaluate(() => {
    const { audio, world } = window.__game;
    for (const { id, kind, templateId } of [...world.entities.values()]) {
      if (kind === 'mob' && templateId !== 'wild_boar') world.ctx.dropEntity(id);
    }
    const { playAt, playUi } = audio;
    window.played = [];
    audio.playAt = (key, ...rest) => window.played.push(key) > 0 && playAt.call(audio, key, ...rest);
    audio.playUi = (key, ...rest) => window.played.push(key) > 0 && playUi.call(audio, key, ...rest);
  });
});

test('the town has its music, and the button in the corner silences it', async () => {
  await (await graphs()).evaluate(async ({ music }) => {
    while (!music.zones.get('town_eastbrook')?.element?.currentTime) await new Promise(requestAnimationFrame);
  });
  const heard = await musicLevel(4);
  expect(heard.level).toBeGreaterThan(0.005);
  await player.page.click('#mm-music');
  await musicLevel(1.5);
  expect((await musicLevel(0.5)).peak).toBeLessThan(0.0001);
  await player.page.click('#mm-music[aria-pressed=false]');
});

test('whoever one talks to speaks, and the music steps back for him', async () => {
  const { page } = player;
  await page.evaluate(() => {
    window.spoken = [];
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = function () {
      const [, line] = /voice\/[^/]+\/([^.]+)/.exec(this.src) ?? [];
      const askedAt = performance.now();
      const begun = () => window.spoken.push({ line, afterMs: performance.now() - askedAt });
      if (line) this.addEventListener('playing', begun, { once: true });
      return play.call(this);
    };
  });
  const level = async () => (await graphs()).evaluate(({ music }) => music.master.gain.value);
  await musicLevel(1.5); // until it has come back
  const alone = await level();
  const people = ['trader_wilkes', 'marshal_redbrook', 'foreman_odell'];
  for (const [index, person] of people.entries()) {
    await player.talk(person);
    await player.until((count) => window.spoken.length > count, index);
    await player.until((most) => (window.__game.music.graph?.master.gain.value ?? 1) < most, alone * 0.6);
    await page.keyboard.press('Escape');
  }
  expect(await page.evaluate(() => window.spoken.map(({ line }) => line))).toEqual(
    people.map((person) => `greeting__${person}`),
  );
});

test('every take of every clip decodes, begins at once and ends in silence', async () => {
  const takes = [...clips].flatMap(([key, { variants, loop }]) => variants.map((_, take) => ({ key, take, loop })));
  const faults = await (await graphs()).evaluate(async ({ effects }, all) => {
    const checked = all.map(async ({ key, take, loop }) => {
      const buffer = await effects.store.loadBuffer(key, take);
      if (!buffer) return [`${key} ${take}: no sound`];
      const peak = (from: number, to?: number) =>
        buffer
          .getChannelData(0)
          .subarray(from * buffer.sampleRate, to && to * buffer.sampleRate)
          .reduce((most, value) => Math.max(most, Math.abs(value)), 0);
      const wrong = {
        clips: peak(0) >= 1,
        late: !loop && peak(0, 0.005) < 0.0005,
        cut: !loop && peak(-0.01) > 10 ** (-50 / 20),
      };
      return Object.entries(wrong).flatMap(([fault, found]) => (found ? [`${key} ${take}: ${fault}`] : []));
    });
    return (await Promise.all(checked)).flat();
  }, takes);
  expect(faults).toEqual([]);
});

test('ten blows in one instant at full volume do not clip', async () => {
  const [before, after] = await (await graphs()).evaluate(({ effects: { stage } }) => {
    const { audio, world } = window.__game;
    const { x, y, z } = world.player.pos;
    audio.setVolume(1);
    return window.listen([stage.master, stage.output], 1.5, () => {
      for (let i = 0; i < 10; i++) {
        for (const key of ['impact_frost', 'mob_beast_hurt'])
          audio.playAt(key, x + i / 3, y, z, { cooldown: 0, jitter: false });
      }
    });
  });
  expect(before.peak).toBeGreaterThan(1);
  expect(after.peak).toBeLessThan(0.8);
});

test('a fire is heard from its side, and fades with distance', async () => {
  const hear = async (dx: number, facing: number) => {
    await player.placeAt({ x: CAMPFIRE.x + dx, z: CAMPFIRE.z }, facing);
    await player.until((id) => window.__game.audio.graph?.loops.running.has(id), CAMPFIRE.id);
    const [dry, placed] = await (await graphs()).evaluate(({ effects }, id) => {
      const fire = effects.loops.running.get(id);
      return window.listen(fire?.panner ? [fire.volume, fire.panner] : [], 1);
    }, CAMPFIRE.id);
    const onScreen = await player.page.evaluate(({ x, z }) => {
      const { renderer, world } = window.__game;
      return renderer.worldToScreen(x, world.player.pos.y, z).x > innerWidth / 2 ? 'right' : 'left';
    }, CAMPFIRE);
    return {
      share: placed.level / dry.level,
      lean: onScreen === 'right' ? placed.right / placed.left : placed.left / placed.right,
    };
  };
  const [near, turned, far] = [await hear(8, 0), await hear(8, Math.PI), await hear(34, 0)];
  expect(near.lean).toBeGreaterThan(1.5);
  expect(turned.lean).toBeGreaterThan(1.5);
  expect(far.share).toBeLessThan(near.share / 2);
  await player.placeAt(MEADOW);
  expect(await loops()).not.toContain(CAMPFIRE.id);
});

test('steps follow the legs and the ground, and can be switched off', async () => {
  const run = async (from: { x: number; z: number }) => {
    await player.placeAt(from);
    await takePlayed();
    await player.hold('w', 2);
    return (await takePlayed()).filter((key) => key.startsWith('foot_'));
  };
  const steps = await run(MEADOW);
  expect(steps.length).toBeGreaterThanOrEqual(4);
  expect(steps.length).toBeLessThanOrEqual(9);
  expect(steps).toContain('foot_grass');
  expect(await run({ x: 5, z: -8 })).toContain('foot_dirt');

  await player.placeAt(MEADOW);
  await player.hold('Space', 0.15);
  await player.until(() => window.played.includes('move_land'));
  expect((await takePlayed()).filter((key) => key.startsWith('move_'))).toEqual(['move_jump', 'move_land']);
  await player.page.evaluate(() => window.__game.settings.set('footstepSfx', false));
  expect(await run(MEADOW)).toEqual([]);
});

test('a swimmer is heard, and the lake around him', async () => {
  await player.placeAt(zoneAt(0, 0).lakes[0]);
  await takePlayed();
  await player.hold('w', 2.5);
  expect(await takePlayed()).toContain('move_swim');
  expect(await loops()).toContain('amb_water');
});

test('a cast that is broken off falls silent', async () => {
  const boar = await player.meet('wild_boar', 22);
  await player.target(boar);
  await player.cast('fireball');
  await player.until(() => window.__game.audio.graph?.loops.running.has(`cast:${window.__game.world.playerId}`));
  await player.hold('s', 0.3);
  expect((await loops()).filter((id) => id.startsWith('cast:'))).toEqual([]);
});

test('fight music comes fast and leaves slowly, and after the fight nothing sounds on', async () => {
  const sound = await graphs();
  /** Seconds from the moment that a fade of the fight music is ordered until it is half done. */
  const halfFade = (target: number) =>
    sound.evaluate(async ({ music: { ctx, combat } }, wanted) => {
      const until = async (done: () => boolean) => {
        while (!done()) await new Promise((resolve) => setTimeout(resolve, 10));
      };
      await until(() => Math.max(...combat.map((stream) => stream.target)) === wanted);
      const orderedAt = ctx.currentTime;
      const left = () => Math.abs(Math.max(...combat.map(({ level }) => level.gain.value)) - wanted);
      await until(() => left() < 0.5);
      // A slow frame makes the look come late, so the time is worked back along the fade's curve.
      return {
        seconds: ((ctx.currentTime - orderedAt) * Math.LN2) / -Math.log(left()),
        worldTime: window.__game.world.time,
      };
    }, target);

  const boar = await player.meet('wild_boar', 22);
  await takePlayed();
  const coming = halfFade(1);
  await player.fight(boar, 'fireball');
  const endedAt = await player.page.evaluate(() => window.__game.world.time);
  const [came, left] = [await coming, await halfFade(0)];
  const played = await takePlayed();
  expect(came.seconds).toBeLessThan(0.4);
  expect(left.seconds).toBeGreaterThan(0.55);
  expect(left.worldTime - endedAt).toBeGreaterThan(5);
  expect(played).toEqual(expect.arrayContaining(['proj_fire', 'impact_fire', 'mob_boar_aggro', 'mob_boar_death']));
  expect(played.filter((key) => !clips.has(key))).toEqual([]);

  await player.placeAt(MEADOW);
  await player.until(() => window.__game.music.graph?.combat.every(({ element }) => element?.paused), undefined, 15);
  await player.until(() => window.__game.audio.graph?.oneShots.active === 0);
  expect((await loops()).filter((id) => !id.startsWith('world:')).sort()).toEqual(['amb_birds', 'amb_wind_vale']);
  expect((await musicLevel(3)).level).toBeGreaterThan(0.005);
});

test('the wind changes with the place', async () => {
  await player.placeAt({ x: 0, z: 230 });
  await player.until(() => window.__game.audio.graph?.loops.running.has('amb_wind_marsh'));
  expect(await loops()).not.toContain('amb_wind_vale');
  expect(await loops()).not.toContain('amb_birds');
});

test('where a browser reads no Ogg, another file of each loop closes without a gap', async () => {
  const loopKeys = [...clips].flatMap(([key, { loop }]) => (loop ? [key] : []));
  const gaps = await (await graphs()).evaluate(async ({ effects: { store } }, keys) => {
    HTMLMediaElement.prototype.canPlayType = () => '';
    const checked = keys.map(async (key) => {
      store.buffers.delete(key);
      const buffer = await store.loadBuffer(key);
      const span = buffer && store.loopSpans.get(buffer);
      if (!span) return true;
      // What follows upon the end is what the loop begins with, and what lies before its beginning is its end.
      const about = (seconds: number) => {
        const middle = Math.round(seconds * buffer.sampleRate);
        return buffer.getChannelData(0).subarray(middle - 1000, middle + 1000);
      };
      const [start, end] = [about(span.loopStart), about(span.loopEnd)];
      const unlike = start.reduce((sum, value, at) => sum + (value - end[at]) ** 2, 0);
      return unlike > 0.2 * start.reduce((sum, value) => sum + value ** 2, 0.01);
    });
    const found = await Promise.all(checked);
    return keys.filter((_, index) => found[index]);
  }, loopKeys);
  expect(gaps).toEqual([]);
});

test('no clip was fetched twice', () => {
  const fetched = asked.filter((path) => path.startsWith('/audio/sfx/'));
  expect(fetched.length).toBeGreaterThan(0);
  expect(fetched.length).toBe(new Set(fetched).size);
});
