import { sanitizeAppearance } from '../../content/models/appearance';
import { resolveProfileClass } from '../../content/shared/profileClasses';
import { enterWorldOffline } from '../entering';
import { leaveStartScreens } from '../screens/leaving';
import { playtestPage } from './playtestRecord';
import { readPlaytestHandoff } from './readPlaytestHandoff';

/** Straight into the map that its author has sent along. Answers whether there was one. */
export async function enterPlaytest(): Promise<boolean> {
  const playtest = readPlaytestHandoff();
  if (!playtest) return false;
  const { content, seed: seedOverride, playerClass: playerClassKal7, playerName, gameProfile } = playtest;
  const playerClass = resolveProfileClass(playerClassKal7, gameProfile) ?? 'warrior';
  // Maps, nameplates and quests ask who lives there.
  const world = { ...content, npcs: content.npcs ?? {} };
  playtestPage.isRunning = true;
  leaveStartScreens();
  if (world.placements?.length) {
    const [{ drawPlacedAssets }, { PlacedAssets }] = await Promise.all([
      import('../../../render/placed/placedLayer'),
      import('../../../render/placed/placedAssets'),
    ]);
    drawPlacedAssets((stage) => new PlacedAssets(stage, world.placements));
  }
  const options = { world, seedOverride, playerClass, playerClassKal7, playerName, gameProfile };
  await enterWorldOffline(options, { skin: 0, look: sanitizeAppearance(), helmShown: true });
  return true;
}
