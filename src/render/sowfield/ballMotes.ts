// What a ball leaves behind: light in the air, and dust on the ground. Each kind is one draw call, however much of it flies.

import {
  AdditiveBlending,
  BufferAttribute,
  BufferGeometry,
  type CanvasTexture,
  Color,
  DynamicDrawUsage,
  NormalBlending,
  Points,
  ShaderMaterial,
} from 'three';
import { FULL_TURN } from '../../game/content/shared/numbers';
import { canvasTexture, fillRadial, paintCanvas } from '../assets/painted';
import { plumePixelHeight } from '../dressing/flames';

interface Mote {
  life: number;
  maxLife: number;
  vx: number;
  vy: number;
  vz: number;
  scale: number;
  opacity: number;
}

/** A fixed number of soft specks, the oldest of which gives way to the next. */
class Motes {
  readonly points: Points<BufferGeometry, ShaderMaterial>;
  readonly motes: Mote[];
  private readonly places: BufferAttribute;
  /** Size in yards, and opacity. */
  private readonly looks: BufferAttribute;
  private next = 0;
  private living = 0;

  constructor(name: string, count: number, map: CanvasTexture, color: number, additive: boolean) {
    this.motes = Array.from({ length: count }, () => ({
      life: 0,
      maxLife: 1,
      vx: 0,
      vy: 0,
      vz: 0,
      scale: 0,
      opacity: 0,
    }));
    this.places = new BufferAttribute(new Float32Array(3 * count), 3).setUsage(DynamicDrawUsage);
    this.looks = new BufferAttribute(new Float32Array(2 * count), 2).setUsage(DynamicDrawUsage);
    const geometry = new BufferGeometry().setAttribute('position', this.places).setAttribute('aLook', this.looks);
    const material = new ShaderMaterial({
      uniforms: { uMap: { value: map }, uColour: { value: new Color(color) }, uPixelHeight: plumePixelHeight },
      vertexShader: /* glsl */ `
        attribute vec2 aLook;
        uniform float uPixelHeight;
        varying float vAlpha;
        void main() {
          vec4 seen = modelViewMatrix * vec4(position, 1.0);
          gl_Position = projectionMatrix * seen;
          gl_PointSize = 0.5 * uPixelHeight * projectionMatrix[1][1] * aLook.x / max(0.1, -seen.z);
          vAlpha = aLook.y;
        }`,
      fragmentShader: /* glsl */ `
        uniform sampler2D uMap;
        uniform vec3 uColour;
        varying float vAlpha;
        void main() {
          vec4 texel = texture2D(uMap, gl_PointCoord);
          gl_FragColor = vec4(uColour * texel.rgb, texel.a * vAlpha);
          #include <tonemapping_fragment>
          #include <colorspace_fragment>
        }`,
      transparent: true,
      depthWrite: false,
      blending: additive ? AdditiveBlending : NormalBlending,
    });
    this.points = Object.assign(new Points(geometry, material), { name, frustumCulled: false, renderOrder: 4 });
    this.points.visible = false;
  }

  add(x: number, y: number, z: number, life: number): Mote {
    const index = this.next;
    this.next = (index + 1) % this.motes.length;
    const mote = this.motes[index];
    mote.life = mote.maxLife = life;
    mote.vx = mote.vy = mote.vz = 0;
    this.places.setXYZ(index, x, y, z);
    this.living = this.motes.length;
    return mote;
  }

  /** `look` is told the share of its life that a mote has left, and sets its size and opacity. */
  update(dt: number, look: (mote: Mote, left: number) => void): void {
    if (this.living === 0) return;
    this.living = 0;
    const { places, looks } = this;
    for (let index = 0; index < this.motes.length; index++) {
      const mote = this.motes[index];
      mote.life -= dt;
      if (mote.life <= 0) {
        looks.setXY(index, 0, 0);
        continue;
      }
      this.living++;
      look(mote, mote.life / mote.maxLife);
      places.setXYZ(
        index,
        places.getX(index) + mote.vx * dt,
        places.getY(index) + mote.vy * dt,
        places.getZ(index) + mote.vz * dt,
      );
      looks.setXY(index, mote.scale, mote.opacity);
    }
    places.needsUpdate = looks.needsUpdate = true;
    this.points.visible = this.living > 0;
  }

  dispose(): void {
    this.points.removeFromParent();
    this.points.geometry.dispose();
    const { uMap } = this.points.material.uniforms;
    (uMap.value as CanvasTexture).dispose();
    this.points.material.dispose();
  }
}

const radial = (stops: Parameters<typeof fillRadial>[4]) =>
  canvasTexture(paintCanvas(64, 64, (pen) => fillRadial(pen, 32, 32, 32, stops)));

const DUST = { puffs: 24, life: 0.55, apart: 0.07, colour: 0xb9a67c };

const ageDust = (puff: Mote, left: number): void => {
  puff.scale = 0.5 + (1 - left) * 0.9;
  puff.opacity = 0.34 * left;
};

export class ValeCupBallDust {
  private readonly puffs = new Motes(
    'vale-cup-ball-dust',
    DUST.puffs,
    radial([
      [0, 'rgba(255,255,255,0.9)'],
      [0.5, 'rgba(255,255,255,0.4)'],
      [1, 'rgba(255,255,255,0)'],
    ]),
    DUST.colour,
    false,
  );
  private waited = 0;
  readonly group = this.puffs.points;

  /** Behind a ball that rolls fast. */
  kick(x: number, groundY: number, z: number, dx: number, dz: number, dt: number): void {
    this.waited += dt;
    if (this.waited < DUST.apart) return;
    this.waited = 0;
    const puff = this.puffs.add(x, groundY + 0.12, z, DUST.life);
    puff.vx = dt > 0 ? (-dx / dt) * 0.18 : 0;
    puff.vy = 0.7;
    puff.vz = dt > 0 ? (-dz / dt) * 0.18 : 0;
  }

  /** Where a ball was struck. */
  burst(x: number, groundY: number, z: number): void {
    for (let k = 0; k < 4; k++) {
      const angle = (FULL_TURN * k) / 4;
      const puff = this.puffs.add(x, groundY + 0.1, z, DUST.life);
      puff.vx = Math.cos(angle) * 2.2;
      puff.vy = 1.1;
      puff.vz = Math.sin(angle) * 2.2;
    }
  }

  update(dt: number): void {
    this.puffs.update(dt, ageDust);
  }

  dispose(): void {
    this.puffs.dispose();
  }
}

const TRAIL = { motes: 48, apart: 0.014, slowest: 2, colour: 0xfff0cc };

export class ValeCupBallTrail {
  private readonly motes = new Motes(
    'vale-cup-ball-trail',
    TRAIL.motes,
    radial([
      [0, 'rgba(255,255,255,1)'],
      [0.4, 'rgba(255,244,214,0.55)'],
      [1, 'rgba(255,236,190,0)'],
    ]),
    TRAIL.colour,
    true,
  );
  /** What each mote began with. */
  private readonly bases = new Map<Mote, { scale: number; opacity: number }>(
    this.motes.motes.map((mote) => [mote, { scale: 0.4, opacity: 0.4 }]),
  );
  private waited = 0;
  readonly group = this.motes.points;

  constructor(private readonly ballRadius: number) {}

  emit(x: number, y: number, z: number, speed: number, dt: number): void {
    this.waited += dt;
    if (this.waited < TRAIL.apart || speed < TRAIL.slowest) return;
    this.waited = 0;
    const haste = Math.min(1, Math.max(0, (speed - 3) / 20));
    const base = this.bases.get(this.motes.add(x, y, z, 0.3 + 0.24 * haste));
    if (!base) return;
    base.scale = this.ballRadius * (1.9 + 3 * haste);
    base.opacity = 0.3 + 0.55 * haste;
  }

  update(dt: number): void {
    this.motes.update(dt, this.age);
  }

  dispose(): void {
    this.motes.dispose();
  }

  private readonly age = (mote: Mote, left: number): void => {
    const base = this.bases.get(mote);
    if (!base) return;
    mote.opacity = base.opacity * left;
    mote.scale = base.scale * (0.35 + 0.65 * left);
  };
}
