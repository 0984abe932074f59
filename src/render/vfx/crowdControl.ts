// Who can't act, and why, must be read at a glance: stars for a stun, wisps for fear, and what holds the feet of the rooted.
import { Vector3 } from 'three';
import { abilityDefs } from '../../game/content/abilities/abilityDefs';
import type { Id } from '../../game/content/shared/constants';
import { FULL_TURN } from '../../game/content/shared/numbers';
import type { Aura } from '../../game/sim/world/aura';
import type { AbilityFxLayer } from './abilityFxLayer';
import { TAPERS, vectors } from './draw/shapeBatch';
import { decalCells } from './draw/sharedVfxTextures';
import { visualOfAura } from './visuals/visualDefs';

export const ccMarkerStyles = {
  stun: {
    severity: 0,
    count: 4,
    radius: 0.52,
    anchorFrac: 1,
    lift: 0.2,
    rate: 2.4,
    size: 0.46,
    color: 0xffd700,
    cell: 'star',
    wobble: 0,
  },
  fear: {
    severity: 1,
    count: 3,
    radius: 0.5,
    anchorFrac: 1,
    lift: 0.3,
    rate: 3.4,
    size: 0.52,
    color: 0x8a3bff,
    cell: 'skull',
    wobble: 0.09,
  },
  daze: {
    severity: 1,
    count: 3,
    radius: 0.35,
    anchorFrac: 1,
    lift: 0.2,
    rate: 1.4,
    size: 0.48,
    color: 0xbfd8ff,
    cell: 'magicWisp',
    wobble: 0.06,
  },
  root: {
    severity: 2,
    count: 4,
    radius: 0.85,
    anchorFrac: 0,
    lift: 0.12,
    rate: 1.1,
    size: 0.3,
    color: 0x28e63c,
    cell: 'sparkle',
    wobble: 0,
  },
} as const;
type CcBand = keyof typeof ccMarkerStyles;

const ALPHA_FLOOR = 0.35;
const VINE = 0x7a5028;
const [at, foot, tip] = [new Vector3(), new Vector3(), new Vector3()];
const stem = vectors(9);

function ccBandOf({ kind, id }: Aura): CcBand | null {
  if (kind === 'stun' || kind === 'root' || kind === 'fear') return kind;
  if (kind === 'incapacitate') return abilityDefs[id]?.fearDr ? 'fear' : 'daze';
  return null;
}

export const severityOf = (aura: Aura): number => ccMarkerStyles[ccBandOf(aura) ?? 'root'].severity;

/** The most severe; of two alike, the one that lasts longer. */
export function strongestCrowdControl(auras: readonly Aura[]): Aura | null {
  let best: Aura | null = null;
  for (const aura of auras) {
    if (aura.remaining <= 0 || !ccBandOf(aura)) continue;
    if (!best || (severityOf(aura) - severityOf(best) || best.remaining - aura.remaining) < 0) best = aura;
  }
  return best;
}

/** Smaller is drawn first: the most severe, then those before the camera, then the nearest. */
export function ccPickKey(severity: number, distanceSquared: number, inFront: boolean): number {
  return severity * 1e12 + distanceSquared + (inFront ? 0 : 1e9);
}

export function drawCcBand(fx: AbilityFxLayer, id: Id, aura: Aura): void {
  const type = ccBandOf(aura);
  if (!type) return;
  const { count, radius, anchorFrac, lift, rate, size, color, cell, wobble } = ccMarkerStyles[type];
  if (!fx.host.anchorOf(id, anchorFrac, at)) return;
  const alpha = Math.max(ALPHA_FLOOR, Math.min(1, aura.remaining));
  const colour = type === 'root' ? visualOfAura(aura).color : color;
  const time = fx.reducedMotion ? 0 : fx.time;
  for (let k = 0; k < count; k++) {
    const angle = time * rate + (FULL_TURN * k) / count;
    const sway = wobble * Math.sin(1.7 * angle);
    fx.overlay.push(
      at.x + radius * Math.cos(angle),
      at.y + lift + sway,
      at.z + radius * Math.sin(angle),
      colour,
      size,
      cell,
      alpha,
      2,
    );
  }
}

/** Ice for frost, a web for a web, and else roots. */
export function drawShackles(fx: AbilityFxLayer, id: Id, aura: Aura): void {
  const { color, palette, decal } = visualOfAura(aura);
  const girth = Math.max(0.9, fx.host.heightOf(id) / 2);
  const grown = girth * Math.min(1, 0.3 + (aura.duration - aura.remaining) / 0.2);
  const mark = decal === 'web' ? 'web' : palette === 'frost' ? 'rime' : 'crack';
  fx.clothUnder(id, 1.4 * girth)?.draw(fx.ground.brush('decal', color, 1.4, 1, 0, decalCells[mark]));
  if (!fx.host.anchorOf(id, 0, at)) return;
  for (let k = 0; k < 7; k++) {
    const angle = (FULL_TURN * k) / 7 + id;
    const height = grown * (0.85 + 0.3 * Math.sin(5 * k));
    if (mark === 'rime') {
      foot.set(0.4 * girth * Math.sin(angle), -0.1, 0.4 * girth * Math.cos(angle));
      tip.copy(foot).multiplyScalar(1.8).setY(height).add(at);
      fx.air.brush('crystal', color, 1.3, 0.9, 1).post(foot.add(at), tip, 0.24 * height);
      continue;
    }
    const web = mark === 'web';
    for (let joint = 0; joint < stem.length; joint++) {
      const along = joint / (stem.length - 1);
      const radius = girth * (web ? 1.2 * (1 - along) ** 2 + 0.15 : 0.75 - 0.5 * along + 0.1 * Math.sin(9 * along + k));
      const turn = angle + (web ? 0 : 2.2 * along);
      stem[joint].set(radius * Math.sin(turn), 1.15 * height * along - 0.1, radius * Math.cos(turn)).add(at);
    }
    fx.strips
      .brush('vine', web ? color : VINE, web ? 2 : 1.2, 1)
      .strip(stem, stem.length, web ? 0.06 : 0.22 * girth, TAPERS.thorn, 0);
  }
}
