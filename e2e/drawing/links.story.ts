// One evening of play on each kind of graphics driver: most link programs in the background, some never say that they
// have, and some do it only while the frame waits.
import { afterEach, expect, it } from 'vitest';
import { builtinWorld } from '../../src/game/content/builtinWorld';
import { DEFAULT_SEED } from '../../src/game/content/shared/constants';
import { angleToward } from '../../src/game/content/shared/geometry';
import { eastbrookTownLayout } from '../../src/game/content/towns/eastbrookTownLayout';
import { gatePostsOf, squareLampsOf } from '../../src/game/content/towns/fixtures';
import { buildTreeInstances } from '../../src/render/terrain/plants/trees';
import { playCrowd, startCrowdFight } from '../crowd/crowdFight';
import { gatherLookers } from '../crowd/lookers';
import { goAndSee } from '../lands/zoneStation';
import { ScriptedPlayer } from '../player';
import { type View, view } from '../view';
import { changeGraphics, PRESETS } from './gpuObjects';
import { NEVER, takeLateLinks } from './parallelCompile';

const WOOD = { minX: -40, maxX: 40, minZ: -90, maxZ: -40 };
const CROSSING_SECONDS = 5.5;
const BORDERS: Record<string, View> = {
  'into the marsh': view(0, 150, 0),
  'into Galecrest': view(150, 440, Math.PI / 2),
};

let player: ScriptedPlayer;
afterEach(() => player?.leave());

/** The camera hangs behind him, and so in the house, or behind what stands at his back. */
const beforeThingsOfTheTown = (): View[] => {
  const { buildings, market, civic, services, wall } = eastbrookTownLayout;
  const placed = [market.stalls[0], civic.wellBeacon, services.mailbox, services.noticeboard];
  const small = [
    ...placed.map(({ position }) => position),
    gatePostsOf(builtinWorld)[0],
    squareLampsOf(builtinWorld)[0],
    wall.segments[0].footprint.center,
  ];
  return [
    ...buildings.map(({ position, frontStandingPoint: at }) => ({ at, facing: angleToward(position, at) })),
    ...small.map(({ x, z }) => view(x, z + 2, 0)),
  ];
};

/** One tree of each model. */
const beforeTrees = (): View[] => {
  const trees = new Map(
    buildTreeInstances(DEFAULT_SEED, WOOD, false).flatMap((tree) => (tree.isTree ? [[tree.model, tree]] : [])),
  );
  return [...trees.values()].map(({ x, z }) => view(x, z + 3, 0));
};

/** Drawn as a ghost, though it may have faded away altogether. */
const fadedThings = () => {
  let faded = 0;
  window.__game.renderer.scene.traverseVisible((thing) => {
    if ('isMesh' in thing && [20, 41].includes(thing.renderOrder)) faded++;
  });
  return faded;
};

async function standBefore(views: View[]): Promise<void> {
  let faded = 0;
  for (const { at, facing } of views) {
    await player.placeAt(at, facing);
    await player.wait(0.3);
    if (await player.page.evaluate(fadedThings)) faded++;
  }
  expect(faded).toBeGreaterThan(views.length / 2);
}

async function ride(border: View): Promise<void> {
  await goAndSee(player, border);
  if (!(await player.page.evaluate(() => window.__game.world.player.mountKey))) {
    await player.page.keyboard.press('KeyX');
    await player.until(() => window.__game.world.player.mountKey);
  }
  await player.hold('w', CROSSING_SECONDS);
}

async function dieAndComeBack(): Promise<void> {
  const { page } = player;
  await page.evaluate(() => {
    const { player: me } = window.__game.world;
    me.pos.y += 60;
    Object.assign(me, { hp: 1, onGround: false, fallStartY: me.pos.y });
  });
  await player.until(() => window.__game.world.player.dead);
  const { x, z } = await player.me();
  await player.wait(1);
  await page.click('#death-panel button');
  await player.until(() => window.__game.world.player.ghost);
  await player.revealed();
  await player.wait(2);
  await player.placeAt({ x, z });
  await page.click('#death-panel button');
  await player.until(() => !window.__game.world.player.dead);
}

const evening: [what: string, play: () => Promise<void>][] = [
  ['entering', () => player.wait(3)],
  ['standing before houses and what else there is in a town', () => standBefore(beforeThingsOfTheTown())],
  ['standing before trees', () => standBefore(beforeTrees())],
  [
    'meeting a crowd',
    async () => {
      await player.placeAt({ x: 0, z: -10 });
      await gatherLookers(player, 20);
      await player.wait(3);
    },
  ],
  [
    'hiding',
    async () => {
      await player.cast('stealth');
      await player.until(() => window.__game.world.player.stealthed);
      await player.wait(2);
    },
  ],
  ['dying, and coming back', dieAndComeBack],
  ...Object.entries(BORDERS).map(([where, border]): [string, () => Promise<void>] => [where, () => ride(border)]),
  [
    'all that forty fighters cast',
    async () => {
      await startCrowdFight(player);
      await playCrowd(player, 30);
    },
  ],
];

/** Whoever is near, and every part of the land, though it may have waited for its programs. */
const hiddenThings = (): string[] => {
  const { renderer, hud, world } = window.__game;
  const { views, features } = renderer;
  const held = Reflect.get(features, 'zoneFeatureGroups') as { heldBy: string | null }[];
  return [
    ...[...views.values()].flatMap(({ group, entity }) => (group.visible ? [] : entity.name)),
    ...held.flatMap(({ heldBy }) => heldBy ?? []),
    ...(hud.portraitUrl(world.player) ? [] : ['his face']),
  ];
};

const everythingAppears = (after: string) =>
  expect.poll(() => player.page.evaluate(hiddenThings), { message: after, timeout: 60_000 }).toEqual([]);

/** Answers what held him up in each part of it: programs that were linked too late, or waits that were given up. */
async function playTheEvening(framesToLink?: number): Promise<Record<string, string[]>> {
  player = await ScriptedPlayer.visit({ query: 'gfx=medium', framesToLink });
  const givenUp: string[] = [];
  player.page.on('console', (message) => {
    if (/never settled|watchdog/.test(message.text())) givenUp.push(message.text());
  });
  await player.enterAs({
    cls: 'rogue',
    level: 20,
    bags: { reins_valorsteed: 1 },
    saved: { ridingTrained: true },
  });
  const heldUp: Record<string, string[]> = {};
  for (const [what, play] of evening) {
    await play();
    const late = framesToLink && framesToLink !== NEVER ? await takeLateLinks(player) : [];
    const waits = framesToLink === NEVER ? givenUp.splice(0) : [];
    if (late.length + waits.length > 0) heldUp[what] = [...late, ...waits];
    await everythingAppears(what);
  }
  return heldUp;
}

it('links no program in a frame that the player sees, where that can be done in the background', async () => {
  expect(await playTheEvening(3)).toEqual({});
  expect(player.faults).toEqual([]);
});

it('shows everything where links never complete, soon stops waiting for them, and ends a change of graphics', async () => {
  const waits = await playTheEvening(NEVER);
  const [[arriving], [soonAfter]] = evening;
  expect(Object.keys(waits).filter((part) => part !== arriving && part !== soonAfter)).toEqual([]);
  expect(player.faults).toEqual([]);
  await player.leave();
  // With a preset in the address no other is ever shown.
  player = await ScriptedPlayer.visit({ settings: { graphicsPreset: PRESETS.medium }, framesToLink: NEVER });
  await player.enter('rogue');
  await changeGraphics(player, PRESETS.low);
  await everythingAppears('other graphics');
  expect(player.faults).toEqual([]);
});

it('plays to its end where no link can be waited for', async () => {
  await playTheEvening();
  expect(player.faults).toEqual([]);
});
