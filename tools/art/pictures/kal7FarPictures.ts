// The tall things that stand only on KAL7's maps, as they are seen from miles away.
import { installWorld } from '../../../src/game/content/activeWorld';
import { profileWorldContent } from '../../../src/game/content/kal7/arc/campaignWorld';
import { DEFAULT_SEED } from '../../../src/game/content/shared/constants';
import { type TallKind, tallKinds } from '../../../src/game/content/terrain/growth/farStand';
import type { ArtRow } from '../pipeline/artRow';
import { farPictureRow } from './farPictures';

function kindsOfCampaign(): readonly TallKind[] {
  installWorld(profileWorldContent());
  try {
    return tallKinds(DEFAULT_SEED);
  } finally {
    installWorld(null);
  }
}

const painted = new Set(tallKinds(DEFAULT_SEED).map(({ id }) => id));
export const rows: ArtRow[] = kindsOfCampaign()
  .filter(({ id }) => !painted.has(id))
  .map(farPictureRow);
