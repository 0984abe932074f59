// The bodies of things that can be pointed at: mailboxes, the notice board and what quests ask for.
// Every call gives a new group over shared geometries and materials.

import {
  Box3,
  type BufferGeometry,
  Color,
  CylinderGeometry,
  Group,
  Mesh,
  MeshBasicMaterial,
  type Object3D,
  SphereGeometry,
  Vector3,
} from 'three';
import { decorModels } from '../../game/content/models/decor';
import { questObjectSize, questPropModel, usedQuestModel } from '../../game/content/models/questObjects';
import { eastbrookTownLayout } from '../../game/content/towns/eastbrookTownLayout';
import { HUT_ITEM } from '../../game/sim/quests/huts';
import { markSharedGeometry } from '../assets/materials';
import { dressingModel } from './dressingModels';
import { propAssetMeshes, propGlowMaterial, sharedMaterial, townPropMaterial } from './propAssets';
import { createDressingMaterial } from './town/townMaterials';
import { townTemplate } from './town/townTemplates';
import { buildAncientDiary, buildRitualCircle } from './works/questRelics';
import { meshOf } from './zoneFeature';

export interface PropBody {
  group: Group;
  height: number;
  /** What stands there in its place once somebody has used it. */
  used?: Group;
}

export const RITUAL_CIRCLE = 'crypt_ritual_circle';
const builtByCode: Record<string, () => Group> = { [RITUAL_CIRCLE]: buildRitualCircle, royal_seal: buildAncientDiary };
const glowBall = markSharedGeometry(new SphereGeometry(0.09, 8, 6));

const ROOF_BLUE = new Color(0x2a5f96);
export const MAILBOX_MODEL = eastbrookTownLayout.services.mailbox.assetId;
export const NOTICEBOARD_MODEL = eastbrookTownLayout.services.noticeboard.assetId;

/** Scales it so that its largest side is `size`, and stands it on the origin. Answers its height. */
export function fitQuestProp(model: Object3D, size: number): number {
  const box = new Box3().setFromObject(model);
  const sides = box.getSize(new Vector3());
  const scale = size / Math.max(sides.x, sides.y, sides.z, 0.001);
  model.scale.setScalar(scale);
  box.getCenter(model.position).setY(box.min.y).multiplyScalar(-scale);
  return sides.y * scale;
}

/** The hut that one sees is a prop. Its entity is only something to point at, unseen and as large. */
function hutToPointAt(): PropBody {
  const [width, height] = decorModels.mudHut.size;
  const shape = new CylinderGeometry(0.25 * width, 0.52 * width, height, 8).translate(0, height / 2, 0);
  return { group: new Group().add(new Mesh(shape, new MeshBasicMaterial({ visible: false }))), height };
}

const questModel = (url: string): Group | null =>
  dressingModel(url)
    ? new Group().add(...propAssetMeshes(url, { plain: true, asBuilt: true }).parts.map(meshOf))
    : null;

/** Null while the model isn't loaded, and for an item that has none. */
export function questPropTemplate(itemId: string): PropBody | null {
  if (itemId === HUT_ITEM) return hutToPointAt();
  const model = questModel(questPropModel(itemId)) ?? builtByCode[itemId]?.().clone();
  if (!model) return null;
  const height = fitQuestProp(model, questObjectSize(itemId));
  const body = { group: new Group().add(model), height };
  const used = questModel(usedQuestModel(itemId) ?? '');
  if (!used) return body;
  used.scale.copy(model.scale);
  used.position.copy(model.position);
  return { ...body, used: new Group().add(used) };
}

const reroofed = new Map<string, { from: BufferGeometry; geometry: BufferGeometry }>();

/** What is blue takes another colour, and keeps its shade. */
function withRoof(url: string, from: BufferGeometry, roof: number): BufferGeometry {
  const known = reroofed.get(`${url} ${roof}`);
  if (known?.from === from) return known.geometry;
  const geometry = markSharedGeometry(from.clone());
  const { color } = geometry.attributes;
  const { r, g, b } = new Color(roof);
  for (let i = 0; i < color.count; i++) {
    const tone = color.getZ(i) / ROOF_BLUE.b;
    if (color.getZ(i) > 2 * color.getX(i)) color.setXYZ(i, r * tone, g * tone, b * tone);
  }
  reroofed.set(`${url} ${roof}`, { from, geometry });
  return geometry;
}

function townFurniture(url: string, name: string, roof?: number): PropBody | null {
  if (!dressingModel(url)) return null;
  const { opaque, emissive, size } = townTemplate(url);
  const group = Object.assign(new Group(), { name, userData: { assetUrl: url } });
  if (opaque) {
    const geometry = roof === undefined ? opaque : withRoof(url, opaque, roof);
    group.add(meshOf({ geometry: markSharedGeometry(geometry), material: townPropMaterial() }));
  }
  if (emissive) group.add(meshOf({ geometry: markSharedGeometry(emissive), material: propGlowMaterial() }));
  return { group, height: size.y };
}

/** `mailGlow` is to be shown while letters wait. */
export function prepareMailboxModel(roof?: number): (PropBody & { mailGlow: Mesh }) | null {
  const body = townFurniture(MAILBOX_MODEL, 'videdezarMailboxTemplate', roof);
  if (!body) return null;
  const look = { vertexColors: false, color: 0xffd27a, roughness: 0.3, emissive: 0xffb84d, emissiveIntensity: 1.6 };
  const material = sharedMaterial('prop:mail', (name) => createDressingMaterial(name, look));
  const mailGlow = Object.assign(new Mesh(glowBall, material), { name: 'videdezarUnreadGlow', visible: false });
  const socket = dressingModel(MAILBOX_MODEL)?.getObjectByName('Socket_MailGlow');
  if (socket) mailGlow.position.copy(socket.position);
  else mailGlow.position.set(0, 1.62, 0.478);
  body.group.add(mailGlow);
  return { ...body, mailGlow };
}

export function prepareNoticeboardModel(roof?: number): PropBody | null {
  return townFurniture(NOTICEBOARD_MODEL, 'eastbrookNoticeboardTemplate', roof);
}
