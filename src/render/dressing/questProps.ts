// The bodies of things that can be pointed at: mailboxes, the notice board and what quests ask for.
// Every call gives a new group over shared geometries and materials.

import { Group, Mesh, SphereGeometry } from 'three';
import { eastbrookTownLayout } from '../../game/content/towns/eastbrookTownLayout';
import { cachedStandardMaterial, markSharedGeometry } from '../assets/materials';
import { dressingModel } from './dressingModels';
import { propAssetMeshes, propGlowMaterial, townPropMaterial } from './propAssets';
import { townTemplate } from './townTemplates';
import { meshOf } from './zoneFeature';

export interface PropBody {
  group: Group;
  height: number;
}

/** The largest side, in yards. */
const QUEST_PROP_SIZE = 0.9;
const questPropSizes: Record<string, number> = { weathered_ledger_page: 0.75, morthen_grimoire: 0.75 };
const glowBall = markSharedGeometry(new SphereGeometry(0.09, 8, 6));

export const MAILBOX_MODEL = eastbrookTownLayout.services.mailbox.assetId;
export const NOTICEBOARD_MODEL = eastbrookTownLayout.services.noticeboard.assetId;
export const questPropModel = (itemId: string): string => `/models/quest/${itemId}.glb`;

/** Null while the model isn't loaded, and for an item that has none. */
export function questPropTemplate(itemId: string): PropBody | null {
  const url = questPropModel(itemId);
  if (!dressingModel(url)) return null;
  const { parts, size } = propAssetMeshes(url);
  const scale = (questPropSizes[itemId] ?? QUEST_PROP_SIZE) / Math.max(size.x, size.y, size.z, 0.001);
  const model = new Group().add(...parts.map(meshOf));
  model.scale.setScalar(scale);
  return { group: new Group().add(model), height: size.y * scale };
}

function townFurniture(url: string, name: string): PropBody | null {
  if (!dressingModel(url)) return null;
  const { opaque, emissive, size } = townTemplate(url);
  const group = Object.assign(new Group(), { name, userData: { assetUrl: url } });
  if (opaque) group.add(meshOf({ geometry: markSharedGeometry(opaque), material: townPropMaterial() }));
  if (emissive) group.add(meshOf({ geometry: markSharedGeometry(emissive), material: propGlowMaterial() }));
  return { group, height: size.y };
}

/** `mailGlow` is to be shown while letters wait. */
export function prepareMailboxModel(): (PropBody & { mailGlow: Mesh }) | null {
  const body = townFurniture(MAILBOX_MODEL, 'videdezarMailboxTemplate');
  if (!body) return null;
  const material = cachedStandardMaterial({
    color: 0xffd27a,
    roughness: 0.3,
    emissive: 0xffb84d,
    emissiveIntensity: 1.6,
  });
  const mailGlow = Object.assign(new Mesh(glowBall, material), { name: 'videdezarUnreadGlow', visible: false });
  const socket = dressingModel(MAILBOX_MODEL)?.getObjectByName('Socket_MailGlow');
  if (socket) mailGlow.position.copy(socket.position);
  else mailGlow.position.set(0, 1.62, 0.478);
  body.group.add(mailGlow);
  return { ...body, mailGlow };
}

export function prepareNoticeboardModel(): PropBody | null {
  return townFurniture(NOTICEBOARD_MODEL, 'eastbrookNoticeboardTemplate');
}
