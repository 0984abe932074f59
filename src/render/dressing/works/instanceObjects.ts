// The works of delves and rifts. One file holds all of a kind in every state, so that a lever thrown is seen at once.

import {
  AdditiveBlending,
  BufferGeometry,
  DoubleSide,
  Float32BufferAttribute,
  Group,
  Mesh,
  MeshBasicMaterial,
  type Object3D,
  Sprite,
  SpriteMaterial,
} from 'three';
import { RIFT_TIER_COLORS, type RiftTier } from '../../../game/content/shared/constants';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import type { Entity } from '../../../game/sim/world/entity';
import { markSharedGeometry, materialsOf } from '../../assets/materials';
import { type LightSite, lightSite } from '../../look/nightLights';
import type { ObjectBody } from '../../objectBodies';
import { labelDiscTexture } from '../../overlay/labelDisc';
import { awaitsDressingModel, dressingModel, isDressingModelLost } from '../dressingModels';
import { bakeMaterial, mergeAll } from '../merging/geometry';
import { Occluder } from '../occluder';
import { cachedForProfile, propMaterial, sharedMaterial } from '../propAssets';
import { bakeTemplatePieces, boxOfPieces, groupedBy, isGlowing, meshOf, type TemplatePiece } from '../zoneFeature';
import { delvePassage, isShining } from './delveSigns';
import { rollingOf } from './rolling';

const UNRANKED = 0xc8a8ff;
const GLYPHS = 4;
const OVER_ABYSS = 1;

/** Their whirls: how high the middle is, how wide, and whether they lie on the ground. */
const whirls: Record<string, readonly [y: number, radius: number, flat?: true]> = {
  rift_portal: [1.62, 1.5],
  rift_exit: [1.62, 1.5],
  rift_descent: [0.14, 1.6, true],
};

const PASSAGE = 'delve_module_exit';

const fileOf = (templateId: string) => `/models/${templateId.startsWith('rift') ? 'rift' : 'delve'}/objects.glb`;

/** The slabs of one puzzle are made one after another, so their numbers give each its own sign. */
function stateOf({ templateId, id, used }: Entity, isLit = false): string {
  if (isLit) return `${templateId}_lit`;
  if (used) return `${templateId}_open`;
  if (templateId === PASSAGE && delvePassage.isOpen) return `${PASSAGE}_open`;
  return templateId.startsWith('rift_seq_rune') ? `${templateId}_${id % GLYPHS}` : templateId;
}

const doneLight = lightSite(0, 0.9, 0, { color: 0x44ff88, intensity: 9, radius: 6 });
/** By the state that sheds it. */
const lights: Partial<Record<string, LightSite>> = {
  delve_pressure_plate_triggered: doneLight,
  delve_sluice_valve_open: doneLight,
  delve_grave_tablet_lit: doneLight,
  delve_corpse_candle_lit: doneLight,
  delve_locked_chest: lightSite(0, 1.2, 1.1, { color: 0xff4422, intensity: 9, radius: 5 }),
  delve_drowned_reliquary: lightSite(0, 1.2, 1.1, { color: 0x3fd9d0, intensity: 9, radius: 6 }),
  delve_surface_exit: lightSite(0, 3.2, 0.6, { color: 0xffdd88, intensity: 26, radius: 9 }),
};

interface State {
  parts: TemplatePiece[];
  height: number;
  /** Half of what it covers of the ground. */
  half: { hw: number; hd: number };
}

/** Its light is its own: no hour dims it. */
const glowMaterial = () =>
  sharedMaterial('instance:glow', (name) => new MeshBasicMaterial({ name, vertexColors: true }));

function stateNamed(name: string): State | null {
  const node = dressingModel(fileOf(name))?.getObjectByName(name);
  if (!node) return null;
  return cachedForProfile(`instance:${name}`, () => {
    const byMaterial = groupedBy(bakeTemplatePieces(node), ({ material }) =>
      isGlowing(material) ? glowMaterial() : propMaterial(material, true),
    );
    const parts = [...byMaterial].flatMap(([material, alike]) => {
      const geometry = mergeAll(alike.map(bakeMaterial));
      return geometry ? { geometry: markSharedGeometry(geometry), material } : [];
    });
    const { min, max } = boxOfPieces(parts);
    const half = { hw: Math.max(max.x, -min.x), hd: Math.max(max.z, -min.z) };
    return { parts, height: max.y, half };
  });
}

const ARMS = 5;
const STEPS = 14;
const DISC_SIDES = 28;

/** Arms of light that wind inward, bright at the heart and gone at the rim. One yard in radius, facing +z. */
function whirlGeometry(): BufferGeometry {
  const [places, colours, corners]: number[][] = [[], [], []];
  for (let arm = 0; arm < ARMS; arm++) {
    for (let step = 0; step <= STEPS; step++) {
      const share = step / STEPS;
      const angle = (arm / ARMS) * FULL_TURN + 3.4 * share;
      const half = 0.42 * (1 - 0.5 * share);
      for (const edge of [-half, half]) {
        places.push(share * Math.sin(angle + edge), share * Math.cos(angle + edge), 0.05 * (arm % 2));
        const light = (edge > 0 ? 1 : 0.12) * (1 - share) ** 0.7;
        colours.push(light, light, light);
      }
      const at = places.length / 3 - 2;
      if (step < STEPS) corners.push(at, at + 1, at + 2, at + 1, at + 3, at + 2);
    }
  }
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('color', new Float32BufferAttribute(colours, 3))
    .setIndex(corners);
}
const whirlShape = markSharedGeometry(whirlGeometry());

const whirlMaterial = (colour: number) =>
  sharedMaterial(
    `instance:whirl:${colour}`,
    (name) =>
      new MeshBasicMaterial({
        name,
        color: colour,
        vertexColors: true,
        transparent: true,
        blending: AdditiveBlending,
        depthWrite: false,
        side: DoubleSide,
        forceSinglePass: true,
      }),
  );

/** A disc of one yard, by the light of its heart and of its rim. */
function discGeometry(heart: number, rim: number): BufferGeometry {
  const places = [0, 0, 0];
  const colours = [heart, heart, heart];
  const corners: number[] = [];
  for (let k = 0; k < DISC_SIDES; k++) {
    const angle = (k / DISC_SIDES) * FULL_TURN;
    places.push(Math.sin(angle), Math.cos(angle), 0);
    colours.push(rim, rim, rim);
    corners.push(0, 1 + k, 1 + ((k + 1) % DISC_SIDES));
  }
  return new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('color', new Float32BufferAttribute(colours, 3))
    .setIndex(corners);
}
const haloShape = markSharedGeometry(discGeometry(0.55, 0));
const abyssShape = markSharedGeometry(discGeometry(0.4, 1));

/** By day, light alone would drown: what is behind a gate is dark. The whirl lies over it from either side. */
const abyssMaterial = () =>
  sharedMaterial(
    'instance:abyss',
    (name) =>
      new MeshBasicMaterial({
        name,
        color: 0x1c1030,
        vertexColors: true,
        side: DoubleSide,
        fog: false,
        transparent: true,
        depthWrite: false,
        forceSinglePass: true,
      }),
  );

/** What a whirl is seen against, and the light about it; the halo is dyed like the whirl. */
function buildGateway([y, radius, flat]: (typeof whirls)[string]): { halo: Mesh; abyss: Mesh } {
  const halo = Object.assign(new Mesh(haloShape, whirlMaterial(UNRANKED)), { renderOrder: OVER_ABYSS });
  const abyss = new Mesh(abyssShape, abyssMaterial());
  for (const [disc, size] of [
    [halo, 1.9],
    [abyss, 0.9],
  ] as const) {
    disc.position.set(0, flat ? y - 0.03 : y, flat ? 0 : 0.05);
    disc.scale.setScalar(radius * size);
    if (flat) disc.rotation.x = -Math.PI / 2;
  }
  return { halo, abyss };
}

function buildWhirl([y, radius, flat]: (typeof whirls)[string]): Mesh[] {
  return [1, 0.72].map((size, layer) => {
    const mesh = Object.assign(new Mesh(whirlShape, whirlMaterial(UNRANKED)), { renderOrder: OVER_ABYSS });
    mesh.position.set(0, y + (flat ? 0.12 * layer : 0), flat ? 0 : 0.1 * layer);
    mesh.scale.set(radius * size, radius * size * (flat ? 1 : 1.02), 1);
    if (flat) mesh.rotation.x = -Math.PI / 2;
    return mesh;
  });
}

const BADGE = { size: 0.85, above: 0.6 }; // yards

const badgeMaterial = (tier: RiftTier) =>
  sharedMaterial(
    `instance:badge:${tier}`,
    (name) => new SpriteMaterial({ name, map: labelDiscTexture(tier), depthWrite: false }),
  ) as SpriteMaterial;

/** Says before one goes in how hard it will be. Hidden until a grade is known, but its program is linked with the gate. */
function buildBadge(height: number): Sprite {
  const badge = new Sprite(badgeMaterial('C'));
  badge.position.y = height + BADGE.above;
  badge.scale.setScalar(BADGE.size);
  badge.visible = false;
  return badge;
}

/** Yards. What is lower than this hides nobody. */
const LEAST_HIDING = 1.4;

/** Null while its file loads, `undefined` for what that file doesn't know. */
export function instanceObjectBody(entity: Entity): ObjectBody | null | undefined {
  const file = fileOf(entity.templateId);
  if (awaitsDressingModel(file) || isDressingModelLost(file)) return null;
  const first = stateNamed(stateOf(entity));
  if (!first) return undefined;
  const stand = new Group();
  const whirl = whirls[entity.templateId] ? buildWhirl(whirls[entity.templateId]) : [];
  const gateway = whirls[entity.templateId] ? buildGateway(whirls[entity.templateId]) : null;
  const veil = gateway && new Group().add(...whirl, gateway.abyss, gateway.halo);
  const root = new Group().add(stand, ...(veil ? [veil] : []));
  const badge = gateway && first.height > 1 ? buildBadge(first.height) : null;
  if (badge) veil?.add(badge);
  const roll = rollingOf(entity.templateId, stand);
  let shown: string | undefined;
  let shownId = -1;
  let shownOpen = false;
  let shownLit = false;
  let shownUsed: boolean | undefined;
  let tier: RiftTier | null | undefined = null;
  let occluder: Occluder | null = null;
  let standing = 0;
  /** It can't turn see-through, so it goes. */
  let shining: Object3D[] = [];
  const body: ObjectBody = {
    root,
    height: whirl.length && first.height > 1 ? 3.2 : first.height,
    light: lights[stateOf(entity)],
    sync(object, { time, eye, subject, dt, reducedMotion }) {
      const isLit = isShining(object.id, time);
      const isOther = object.templateId !== shown || object.id !== shownId;
      if (isOther || delvePassage.isOpen !== shownOpen || isLit !== shownLit || object.used !== shownUsed) {
        const state = stateNamed(stateOf(object, isLit)) ?? first;
        standing = state.height;
        occluder?.dispose();
        stand.clear();
        stand.add(...state.parts.map(meshOf));
        shining = stand.children.filter((part) => materialsOf(part).includes(glowMaterial()));
        if (veil) shining.push(veil);
        occluder = state.height < LEAST_HIDING ? null : new Occluder(stand, { x: 0, z: 0, rot: 0, ...state.half }, 0);
        body.light = lights[stateOf(object)];
        shown = object.templateId;
        shownId = object.id;
        shownOpen = delvePassage.isOpen;
        shownLit = isLit;
        shownUsed = object.used;
      }
      roll?.(root.parent?.position ?? root.position, isOther);
      if (occluder) {
        const { pos, facing } = object;
        Object.assign(occluder.footprint, { x: pos.x, z: pos.z, rot: facing });
        occluder.topY = pos.y + standing;
        occluder.update(eye, subject, dt, reducedMotion);
        for (const part of shining) part.visible = !occluder.hidden;
      }
      if (object.riftTier !== tier) {
        tier = object.riftTier;
        const light = whirlMaterial(tier ? RIFT_TIER_COLORS[tier] : UNRANKED);
        for (const layer of gateway ? [...whirl, gateway.halo] : whirl) layer.material = light;
        if (badge) {
          badge.visible = !!tier;
          if (tier) badge.material = badgeMaterial(tier);
        }
      }
      if (reducedMotion) return;
      for (let layer = 0; layer < whirl.length; layer++) whirl[layer].rotation.z = time * (layer ? -1.5 : 0.9);
    },
    rest: () => occluder?.restore(),
    isFaded: () => occluder?.hidden === true,
  };
  return body;
}
