/*
 * Lists what a frame costs in several scenes, each figure beside its budget. `measureScenes` does
 * all the measuring in one call, so the rows are different readings of the same run and nothing is
 * measured again here. Some rows take their reference from another reading instead of a fixed
 * number.
 */
import { measureScenes } from '../frames';
import { type Row, row } from '../table';

export async function measure(): Promise<Row[]> {
  const { bare, town, crafting, fight, glowing, thumbs, pad, raidPaint } = await measureScenes();
  // The town's time stands here twice, once against its own render call and once against a fixed 3
  // ms. The legendary skins are held to the plain fight plus 0.5 ms: if its characters take 1.6
  // ms, the skins may bring them to 2.1.
  return [
    row('bare frame, outside the render call', bare.outside, 'ms', bare.renderCall, 'ms in it'),
    row('town frame, outside the render call', town.outside, 'ms', town.renderCall, 'ms in it', 1),
    row('  the same', town.outside, 'ms', 3, 'ms budget', 1),
    row('  colour pass', town.calls, 'draw calls', 350, 'budget', 1),
    row('  colour pass', town.triangles, 'triangles', 600_000, 'budget', 1),
    row('  shadows', town.shadowCalls, 'draw calls', 350, 'budget', 1),
    row('  shadows', town.shadowTriangles, 'triangles', 600_000, 'budget', 1),
    row('  HUD, with the crafting window on a batch', crafting.hud, 'ms', 1.5, 'ms budget', 1),
    row('fight of 60, outside the render call', fight.outside, 'ms', 6, 'ms budget', 1),
    row('  characters', fight.characters, 'ms', 2, 'ms budget', 1),
    row('  the same with 20 legendary weapon skins', glowing.characters, 'ms', fight.characters + 0.5, 'ms budget', 1),
    row('  HUD, with three meters, target auras and six alerts', fight.hud, 'ms', 1.5, 'ms budget', 1),
    row('  the same with the controls for thumbs', thumbs.hud, 'ms', 1.5, 'ms budget', 1),
    row('    input, sound and loot', thumbs.other, 'ms', 0.5, 'ms budget', 1),
    row('  the same with a pad', pad.hud, 'ms', 1.5, 'ms budget', 1),
    row('    input, sound and loot', pad.other, 'ms', 0.5, 'ms budget', 1),
    row("  a raid's frames, in a frame that paints them", raidPaint, 'ms', 0.3, 'ms budget', 1),
  ];
}
