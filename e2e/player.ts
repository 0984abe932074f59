import type { Browser, Page } from 'playwright-core';
import type { Id, PlayerClass } from '../src/game/content/shared/constants';
import { FIRST_SESSION_PHASE } from '../src/game/content/shared/dayCycle';
import { angleToward, type Point, wrapAngle } from '../src/game/content/shared/geometry';
import type { Kal7ClassKey } from '../src/game/content/shared/profileClasses';
import type { SettingsRecord } from '../src/game/settings/settings';
import { launchBrowser } from './browser';
import { offerParallelCompile } from './drawing/parallelCompile';
import { type GivenCharacter, savedFieldsOf } from './givenCharacter';
import { walkInLegs } from './legs';
import { bringTo, type Company, HEATH } from './wild';

export interface VisitOptions {
  /** Another page than the served game's first. */
  url?: string;
  /** A session's token, stored as by an earlier visit: he is signed in already. */
  token?: string;
  width?: number;
  height?: number;
  /** A phone: no mouse, and a screen for fingers. */
  touch?: boolean;
  /** Such as `gfx=medium`. */
  query?: string;
  /** The browser links programs in the background, as most do, and says so after this many frames. */
  framesToLink?: number;
  /** Stored before the page starts, as by an earlier visit. */
  settings?: Partial<SettingsRecord>;
  /** What the game paints for later, such as the pictures of far woods, is drawn although nobody looks. */
  keepsPictures?: boolean;
  /** Not even the way into the world is drawn, which takes software the whole machine: for whoever doesn't time it. */
  unseen?: boolean;
  /** He is told what slows his game down, and his page reports on itself, as everybody's does. */
  measured?: boolean;
}

const WINDOW_KEYS = {
  bags: 'b',
  'char-window': 'c',
  spellbook: 'p',
  'talents-window': 'n',
  'quest-log-window': 'l',
  'map-window': 'm',
  'options-menu': 'Escape',
};

/** What the graphics card would do in a frame, and is spared while nobody looks. */
export const DRAWING_CALLS = ['clear', 'drawElements', 'drawArrays', 'drawElementsInstanced', 'drawArraysInstanced'];

/**
 * Pixels. Pictures of such sizes are kept, as of faces and far woods, and take software no time to draw. What is smaller
 * only has the driver finish a program, which takes it long.
 */
const KEPT_PICTURE = { side: 32, area: 256 ** 2 };

/** A quick hand, so that half a turn fits on a small screen; and a pointer that scripts can still place. */
const HANDS: Partial<SettingsRecord> = { cameraSpeed: 3, lockCursorOnRotate: false };
/** Software draws here, of which a player would be told. */
const NOTICES_DISMISSED =
  "localStorage.qel_gpu_notice = 'softwareRendering'; localStorage.qel_perf_nudge = 'hardware-acceleration';";
/** Every page sends it, and it may go unheard: offline play needs no realm. */
const PING = /\/api\/(site-presence|perf-report)\b/;

/** Runs in the page, before anything else does. */
function drawNothing(calls: readonly string[]): void {
  for (const call of calls) Reflect.set(WebGL2RenderingContext.prototype, call, () => {});
  // Nor are the page's own layers put together behind a board that hides them.
  addEventListener('DOMContentLoaded', () => {
    const board = document.createElement('div');
    const style = { position: 'fixed', inset: '0', background: '#000', zIndex: '2147483647', pointerEvents: 'none' };
    Object.assign(board.style, style, { willChange: 'transform' });
    document.documentElement.append(board);
  });
}

/** Only against a page that hangs: every wait that belongs to the game counts the world's seconds. */
const HANG_MS = 240_000;

/**
 * Plays the game with real key and mouse events, and reads it through `window.__game`. It waits by the world's
 * clock, never by the wall's: on software rendering the world runs slower than time.
 */
export class ScriptedPlayer {
  /** Uncaught errors, errors on the console and requests that failed. A story ends with none. */
  readonly faults: string[] = [];
  private keepsPictures = false;

  private constructor(
    private readonly browser: Browser,
    readonly page: Page,
  ) {
    page.setDefaultTimeout(HANG_MS);
    page.on('pageerror', (error) => this.faults.push(error.stack ?? error.message));
    page.on('console', (message) => {
      if (message.type() === 'error' && !PING.test(message.location().url)) this.faults.push(message.text());
    });
    page.on('response', (response) => {
      const url = response.url();
      if (response.status() >= 400 && !PING.test(url)) this.faults.push(`${response.status()} ${url}`);
    });
    page.on('dialog', (dialog) => void dialog.accept());
  }

  /** Opens the start page. */
  static async visit({
    url,
    token,
    width = 640,
    height = 360,
    touch = false,
    query = '',
    framesToLink,
    settings,
    keepsPictures = false,
    unseen = false,
    measured = false,
  }: VisitOptions = {}): Promise<ScriptedPlayer> {
    const browser = await launchBrowser();
    const screen = { viewport: { width, height }, hasTouch: touch, isMobile: touch };
    const player = new ScriptedPlayer(browser, await browser.newPage(screen));
    player.keepsPictures = keepsPictures;
    await player.prepare(settings, measured);
    if (framesToLink !== undefined) await player.page.addInitScript(offerParallelCompile, framesToLink);
    if (unseen) await player.page.addInitScript(drawNothing, DRAWING_CALLS);
    if (token) {
      // Once only, so that he can log out.
      await player.page.addInitScript(`if (!sessionStorage.signedIn) {
        sessionStorage.signedIn = true;
        localStorage.qel_session = ${JSON.stringify(JSON.stringify({ token }))};
      }`);
    }
    await player.page.goto(
      `${url ?? process.env.GAME_URL ?? 'http://localhost:5173/'}?${query}${measured ? '' : '&perfReport=0'}`,
    );
    return player;
  }

  /** Sits down before a page that somebody else has opened. */
  static async take(browser: Browser, page: Page, settings?: Partial<SettingsRecord>): Promise<ScriptedPlayer> {
    const player = new ScriptedPlayer(browser, page);
    await player.prepare(settings);
    await page.reload();
    return player;
  }

  /** Before a page that is on its way into a world. */
  static join(page: Page): ScriptedPlayer {
    return new ScriptedPlayer(page.context().browser() as Browser, page);
  }

  private async prepare(settings?: Partial<SettingsRecord>, measured = false): Promise<void> {
    // `__name` is how the script runner wraps the functions that are sent to the page.
    await this.page.addInitScript(`
      globalThis.__name = (fn) => fn;
      if (!localStorage.qel_settings) localStorage.qel_settings = ${JSON.stringify(JSON.stringify({ ...HANDS, ...settings }))};
      ${measured ? '' : NOTICES_DISMISSED}`);
  }

  /** From the start page to the first step, through the real screens. */
  async enter(playerClass: PlayerClass | Kal7ClassKey = 'warrior', name = 'Brannoc'): Promise<this> {
    const { page } = this;
    if (await page.isVisible('#btn-play')) await page.click('#btn-play');
    await page.click(`#offline-select .mini-class[data-class=${playerClass}]`);
    await page.fill('#char-name', name);
    await page.click('#btn-start-offline');
    // A phone gives a word of advice on the way, and waits for a tap.
    if (await page.isVisible('#mobile-preflight-continue')) await page.tap('#mobile-preflight-continue');
    await this.arrive();
    return this;
  }

  /** Offline, as a character who has come some way already: for stories that aren't about getting there. */
  async enterAs(given: GivenCharacter): Promise<this> {
    await this.enter(given.cls, given.name);
    await this.become(given);
    return this;
  }

  async become(given: GivenCharacter): Promise<void> {
    const loaded = await this.page.evaluate((fields) => {
      const { sim } = window.__game;
      return sim.loadCharacter(sim.playerId, { ...sim.saveCharacter(sim.playerId), ...fields });
    }, savedFieldsOf(given));
    if (!loaded) throw new Error('The world refused the given character');
    const { x, z, facing } = await this.me();
    await this.placeAt({ x, z }, facing);
  }

  /** Waits until the world is revealed; throws the fatal message when that comes instead. */
  async arrive(): Promise<void> {
    await this.page.waitForFunction(() => window.__loadProfile || document.getElementById('disconnect-overlay'));
    const fatal = await this.page.evaluate(() => document.getElementById('disconnect-overlay')?.textContent);
    if (fatal) throw new Error([fatal, ...this.faults].join('\n'));
    await this.page.evaluate((morning) => {
      // A window fades by the wall's clock, and would count as visible meanwhile.
      document.body.style.setProperty('--window-close', '0s');
      // On a realm it may be night.
      window.__game.fixDayPhase(morning);
    }, FIRST_SESSION_PHASE);
    await this.setDrawing(false);
  }

  /** After a jump across the land a curtain may hide it. Keys mean nothing behind it, and a realm's clock doesn't wait. */
  async revealed(): Promise<void> {
    await this.page.evaluate(async () => {
      for (let frames = 2; frames > 0; frames--) await new Promise(requestAnimationFrame);
    });
    await this.page.waitForFunction(() => document.querySelector('#loading-screen:is([hidden], .fading)'));
  }

  /** The game does all its work either way; only the graphics card's share, which software has to do here, is dropped. */
  async setDrawing(on: boolean): Promise<void> {
    await this.page.evaluate(
      async ({ draws, calls, keeps, kept }) => {
        const gl = window.__game.renderer.webgl.getContext();
        for (const call of ['viewport', ...calls]) {
          if (draws || call === 'viewport') Reflect.deleteProperty(gl, call);
          else Reflect.set(gl, call, () => {});
        }
        if (!draws && keeps) {
          const { viewport } = gl;
          let isKept = false;
          gl.viewport = (x, y, width, height) => {
            isKept = Math.min(width, height) >= kept.side && width * height <= kept.area;
            viewport.call(gl, x, y, width, height);
          };
          for (const call of calls) {
            const draw = Reflect.get(Object.getPrototypeOf(gl), call);
            Reflect.set(gl, call, (...drawing: unknown[]) => isKept && draw.apply(gl, drawing));
          }
        }
        // Shadows may be drawn only in every second frame.
        for (let frames = draws ? 2 : 0; frames > 0; frames--) await new Promise(requestAnimationFrame);
      },
      { draws: on, calls: DRAWING_CALLS, keeps: this.keepsPictures, kept: KEPT_PICTURE },
    );
  }

  leave(): Promise<void> {
    return this.browser.close();
  }

  me() {
    return this.page.evaluate(() => {
      const { pos, facing, hp, level, targetId, dead } = window.__game.world.player;
      return { ...pos, facing, hp, level, targetId, dead };
    });
  }

  /** A person or a thing: the nearest of its kind. Enemies don't stay where they are found, so one is met or tracked. */
  find(templateId: string): Promise<Id> {
    return this.nearest(templateId, false);
  }

  /** The nearest living enemy of a kind, wherever it has walked: for who goes after it on his own feet. */
  track(templateId: string): Promise<Id> {
    return this.nearest(templateId, true);
  }

  private nearest(templateId: string, isEnemy: boolean): Promise<Id> {
    return this.page.evaluate(
      (wanted) => {
        const { entities, player } = window.__game.world;
        const away = ({ pos }: { pos: Point }) => Math.hypot(pos.x - player.pos.x, pos.z - player.pos.z);
        const [nearest] = [...entities.values()]
          .filter((unit) => unit.templateId === wanted.templateId && unit.hostile === wanted.isEnemy && !unit.dead)
          .sort((a, b) => away(a) - away(b));
        if (!nearest) throw new Error(`There is no ${wanted.templateId} ${wanted.isEnemy ? 'to track' : 'to find'}`);
        return nearest.id;
      },
      { templateId, isEnemy },
    );
  }

  placeOf(id: Id): Promise<Point> {
    return this.page.evaluate((wanted) => {
      const entity = window.__game.world.entities.get(wanted);
      if (!entity) throw new Error(`Entity ${wanted} has gone`);
      return { x: entity.pos.x, z: entity.pos.z };
    }, id);
  }

  async wait(worldSeconds: number): Promise<void> {
    await this.within(worldSeconds, () => false, null);
  }

  /** Whether something, tested in the page, comes true within some seconds of the world. */
  async within<Arg>(worldSeconds: number, test: (arg: Arg) => unknown, arg: Arg): Promise<boolean> {
    // Made a function once: the desktop app's policy lets no page turn a text into code again and again.
    const question = await this.page.evaluateHandle<{ test: typeof test; arg: Arg; deadline: number }>(
      `({ test: ${test}, arg: ${JSON.stringify(arg)}, deadline: window.__game.world.time + ${worldSeconds} })`,
    );
    const outcome = await this.page.waitForFunction(
      ({ test, arg, deadline }) => (test(arg as Arg) ? 'yes' : window.__game.world.time >= deadline && 'no'),
      question,
    );
    return (await outcome.jsonValue()) === 'yes';
  }

  /** The same, for what must happen. */
  async until<Arg = undefined>(test: (arg: Arg) => unknown, arg?: Arg, worldSeconds = 10): Promise<void> {
    if (await this.within(worldSeconds, test, arg as Arg)) return;
    throw new Error([`Not within ${worldSeconds} s of the world: ${test}`, ...this.faults].join('\n'));
  }

  async hold(key: string, worldSeconds: number): Promise<void> {
    await this.page.keyboard.down(key);
    await this.wait(worldSeconds);
    await this.page.keyboard.up(key);
  }

  /** Drags the view round with the right button, and the character with it. */
  async face(heading: number, whileHeld = () => this.wait(0.05)): Promise<void> {
    const { mouse } = this.page;
    const { camYaw, perPixel, x, y } = await this.page.evaluate(() => {
      const { camYaw, lookSensitivity } = window.__game.input;
      const spots = [0.3, 0.45, 0.18].flatMap((down) =>
        [0.5, 0.35, 0.65, 0.1].map((across) => [across * innerWidth, down * innerHeight]),
      );
      const [x, y] = spots.find(([x, y]) => document.elementFromPoint(x, y)?.id === 'game-canvas') ?? spots[0];
      return { camYaw, perPixel: lookSensitivity, x: Math.round(x), y: Math.round(y) };
    });
    await mouse.move(x, y);
    await mouse.down({ button: 'right' });
    // The move that makes a press a drag turns nothing.
    await mouse.move(x, y + 8);
    await mouse.move(x - Math.round(wrapAngle(heading - camYaw) / perPixel), y + 8);
    await whileHeld();
    await mouse.up({ button: 'right' });
  }

  walkTo(goal: Point, within = 2): Promise<void> {
    return walkInLegs(this, goal, within, {
      setOut: async (heading) => {
        await this.face(heading);
        await this.page.keyboard.down('w');
      },
      halt: () => this.page.keyboard.up('w'),
    });
  }

  async approach(id: Id, within = 3): Promise<void> {
    await this.walkTo(await this.placeOf(id), within);
    await this.face(angleToward(await this.me(), await this.placeOf(id)));
  }

  /** Not a thing a player can do: puts him somewhere, for stories that aren't about the way there. */
  async placeAt({ x, z }: Point, facing = 0): Promise<void> {
    await this.page.evaluate(
      async (at) => {
        const { world, input, renderer } = window.__game;
        const { player, ctx } = world;
        Object.assign(player.pos, ctx.groundPos(at.x, at.z));
        Object.assign(player.prevPos, player.pos);
        player.fallStartY = player.pos.y;
        player.facing = player.prevFacing = at.facing;
        ctx.rebucket(player);
        // The camera turns by as much as the character did; only after that can it be put behind him.
        await new Promise(requestAnimationFrame);
        input.camYaw = at.facing;
        renderer.snapCamera();
      },
      { x, z, facing },
    );
    await this.revealed();
    await this.wait(0.3);
  }

  /** Nor is this: he stands before a person or a thing, or to its left. */
  async standBy(templateId: string, { yards = 2.5, left = 0, facing = 0 } = {}): Promise<Id> {
    const id = await this.find(templateId);
    const { x, z } = await this.placeOf(id);
    await this.placeAt({ x: x + left, z: z - yards }, facing);
    return id;
  }

  /** Nor this: on the heath a creature stands before him, in plain sight and without its pack. */
  async meet(templateId: string, yards: number, strength?: Company['strength']): Promise<Id> {
    const [id] = await this.bring({ templateId, spots: [{ x: HEATH.x, z: HEATH.z + yards }], strength });
    await this.placeAt(HEATH);
    return id;
  }

  bring(company: Company): Promise<Id[]> {
    return this.page.evaluate<Id[]>(`(${bringTo})(window.__game.world, ${JSON.stringify(company)})`);
  }

  /** Nor is this: all enemies round him lie slain, for stories that aren't about the fights. */
  async findAllSlain(within = 200): Promise<void> {
    await this.page.evaluate((yards) => {
      const { sim, world } = window.__game;
      const { pos } = world.player;
      for (const unit of sim.ctx.entities.values()) {
        if (unit.kind !== 'mob' || !unit.hostile || Math.hypot(unit.pos.x - pos.x, unit.pos.z - pos.z) > yards)
          continue;
        Object.assign(unit, {
          dead: true,
          hp: 0,
          aiState: 'dead',
          inCombat: false,
          corpseTimer: 90,
          respawnTimer: 1e6,
        });
      }
    }, within);
  }

  /** Where the middle of a thing is drawn. */
  screenPointOf(id: Id): Promise<{ x: number; y: number }> {
    return this.page.evaluate((wanted) => {
      const { world, renderer } = window.__game;
      const { pos: truePos, dead, kind } = world.entities.get(wanted) ?? world.player;
      // A unit that fights the player is drawn a little aside.
      const pos = renderer.views.get(wanted)?.group.position ?? truePos;
      const { x, y } = renderer.worldToScreen(pos.x, pos.y + (dead || kind === 'object' ? 0.3 : 0.8), pos.z);
      return { x, y };
    }, id);
  }

  async click(id: Id, button: 'left' | 'right' = 'left'): Promise<void> {
    const { x, y } = await this.screenPointOf(id);
    await this.page.mouse.click(x, y, { button });
  }

  /** An enemy by Tab, which finds him wherever he walks. */
  async target(id: Id): Promise<void> {
    await this.face(angleToward(await this.me(), await this.placeOf(id)));
    for (let presses = 0; (await this.me()).targetId !== id; presses++) {
      if (presses === 20) throw new Error(`Tab never reaches entity ${id}`);
      await this.page.keyboard.press('Tab');
      // A realm's answer takes a moment.
      if (await this.page.evaluate(() => window.__game.online !== null)) await this.wait(0.2);
    }
  }

  /** Presses the key of the slot that holds an ability. */
  async cast(abilityId: string): Promise<void> {
    const code = await this.page.evaluate((wanted) => {
      const { actionBars, bindings } = window.__game.hud;
      const slot = actionBars.actions.findIndex((action) => action?.id === wanted) + 1;
      return slot > 0 ? bindings.codeAt(`slot${slot}`, 0) : null;
    }, abilityId);
    if (!code) throw new Error(`No key casts ${abilityId}`);
    await this.page.keyboard.press(code);
  }

  /** Whether an enemy falls within some seconds of the world. He himself must not. */
  async slays(id: Id, worldSeconds: number): Promise<boolean> {
    const isDecided = (foe: Id) => {
      const { player, entities } = window.__game.world;
      return player.dead || entities.get(foe)?.dead !== false;
    };
    const decided = await this.within(worldSeconds, isDecided, id);
    if (decided && (await this.me()).dead) throw new Error(`He fell in the fight with entity ${id}`);
    return decided;
  }

  /** Attacks until the creature is dead, pressing an ability whenever it can. */
  async fight(id: Id, abilityId?: string): Promise<void> {
    await this.target(id);
    for (let rounds = 0; rounds < 40; rounds++) {
      if (abilityId) await this.cast(abilityId);
      if (!(await this.page.evaluate(() => window.__game.world.player.autoAttack))) await this.page.keyboard.press('j');
      if (await this.slays(id, 1.6)) return;
      if (!(await this.page.evaluate(() => window.__game.world.player.castingAbility))) await this.approach(id, 4);
    }
    throw new Error(`Entity ${id} would not die, and here he stands: ${JSON.stringify(await this.me())}`);
  }

  async loot(id: Id): Promise<void> {
    await this.walkTo(await this.placeOf(id), 3.5);
    await this.page.keyboard.press('f');
    await this.wait(0.2);
  }

  async talk(npcTemplateId: string): Promise<void> {
    const id = await this.find(npcTemplateId);
    await this.approach(id, 3.5);
    const isOpen = () => document.querySelector('#quest-dialog[style*=block]');
    for (let tries = 0; tries < 3; tries++) {
      await this.revealed();
      await this.page.keyboard.press('f');
      if (await this.within(3, isOpen, null)) return;
    }
    throw new Error([`${npcTemplateId} would not talk`, ...this.faults].join('\n'));
  }

  /** Opens a window by its key. */
  async open(id: keyof typeof WINDOW_KEYS): Promise<void> {
    await this.page.keyboard.press(WINDOW_KEYS[id]);
    await this.page.waitForSelector(`#${id}`, { state: 'visible' });
  }

  /** The game stands still while it is taken: every further frame would cost seconds. */
  async picture(file: string): Promise<void> {
    const { page } = this;
    if (!(await page.evaluate(() => window.__game !== undefined))) {
      await page.screenshot({ path: file });
      return;
    }
    const resume = await page.evaluateHandle(async (calls) => {
      const gl = window.__game.renderer.webgl.getContext();
      const nextFrame = window.requestAnimationFrame.bind(window);
      const held: FrameRequestCallback[] = [];
      const spared = calls.map((call) => Object.getOwnPropertyDescriptor(gl, call));
      for (const call of calls) Reflect.deleteProperty(gl, call);
      // Shadows may be drawn only in every second frame. The second has been asked for by the time the first is over.
      await new Promise(nextFrame);
      window.requestAnimationFrame = (callback) => held.push(callback);
      await new Promise(nextFrame);
      return () => {
        for (const [index, call] of calls.entries())
          Object.defineProperty(gl, call, spared[index] ?? { value: () => {}, configurable: true, writable: true });
        window.requestAnimationFrame = nextFrame;
        for (const callback of held) nextFrame(callback);
      };
    }, DRAWING_CALLS);
    await page.screenshot({ path: file });
    await resume.evaluate((go) => go());
  }
}
