// Leggings of a wolf's hide: grey, with the fur turned over at the knee.
import { lockShade, type Part, shaped } from '../kit/body';
import { FUR, lock, strands } from '../kit/locks';
import { several, type Vec } from '../kit/maths';
import type { Swatch } from '../kit/paint';

export const PELT: Swatch = { colors: [0x5c5854, 0x8c8680, 0xc8c0b4], dark: 0.45, light: 1.2 };

const TUFTS = 9;

export function furCuffs(swatch: string): Part[] {
  const tuft = (i: number) => {
    const angle = (2 * Math.PI * i) / TUFTS;
    const at = (out: number, y: number): Vec => [0.112 + out * Math.sin(angle), y, out * Math.cos(angle) - 0.006];
    return lock(
      [at(0.05, 0.5), at(0.08, 0.47), at(0.092, 0.43), at(0.1, 0.385 + 0.012 * (i % 2))],
      [0.02, 0.034, 0.03, 0.002],
      ([x, , z]) => [x - 0.112, 0.1, z],
      0.5,
      4,
    );
  };
  return [
    shaped(swatch, 'shin.l', () => strands(several(TUFTS, tuft), FUR), {
      pair: true,
      shade: lockShade,
      tone: ({ along }) => 0.2 + 0.8 * along,
    }),
  ];
}
