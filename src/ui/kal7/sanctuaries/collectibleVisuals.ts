// Who stands on the stage for each mount and spirit, and whose face is on its card.

import { kal7Mounts } from '../../../game/content/kal7/collections/mounts';
import { kal7Spirits } from '../../../game/content/kal7/collections/spirits';
import { own } from '../../../game/content/shared/records';
import { artAddress } from '../../../game/files/artAddress';

export interface CollectibleVisual {
  readonly visualKey: string;
  readonly portraitMobId?: string;
}

export const kal7SpiritVisuals: Readonly<Record<string, Required<CollectibleVisual>>> = Object.fromEntries(
  kal7Spirits.map(({ id, visualKey, portraitMobId }) => [id, { visualKey, portraitMobId }]),
);

export const kal7MountVisuals: Readonly<Record<string, CollectibleVisual>> = Object.fromEntries(
  kal7Mounts.map(({ id, visualKey }) => [id, { visualKey }]),
);

const portraitUrl = (name: string): string => artAddress(`/ui/mobs/${encodeURIComponent(name)}.webp`);

export function kal7SpiritPortraitUrl(spiritId: string): string | null {
  const visual = own(kal7SpiritVisuals, spiritId);
  return visual ? portraitUrl(visual.portraitMobId) : null;
}

export function kal7MountPortraitUrl(mountId: string): string | null {
  const visual = own(kal7MountVisuals, mountId);
  return visual ? portraitUrl(visual.visualKey) : null;
}
