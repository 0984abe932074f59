// The joint for all that stands on the land or happens over it. A system is made with the renderer,
// synced every frame in the order of its rows and disposed of with it.

import { audioEngine } from '../game/audio/audioEngine';
import { WaterLife } from './angling/waterLife';
import { OwnBody } from './characters/ownBody';
import { ContestSigns } from './contests/contestSigns';
import { AmbientLife } from './dressing/ambient/ambientLife';
import { Dressing } from './dressing/dressing';
import { Footsteps } from './footsteps';
import { InteriorBuilder } from './interiors/interiorBuilder';
import { MountSounds } from './riding/mountSounds';
import { RaceMarks } from './riding/raceMarks';
import { SowfieldView } from './sowfield/sowfieldView';
import type { PictureSystem, Stage } from './stage';
import { FiestaSigns } from './vfx/fiesta/fiestaSigns';
import { RiftSigns } from './vfx/ground/riftSigns';
import { PlayerAuraRings } from './vfx/playerAuraRings';
import { SpellEffects } from './vfx/spellEffects';

/** Towns, props, lamps: synced after the land. */
export function createScenery(stage: Stage) {
  return {
    dressing: new Dressing(stage),
    interiors: new InteriorBuilder(stage),
    raceMarks: new RaceMarks(stage),
  } satisfies Record<string, PictureSystem>;
}

/** Spell effects: synced last, when every view has its place. */
export function createEffects(stage: Stage) {
  const footsteps = new Footsteps(stage, audioEngine);
  const spells = new SpellEffects(stage, footsteps.footing);
  return {
    ambientLife: new AmbientLife(stage),
    ownBody: new OwnBody(stage),
    footsteps,
    mountSounds: new MountSounds(stage, audioEngine),
    waterLife: new WaterLife(stage, (at, strength) => {
      spells.fx.recipes.waterSplash(at, strength);
      stage.disturbWater(at, 0.5 * strength);
    }),
    spells,
    auraRings: new PlayerAuraRings(stage),
    rifts: new RiftSigns(stage),
    fiesta: new FiestaSigns(stage),
    contests: new ContestSigns(stage, {
      burst: (at, colours, count, scale) => spells.fx.recipes.fireworkBurst(at, colours, count, scale),
      swirl: (id, color) => spells.fx.recipes.play('buffSwirl', id, { color, accent: 0xffffff, mote: 'sparkle' }),
    }),
    sowfield: new SowfieldView(stage, (at, colours, count, scale) =>
      spells.fx.recipes.fireworkBurst(at, colours, count, scale),
    ),
  } satisfies Record<string, PictureSystem>;
}
