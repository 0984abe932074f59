import type { AmbientPoint } from '../../game/audio/ambience';
import { activeWorld } from '../../game/content/activeWorld';
import type { Point } from '../../game/content/shared/geometry';
import { groundHeight } from '../../game/content/terrain/height';

export function worldAmbientPoints(seed: number): AmbientPoint[] {
  const { campfires, buildings, stalls } = activeWorld().props;
  const point = (kind: AmbientPoint['kind'], { x, z }: Point, lift: number) => ({
    id: `world:${kind}:${x}:${z}`,
    kind,
    x,
    y: groundHeight(x, z, seed) + lift,
    z,
  });
  const forges = [
    ...buildings.filter(({ id }) => id === 'eastbrook_smithy'),
    ...stalls.filter((stall) => stall.smithy),
  ];
  return [
    ...campfires.map(([x, z]) => point('campfire', { x, z }, 0.6)),
    ...forges.map((forge) => point('forge', forge, 1)),
  ];
}
