// The veil of dusk in the two gates of the passage to the Hollow. Their stone and wood are scenery like any other.
import { Group } from 'three';
import type { Point } from '../../../game/content/shared/geometry';
import { groundHeight } from '../../../game/content/terrain/height';
import { bearingTo } from '../../../game/content/towns/plan';
import type { TravelPortalEnd } from '../../../game/content/zones/assembly';
import { veiledHollowPassages } from '../../../game/content/zones/veiledHollow/zone';
import type { FeatureBuilder } from '../biomeFeatures';
import { portalVeil } from '../works/dungeonPortalBody';

const ROSE = 0xff7ad0;
const HUNG = [3.5, 1.75, 2.15] as const;

const veilAt = ({ landing, ...at }: TravelPortalEnd & Point): FeatureBuilder => ({
  build(seed) {
    const group = new Group().add(portalVeil(ROSE, HUNG, true));
    group.position.set(at.x, groundHeight(at.x, at.z, seed), at.z);
    group.rotation.y = bearingTo(at, landing);
    return { group };
  },
});

const [{ a, b }] = veiledHollowPassages;
export const outerVeil = veilAt(a);
export const innerVeil = veilAt(b);
