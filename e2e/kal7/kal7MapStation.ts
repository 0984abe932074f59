// KAL7's twenty maps from the playing camera: the hub, the gate to the next map, a camp and the last site.
// `MAPS=5,12` tours only those.
import { kal7ArcMaps } from '../../src/game/content/kal7/arc/arcMaps';
import { kal7MapPlacements } from '../../src/game/content/kal7/arc/placement';
import { angleToward, type Point } from '../../src/game/content/shared/geometry';
import { ONLY_THE_WORLD, passUnnoticed } from '../lands/zoneStation';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';
import type { View } from '../view';

const PICTURE = { width: 960, height: 540 };
const NOON = 0.42;
const PITCH = 0.2;
const isToured = (sequence: number) => process.env.MAPS?.split(',').includes(String(sequence)) ?? true;

/** Some yards before a place, on the way from the hub, and looking at it. */
function before(place: Point, hub: Point, yards: number): View {
  const toHub = angleToward(place, hub);
  return {
    at: { x: place.x + yards * Math.sin(toHub), z: place.z + yards * Math.cos(toHub) },
    facing: toHub + Math.PI,
  };
}

export function kal7MapViews(sequence: number): Record<'hub' | 'gate' | 'camp' | 'seal', View> {
  const { hub, portalOut, sites } = kal7MapPlacements[sequence - 1];
  return {
    hub: before(hub, { x: hub.x, z: hub.z - 1 }, 16),
    gate: before(portalOut, hub, 12),
    camp: before(sites[2].pos, hub, 9),
    seal: before(sites[5].pos, hub, 15),
  };
}

export async function goToKal7View(player: ScriptedPlayer, { at, facing }: View): Promise<void> {
  await player.placeAt(at, facing);
  await player.page.evaluate(({ x, z }) => window.__game.renderer.prepareZoneAt(x, z), at);
  await player.revealed();
  await player.wait(2);
}

export const kal7MapStation: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ ...PICTURE, query: 'profile=kal7-gameplay-port&gfx=medium' });
  try {
    await player.enter();
    await passUnnoticed(player);
    await player.page.addStyleTag({ content: ONLY_THE_WORLD });
    await player.page.evaluate(
      ([phase, camPitch]) => {
        window.__game.fixDayPhase(phase);
        Object.assign(window.__game.input, { camPitch });
      },
      [NOON, PITCH],
    );
    for (const { sequence, mapId } of kal7ArcMaps.filter((map) => isToured(map.sequence))) {
      for (const [name, seen] of Object.entries(kal7MapViews(sequence))) {
        await goToKal7View(player, seen);
        await player.picture(fileFor(`kal7-${mapId.slice(0, 3)}-${name}`));
      }
    }
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
};
