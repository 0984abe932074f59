import { afterAll, afterEach, beforeAll, describe, expect, test } from 'vitest';
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { ScriptedPlayer } from '../player';
import { HEATH } from '../wild';

let player: ScriptedPlayer;

/** Too tough to die in a test. */
const TOUGH = { hp: 50_000, maxHp: 50_000 };

const slot = (index: number) => `[data-hotbar-slot="${index}"]`;
const slotActions = () =>
  player.page.$$eval('[data-hotbar-slot]', (buttons) =>
    buttons
      .sort((a, b) => Number(a.dataset.hotbarSlot) - Number(b.dataset.hotbarSlot))
      .map((button) => button.dataset.action),
  );

function story(playerClass: PlayerClass): void {
  beforeAll(async () => {
    player = await ScriptedPlayer.visit({ width: 800, height: 450 });
    await player.enter(playerClass);
  });
  afterEach(() => expect(player.faults).toEqual([]));
  afterAll(() => player.leave());
}

async function becomeLevel(level: number, spec?: string): Promise<void> {
  await player.page.evaluate(
    ({ level, spec }) => {
      window.__game.world.setPlayerLevel(level);
      if (spec) window.__game.world.applyTalents({ spec, rows: {} });
    },
    { level, spec },
  );
  await player.wait(0.3);
}

/** Puts an ability under the key 2, rested and ready. */
async function ready(id: string): Promise<void> {
  await player.until(() => !window.__game.world.player.castingAbility && window.__game.world.player.gcdRemaining === 0);
  await player.page.evaluate((id) => {
    const { hud, world } = window.__game;
    hud.actionBars.applyLoadoutBar([id, 'fireball']);
    world.player.cooldowns.clear();
    world.player.resource = world.player.maxResource;
  }, id);
  await player.wait(0.1);
}

describe('a mage and his bars', () => {
  story('mage');

  test('a dragged slot stays where it was put through a level-up and a reload; what is learnt appears once', async () => {
    const { page } = player;
    const [, first] = await slotActions();
    await page.dragAndDrop(slot(1), slot(9));
    await becomeLevel(8);
    const grown = (await slotActions()).filter(Boolean);
    expect((await slotActions())[9]).toBe(first);
    expect(grown.length).toBeGreaterThan(4);
    expect(new Set(grown).size).toBe(grown.length);

    await page.reload();
    await player.enter('mage');
    await player.wait(0.2);
    expect((await slotActions())[9]).toBe(first);
  });

  test('Escape closes the front thing only, and a dialog gives the focus back', async () => {
    const { page } = player;
    const open = () => page.$$eval('.window[style*=block]', (windows) => windows.map(({ id }) => id).sort());
    await player.open('spellbook');
    await player.open('bags');
    await page.focus('#bags input');
    await page.evaluate(() => window.__game.hud.confirmDialog('Sure?', 'Quite sure?', 'Yes', 'No', () => {}));
    for (let presses = 0; presses < 4; presses++) await page.keyboard.press('Tab');
    expect(await page.evaluate(() => document.activeElement?.closest('.window')?.id)).toBe('confirm-dialog');

    await page.keyboard.press('Escape');
    expect(await open()).toEqual(['bags', 'spellbook']);
    await page.waitForSelector('#bags input:focus');
    await page.evaluate(() => (document.activeElement as HTMLElement).blur());
    await page.keyboard.press('Escape');
    expect(await open()).toEqual(['spellbook']);
    await page.keyboard.press('Escape');
    expect(await open()).toEqual([]);
  });

  test('typing in the chat moves nobody and writes no markup', async () => {
    const { page } = player;
    const before = await player.me();
    await page.keyboard.press('Enter');
    await page.keyboard.type('was <b>dead</b>');
    await page.keyboard.press('Enter');
    await player.until(() => document.getElementById('chatlog')?.textContent.includes('Brannoc says: was <b>dead</b>'));
    expect(await player.me()).toMatchObject({ x: before.x, z: before.z, facing: before.facing });
  });

  test('a ground spell waits for a click, and Escape takes it back', async () => {
    const { page } = player;
    const isAiming = () => page.evaluate(() => window.__game.hud.isGroundAimActive());
    await player.placeAt(HEATH);
    await becomeLevel(20, 'fire');
    await ready('flamestrike');
    await page.keyboard.press('2');
    expect(await isAiming()).toBe(true);
    await page.keyboard.press('Escape');
    expect(await isAiming()).toBe(false);

    await page.keyboard.press('2');
    await page.mouse.click(400, 190);
    await player.until(() => window.__game.world.player.resource < window.__game.world.player.maxResource);
  });

  test('an empowered spell charges for as long as its key or button is held', async () => {
    const { keyboard, mouse } = player.page;
    const casting = () => player.page.evaluate(() => window.__game.world.player.castingAbility);
    await player.page.hover(slot(1));
    for (const [press, release] of [
      [() => keyboard.down('2'), () => keyboard.up('2')],
      [() => mouse.down(), () => mouse.up()],
    ]) {
      await ready('dragons_breath');
      await press();
      await player.wait(0.3);
      expect(await casting()).toBe('dragons_breath');
      await release();
      expect(await casting()).toBeNull();
    }
  });

  test('the weapon starts when the first spell has been cast', async () => {
    await ready('fireball');
    await player.target(await player.meet('forest_wolf', 22, TOUGH));
    await player.page.keyboard.press('2');
    await player.page.waitForSelector('#castbar', { state: 'visible' });
    expect(await player.page.evaluate(() => window.__game.world.player.autoAttack)).toBe(false);
    await player.until(() => window.__game.world.player.autoAttack);
  });
});

describe('a priest among five wolves', () => {
  story('priest');

  beforeAll(async () => {
    await player.placeAt(HEATH);
    await becomeLevel(20);
    const spots = [-2, -1, 0, 1, 2].map((left) => ({ x: HEATH.x + left, z: HEATH.z + 3 }));
    const wolves = await player.bring({ templateId: 'forest_wolf', spots, strength: TOUGH });
    await player.page.evaluate((ids) => {
      const { world } = window.__game;
      for (const id of ids) {
        world.targetEntity(id);
        world.player.gcdRemaining = 0;
        world.castAbility('shadow_word_pain');
      }
    }, wolves);
  });

  test('a heal under the pointer goes to that frame and leaves the target alone', async () => {
    const { targetId } = await player.me();
    await ready('renew');
    await player.page.hover('#pf-health');
    await player.page.keyboard.press('2');
    await player.until(() => window.__game.world.player.auras.some(({ id }) => id === 'renew'));
    expect((await player.me()).targetId).toBe(targetId);
    await player.until(
      () => document.querySelector('#buff-bar .aura') && document.querySelector('#tf-debuffs .aura.own'),
    );
  });

  test('numbers rise, and the page never measures itself', async () => {
    await player.page.mouse.move(400, 10);
    await player.until(() => document.querySelector('.fct-damage-done-ability'));
    expect(await player.page.evaluate(watchFrames, 240)).toEqual([]);
  });

  test('nothing overlaps or leaves the screen, at any size and scale', async () => {
    const { page } = player;
    // No priest has a pet, but few heroes have so much else on their screen.
    const [pet] = await player.bring({ templateId: 'forest_wolf', spots: [{ x: HEATH.x, z: HEATH.z - 2 }] });
    await page.evaluate((petId) => {
      const { entities, player } = window.__game.world;
      Object.assign(entities.get(petId) ?? {}, { ownerId: player.id, hostile: false });
      player.petId = petId;
    }, pet);
    await page.waitForSelector('#petbar', { state: 'visible' });
    // Drawing the world at these sizes would take minutes in software, and it is not what is measured.
    await page.evaluate(() => Object.assign(window.__game.renderer, { sync() {} }));
    const clashes: string[] = [];
    for (const [width, height] of [
      [1280, 720],
      [1366, 768],
      [1920, 1080],
      [3840, 2160],
    ]) {
      await page.setViewportSize({ width, height });
      for (const scale of [0.8, 1, 1.15, 1.3]) {
        await page.evaluate((scale) => window.__game.settings.set('uiScale', scale), scale);
        await player.wait(0.3);
        clashes.push(...(await page.evaluate(findClashes)).map((clash) => `${width} at ${scale}: ${clash}`));
      }
    }
    await page.setViewportSize({ width: 800, height: 450 });
    await page.evaluate(() => Reflect.deleteProperty(window.__game.renderer, 'sync'));
    expect(clashes).toEqual([]);
  });

  test('the dead call for help, and come back to life by the keyboard alone', async () => {
    const { page } = player;
    await player.until(
      () => {
        const me = window.__game.world.player;
        me.hp = Math.min(me.hp, 1);
        return me.dead;
      },
      undefined,
      30,
    );
    await page.waitForSelector('#death-panel button');
    await page.keyboard.press('Enter');
    await page.keyboard.type('Help, a wolf');
    await page.keyboard.press('Enter');
    await player.until(() => document.getElementById('chatlog')?.textContent?.includes('Help, a wolf'));
    expect(await player.me()).toMatchObject({ dead: true });
    await page.keyboard.press('F6');
    await page.keyboard.press('Enter');
    await player.until(() => document.querySelector('#death-panel.ghost'));
    await player.placeAt(HEATH);
    await page.waitForSelector('#death-panel button');
    await page.keyboard.press('F6');
    await page.keyboard.press('Enter');
    await page.waitForSelector('#death-panel', { state: 'hidden' });
    expect((await player.me()).dead).toBe(false);
  });
});

function findClashes(): string[] {
  const ids =
    `player-frame target-frame totarget-frame pet-frame aura-bars tf-debuffs tf-castbar castbar actionbar-stack
    stancebar petbar xpbar side-bar chatlog-wrap minimap-wrap compass right-tracker-stack`.split(/\s+/);
  const boxes = ids.flatMap((id) => {
    const box = document.getElementById(id)?.getBoundingClientRect();
    return box && box.width > 0 && box.height > 0 ? [{ id, box }] : [];
  });
  return boxes.flatMap(({ id, box: a }, index) => [
    ...(a.left < 0 || a.top < 0 || a.right > innerWidth || a.bottom > innerHeight ? [`${id} leaves the screen`] : []),
    ...boxes
      .slice(0, index)
      .filter(({ box: b }) => a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom)
      .map((other) => `${id} covers ${other.id}`),
  ]);
}

/** Notes each question that the HUD asks in some frames and that makes the browser lay the page out. */
async function watchFrames(frames: number) {
  const { hud } = window.__game;
  const layoutReads = new Set<string>();
  let inHud = false;
  const questions = [
    [
      Element.prototype,
      'getBoundingClientRect getClientRects checkVisibility clientWidth clientHeight scrollHeight scrollTop',
    ],
    [HTMLElement.prototype, 'offsetWidth offsetHeight offsetLeft offsetTop offsetParent innerText'],
    [window, 'getComputedStyle'],
  ] as const;
  for (const [owner, names] of questions) {
    for (const name of names.split(' ')) {
      const property = Object.getOwnPropertyDescriptor(owner, name) as PropertyDescriptor;
      const way = property.get ? 'get' : 'value';
      const answer = property[way];
      property[way] = function (this: unknown, ...given: unknown[]) {
        if (inHud) layoutReads.add(new Error(name).stack ?? name);
        return answer.apply(this, given);
      };
      Object.defineProperty(owner, name, property);
    }
  }

  const watched =
    <Given extends unknown[]>(step: (...given: Given) => void) =>
    (...given: Given) => {
      inHud = true;
      step.apply(hud, given);
      inHud = false;
    };
  hud.updateHud = watched(hud.updateHud);
  hud.handleEvents = watched(hud.handleEvents);
  // Without the picture the frames come as often as on a real graphics card, and hold as few ticks.
  Object.assign(window.__game.renderer, { sync() {} });
  for (let frame = 0; frame < frames; frame++) await new Promise(requestAnimationFrame);
  return [...layoutReads];
}
