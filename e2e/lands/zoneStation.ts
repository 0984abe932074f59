// The zones beyond the vale: each hub by day and by night, every sight, the lands side by side, and who lives there.
import { writeFileSync } from 'node:fs';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { zoneAt } from '../../src/game/content/activeWorld';
import { drawInhabitants } from '../../tools/art/look/bodies/inhabitants';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import type { View } from '../view';
import { touredZones } from './zoneViews';

const PICTURE = { width: 960, height: 540 };
const LANDS_A_ROW = 5;
const HOUR = { day: 0.42, night: 0.94 };
/** A little lower than the camera starts, so that towers keep their tops. */
const PITCH = 0.18;
/** `ZONES=frostveil,galecrest` tours only those; `ZONES=none` makes only the sheet of all lands. */
const isToured = (id: string) => process.env.ZONES?.split(',').includes(id) ?? true;
const VALE: View = { at: { x: 34, z: 10 }, facing: 1.4 };
export const ONLY_THE_WORLD =
  'body * { visibility: hidden !important } #game-canvas { visibility: visible !important }';

/** Creatures stay in the picture, and take no notice. */
export function passUnnoticed(player: ScriptedPlayer): Promise<void> {
  return player.page.evaluate(() => {
    const { world } = window.__game;
    world.setPlayerLevel(20);
    for (const entity of world.entities.values()) if (entity.kind === 'mob') entity.hostile = false;
    setInterval(() => Object.assign(world.player, { hp: world.player.maxHp }), 50);
  });
}

/** And waits until all of it is built. */
export async function goAndSee(player: ScriptedPlayer, { at, facing }: View): Promise<void> {
  await player.placeAt(at, facing);
  await player.page.evaluate(
    async ({ x, z, zone }) => {
      const { renderer } = window.__game;
      await Promise.all([renderer.prepareZoneAt(x, z), renderer.scenery.dressing.ensureZone(zone)]);
    },
    { ...at, zone: zoneAt(at.x, at.z) },
  );
  await player.wait(2.5);
}

/** In colour, and under it in grey: one should know each land either way. */
async function joinLands(files: string[], sheetFile: string): Promise<void> {
  const [width, height] = [PICTURE.width / 2, PICTURE.height / 2];
  const rows = Math.ceil(files.length / LANDS_A_ROW);
  const sheet = createCanvas(LANDS_A_ROW * width, 2 * rows * height);
  const pen = sheet.getContext('2d');
  for (const [land, file] of files.entries()) {
    const picture = await loadImage(file);
    for (const [half, filter] of ['none', 'grayscale(1)'].entries()) {
      pen.filter = filter;
      pen.drawImage(
        picture,
        (land % LANDS_A_ROW) * width,
        (half * rows + Math.floor(land / LANDS_A_ROW)) * height,
        width,
        height,
      );
    }
  }
  writeFileSync(sheetFile, await sheet.encode('png'));
}

export const zoneStation: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ ...PICTURE, query: 'gfx=medium' });
  const shoot = async (name: string, view: View, hour = view.byNight ? HOUR.night : HOUR.day) => {
    await player.page.evaluate((phase) => window.__game.fixDayPhase(phase), hour);
    await goAndSee(player, view);
    const file = fileFor(`zone-${name}`);
    await player.picture(file);
    return file;
  };
  try {
    await player.enter();
    await passUnnoticed(player);
    await player.page.addStyleTag({ content: ONLY_THE_WORLD });
    await player.page.evaluate((camPitch) => void Object.assign(window.__game.input, { camPitch }), PITCH);
    const lands = [await shoot('eastbrook_vale', VALE)];
    for (const { zone, square, land, sights } of touredZones) {
      lands.push(await shoot(zone.id, land));
      if (!isToured(zone.id)) continue;
      await shoot(`${zone.id}-hub-day`, square);
      await shoot(`${zone.id}-hub-night`, square, HOUR.night);
      for (const [name, view] of Object.entries(sights)) await shoot(`${zone.id}-${name}`, view);
    }
    await joinLands(lands, fileFor('zones'));
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
  await drawInhabitants(touredZones.map(({ zone }) => zone.id).filter(isToured), (name, bytes) =>
    writeFileSync(fileFor(`zone-${name.replace('.png', '')}`), bytes),
  );
};
