import { measureScenes } from '../frames';
import { type Row, row } from '../table';

export const needsPage = true;

export async function measure(): Promise<Row[]> {
  const { bare, town, fight } = await measureScenes();
  return [
    row('bare frame, outside the render call', bare.outside, 'ms', bare.renderCall, 'ms in it'),
    row('town frame, outside the render call', town.outside, 'ms', town.renderCall, 'ms in it', 1),
    row('  the same', town.outside, 'ms', 3, 'ms budget', 1),
    row('  colour pass', town.calls, 'draw calls', 350, 'budget', 1),
    row('  colour pass', town.triangles, 'triangles', 600_000, 'budget', 1),
    row('  shadows', town.shadowCalls, 'draw calls', 350, 'budget', 1),
    row('  shadows', town.shadowTriangles, 'triangles', 600_000, 'budget', 1),
    row('fight of 60, outside the render call', fight.outside, 'ms', 6, 'ms budget', 1),
    row('  characters', fight.characters, 'ms', 2, 'ms budget', 1),
    row('  HUD', fight.hud, 'ms', 1.5, 'ms budget', 1),
  ];
}
