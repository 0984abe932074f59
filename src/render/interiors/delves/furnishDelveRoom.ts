import type { ReliquaryRoomId } from '../../../game/content/instances/delves/delveRooms';
import { litanyRoomLayout } from '../../../game/content/instances/delves/litanyRooms';
import type { Interior } from '../../../game/content/instances/interiors';
import { runInSlices } from '../../pacing/gpuWorkQueue';
import { loadPack } from '../moulds';
import type { Works } from '../works';
import { drownBanners } from './drownVeil';
import { placeLitanyRoom } from './litanyRoom';
import { placeReliquaryRoom } from './reliquaryRoom';

function* pour({ cast, group }: Works): Generator<void> {
  for (const mesh of cast.meshes()) {
    group.add(mesh);
    yield;
  }
}

/** Fetched with the first delve that anybody enters. */
export async function furnishDelveRoom(works: Works, { key, layout }: Interior): Promise<void> {
  const flooded = litanyRoomLayout(key);
  await Promise.all(flooded ? [loadPack('marsh'), loadPack('drownedLitany')] : [loadPack('reliquary')]);
  if (flooded) {
    drownBanners();
    await runInSlices(placeLitanyRoom(works, flooded));
  } else if (!layout.rooms) await runInSlices(placeReliquaryRoom(works, layout, key as ReliquaryRoomId));
  await runInSlices(pour(works));
}
