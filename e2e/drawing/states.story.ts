// Other graphics and another language, chosen by hand in the midst of what a player may be doing: he goes on with it.
// `PICTURES=folder` keeps how it looked before and after, `STATES=fishing,delve` plays only those.
import { mkdirSync } from 'node:fs';
import { afterAll, expect, it } from 'vitest';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { dungeonDefs } from '../../src/game/content/instances/dungeonDefs';
import { kal7NpcTemplateId } from '../../src/game/content/kal7/arc/arcNpcs';
import { kal7MainQuests } from '../../src/game/content/kal7/arc/arcQuests';
import { doorFacing } from '../../src/game/content/towns/fixtures';
import { pointAtBearing } from '../../src/game/content/towns/plan';
import { enterField, gather } from '../contests/contestStation';
import { enterDelve, leaveDelve, skipToLast, standBefore } from '../instances/delveStation';
import { ScriptedPlayer } from '../player';
import { HEATH } from '../wild';
import { noteLeftovers, PRESETS, watchGpuObjects } from './gpuObjects';

const { PICTURES, STATES } = process.env;
if (PICTURES) mkdirSync(PICTURES, { recursive: true });

const BORDER = { x: 0, z: 150 };
const DOCK = { at: { x: -71.45, z: 69.9 }, facing: -0.65 };

let player: ScriptedPlayer;

interface State {
  begin(): Promise<void>;
  /** He goes on with it, and then ends it. */
  end(): Promise<unknown>;
}

const states: Record<string, State> = {
  border: {
    async begin() {
      await player.placeAt(BORDER);
      await player.page.keyboard.press('KeyX');
      await player.until(() => window.__game.world.player.mountKey);
      await player.hold('w', 1.5);
    },
    async end() {
      await player.hold('w', 4);
      await player.revealed();
      expect.soft((await player.me()).z).toBeGreaterThan(190);
      await player.page.keyboard.press('KeyX');
    },
  },
  bear: {
    async begin() {
      await player.placeAt(HEATH);
      await player.cast('bear_form');
      await player.wait(1.6);
      await player.cast('barkskin');
    },
    end: () => player.cast('bear_form'),
  },
  fishing: {
    async begin() {
      await player.placeAt(DOCK.at, DOCK.facing);
      await player.page.evaluate(() => {
        window.__game.world.player.pos.y += 4;
      });
      await player.wait(1.5);
      await player.page.evaluate(() => window.__game.world.useItem('ironreel_fishing_rod'));
      await player.until(() => window.__game.world.player.castingAbility);
      // No bite meanwhile.
      await player.page.evaluate(() => Object.assign(window.__game.world.player, { fishBiteAtTick: 1e9 }));
    },
    end: () => player.hold('s', 0.2),
  },
  dungeon: {
    async begin() {
      const { doorPos } = dungeonDefs.hollow_crypt;
      const facing = doorFacing(builtinWorld, doorPos);
      await player.placeAt(pointAtBearing(doorPos, facing, 7), facing + Math.PI);
      await player.page.keyboard.down('w');
      await player.until(() => window.__game.world.player.pos.x > 100_000);
      await player.page.keyboard.up('w');
      await player.revealed();
    },
    end: () => player.placeAt(HEATH),
  },
  delve: {
    async begin() {
      await enterDelve(player, 'collapsed_reliquary');
      await skipToLast(player);
      await player.findAllSlain();
      await standBefore(player, 'delve_locked_chest', 2.5);
      await player.page.keyboard.press('f');
      await player.page.click('[data-ante="2"]');
      await player.until(() => window.__game.world.lockpickState);
    },
    end: () => leaveDelve(player),
  },
  arena: {
    async begin() {
      await gather(player, ['mage']);
      await player.page.evaluate(() => {
        for (const seat of [window.__game.sim, ...window.contenders]) seat.arenaQueueJoin('1v1');
      });
      await player.until(() => window.__game.sim.arenaInfo?.match?.state === 'active', undefined, 40);
      await player.revealed();
    },
    async end() {
      await player.page.evaluate(() => {
        const match = window.__game.sim.ctx.arenaMatches.get(window.__game.sim.playerId);
        if (match) match.timer = 1e6;
      });
      await player.until(() => !window.__game.sim.arenaInfo?.match, undefined, 20);
      await player.revealed();
    },
  },
  battleground: {
    begin: () => enterField(player),
    async end() {
      await player.page.evaluate(() => window.__game.sim.bgLeave());
      await player.until(() => !window.__game.sim.bgInfo?.match, undefined, 20);
      await player.revealed();
    },
  },
  spirit: {
    async begin() {
      await player.placeAt(HEATH);
      await player.page.evaluate(() => {
        const { player: unit } = window.__game.sim;
        const wound = { id: 'wound', name: 'Wound', kind: 'dot', value: 1e6, school: 'physical' } as const;
        unit.auras.push({ ...wound, sourceId: unit.id, duration: 5, remaining: 5, tickInterval: 0.5, tickTimer: 0.5 });
      });
      await player.until(() => window.__game.world.player.dead);
      await player.page.click('#death-panel button');
      await player.until(() => window.__game.world.player.ghost);
      await player.revealed();
    },
    end: async () => {},
  },
};

/** The window in which it is done, and what comes and goes by itself. */
const PASSING = '#options-menu, #banner, #hint, #aura-bars';

/** All that must be as it was. */
const standing = () =>
  player.page.evaluate((passing) => {
    const { world, renderer, input, audio, music } = window.__game;
    const { pos, facing, mountKey, ghost, dead, castingAbility, targetId, cooldowns } = world.player;
    const rounded = (values: number[]) => values.map((value) => Math.round(value * 5) / 5);
    const view = renderer.views.get(world.playerId);
    const isSeen = (element: Element) =>
      element.clientHeight > 0 && element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
    return {
      place: rounded([pos.x, pos.y, pos.z, facing]),
      camera: rounded([input.camYaw, input.camPitch, input.camDist, ...renderer.camera.position.toArray()]),
      unit: { mountKey, ghost, dead, castingAbility, targetId, cooldowns: [...cooldowns.keys()] },
      body: [view?.visual?.key, view?.mount !== null, view?.group.visible],
      sounds: [...(audio.graph?.loops.running.keys() ?? [])].sort(),
      music: [Reflect.get(music, 'zone'), Reflect.get(music, 'combat')],
      hud: [...document.querySelectorAll('#ui [id]')]
        .filter((element) => isSeen(element) && !element.closest(passing))
        .map(({ id }) => id),
    };
  }, PASSING);

const press = (key: string) => player.page.click(`#options-menu [data-focus-key="${key}"]`);

/** By hand, since a lock that he picks would hear Escape first. */
const closeMenu = () => player.page.click('#options-menu [data-close]');

async function chooseGraphics(preset: number): Promise<void> {
  const { page } = player;
  const left = await noteLeftovers(player);
  await page.click('#mm-options');
  await press('hud.options.graphics');
  await press(`hud.options.graphicsQuality:${preset}`);
  await press('apply');
  await page.waitForFunction(() => !document.querySelector('#options-menu [data-back]:disabled'));
  await page.waitForFunction((wanted) => window.__game.settings.get('graphicsPreset') === wanted, preset);
  await page.waitForSelector('#loading-screen', { state: 'hidden' });
  await closeMenu();
  expect.soft(await left.jsonValue()).toEqual({});
}

async function chooseLanguage(code: string): Promise<void> {
  const { page } = player;
  await page.click('#mm-options');
  await press('hud.options.interface');
  await press('language');
  await page.click(`#options-menu [data-val="${code}"]`);
  await page.waitForSelector(`html[lang^="${code.slice(0, 2)}"]`);
  await closeMenu();
}

const shoot = async (name: string) => {
  if (PICTURES) await player.picture(`${PICTURES}/${name}.png`);
};

async function changeAll(name: string): Promise<void> {
  await player.wait(1);
  const before = await standing();
  await shoot(`${name}-1`);
  const { preset, language } = await player.page.evaluate(() => ({
    preset: window.__game.settings.get('graphicsPreset'),
    language: document.documentElement.lang,
  }));
  await chooseGraphics(preset === PRESETS.low ? PRESETS.medium : PRESETS.low);
  await player.wait(1);
  expect.soft(await standing(), 'with other graphics').toEqual(before);
  await shoot(`${name}-2`);
  await chooseLanguage(language === 'en' ? 'de_DE' : 'en');
  await player.wait(0.5);
  expect.soft(await standing(), 'in another language').toEqual(before);
  await shoot(`${name}-3`);
  expect.soft(player.faults.splice(0)).toEqual([]);
}

async function visit(query = ''): Promise<void> {
  await player?.leave();
  const settings = { graphicsPreset: PRESETS.low };
  player = await ScriptedPlayer.visit({ width: 1280, height: 720, query, settings, keepsPictures: true });
  await player.page.evaluate(watchGpuObjects);
}
afterAll(() => player?.leave());

const isAsked = (name: string) => STATES?.split(',').includes(name) ?? true;
const asked = Object.keys(states).filter(isAsked);

it.runIf(asked.length > 0)('enters', async () => {
  await visit();
  await player.enterAs({
    cls: 'druid',
    level: 20,
    bags: { reins_valorsteed: 1, ironreel_fishing_rod: 1, baked_bread: 5 },
    saved: { ridingTrained: true },
  });
  await player.page.evaluate(() => window.__game.fixDayPhase(0.42));
});

it.each(asked)('%s', async (name) => {
  await states[name].begin();
  await changeAll(name);
  await states[name].end();
});

it.runIf(isAsked('campaign'))('campaign of the second game', async () => {
  await visit('profile=kal7-gameplay-port');
  await player.enter();
  const [{ mapId, giverNpcId }] = kal7MainQuests;
  const giver = await player.standBy(kal7NpcTemplateId(mapId, giverNpcId), { yards: 3 });
  await player.click(giver, 'right');
  await player.page.waitForSelector('[data-kal7-answer]');
  await changeAll('campaign');
  await player.page.click('[data-kal7-answer]');
  await player.until(() => Object.keys(window.__game.world.kal7PlayerState()?.kal7ArcQuests ?? {}).length > 0);
});
