// What a body holds: which model, in which hand, and where it hangs when put away.
import { Box3, Euler, MathUtils, type Object3D, Quaternion, Vector3 } from 'three';
import { itemDefs } from '../../game/content/items/itemDefs';
import { skinFitsItem, weaponKindOf, weaponSkinsById } from '../../game/content/items/weaponSkins';
import { heldModelOf, rankOfItem } from '../../game/content/models/heldModels';
import {
  type GripOffset,
  shownWeaponModel,
  weaponFamilies,
  weaponGripOffsets,
  weaponModelUrl,
} from '../../game/content/models/weaponModels';
import { own } from '../../game/content/shared/records';
import { hasModel, storedModel } from './modelStore';
import { cloneRigged, findNode, meshesOf } from './skinning';
import type { Attachment, AttachOverride, HandKind } from './visualDefinition';

export type Hand = 'mainhand' | 'offhand';
interface Held {
  attachment: Attachment;
  hand: Hand | null;
}

const LONGEST_WEAPON = 3; // metres

const isWeapon = (itemId: string | null) => !!itemId && !!own(itemDefs, itemId)?.weapon;
const isTwoHander = (itemId: string | null) => !!itemId && own(itemDefs, itemId)?.hand === 'twohand';

/** Who fights with two weapons uses the left one on every second `swing`. Null: the plain attacks. */
export function handKindOf(mainhand: string | null, offhand: string | null, swing: number): HandKind | null {
  if (isWeapon(offhand) && swing % 2 === 1) return 'offhand';
  if (!mainhand) return 'none';
  if (isTwoHander(mainhand) || weaponKindOf(mainhand) === 'staff') return 'twohand';
  return weaponKindOf(mainhand) === 'dagger' ? 'dagger' : null;
}

/** A skin covers every weapon of its kind, in either hand. */
function heldThings(
  def: AttachOverride,
  mainhand: string | null,
  offhand: string | null,
  weaponSkin: string | null,
): Held[] {
  // Whoever shoots carries a weapon that is no item: he wears the skin on that, and it looks as dear as what he fights with.
  const shot = /bow/.test(own(weaponSkinsById, weaponSkin ?? '')?.weaponType ?? '') ? weaponSkin : null;
  return (def.attach ?? []).flatMap((attachment, index): Held[] => {
    const main = def.weaponSlots?.includes(index);
    if (!main && index !== def.offhandSlot) {
      if (!attachment.weapon) return [{ attachment, hand: null }];
      const look = shot ? { model: shot } : { rank: rankOfItem(mainhand) };
      return [{ attachment: { ...attachment, ...look }, hand: 'mainhand' }];
    }
    const hidden = !main && isTwoHander(mainhand) && !isWeapon(offhand);
    const itemId = main ? mainhand : offhand;
    const held = hidden
      ? null
      : weaponSkin && skinFitsItem(weaponSkin, itemId)
        ? { model: weaponSkin }
        : heldModelOf(itemId);
    return held ? [{ attachment: { ...attachment, ...held }, hand: main ? 'mainhand' : 'offhand' }] : [];
  });
}

export function heldModelUrls(
  def: AttachOverride,
  mainhand: string | null,
  offhand: string | null,
  weaponSkin: string | null = null,
): string[] {
  return heldThings(def, mainhand, offhand, weaponSkin).map(({ attachment: { model, rank } }) =>
    weaponModelUrl(model, rank),
  );
}

const degrees = (x: number, y: number, z: number, order: 'XYZ' | 'ZYX' = 'XYZ') =>
  new Quaternion().setFromEuler(new Euler(MathUtils.degToRad(x), MathUtils.degToRad(y), MathUtils.degToRad(z), order));

/** The left hand is the mirrored one. */
export function weaponGripTransform(
  length: number,
  mirrored: boolean,
  gripHeight: number,
  longest: number,
  entry: GripOffset = {},
) {
  const fit = length > 0.001 ? Math.min(1, longest / length) : 1;
  const [x, y, z] = entry.position ?? [0, 0, 0];
  const rotation = mirrored ? new Quaternion() : new Quaternion(0, 1, 0, 0);
  if (entry.rotation) rotation.multiply(degrees(...entry.rotation));
  return {
    position: new Vector3(mirrored ? -x : x, gripHeight + y, mirrored ? -z : z),
    rotation,
    scale: fit * (entry.scale ?? 1),
  };
}

/** Metres. From a hanging hand the point of a blade of this length drops so far, which leaves it clear of the ground. */
const EASY_BLADE = { length: 1, drop: 0.61 };
/** A longer one is carried upright: pointing ahead, it would be hidden by its own bearer from the camera behind him. */
const LONG_BLADE = 1.1;
/** Radians by which such a one lies turned in the fist, or one would see its edge only. */
const LONG_BLADE_TURN = 0.8;

/** Radians by which a longer one is held flatter, so that its point drops no lower. */
function gripTilt(length: number): number {
  const { length: easy, drop } = EASY_BLADE;
  return length > easy ? Math.acos(drop / length) - Math.acos(drop / easy) : 0;
}

interface StowPlace {
  node: string;
  position: readonly [number, number, number];
  rotation: Quaternion;
}
const BEHIND_CAPE = degrees(11, 0, 0);
const stowPlaces = {
  mainhand: { node: 'stow_hip.l', position: [0.05, 0.1, 0.1], rotation: degrees(-142, 0, 8, 'ZYX') },
  offhand: { node: 'stow_hip.r', position: [-0.05, 0.1, 0.1], rotation: degrees(-142, 0, -8, 'ZYX') },
  shield: { node: 'stow_back', position: [0, -0.06, -0.05], rotation: degrees(0, 90, 0).premultiply(BEHIND_CAPE) },
  staff: {
    node: 'stow_back',
    position: [0, -0.1, -0.09],
    rotation: degrees(0, 90, 28, 'ZYX').premultiply(BEHIND_CAPE),
  },
  heavy: {
    node: 'stow_back',
    position: [0.17, -0.34, -0.14],
    rotation: degrees(0, 90, 28, 'ZYX').premultiply(BEHIND_CAPE),
  },
  crossbow: {
    node: 'stow_back',
    // Across the quiver.
    position: [-0.1, -0.2, -0.1],
    rotation: degrees(-90, 0, -28, 'ZYX').premultiply(BEHIND_CAPE),
  },
} satisfies Record<string, StowPlace>;

function stowPlaceOf(model: string, hand: Hand | null): StowPlace {
  const family = weaponFamilies[model] ?? '';
  if (model.startsWith('shield')) return stowPlaces.shield;
  if (/bow/i.test(family)) return stowPlaces.crossbow;
  if (/staff|polearm/i.test(family)) return stowPlaces.staff;
  return /2handed|hammer_d/.test(model) ? stowPlaces.heavy : stowPlaces[hand ?? 'mainhand'];
}

function longestSide(root: Object3D): number {
  const sides = meshesOf(root).flatMap(({ geometry }) => {
    if (!geometry.boundingBox) geometry.computeBoundingBox();
    return geometry.boundingBox?.getSize(new Vector3()).toArray() ?? [];
  });
  return Math.max(0, ...sides);
}

/** A held weapon, and its point in its own frame. */
export interface Blade {
  node: Object3D;
  tip: Vector3;
}

/** Weapons are modelled pointing up from their grip, which a skin's file names. Null for a shield, a book, an orb, a crossbow or what is put away. */
export function bladeOf(node: Object3D | undefined): Blade | null {
  if (!node?.userData.strikes) return null;
  const frame = findNode(node, 'grip') ?? node;
  const bounds = new Box3();
  for (const { geometry } of meshesOf(node)) {
    if (!geometry.boundingBox) geometry.computeBoundingBox();
    if (geometry.boundingBox) bounds.union(geometry.boundingBox);
  }
  return { node: frame, tip: new Vector3(0, bounds.max.y, 0) };
}

const ASIDE = new Vector3(1, 0, 0);
const tilt = new Quaternion();

/** Null when the body lacks the bone, or the weapon's file hasn't arrived. */
export function attachWeaponModel(
  model: Object3D,
  attachment: Attachment,
  hand: Hand | null,
  stowed: boolean,
): Object3D | null {
  const name = shownWeaponModel(attachment.model);
  const url = weaponModelUrl(name, attachment.rank);
  const inHand = attachment.bone.startsWith('handslot');
  const stow = stowed && inHand ? stowPlaceOf(name, hand) : null;
  const reference = attachment.gripReference && findNode(model, attachment.gripReference);
  const parent = stow ? findNode(model, stow.node) : reference || findNode(model, attachment.bone);
  if (!parent || !hasModel(url)) return null;

  const root = cloneRigged(storedModel(url).scene);
  for (const mesh of meshesOf(root)) mesh.userData.weaponMesh = true;
  root.userData.swapWeaponHolder = true;
  root.userData.weaponModel = name;
  root.userData.upright = !stow && hand !== 'offhand' && /staff|polearm|bow/i.test(weaponFamilies[name] ?? '');
  root.userData.strikes = !stow && !/shield|book|offhand|talisman|bow/i.test(name);
  if (hand) root.userData.heldSlot = hand === 'mainhand' ? 0 : 1;
  if (stow) {
    root.position.set(...stow.position);
    root.quaternion.copy(stow.rotation);
  } else if (attachment.position || attachment.yaw) {
    root.position.set(...(attachment.position ?? [0, 0, 0]));
    root.rotation.y = attachment.yaw ?? 0;
  } else if (reference) {
    root.rotation.x = Math.PI / 2; // as the left fist would hold it
  } else if (inHand) {
    const grip = weaponGripTransform(
      longestSide(root),
      attachment.bone.endsWith('l'),
      0,
      LONGEST_WEAPON,
      weaponGripOffsets[name],
    );
    root.position.copy(grip.position);
    root.quaternion.copy(grip.rotation);
    root.scale.setScalar(grip.scale);
    // A tool's own clip says how it is held, and the left hand holds its blade up.
    const blade = hand === 'mainhand' && !root.userData.upright ? bladeOf(root) : null;
    if (blade) {
      const length = blade.node.localToWorld(blade.tip).length();
      // A wand, short as it is, would hang behind its bearer's own arm.
      root.userData.carriedHigh = length > LONG_BLADE || /wand/i.test(weaponFamilies[name] ?? '');
      root.quaternion.premultiply(tilt.setFromAxisAngle(ASIDE, gripTilt(length)));
      if (length > LONG_BLADE) root.rotateY(LONG_BLADE_TURN);
    }
  }
  parent.add(root);
  return root;
}

export function weaponHoldersOf(model: Object3D): Object3D[] {
  const holders: Object3D[] = [];
  model.traverse((node) => {
    if (node.userData.swapWeaponHolder) holders.push(node);
  });
  return holders;
}

/** Replaces all that the model holds. Gives the weapons among it. */
export function attachProps(
  model: Object3D,
  def: AttachOverride,
  mainhand: string | null,
  offhand: string | null,
  stowed: boolean,
  weaponSkin: string | null = null,
): Object3D[] {
  for (const holder of weaponHoldersOf(model)) holder.removeFromParent();
  return heldThings(def, mainhand, offhand, weaponSkin).flatMap(({ attachment, hand }) => {
    const root = attachWeaponModel(model, attachment, hand, stowed);
    return root && hand ? [root] : [];
  });
}
