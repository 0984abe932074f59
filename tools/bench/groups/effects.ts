/*
 * Plays a crowd fight in a browser page and answers two questions: what its effects cost in a
 * frame, and whether memory goes on growing. Fifteen measured seconds and 45 more make up the
 * first minute. Then the whole scene is sent to the card and a first reading of memory is taken,
 * to which the reading after another 240 seconds is compared. The order matters: a reading before
 * the sending would count late uploads as growth.
 */
import { FRAME_MS, playCrowd, startCrowdFight } from '../../../e2e/crowd/crowdFight';
import { ScriptedPlayer } from '../../../e2e/player';
import { type Row, row } from '../table';

const MEASURED_SECONDS = 15;
/** The heap breathes with what the chat, the meters and the ground have just taken in. */
const HEAP_SLACK = 1.05;

/**
 * Sends the card all that the scene holds, seen or not. Else what is first shown after a minute would count as growth: the
 * rain that a step aside brings into sight, the signs round a player whose first spell is free. What comes on top from then
 * on was made since.
 */
const seeEverything = (player: ScriptedPlayer): Promise<void> =>
  player.page.evaluate(() => {
    const { scene, camera, webgl, effects } = window.__game.renderer;
    const unseen: (typeof scene)['children'] = [];
    const culled: typeof unseen = [];
    type Texture = Parameters<typeof webgl.initTexture>[0];
    // Textures of render targets are left out, since they are filled by drawing and have no image
    // to upload.
    const isTexture = (value: unknown): value is Texture =>
      typeof value === 'object' &&
      value !== null &&
      'isTexture' in value &&
      !('isRenderTargetTexture' in value && value.isRenderTargetTexture);
    scene.traverse((object) => {
      // Lights stay as they are. Three.js fits its programs to the number of visible lights, so
      // showing hidden ones would have materials compiled anew.
      if ('isLight' in object) return;
      for (const material of 'material' in object ? [object.material].flat() : []) {
        // A texture may be a plain field of the material or the value of a uniform, so both are
        // searched.
        const { uniforms = {}, ...fields } = material as { uniforms?: Record<string, { value: unknown }> };
        const values = [...Object.values(fields), ...Object.values(uniforms).map(({ value }) => value)];
        for (const texture of values.filter(isTexture)) webgl.initTexture(texture);
      }
      // Only objects that are about to change are noted, so that restoring them touches no others.
      if (!object.visible) unseen.push(object);
      if (object.frustumCulled) culled.push(object);
      object.visible = true;
      object.frustumCulled = false;
    });
    const { enabled } = webgl.shadowMap;
    webgl.shadowMap.enabled = false;
    // With one material for all, the draw uploads every geometry without compiling each object's
    // own material. It would not bind their textures, which is why those were sent one by one
    // above.
    scene.overrideMaterial = effects.spells.fx.air.mesh.material;
    webgl.render(scene, camera);
    scene.overrideMaterial = null;
    webgl.shadowMap.enabled = enabled;
    for (const object of unseen) object.visible = false;
    for (const object of culled) object.frustumCulled = true;
  });

/**
 * Garbage is collected first, so the heap figure holds only what is still reachable.
 */
async function heldBy(player: ScriptedPlayer) {
  const tools = await player.page.context().newCDPSession(player.page);
  await tools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await tools.send('Runtime.getHeapUsage');
  const onCard = await player.page.evaluate(() => ({ ...window.__game.renderer.webgl.info.memory }));
  return { ...onCard, heap: usedSize / 1e6 };
}

export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit({ query: 'gfx=medium', unseen: true });
  try {
    await startCrowdFight(await player.enter('mage'));
    const cost = await playCrowd(player, MEASURED_SECONDS, FRAME_MS.smooth);
    await playCrowd(player, 60 - MEASURED_SECONDS);
    await seeEverything(player);
    const first = await heldBy(player);
    const rest = await playCrowd(player, 240, FRAME_MS.twoTicks);
    const last = await heldBy(player);
    // The higher of the two measured stretches. The 45 seconds between them are not looked at.
    const most = (key: 'calls' | 'callsBesideShows') => Math.max(cost[key], rest[key]);
    return [
      {
        ...row('fight of 40 rotations, effects', cost.effects, 'ms', 2, 'ms budget', 1),
        note: `${rest.abilities} looks`,
      },
      row('  outside the render call and the rules', cost.outside, 'ms', 6, 'ms budget', 1),
      row('  effects, at the most', most('calls'), 'draw calls', 80, 'budget', 1),
      row('  the same without the great shows', most('callsBesideShows'), 'draw calls', 12, 'budget', 1),
      row('  heap after five minutes', last.heap, 'MB', first.heap, 'MB after one', HEAP_SLACK),
      row('  geometries', last.geometries, '', first.geometries, 'after one', 1),
      row('  textures', last.textures, '', first.textures, 'after one', 1),
    ];
  } finally {
    await player.leave();
  }
}
