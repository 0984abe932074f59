// The village in the stands. It comes for a match, and jumps when somebody scores.

import { BufferAttribute, type BufferGeometry, Group, type Material, Mesh } from 'three';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import type { Point } from '../../game/content/shared/geometry';
import { hash01 } from '../../game/content/shared/noise';
import { clamp01 } from '../../game/content/shared/numbers';
import { sharedUniforms } from '../assets/air';
import { patchShader, spliceChunks } from '../assets/worldMaterial';
import { mergeAll } from '../dressing/merging/geometry';
import { createTownMaterial } from '../dressing/town/townMaterials';
import type { Frame } from '../stage';
import { pieceSolidAt } from './kitPieces';

type CrowdFrame = Pick<Frame, 'focus' | 'dt' | 'reducedMotion'>;

const FANS = ['fan_cheering', 'fan_clapping', 'fan_waving', 'fan_watching', 'fan_flag', 'fan_calm'];
const APART = 1.15; // yards
const FIRST_ROW = 0;
const SHARE = 0.62; // of the places
const CALM_PER_SECOND = 0.22;
const COMING_SECONDS = 1.6;
const ROOM = 22; // yards
const BEAT = 'aBeat';

function fansOn(bank: number): BufferGeometry | null {
  const { stands, steps } = SOWFIELD;
  const { minX, maxX, frontZ, outward } = stands[bank];
  const fans: BufferGeometry[] = [];
  for (let row = FIRST_ROW; row < steps.count; row++) {
    for (let x = minX + 1; x < maxX - 0.8; x += APART) {
      const roll = (salt: number) => hash01(Math.round(10 * x), 7 * row + bank, salt);
      if (roll(1) > SHARE) continue;
      const fan = pieceSolidAt(FANS[Math.floor(FANS.length * roll(2))], {
        x: x + 0.4 * (roll(3) - 0.5),
        y: steps.rise * (row + 1),
        z: frontZ + outward * (steps.depth * (row + 0.55) + 0.5 * (roll(4) - 0.5)),
        rot: (outward > 0 ? Math.PI : 0) + 0.7 * (roll(5) - 0.5),
      });
      if (!fan) continue;
      const beat = new Float32Array(fan.attributes.position.count).fill(roll(6));
      fans.push(fan.setAttribute(BEAT, new BufferAttribute(beat, 1)));
    }
  }
  return mergeAll(fans);
}

interface Bank {
  readonly mesh: Mesh;
  /** 0 while nobody is there, 1 when all are on their feet. */
  readonly presence: { value: number };
  readonly middle: Point;
  readonly half: number;
}

export class CupCrowd {
  readonly group = new Group();
  /** 0 while they watch, 1 when all of them jump. */
  private readonly joy = { value: 0 };
  private readonly banks: readonly Bank[];

  constructor() {
    this.banks = SOWFIELD.stands.map(({ minX, maxX, minZ, maxZ }, bank) => {
      const presence = { value: 0 };
      const mesh = new Mesh(fansOn(bank) ?? undefined, this.material(presence));
      mesh.receiveShadow = true;
      this.group.add(mesh);
      return { mesh, presence, middle: { x: (minX + maxX) / 2, z: (minZ + maxZ) / 2 }, half: (maxX - minX) / 2 };
    });
  }

  cheer(): void {
    this.joy.value = 1;
  }

  /** They are people for the far side of a pitch: whoever comes up to them finds the bank free. */
  update({ focus, dt, reducedMotion }: CrowdFrame, isMatchOn: boolean): void {
    this.joy.value = reducedMotion ? 0 : Math.max(0, this.joy.value - CALM_PER_SECOND * dt);
    for (const { mesh, presence, middle, half } of this.banks) {
      const alongside = Math.max(0, Math.abs(focus.x - middle.x) - half);
      const isThere = isMatchOn && Math.hypot(alongside, focus.z - middle.z) > ROOM;
      const step = dt / COMING_SECONDS;
      presence.value = clamp01(presence.value + (isThere ? step : -step));
      mesh.visible = presence.value > 0;
    }
  }

  private material(presence: { value: number }): Material {
    const { joy } = this;
    return patchShader(createTownMaterial('sowfield:crowd'), 'cheering', (shader) => {
      shader.uniforms.uTime = sharedUniforms.uTime;
      shader.uniforms.uJoy = joy;
      shader.uniforms.uPresence = presence;
      shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
        common: `attribute float ${BEAT}; uniform float uTime, uJoy, uPresence;`,
        begin_vertex: /* glsl */ `
          float eager = 0.25 + 0.75 * fract(7.0 * ${BEAT}), seated = 1.0 - smoothstep(0.6 * ${BEAT}, 0.6 * ${BEAT} + 0.4, uPresence);
          transformed.y += mix(0.025, 0.42, uJoy * eager) * abs(sin(uTime * mix(1.3, 5.2, uJoy) + 40.0 * ${BEAT})) - 2.4 * seated;`,
      });
    });
  }
}
