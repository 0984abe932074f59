// The second game's world. Its rules and tables are loaded here and nowhere else in a realm, once they are asked for.
import type { Point } from '../../src/game/content/shared/geometry';
import type { WorldConfig } from '../../src/game/sim/world/worldContext';

export async function loadSecondGame(): Promise<Partial<WorldConfig>> {
  const [{ kal7Rules }, { profileWorldContent }] = await Promise.all([
    import('../../src/game/sim/kal7/kal7Rules'),
    import('../../src/game/content/kal7/arc/campaignWorld'),
  ]);
  return { rules: kal7Rules, world: profileWorldContent(), riftPortals: false };
}

/** The land in which a character was saved, or in which all begin. */
export async function secondGameLandAt(pos: Point | undefined): Promise<{ id: string; name: string }> {
  const [{ kal7MapPlacements }, { kal7ArcMaps }] = await Promise.all([
    import('../../src/game/content/kal7/arc/placement'),
    import('../../src/game/content/kal7/arc/arcMaps'),
  ]);
  const index = kal7MapPlacements.findIndex(
    ({ xMin, xMax, zMin, zMax }) => pos && pos.x >= xMin && pos.x < xMax && pos.z >= zMin && pos.z < zMax,
  );
  const { mapId, name } = kal7ArcMaps[Math.max(0, index)];
  return { id: `kal7_${mapId}`, name };
}
