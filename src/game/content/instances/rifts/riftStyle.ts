import { lerp } from '../../shared/numbers';
import type { SeededRandom } from '../../shared/random';
import type { RiftStyle } from './riftFloor';
import type { RiftTheme } from './riftThemes';

/** A colour a little brighter or darker than its theme's. */
function jitterColor(random: SeededRandom, color: number, amount: number): number {
  const factor = lerp(1 - amount, 1 + amount, random.next());
  const part = (shift: number) => Math.min(255, Math.round(((color >> shift) & 255) * factor)) << shift;
  return part(16) | part(8) | part(0);
}

export function rollRiftStyle(random: SeededRandom, theme: Omit<RiftTheme, 'id' | 'trash' | 'boss'>): RiftStyle {
  const { kit, torch, fog, wallTint, floorTint, daisRaised = false } = theme;
  const flame = jitterColor(random, torch.flame, 0.08);
  const emissive = jitterColor(random, torch.emissive, 0.08);
  const light = jitterColor(random, torch.light, 0.08);
  const color = jitterColor(random, fog.color, 0.12);
  const near = Math.round(fog.near + random.range(-2, 2));
  const far = Math.round(fog.far + random.range(-6, 6));
  return {
    kit,
    torch: { flame, emissive, light },
    fog: { color, near, far },
    ...(wallTint !== undefined && { wallTint: jitterColor(random, wallTint, 0.06) }),
    ...(floorTint !== undefined && { floorTint: jitterColor(random, floorTint, 0.06) }),
    daisRaised,
  };
}
