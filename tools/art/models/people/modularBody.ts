// One file with every part of every look. What men and women have in common is sculpted and stored once.

import {
  armorSetList,
  BARE_SLOTS,
  BODY_SLOTS,
  type BodySlider,
  beardList,
  browsList,
  crestList,
  earsList,
  eyeShapeList,
  type FaceSlider,
  GENDERS,
  gownList,
  hairList,
  mouthList,
  partNode,
} from '../../../../src/game/content/models/bodyParts';
import type { ArtRow } from '../../pipeline/artRow';
import { meshOf, type Part, type Piece, sculpt, shaped, sheetOf, topShares, type Vertex } from '../kit/body';
import type { Field } from '../kit/field';
import { type GlbMaterial, type GlbMesh, type GlbNode, writeGlb } from '../kit/glb';
import { bead, hoop, placed } from '../kit/grids';
import { minus, times, turn, type Vec } from '../kit/maths';
import type { Palette } from '../kit/paint';
import { glbJoints } from '../kit/rig';
import { withSharedArrays } from '../kit/sharedArrays';
import { armorSets, commonColors, plainClothes } from './armorSets';
import { type Build, rebuilder } from './build';
import { crestParts } from './crests';
import { browParts, eyeParts, lineParts, mouthParts } from './features';
import { torsoField, tunic } from './garments';
import { gowns } from './gowns';
import { beardParts, hairParts } from './hair';
import { earParts, fromHeadSpace, headParts, onHead, skinField } from './head';
import { humanRig } from './rig';

type Morphs = Record<string, (vertex: Vertex) => Vec>;
interface Paint {
  material: GlbMaterial;
  swatches: string[];
}

function paint(name: string, palette: Palette): Paint {
  const swatches = Object.keys(palette);
  return { material: { name, image: sheetOf(swatches, palette) }, swatches };
}

/** Nearly white, since the player's colours are multiplied in. */
function tintedPaints(): Record<string, Paint> {
  const skin = paint('mod_skin', {
    skin: { colors: [0xfff4f0, 0xfffaf6, 0xffe6e0, 0xffd0c8], dark: 0.62, light: 1, cool: 14, deepen: -0.62 },
    lip: { colors: [0xf6c4c6], dark: 0.36, light: 1.05, cool: 0, deepen: -0.5 },
  });
  const grey = (name: string, swatch: string, dark: number) =>
    paint(name, { [swatch]: { colors: [0xc8c8c8, 0xf0f0f0, 0xffffff], dark, light: 1.1 } });
  const jewel = paint('mod_jewel', {
    jewel: { colors: [0xc8c8c8, 0xf0f0f0, 0xffffff], dark: 0.8, light: 1.1 },
    ember: { colors: [0xffffff], dark: 0.5, light: 1 },
  });
  return {
    skin,
    lip: skin,
    hair: grey('mod_hair', 'hair', 0.5),
    iris: grey('mod_eye', 'iris', 0.4),
    lash: grey('mod_lash', 'lash', 0.8),
    jewel,
    ember: jewel,
  };
}

/** A slider pushes everything near one spot of the face, so that eyes, lips and beard go with the skin. */
const faceSliders: Record<FaceSlider, readonly [spot: Vec, reach: number, push: (fromSpot: Vec, x: number) => Vec]> = {
  jaw: [[0.058, 1.565, 0.04], 0.05, (_, x) => [x * 0.2, 0, 0]],
  chin: [[0, 1.52, 0.085], 0.036, () => [0, -0.011, 0.008]],
  cheek: [[0.06, 1.602, 0.075], 0.03, (_, x) => [x * 0.14, 0, 0.005]],
  nose_width: [[0, 1.61, 0.112], 0.026, (_, x) => [x * 0.55, 0, 0]],
  nose_length: [[0, 1.614, 0.128], 0.021, () => [0, -0.003, 0.012]],
  brow: [[0.042, 1.698, 0.09], 0.032, () => [0, 0.007, 0.002]],
  eye_size: [[0.0415, 1.652, 0.092], 0.042, ([x, y]) => [x * 0.24, y * 0.28, 0]],
  mouth_width: [[0, 1.568, 0.098], 0.04, (_, x) => [x * 0.34, 0, 0]],
};

const faceMorphs: Morphs = Object.fromEntries(
  Object.entries(faceSliders).flatMap(([slider, [spot, reach, push]]) =>
    (
      [
        ['up', 1],
        ['dn', -1],
      ] as const
    ).map(([end, sign]) => [
      `${slider}_${end}`,
      ({ place: [x, y, z] }: Vertex) => {
        const from = minus([Math.abs(x), y, z], fromHeadSpace(spot));
        const [dx, dy, dz] = times(push(from, Math.abs(x)), sign * Math.exp(-((Math.hypot(...from) / reach) ** 2)));
        return [dx * Math.sign(x), dy, dz];
      },
    ]),
  ),
);

const bodySliders: Record<`${BodySlider}_${'up' | 'dn'}`, Build> = {
  weight_up: { waist: 1.2, chest: 1.08, legGirth: 1.18, armGirth: 1.12, belly: 0.03 },
  weight_dn: { waist: 0.88, chest: 0.94, legGirth: 0.86, armGirth: 0.88 },
  muscle_up: { chest: 1.16, armGirth: 1.34, legGirth: 1.1 },
  muscle_dn: { chest: 0.92, armGirth: 0.82, legGirth: 0.94 },
};

const bodyMorphs: Morphs = Object.fromEntries(
  Object.entries(bodySliders).map(([name, build]) => {
    const { moved } = rebuilder(build, true);
    // Forearms and shins keep their girth, so that any glove and any boot still fits.
    const free = ({ shares }: Vertex) =>
      topShares(shares).reduce((left, [joint, share]) => left - (/forearm|shin/.test(joint) ? share : 0), 1);
    return [`body_${name}`, (vertex: Vertex) => times(minus(moved(vertex), vertex.place), free(vertex))];
  }),
);

const EDITOR_HEAD_TRIANGLES = 2200; // the look editor shows it larger than life
const EDITOR_IRIS_SPOKES = 24;
const EDITOR_LIP_COLUMNS = 16;
const LEAST_MORPH = 0.0003; // metres

function morphed(mesh: GlbMesh, pieces: Piece[], morphs: Morphs): GlbMesh {
  const vertices = pieces.flatMap((piece) => piece.vertices);
  const targets = Object.entries(morphs).map(([name, offset]) => [name, vertices.flatMap(offset)] as const);
  return {
    ...mesh,
    morphs: Object.fromEntries(targets.filter(([, offsets]) => offsets.some((v) => Math.abs(v) > LEAST_MORPH))),
  };
}

const earrings = {
  stud: () => bead([0.106, 1.614, -0.002], 0.008, 6),
  hoop: () => placed(hoop(0.017, 0.003, 0.003, 10), [0.106, 1.598, -0.004], turn(0, -30, 90)),
};

async function makeModularBody(): Promise<Uint8Array> {
  const tinted = tintedPaints();
  const eyeWhites = paint('mod_white', commonColors);
  const nodes: GlbNode[] = [];

  /** One mesh for each material. */
  function sculpted(parts: Part[], other: Paint, morphs: Morphs = {}, around?: Field): GlbMesh[] {
    const byPaint = new Map<Paint, Piece[]>();
    for (const piece of sculpt(parts, humanRig, around)) {
      const own = tinted[piece.swatch] ?? other;
      byPaint.set(own, [...(byPaint.get(own) ?? []), piece]);
    }
    return [...byPaint].map(([{ material, swatches }, pieces]) =>
      morphed(meshOf(pieces, swatches, humanRig, material), pieces, morphs),
    );
  }

  function show(name: string, meshes: GlbMesh[]): void {
    const children = meshes.map((mesh) => ({ name: `${name}_${mesh.material.name}`, mesh }));
    nodes.push(meshes.length > 1 ? { name, children } : { name, mesh: meshes[0] });
  }

  /** `names` are the nodes that show the parts. */
  function add(names: string[], parts: Part[], other: Paint, morphs: Morphs = {}, around?: Field): void {
    const meshes = sculpted(parts, other, morphs, around);
    for (const name of meshes.length ? names : []) show(name, meshes);
  }
  const forBoth = (name: (gender: string) => string) => GENDERS.map(name);
  const skull = onHead({ swatch: 'skin', bind: 'head', field: skinField({}) })[0].field;

  for (const gender of GENDERS) {
    const female = gender === 'female';
    add(
      [partNode.head(gender)],
      [...headParts({ female }, EDITOR_HEAD_TRIANGLES), ...lineParts({ female })],
      eyeWhites,
      faceMorphs,
    );
    for (const eyes of eyeShapeList) {
      const { iris, white, lashes } = eyeParts({ female, eyes }, EDITOR_IRIS_SPOKES);
      add([partNode.eye(gender, eyes)], iris, eyeWhites, faceMorphs);
      add([partNode.white(gender, eyes)], white, eyeWhites, faceMorphs);
      add([partNode.lash(gender, eyes)], lashes, eyeWhites, faceMorphs);
    }
    for (const brows of browsList)
      add([partNode.brow(gender, brows)], browParts({ female, brows }), eyeWhites, faceMorphs);
    for (const mouth of mouthList)
      add([partNode.mouth(gender, mouth)], mouthParts({ female, mouth }, EDITOR_LIP_COLUMNS), eyeWhites, faceMorphs);
  }
  for (const ears of earsList)
    add(
      forBoth((g) => partNode.ear(g, ears)),
      earParts(ears),
      eyeWhites,
    );
  for (const hair of hairList.filter((style) => style !== 'bald'))
    add(
      forBoth((g) => partNode.hair(g, hair)),
      hairParts(hair),
      eyeWhites,
      {},
      skull,
    );
  for (const beard of beardList)
    add(
      forBoth((g) => partNode.beard(g, beard)),
      beardParts(beard, {}),
      eyeWhites,
      faceMorphs,
    );
  for (const [id, shape] of Object.entries(earrings))
    add([partNode.earring(id)], onHead(shaped('jewel', 'head', shape, { pair: true })), eyeWhites);

  function dress(slot: string, name: (gender: string) => string, parts: (torso: Field) => Part[], kit: Paint): void {
    const morphs = ['chest', 'arms', 'legs', 'back'].includes(slot) ? bodyMorphs : {};
    if (slot === 'chest')
      for (const gender of GENDERS) add([name(gender)], parts(torsoField(gender === 'female')), kit, morphs);
    else add(forBoth(name), parts(torsoField()), kit, morphs);
  }
  const plain = paint('kit_plain', commonColors);
  const tunics = GENDERS.map((gender) => {
    const torso = torsoField(gender === 'female');
    return { gender, shape: sculpted(tunic(torso, 'linen'), plain, bodyMorphs)[0] };
  });
  /** Only the tunic differs between men and women, and only in its dye from others. */
  function dressInTunic(name: (gender: string) => string, over: Part[], kit: Paint): void {
    const common = sculpted(over, kit, bodyMorphs, torsoField());
    for (const { gender, shape } of tunics) show(name(gender), [{ ...shape, material: kit.material }, ...common]);
  }
  for (const slot of BARE_SLOTS) {
    if (slot === 'chest') dressInTunic((g) => partNode.bare(g, slot), plainClothes.chest(torsoField()), plain);
    else dress(slot, (g) => partNode.bare(g, slot), plainClothes[slot], plain);
  }
  for (const set of armorSetList) {
    const gown = gownList.find((id) => gowns[id].of === set);
    const linen = gown && { linen: gowns[gown].linen };
    const kit = paint(`kit_${set}`, { ...commonColors, ...armorSets[set].colors, ...linen });
    if (gown) dressInTunic((g) => partNode.armor(g, gown, 'chest'), gowns[gown].parts(), kit);
    for (const slot of BODY_SLOTS) dress(slot, (g) => partNode.armor(g, set, slot), armorSets[set][slot], kit);
    for (const [slot, rank] of crestList)
      add(
        forBoth((g) => partNode.crest(g, set, slot, rank)),
        crestParts(set, slot, rank),
        kit,
      );
  }
  return withSharedArrays(await writeGlb({ nodes, joints: glbJoints(humanRig) }));
}

export const rows: ArtRow[] = [
  { path: '/models/characters/warrior_modular.glb', wave: 1, cost: 20, make: makeModularBody },
];
