// The nine great foes of the campaign, and how those on two legs move.
import type { ArtRow } from '../../../pipeline/artRow';
import { figureRows } from '../../kit/figureRows';
import { writeGlb } from '../../kit/glb';
import { glbJoints } from '../../kit/rig';
import { briarColossus } from './briars';
import { belovedBones, ribGolem } from './dead';
import { glassColossus, oldFire } from './elements';
import { forgeGolem } from './forgeGolem';
import { frostGiant } from './frostGiant';
import { giantClips, giantRig } from './giants';
import { oldRoot } from './oldRoot';
import { snowDragon } from './snowDragon';

export const rows: ArtRow[] = [
  ...figureRows(
    {
      kal7_old_root: oldRoot,
      kal7_briar_colossus: briarColossus,
      kal7_rib_golem: ribGolem,
      kal7_beloved_bones: belovedBones,
      kal7_glass_colossus: glassColossus,
      kal7_old_fire: oldFire,
      kal7_frost_giant: frostGiant,
      kal7_forge_golem: forgeGolem,
      kal7_snow_dragon: snowDragon,
    },
    3,
  ),
  {
    path: '/models/animations/kal7_giants.glb',
    wave: 3,
    make: () => writeGlb({ nodes: [{ name: 'clips' }], joints: glbJoints(giantRig), clips: giantClips() }),
  },
];
