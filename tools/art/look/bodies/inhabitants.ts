// All who live in a zone, side by side, and again as outlines. Ask: could two kinds be taken for each other?
import { zoneAt } from '../../../../src/game/content/activeWorld';
import { builtinWorld } from '../../../../src/game/content/builtinWorld';
import { DEFAULT_SEED } from '../../../../src/game/content/shared/constants';
import { mobTemplates } from '../../../../src/game/content/zones/allMobs';
import { worldBossList } from '../../../../src/game/content/zones/worldBosses';
import type { Entity } from '../../../../src/game/sim/world/entity';
import { createMob } from '../../../../src/game/sim/world/population/units';
import { World } from '../../../../src/game/sim/world/world';
import { entityBody } from '../../../../src/render/characters/definitions';
import { Workshop } from '../../pipeline/workshop';
import type { Desk } from '../sheets';
import { photograph } from '../studio';
import { bodyStage } from './bodySheets';
import type { Sheet, Shot } from './shots';

/**
 * Gathers whoever stands in a fresh world, adds the world bosses, and draws a sheet for each zone
 * asked for. The list of everyone is made once and then filtered for each zone. The caller gives
 * only a way to save, so the art files come from a workshop made here.
 */
const COLUMNS = 11;

function sheetOf(zoneId: string, everyone: readonly Entity[]): Sheet {
  const here = everyone.filter(({ pos }) => zoneAt(pos.x, pos.z).id === zoneId);
  // A Map keeps the last entity set for a template, in the place of the first: ten mobs of one
  // template give one picture, that of the tenth.
  const kinds = [...new Map(here.map((entity) => [entity.templateId, entity])).values()];
  const shotOf = (entity: Entity): Shot => {
    const { key, look } = entityBody(entity);
    return { key, ...look, color: entity.color, label: entity.name, yaw: 40 };
  };
  // Entities of neither kind drop out here.
  const shotsOf = (kind: 'mob' | 'npc') => kinds.filter((entity) => entity.kind === kind).map(shotOf);
  const creatures = shotsOf('mob');
  const outlines = creatures.map((shot) => ({ ...shot, outline: true }));
  // Outlines begin right after the NPCs, not on a new row: with 20 mobs and 5 NPCs the first is in
  // the third row, fourth column.
  return { columns: COLUMNS, cell: [175, 215], shots: [...creatures, ...shotsOf('npc'), ...outlines] };
}

export function drawInhabitants(zoneIds: readonly string[], save: Desk['save']): Promise<void> {
  const world = new World({ seed: DEFAULT_SEED, playerClass: 'warrior', world: builtinWorld });
  // They aren't there before their hour.
  const bosses = worldBossList.map(({ mobId, pos }) => createMob(0, mobTemplates[mobId], 1, { ...pos, y: 0 }));
  // Bosses come last, so one whose template the world already has in that zone takes over the
  // picture.
  const everyone = [...world.entities.values(), ...bosses];
  const workshop = new Workshop();
  const files: Desk['files'] = async (pattern) => new Map(await workshop.makeAll(({ path }) => pattern.test(path)));
  const sheets = Object.fromEntries(zoneIds.map((id) => [`${id}-inhabitants`, sheetOf(id, everyone)]));
  return photograph({ files, save }, sheets, bodyStage);
}
