// Who is made or chosen on the start screens stands in their painting: a square at dusk, with a shining well to the right.
import {
  AdditiveBlending,
  Mesh,
  PlaneGeometry,
  PointLight,
  ShaderMaterial,
  Sprite,
  SpriteMaterial,
  Vector2,
  Vector3,
} from 'three';
import { modularVisualKey } from '../../../game/content/models/visualKeys';
import { placeOfJoint } from '../jointPlace';
import { findNode } from '../skinning';
import { softDot } from '../weaponSkins/softDot';
import type { CharacterPreview } from './characterPreview';

const SUNSET = { color: 0xffdcb4, intensity: 2.75, from: [-2.8, 2.6, 4.2] } as const;
const WELL = { color: 0x58bcff, intensity: 4, from: [3.2, 0.9, -0.9] } as const;
const EVENING = { above: 0xbdb6e2, below: 0x8c6a64, intensity: 1.15 };
const SHADOW = { width: 3.6, depth: 2.4 }; // yards
/** A mage's. */
const SPARK = { color: 0x4c94e0, intensity: 0.3, reach: 1.5, core: 0.08, halo: 0.34, beat: 2.1 };
const SPARK_HOLDER = modularVisualKey('mage');

const shadowShaders = {
  vertexShader: /* glsl */ `
varying vec2 vSpot;
void main() {
  vSpot = position.xz;
  gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
}`,
  // Darkest under either sole, and drawn out toward us by the light of the well.
  fragmentShader: /* glsl */ `
varying vec2 vSpot;
uniform vec2 uLeft, uRight;
const vec2 AWAY = vec2(-0.78, 0.62);
float under(vec2 foot) { return exp(-dot(vSpot - foot, vSpot - foot) / 0.035); }
void main() {
  vec2 spot = vSpot - 0.5 * (uLeft + uRight);
  float along = dot(spot, AWAY), aside = dot(spot, vec2(-AWAY.y, AWAY.x)) / (0.24 + 0.1 * max(0.0, along));
  float thrown = exp(-aside * aside) * smoothstep(-0.3, 0.1, along) * (1.0 - smoothstep(0.1, 1.0, along));
  float stood = max(0.7 * exp(-dot(spot, spot) / 0.16), 0.9 * max(under(uLeft), under(uRight)));
  gl_FragColor = vec4(0.035, 0.02, 0.07, 1.0 - (1.0 - stood) * (1.0 - 0.6 * thrown));
}`,
};

const spot = new Vector3();

/** It is there for every class, and dark for all but one: with another number of lights all programs would be others. */
function heldSpark(): PointLight {
  const light = new PointLight(SPARK.color, 0, SPARK.reach);
  for (const [color, size] of [
    [SPARK.color, SPARK.halo],
    [0xffffff, SPARK.core],
  ]) {
    const material = new SpriteMaterial({ map: softDot(), color, blending: AdditiveBlending, depthWrite: false });
    const glow = new Sprite(material);
    glow.scale.setScalar(size);
    light.add(glow);
  }
  return light;
}

export function standInSquare(preview: CharacterPreview): void {
  const { scene, lights } = preview.stage;
  lights.sky.color.setHex(EVENING.above);
  lights.sky.groundColor.setHex(EVENING.below);
  lights.sky.intensity = EVENING.intensity;
  for (const [light, { color, intensity, from }] of [
    [lights.key, SUNSET],
    [lights.back, WELL],
  ] as const) {
    light.color.setHex(color);
    light.intensity = intensity;
    light.position.fromArray(from);
  }
  const soles = { uLeft: { value: new Vector2() }, uRight: { value: new Vector2() } };
  const material = new ShaderMaterial({ ...shadowShaders, uniforms: soles, transparent: true, depthWrite: false });
  const shadow = new Mesh(new PlaneGeometry(SHADOW.width, SHADOW.depth).rotateX(-Math.PI / 2), material);
  const spark = heldSpark();
  scene.add(shadow, spark);

  let seconds = 0;
  preview.beforeDraw = (dt) => {
    seconds += dt;
    const { figure } = preview;
    const placeOf = (joint: string) => {
      const node = figure && findNode(figure.model, joint);
      return node ? placeOfJoint(node, spot) : spot.set(0, 0, 0);
    };
    for (const [sole, joint] of [
      [soles.uLeft, 'toes.l'],
      [soles.uRight, 'toes.r'],
    ] as const) {
      const { x, z } = placeOf(joint);
      sole.value.set(x, z);
    }
    const isHeld = figure?.key === SPARK_HOLDER && figure.animator.pose === 'bearing';
    for (const glow of spark.children) glow.visible = isHeld;
    spark.intensity = isHeld ? SPARK.intensity * (1 + 0.15 * Math.sin(SPARK.beat * seconds)) : 0;
    if (isHeld) spark.position.copy(placeOf('fingers.l')).add(placeOf('fingers.r')).multiplyScalar(0.5);
  };
}
