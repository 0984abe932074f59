import { CAMERA_START } from '../src/game/input/cameraStart';
import { consoleStation } from './console/consoleStation';
import { contestStation } from './contests/contestStation';
import { stadiumStation } from './contests/stadiumStation';
import { crowdStation } from './crowd/crowdFight';
import { desktopStation } from './desktop/desktopStation';
import { editorStation } from './editor/editorStation';
import { guideStation } from './guideStation';
import { padStation, thumbStation } from './hands/handStations';
import { counterStations } from './hud/counterStations';
import { craftStations } from './hud/craftStations';
import { deedStation } from './hud/deedStation';
import { groupStation } from './hud/groupStations';
import { hudStation } from './hud/hudStations';
import { delveStation } from './instances/delveStation';
import { interiorStation } from './instances/interiorStation';
import { riftStation } from './instances/riftStation';
import { kal7CollectionStation } from './kal7/kal7CollectionStation';
import { kal7MapStation } from './kal7/kal7MapStation';
import { kal7SpellSheets } from './kal7/kal7SpellSheet';
import { skyStation } from './lands/skyStation';
import { VALE_PLACES } from './lands/valePlaces';
import { vistaStation } from './lands/vistaStation';
import { zoneStation } from './lands/zoneStation';
import { communityStations } from './online/communityStations';
import { finderStation } from './online/finder';
import { inTheRealm, onlineScreens } from './online/stations';
import { storeStations } from './online/storeStations';
import { perfStation } from './perfStation';
import { ScriptedPlayer, type VisitOptions } from './player';
import { classStations } from './spells/classStations';
import { fightStations } from './spells/fightStations';
import { showStrips } from './spells/showStrips';
import { spellSheets } from './spells/spellSheet';

/** Is given where a named picture goes. */
export type Station = (fileFor: (picture: string) => string) => Promise<void>;

const DESK: VisitOptions = { width: 1280, height: 720, query: 'gfx=medium' };
const HOUR = { morning: 0.36, noon: 0.5, evening: 0.72, night: 0.94 };

function station(
  options: VisitOptions,
  play: (player: ScriptedPlayer, shoot: (picture: string) => Promise<void>) => Promise<void>,
): Station {
  return async (fileFor) => {
    const player = await ScriptedPlayer.visit(options);
    try {
      await play(player, (picture) => player.picture(fileFor(picture)));
      for (const fault of new Set(player.faults)) console.warn(fault);
    } finally {
      await player.leave();
    }
  };
}

function startScreens(prefix: string, width: number, height: number): Station {
  return station({ width, height }, async ({ page }, shoot) => {
    await page.waitForLoadState('networkidle');
    await shoot(`${prefix}start`);
    await page.click('#btn-play');
    await page.waitForSelector('#offline-preview-container canvas');
    // No world runs yet whose clock could be asked.
    await page.waitForTimeout(3000);
    await shoot(`${prefix}create`);
  });
}

const VIEWS = [
  { name: 'town-noon', at: { x: 2, z: -2 }, facing: 0, hour: HOUR.noon, pitch: CAMERA_START.pitch },
  { name: 'town-night', at: { x: 2, z: -2 }, facing: 0, hour: HOUR.night, pitch: CAMERA_START.pitch },
  { name: 'gate', at: { x: 31, z: -34 }, facing: -0.72, hour: 0.4, pitch: 0.08 },
  { name: 'gate-night', at: { x: -8, z: 36 }, facing: 2.85, hour: HOUR.night, pitch: 0.05 },
  { name: 'lake', at: { x: -58, z: 80 }, facing: -1.3, hour: 0.6, pitch: 0.14 },
  { name: 'dawn', at: { x: 60, z: 52 }, facing: -2.1, hour: 0.285, pitch: 0.12 },
  { name: 'hill', at: { x: -5, z: -66 }, facing: 0.1, hour: HOUR.evening, pitch: 0.14 },
];

/** In rows, as books on shelves. Runs in the page. */
function shelveWindows(): void {
  const GAP = 24;
  let [x, y, rowHeight] = [GAP, GAP, 0];
  for (const root of document.querySelectorAll<HTMLElement>('.window[data-window-open]')) {
    const { width, height } = root.getBoundingClientRect();
    if (x + width > innerWidth) [x, y, rowHeight] = [GAP, y + rowHeight + GAP, 0];
    window.__game.hud.placePopup(root, x, y);
    x += width + GAP;
    rowHeight = Math.max(rowHeight, height);
  }
}

export const stations: Record<string, Station> = {
  ...fightStations,
  ...classStations,
  ...craftStations,
  ...counterStations,
  shows: showStrips,
  group: groupStation,
  perf: perfStation,
  desktop: desktopStation,
  console: consoleStation,
  guide: guideStation,
  editor: editorStation,
  start: startScreens('', 1280, 720),
  phone: startScreens('phone-', 844, 390),
  online: onlineScreens('', 1280, 720),
  phoneOnline: onlineScreens('phone-', 844, 390),
  realm: inTheRealm,
  ...communityStations,
  ...storeStations,
  hudDark: hudStation('dark'),
  hudParchment: hudStation('parchment'),
  finder: finderStation,
  thumbs: thumbStation,
  pad: padStation,

  views: station(DESK, async (player, shoot) => {
    await player.enter();
    for (const { name, at, facing, hour, pitch } of VIEWS) {
      await player.page.evaluate(
        (view) => {
          window.__game.fixDayPhase(view.hour);
          window.__game.input.camPitch = view.pitch;
        },
        { hour, pitch },
      );
      await player.placeAt(at, facing);
      await player.wait(3);
      await shoot(name);
    }
  }),

  // With the camera as it starts, and without creatures: a place must be known by its ground and its outline.
  places: station(DESK, async (player, shoot) => {
    await player.enter();
    await shoot('first-picture');
    await player.page.evaluate((hour) => {
      const { entities, ctx } = window.__game.world;
      for (const { id, kind } of [...entities.values()]) if (kind === 'mob') ctx.dropEntity(id);
      window.__game.fixDayPhase(hour);
    }, HOUR.noon);
    for (const { name, at, facing } of VALE_PLACES) {
      await player.placeAt(at, facing);
      await player.wait(2);
      await shoot(`place-${name}`);
    }
  }),

  zones: zoneStation,
  vistas: vistaStation,
  skies: skyStation,
  interiors: interiorStation,
  delves: delveStation,
  rifts: riftStation,
  contests: contestStation,
  deeds: deedStation,
  stadium: stadiumStation,

  windows: station({ query: 'gfx=low', settings: { renderScale: 0.5 } }, async (player, shoot) => {
    const { page } = player;
    await player.enter('paladin');
    await page.setViewportSize({ width: 2760, height: 1680 });
    const trader = await player.standBy('trader_wilkes', { yards: 2 });
    await page.evaluate(async (traderId) => {
      const { world, hud } = window.__game;
      world.setPlayerLevel(8);
      world.acceptQuest('q_boars');
      hud.windows.vendor.open(traderId);
      for (const name of ['char', 'spellbook', 'talents', 'questlog', 'map', 'options'] as const)
        (await hud.window(name)).toggle();
    }, trader);
    await page.evaluate(shelveWindows);
    await page.waitForSelector('#char-model-preview canvas');
    await page.mouse.move(0, 0);
    await player.wait(2);
    await shoot('windows');
  }),

  spells: spellSheets,
  kal7Spells: kal7SpellSheets,
  kal7Maps: kal7MapStation,
  kal7Collections: kal7CollectionStation,
  crowd: crowdStation,

  play: station(DESK, async (player, shoot) => {
    const { page } = player;
    await player.enter('mage', 'Ilsabet');
    await player.placeAt({ x: 4, z: 2.5 });
    await player.talk('marshal_redbrook');
    await page.click('#quest-dialog [data-quest=q_wolves]');
    await shoot('quest');
    await page.click('#quest-dialog .btn-primary');
    if (await page.isVisible('#quest-dialog')) await page.keyboard.press('Escape');

    // The town stands behind the fight.
    const [wolf] = await player.bring({ templateId: 'forest_wolf', spots: [{ x: -12, z: -38 }] });
    await player.placeAt({ x: -12, z: -52 });
    await player.target(wolf);
    await page.evaluate(() => Object.assign(window.__game.input, { camPitch: 0.12, camDist: 6.5 }));
    await player.cast('fireball');
    await player.until(() => window.__game.world.player.inCombat);
    await player.cast('fireball');
    await player.wait(0.6);
    await page.evaluate(() => {
      window.__game.input.camYaw += 0.55;
    });
    await shoot('fight');
    await player.fight(wolf, 'fireball');
    await player.loot(wolf);

    await player.open('char-window');
    await player.open('bags');
    await player.wait(1);
    await shoot('bags');
    for (const key of ['c', 'b']) await page.keyboard.press(key);
    await player.open('map-window');
    await player.wait(1);
    await shoot('map');
  }),
};
