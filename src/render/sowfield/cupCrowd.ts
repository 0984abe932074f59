// The village in the stands. It comes for a match, and jumps when somebody scores.

import { BufferAttribute, type BufferGeometry, Mesh } from 'three';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { hash01 } from '../../game/content/shared/noise';
import { sharedUniforms } from '../assets/air';
import { patchShader, spliceChunks } from '../assets/worldMaterial';
import { mergeAll } from '../dressing/geometry';
import { createTownMaterial } from '../dressing/townMaterials';
import { pieceSolidAt } from './kitPieces';

const FANS = ['fan_cheering', 'fan_clapping', 'fan_waving', 'fan_watching', 'fan_flag', 'fan_calm'];
const APART = 1.15; // yards
/** The first step is left to who comes to watch. */
const FIRST_ROW = 1;
const SHARE = 0.62; // of the places
const CALM_PER_SECOND = 0.22;
const BEAT = 'aBeat';

function seated(): BufferGeometry | null {
  const { stands, steps } = SOWFIELD;
  const fans: BufferGeometry[] = [];
  for (const [bank, { minX, maxX, frontZ, outward }] of stands.entries()) {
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
  }
  return mergeAll(fans);
}

export class CupCrowd {
  readonly mesh: Mesh;
  /** 0 while they watch, 1 when all of them jump. */
  private readonly joy = { value: 0 };

  constructor() {
    const { joy } = this;
    const material = patchShader(createTownMaterial('sowfield:crowd'), 'cheering', (shader) => {
      shader.uniforms.uTime = sharedUniforms.uTime;
      shader.uniforms.uJoy = joy;
      shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
        common: `attribute float ${BEAT}; uniform float uTime, uJoy;`,
        begin_vertex: /* glsl */ `
          float eager = 0.25 + 0.75 * fract(7.0 * ${BEAT});
          transformed.y += mix(0.025, 0.42, uJoy * eager) * abs(sin(uTime * mix(1.3, 5.2, uJoy) + 40.0 * ${BEAT}));`,
      });
    });
    this.mesh = new Mesh(seated() ?? undefined, material);
    this.mesh.receiveShadow = true;
  }

  cheer(): void {
    this.joy.value = 1;
  }

  update(dt: number, isMatchOn: boolean, reducedMotion: boolean): void {
    this.mesh.visible = isMatchOn;
    this.joy.value = reducedMotion ? 0 : Math.max(0, this.joy.value - CALM_PER_SECOND * dt);
  }
}
