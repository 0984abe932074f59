import { type ArtEntry, Workshop } from '../art/pipeline/workshop';

const FAMILIES = /^(marsh|peak|fenbridge|village|garrison|northern|mounts)/;
/** Maps, skies, music and sounds are made in families that all zones share. */
const PATHS =
  /marsh(?!al)|peaks|mirefen|thornpeak|fenbridge|highwatch|mount_|_(troll|ogre|dragonkin|reptile|elemental)_|foot_snow/;

/** An icon may be anybody's, and the loading screen shows any land. */
const NOT_OF_A_ZONE = ['icons', 'scenes'];

/** The art that came with the marsh, the peaks and the stables. */
export async function northernArt(workshop = new Workshop()): Promise<ArtEntry[]> {
  const { entries } = await workshop.catalogue();
  return [...entries.values()].filter(
    ({ family, path }) => FAMILIES.test(family) || (!NOT_OF_A_ZONE.includes(family) && PATHS.test(path)),
  );
}
