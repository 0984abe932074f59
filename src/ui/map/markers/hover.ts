// What lies under the pointer, and what its tooltip says.

import { spaceAt } from '../../../game/content/instances/space';
import { own } from '../../../game/content/shared/records';
import { questDefs } from '../../../game/content/zones/allQuests';
import { escapeHtml, textHtml } from '../../../game/language/format';
import { questGuide } from '../../../game/sim/quests/questGuide';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { progressText, questTitle } from '../../quests/questWords';
import { gatherNodeTooltip } from '../../tooltips/gatherNode';
import { tooltipLine } from '../../tooltips/itemParts';
import { type MapPoint, pixelsApart } from '../projection';
import { type ObjectiveRef, openObjectives, type QuestOffer } from '../questPlaces';
import type { MapMarker, MapModel } from './mapModel';
import { locatedMarkerText, markerText } from './markerWords';

/** In the map's pixels; a finger's in those of the screen. */
export const MOUSE_REACH = 10;
export const FINGER_REACH = 20;

export const titleHtml = (text: string, tag = ''): string => `<div class="tt-title">${escapeHtml(text)}${tag}</div>`;

function offerHtml({ questId, kind }: QuestOffer): string {
  const level = own(questDefs, questId)?.minLevel;
  const tag =
    kind === 'available' ? '' : ` <span class="tt-quest-tag ${kind}">(${textHtml(`questUi.offer.${kind}`)})</span>`;
  return (
    titleHtml(questTitle(questId), tag) +
    (level ? tooltipLine('tt-quest-req', 'questUi.detail.requiresLevel', { level }) : '')
  );
}

/** On the plan of a delve or a rift, where many things look alike, a thing is also told by its place. */
function isToldByPlace({ group, pos }: MapMarker): boolean {
  const space = spaceAt(pos.x);
  return (space === 'delve' || space === 'rift') && (group === 'objective' || group === 'navigation');
}

const giverHtml = ({ quests = [], name = '' }: MapMarker): string =>
  `${quests.map(offerHtml).join('')}<div class="tt-sub">${escapeHtml(name)}</div>`;

function markerHtml(world: GameWorld, model: MapModel, marker: MapMarker): string {
  const { quests, joined = [], nodeId, name = '', art, group } = marker;
  if (quests) return [marker, ...joined].map(giverHtml).join('');
  if (nodeId) return gatherNodeTooltip(world, { id: nodeId });
  if (isToldByPlace(marker)) return titleHtml(locatedMarkerText(marker, model));
  // Its sign shows what it is.
  return titleHtml(group === 'station' || art.id.startsWith('enemy-') ? name : markerText(marker));
}

function areasHtml(world: GameWorld, hits: readonly ObjectiveRef[]): string {
  const lines = new Map<string, string>();
  for (const open of openObjectives(world.questLog)) {
    const { questId, objectiveIndex } = open;
    if (!hits.some((hit) => hit.questId === questId && hit.objectiveIndex === objectiveIndex)) continue;
    lines.set(
      questId,
      `${lines.get(questId) ?? titleHtml(questTitle(questId))}<div>${escapeHtml(progressText(open))}</div>`,
    );
  }
  // Of another game's quests the map knows no more than their names.
  const guided = questGuide() ? [...new Set(hits.map(({ questId }) => questId))] : [];
  return [...lines.values(), ...guided.map((questId) => titleHtml(questTitle(questId)))].join('');
}

/** The nearest marker within reach, else the quest areas that hold the point. Empty over bare ground. */
export function mapTooltipAt(world: GameWorld, model: MapModel, at: MapPoint, reach: number): string {
  const { markers, questAreas } = model;
  // The player knows where he is, and wants to know what he stands at; a chest matters more than who guards it.
  const favour = (marker: MapMarker) => (marker.label === 'you' ? reach : isToldByPlace(marker) ? -reach : 0);
  const away = (marker: MapMarker) => pixelsApart(marker, at) + favour(marker);
  const hits = markers.filter((marker) => pixelsApart(marker, at) <= reach).sort((a, b) => away(a) - away(b));
  for (const marker of hits) {
    const html = markerHtml(world, model, marker);
    if (html) return html;
  }
  const inside = questAreas.filter((area) => pixelsApart(area, at) <= area.radius);
  return areasHtml(
    world,
    inside.flatMap(({ objectives }) => objectives),
  );
}
