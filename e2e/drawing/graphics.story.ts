import { afterAll, expect, it } from 'vitest';
import { palmreachZone } from '../../src/game/content/zones/palmreach/zone';
import { goAndSee, passUnnoticed } from '../lands/zoneStation';
import { touredZones } from '../lands/zoneViews';
import { ScriptedPlayer } from '../player';
import { changeGraphics, PRESETS, watchGpuObjects } from './gpuObjects';

let player: ScriptedPlayer;
afterAll(() => player?.leave());

it('four changes of graphics in a far land leave nothing on the card', async () => {
  player = await ScriptedPlayer.visit({ settings: { graphicsPreset: PRESETS.medium } });
  await player.page.evaluate(watchGpuObjects);
  await player.enter();
  await passUnnoticed(player);
  const lagoon = touredZones.find(({ zone }) => zone === palmreachZone)?.sights.the_sapphire_lagoon;
  if (!lagoon) throw new Error('Nobody knows where the lagoon is');
  await goAndSee(player, lagoon);
  for (const preset of [PRESETS.low, PRESETS.medium, PRESETS.low, PRESETS.medium])
    expect(await changeGraphics(player, preset)).toEqual({});
  expect(player.faults).toEqual([]);
});
