// The skeleton of everybody with two legs and hands, standing relaxed, 1.80 m tall.
import { type BoneRow, type JointRow, makeRig, sides } from '../kit/rig';

const joints: Record<string, JointRow> = {
  root: [null, [0, 0, 0]],
  hips: ['root', [0, 0.93, 0]],
  spine: ['hips', [0, 1.05, 0]],
  chest: ['spine', [0, 1.22, 0]],
  neck: ['chest', [0, 1.46, 0]],
  head: ['neck', [0, 1.53, 0.01]],
  hair: ['head', [0, 1.66, -0.12]],
  skirt_f: ['hips', [0, 0.93, 0.03]],
  skirt_f2: ['skirt_f', [0, 0.5, 0.1]],
  skirt_b: ['hips', [0, 0.93, -0.03]],
  skirt_b2: ['skirt_b', [0, 0.5, -0.1]],
  cloak_1: ['chest', [0, 1.4, -0.13]],
  cloak_2: ['cloak_1', [0, 1.08, -0.17]],
  stow_back: ['chest', [0, 1.25, -0.17]],
  ...sides<JointRow>((s, k) => ({
    [`clavicle${s}`]: ['chest', [0.06 * k, 1.42, 0]],
    [`upperarm${s}`]: [`clavicle${s}`, [0.2 * k, 1.4, 0]],
    [`forearm${s}`]: [`upperarm${s}`, [0.318 * k, 1.146, 0]],
    [`hand${s}`]: [`forearm${s}`, [0.424 * k, 0.92, 0]],
    [`fingers${s}`]: [`hand${s}`, [0.4675 * k, 0.821, 0]],
    [`fingertips${s}`]: [`fingers${s}`, [0.468 * k, 0.783, 0]],
    [`handslot${s}`]: [
      `hand${s}`,
      [0.4248 * k, 0.825, 0.01],
      k > 0 ? [Math.SQRT1_2, 0, 0, Math.SQRT1_2] : [0, Math.SQRT1_2, Math.SQRT1_2, 0],
    ],
    [`thigh${s}`]: ['hips', [0.105 * k, 0.9, 0]],
    [`shin${s}`]: [`thigh${s}`, [0.11 * k, 0.49, 0.01]],
    [`foot${s}`]: [`shin${s}`, [0.115 * k, 0.09, -0.01]],
    [`toes${s}`]: [`foot${s}`, [0.12 * k, 0.03, 0.13]],
    [`stow_hip${s}`]: ['hips', [0.17 * k, 0.93, 0]],
  })),
  Spellbook_open: ['hand.l', [0.45, 0.84, 0.07]],
};
const at = (name: string) => joints[name][1];
const bones: Record<string, BoneRow> = {
  hips: [[-0.05, 0.93, 0], [0.05, 0.93, 0], 0.12],
  spine: [at('spine'), [0, 1.13, 0], 0.12],
  chest: [[0, 1.24, 0], [0, 1.36, 0], 0.14],
  neck: [at('neck'), at('head'), 0.05],
  head: [[0, 1.6, 0.01], [0, 1.72, 0], 0.1],
  ...sides<BoneRow>((s, k) => ({
    [`clavicle${s}`]: [at(`clavicle${s}`), [0.15 * k, 1.41, 0], 0.05],
    [`upperarm${s}`]: [at(`upperarm${s}`), at(`forearm${s}`), 0.055, 0.045],
    [`forearm${s}`]: [at(`forearm${s}`), at(`hand${s}`), 0.045, 0.035],
    [`hand${s}`]: [at(`hand${s}`), [0.455 * k, 0.85, 0], 0.03],
    [`fingers${s}`]: [at(`fingers${s}`), at(`fingertips${s}`), 0.014],
    [`fingertips${s}`]: [at(`fingertips${s}`), [0.44 * k, 0.735, 0], 0.014],
    [`thigh${s}`]: [at(`thigh${s}`), at(`shin${s}`), 0.085, 0.055],
    [`shin${s}`]: [at(`shin${s}`), at(`foot${s}`), 0.055, 0.04],
    [`foot${s}`]: [at(`foot${s}`), [0.12 * k, 0.04, 0.09], 0.045],
    [`toes${s}`]: [at(`toes${s}`), [0.122 * k, 0.03, 0.18], 0.04],
  })),
};
export const humanRig = makeRig(joints, bones, { 'thigh.l': ['thigh.r'], chest: ['upperarm.l', 'upperarm.r'] });
export const [SHOULDER, ELBOW, WRIST] = [at('upperarm.l'), at('forearm.l'), at('hand.l')];
