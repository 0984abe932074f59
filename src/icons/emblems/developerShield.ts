// The developers' badge: a history of commits on a shield.
import type { developerTiers } from '../../game/content/community/tiers';
import {
  CENTRE,
  circle,
  FACE,
  faceGradient,
  line,
  type Material,
  METAL,
  metalGradient,
  outline,
  path,
  picture,
  repeat,
} from './svg';

const DARK = '#10131c';
const LIGHT = '#f4f8ff';
/**
 * Heights of the first and the last commit; the nodes between them are spread evenly.
 */
const TRUNK = { top: 17, bottom: 47 };
/**
 * One spike for each height. The spike's position counts from index 2 as the middle, so another
 * number of heights would shift the crown to one side.
 */
const SPIKE_HEIGHTS = [3, 4.6, 6.4, 4.6, 3];

/**
 * The type allows two branches at most, since paintCommitGraph has one place on the left and one
 * on the right; a third would land on the second.
 */
export interface ShieldDesign {
  mat: Material & { accent: string; accentDeep: string };
  nodes: number;
  branches: 0 | 1 | 2;
  crest: boolean;
}

// biome-ignore format: a tier in two lines
export const shieldDesigns: Record<(typeof developerTiers)[number]['key'], ShieldDesign> = {
  tinkerer: { nodes: 1, branches: 0, crest: false,
    mat: { hi: '#eec08e', mid: '#a06a34', lo: '#46280e', faceHi: '#5c3a1a', faceLo: '#24140a', accent: '#f0a050', accentDeep: '#3a1e08' } },
  artificer: { nodes: 2, branches: 0, crest: false,
    mat: { hi: '#f2f7fc', mid: '#93a9be', lo: '#38485a', faceHi: '#3c5874', faceLo: '#15212f', accent: '#6cb8f5', accentDeep: '#12283e' } },
  runesmith: { nodes: 3, branches: 0, crest: false,
    mat: { hi: '#b4f7da', mid: '#2fa87e', lo: '#0b4030', faceHi: '#14614a', faceLo: '#06251c', accent: '#3fe0a4', accentDeep: '#053022' } },
  architect: { nodes: 3, branches: 1, crest: false,
    mat: { hi: '#dccbff', mid: '#8058e0', lo: '#2a1466', faceHi: '#43259a', faceLo: '#160a3a', accent: '#c3a4ff', accentDeep: '#1e0c52' } },
  worldwright: { nodes: 4, branches: 2, crest: true,
    mat: { hi: '#fff0b8', mid: '#e0a630', lo: '#6e420c', faceHi: '#8c2c1c', faceLo: '#340c08', accent: '#ffc94a', accentDeep: '#451a04' } },
};

/**
 * Gives the graph without a frame or gradients, in the same coordinates as the shield, so it can
 * be laid straight over the face.
 */
export function paintCommitGraph(nodes: number, branches: number, accent: string, accentDeep: string): string {
  const branch = (index: number) => {
    const x = CENTRE + (index === 0 ? -11.5 : 11.5);
    // Leaves the trunk at height 24.2, runs down beside it and returns at 39.8. Both ends lie
    // within the trunk, which runs from 17 to 47.
    const way = `M32 24.2Q${x} 24.2 ${x} 29V35Q${x} 39.8 32 39.8`;
    return (
      line(way, accentDeep, 4) + line(way, accent, 2.2) + circle(x, CENTRE, 2.9, LIGHT, outline(accentDeep, 1, 0.6))
    );
  };
  const node = (index: number) => {
    // A single node sits in the middle, since the spacing would otherwise divide zero by zero.
    // Four nodes lie at 17, 27, 37 and 47.
    const y = nodes === 1 ? CENTRE : TRUNK.top + ((TRUNK.bottom - TRUNK.top) * index) / (nodes - 1);
    // The top node is larger and has a core in the accent colour; the others are plain.
    if (index > 0) return circle(CENTRE, y, 3.3, LIGHT, outline(accentDeep, 1, 0.55));
    return circle(CENTRE, y, 4.8, LIGHT, outline(accentDeep, 1.1, 0.7)) + circle(CENTRE, y, 2.2, accent);
  };
  const trunk = `M32 ${TRUNK.top}V${TRUNK.bottom}`;
  // The order matters: the trunk covers the ends of the branches, and the nodes cover the trunk.
  // Each line is drawn twice, the wider dark stroke first, so that a dark rim stays visible on
  // both sides.
  return repeat(branches, branch) + line(trunk, accentDeep, 4.6) + line(trunk, LIGHT, 2.4) + repeat(nodes, node);
}

export function paintDeveloperShield({ mat, nodes, branches, crest }: ShieldDesign, size: number): string {
  // A triangle 4.8 wide that stands on the shield's upper edge at height 8. Neighbours are 8.4
  // apart, so a gap of 3.6 stays between their feet.
  const spike = (height: number, index: number) =>
    path(`M${CENTRE + (index - 2) * 8.4 - 2.4} 8l2.4 ${-height}l2.4 ${height}Z`, mat.hi, outline(DARK, 1));
  // The spikes are drawn before the shield, whose outline then covers their feet. The graph goes
  // last, on top of face and rivets.
  return picture(
    size,
    metalGradient(mat, 0.5, 0.35) + faceGradient(mat, 42, 26, 90),
    crest ? SPIKE_HEIGHTS.map(spike).join('') : '',
    path('M12 8H52V42Q47 51.5 32 57Q17 51.5 12 42Z', METAL, outline(DARK, 2.4)),
    path('M16 12H48V40.8Q44 47.6 32 52Q20 47.6 16 40.8Z', FACE, outline(DARK, 1.1, 0.55)),
    line('M17.2 13.2H46.8', '#fff', 1.6, 0.35),
    ...[14.8, 49.2].flatMap((x) => [10.8, 40.6].map((y) => circle(x, y, 1.5, LIGHT, { opacity: 0.8 }))),
    paintCommitGraph(nodes, branches, mat.accent, mat.accentDeep),
  );
}
