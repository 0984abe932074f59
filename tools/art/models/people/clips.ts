// Acts and gaits made into clips: the four files that all people share, and the set that an odd build carries itself.

import type { ArtRow } from '../../pipeline/artRow';
import { type GlbClip, writeGlb } from '../kit/glb';
import { plus } from '../kit/maths';
import { clip, glbJoints, type Rig } from '../kit/rig';
import { type Act, CAST, DEATH, HITS, movingActs, ON_GUARD_WITH_STAFF } from './acts';
import { bearingActs } from './bearings';
import { combatActs } from './combatActs';
import { type Blows, foeBlows, spectreBlows } from './foeActs';
import { type Gait, gaitSeconds, JOG, onGuard, RUN, SHUFFLE, standing, striding, WADE, WALK } from './gaits';
import { lifeActs } from './lifeActs';
import { keyed, poseOf, type Stance } from './posing';
import { humanRig } from './rig';
import { DOWNWARD } from './strikes';

type Clips = Record<string, GlbClip>;
/** How a creature carries itself: added to every pose. */
export type Bearing = Partial<Stance>;

const KEYS_A_SECOND = 30;
const GAIT_KEYS = 24;

function borne(stance: Stance, bearing: Bearing): Stance {
  const added = Object.entries(bearing).map(([channel, by]) => [
    channel,
    stance[channel as keyof Stance].map((v, i) => v + (by[i] ?? 0)),
  ]);
  return { ...stance, ...Object.fromEntries(added) };
}

function actClip(rig: Rig, { seconds, keys, footing, stays }: Act, bearing: Bearing = {}): GlbClip {
  const stanceAt = keyed(
    seconds,
    keys.toSorted(([a], [b]) => a - b),
    stays,
  );
  const count = Math.round(seconds * (seconds > 1.6 ? KEYS_A_SECOND / 2 : KEYS_A_SECOND));
  return clip(rig, seconds, count, (t) => poseOf(rig, borne(stanceAt(t), bearing), footing));
}

/** However a creature carries its weapon about, it strikes with it like anybody: as high too, however it stoops. */
function fighting(bearing: Bearing): Bearing {
  const stoop = [bearing.hips, bearing.spine, bearing.chest].reduce((sum, joint) => sum + (joint?.[0] ?? 0), 0);
  return { ...bearing, handR: [], armR: [-stoop] };
}

const gaitClip = (rig: Rig, gait: Gait, bearing: Bearing = {}, backward = false) =>
  clip(rig, gaitSeconds(rig, gait), GAIT_KEYS, (t) =>
    poseOf(rig, borne(striding(rig, gait, backward ? 1 - t : t), bearing)),
  );

const walkingClips = (rig: Rig, bearing: Bearing = {}): Clips => ({
  Idle: clip(rig, 2.4, 24, (t) => poseOf(rig, borne(standing(t), bearing))),
  Ready: clip(rig, 1.6, 16, (t) => poseOf(rig, borne(onGuard(t), fighting(bearing)))),
  Walk: gaitClip(rig, WALK, bearing),
  Run: gaitClip(rig, RUN, bearing),
  Turn: gaitClip(rig, SHUFFLE, bearing),
});

export function bipedClips(rig: Rig, bearing: Bearing = {}, [first, second]: Blows = foeBlows(rig)): Clips {
  return {
    ...walkingClips(rig, bearing),
    Attack: actClip(rig, first, fighting(bearing)),
    Attack_2: actClip(rig, second, fighting(bearing)),
    Hit: actClip(rig, HITS.Hit_A, fighting(bearing)),
    Cast: actClip(rig, CAST, bearing),
    Death: actClip(rig, DEATH),
  };
}

/** For who never touches the ground: the legs trail, and speed is a lean. */
export function floatingClips(rig: Rig, bearing: Bearing = {}): Clips {
  const adrift = (seconds: number, lean: number) =>
    clip(rig, seconds, 24, (t) => {
      const a = 2 * Math.PI * t;
      const leg = (lag: number) => [
        lean * 0.4 + 5 * Math.sin(a - lag),
        0,
        12 + lean * 0.5 + 8 * Math.sin(a - lag - 1),
        40,
      ];
      const drift = {
        hips: [lean, 0, 0],
        head: [-lean, 0, 0],
        legL: leg(0),
        legR: leg(1),
        cloak: [6 + lean * 0.6 + 4 * Math.sin(a - 1), 3 * Math.sin(a)],
      };
      const stance = { ...standing(t), ...drift };
      return poseOf(rig, borne({ ...stance, move: plus(stance.move, [0, 0.05 * Math.sin(a), 0]) }, bearing), 'free');
    });
  const [swoop, shroud] = spectreBlows();
  const hovering = (act: Act, borneSo = bearing) => actClip(rig, { ...act, footing: 'free' }, borneSo);
  const { armR } = fighting(bearing);
  const reaching = { ...bearing, armL: armR, armR, handL: [], handR: [] };
  return {
    Idle: adrift(3, 0),
    Ready: adrift(1.6, 8),
    Turn: adrift(1.4, 4),
    Walk: adrift(1.4, 12),
    Run: adrift(0.9, 26),
    Attack: hovering(swoop, reaching),
    Attack_2: hovering(shroud, reaching),
    Hit: hovering(HITS.Hit_A),
    Cast: hovering(CAST),
    Death: actClip(rig, DEATH),
  };
}

export const actClips = (acts: Record<string, Act>): Clips =>
  Object.fromEntries(Object.entries(acts).map(([name, act]) => [name, actClip(humanRig, act)]));

const files: Record<string, () => Clips> = {
  rogue: () => ({
    ...walkingClips(humanRig),
    Ready_Staff: clip(humanRig, 2, 16, (t) => poseOf(humanRig, onGuard(t, ON_GUARD_WITH_STAFF))),
    Walk_Back: gaitClip(humanRig, JOG, {}, true),
    ...actClips({ ...movingActs, '1H_Melee_Attack_Chop': DOWNWARD }),
  }),
  rogue_hit_variety_anims: () => actClips(HITS),
  combat: () => actClips(combatActs),
  life: () => ({ ...actClips({ ...lifeActs, ...bearingActs }), Wade: gaitClip(humanRig, WADE) }),
};

export const rows: ArtRow[] = Object.entries(files).map(([name, clips]) => ({
  path: `/models/animations/${name}.glb`,
  wave: 1,
  make: () => writeGlb({ nodes: [{ name: 'clips' }], joints: glbJoints(humanRig), clips: clips() }),
}));
