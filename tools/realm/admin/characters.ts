// Characters: the list, their crafts, and giving back what was lost.
import * as v from 'valibot';
import { MAX_RESTORED } from '../../../src/admin/records';
import { itemDefs } from '../../../src/game/content/items/itemDefs';
import { addItemStacks, bagCapacity, stacksFit } from '../../../src/game/content/items/stacks';
import { chargeCeiling, toolEffects } from '../../../src/game/content/professions/charms';
import { own } from '../../../src/game/content/shared/records';
import { refusals } from '../../../src/game/session/api/refusals';
import { addItem, hasRoomFor } from '../../../src/game/sim/items/bags';
import { loadFields, saveFields, TIMELESS } from '../../../src/game/sim/saving/keepers';
import { keptRecord } from '../../../src/game/sim/saving/keptRecord';
import type { PlayerRecord } from '../../../src/game/sim/world/playerRecord';
import { isoTime } from '../store/adminHistory';
import type { CharacterRow } from '../store/characters';
import { CHARACTER_ORDERS } from '../store/directory';
import { recordIn } from '../store/storedJson';
import type { LiveRealm } from '../wire/liveRealm';
import {
  type AdminCall,
  AdminRefusal,
  adminRoute,
  idIn,
  oneOfQuery,
  pageOf,
  reason,
  recorded,
  requireNoStaff,
  requireSayOver,
  shortWords,
} from './adminRoute';

function characterIn({ store, params }: AdminCall): CharacterRow {
  const character = store.characters.byId(idIn(params));
  if (!character) throw new AdminRefusal(404, refusals.characterNotFound);
  return character;
}

/** A character's record as it is now, be he here or not. */
function recordOf({ realms }: AdminCall, { id, saved }: CharacterRow): Partial<PlayerRecord> & { archetype?: unknown } {
  const live = realms.holding(id);
  const here = live?.world.ctx.players.get(live.pidOf(id) ?? -1);
  if (here) return here;
  const stored = recordIn(saved) ?? {};
  return { ...loadFields(keptRecord, stored, TIMELESS), archetype: stored.archetype } as Partial<PlayerRecord>;
}

type Restorable = Pick<PlayerRecord, 'inventory' | 'bags' | 'toolEffectSlots'>;

/**
 * A character who is here is changed in the world and saved at once: his next save would write over a change of his row.
 * One who is away is his row.
 */
function restore(
  call: AdminCall<{ reason: string }>,
  action: string,
  subject: string,
  here: (record: PlayerRecord, pid: number, live: LiveRealm) => void,
  away: (record: Restorable) => void,
): void {
  const { store, realms, admin } = call;
  const character = characterIn(call);
  if (character.accountId === admin.id) throw new AdminRefusal(409, refusals.ownCharacter);
  requireSayOver(call, character.accountId);
  const deed = {
    action,
    accountId: character.accountId,
    subject: `${character.name}: ${subject}`,
    reason: call.body.reason,
  };
  const live = realms.holding(character.id);
  const pid = live?.pidOf(character.id);
  const record = pid === undefined ? undefined : live?.world.ctx.players.get(pid);
  if (live && pid !== undefined && record) {
    here(record, pid, live);
    live.keep(() => recorded(call, deed, () => {}), pid);
    return;
  }
  const stored = recordIn(character.saved);
  if (!stored) throw new AdminRefusal(409, 'That character has never been in the world.');
  // Of what he has none, his save says nothing.
  const { inventory = [], bags, toolEffectSlots = new Map() } = loadFields(keptRecord, stored, TIMELESS);
  const changed = { inventory, bags, toolEffectSlots } as Restorable;
  away(changed);
  const written = saveFields(keptRecord, changed as PlayerRecord, TIMELESS);
  recorded(call, deed, () => store.characters.setSaved(character.id, { ...stored, ...written }));
}

const MOST_NAMED = 5;

/** Those whose names hold what was typed, the shortest first: they are the nearest to it. */
function itemsLike(text: string): string[] {
  const names = new Set(Object.values(itemDefs).map(({ name }) => name));
  return [...names]
    .filter((name) => name.toLowerCase().includes(text.toLowerCase()))
    .sort((a, b) => a.length - b.length || a.localeCompare(b))
    .slice(0, MOST_NAMED);
}

/** The operator has read an item's name rather than its id. A heroic piece is called like the plain one. */
function itemNamed(text: string): string {
  if (own(itemDefs, text)) return text;
  const ids = Object.keys(itemDefs).filter((id) => itemDefs[id].name.toLowerCase() === text.toLowerCase());
  if (ids.length === 0) {
    const alike = itemsLike(text).join(', ');
    throw new AdminRefusal(400, `There is no such item.${alike && ` Did you mean one of these: ${alike}?`}`);
  }
  if (ids.length > 1)
    throw new AdminRefusal(400, `More than one item is called that. Give the id: ${ids.join(' or ')}.`);
  return ids[0];
}

export const characterRoutes = [
  adminRoute('GET characters', 'characters.view', null, ({ store, realms, query }) => {
    const { page, limit, offset } = pageOf(query);
    const sort = oneOfQuery(query.sort, ['level', ...Object.keys(CHARACTER_ORDERS)]);
    const dir = oneOfQuery(query.dir, ['desc', 'asc']);
    const { rows, total } = store.directory.characters({ search: query.search ?? '', sort, dir, limit, offset });
    const told = rows.map(({ saved, createdAt, updatedAt, realm, class: cls, ...row }) => {
      const live = realms.holding(row.id);
      const { xp = 0, copper = 0 } =
        live?.world.ctx.players.get(live.pidOf(row.id) ?? -1) ?? (recordIn(saved) as Partial<PlayerRecord>) ?? {};
      return {
        ...row,
        class: realms.classOn(realm, cls),
        xp,
        copper,
        createdAt: isoTime(createdAt),
        updatedAt: isoTime(updatedAt),
      };
    });
    return { rows: told, total, page, limit };
  }),

  adminRoute('GET characters/:id/professions', 'characters.view', null, (call) => {
    const { craftSkills, gatheringProficiency, toolEffectSlots, archetype } = recordOf(call, characterIn(call));
    const { activeArchetype = null, pairedMajor = null, hobbyCraft = null } = Object(archetype);
    // A tool can hold an effect before its trade has taught anything.
    const unskilled = Array.from(toolEffectSlots?.keys() ?? [], (id): [string, number] => [id, 0]);
    const skills = new Map<string, number>([...unskilled, ...(craftSkills ?? []), ...(gatheringProficiency ?? [])]);
    return {
      archetype: { activeArchetype, pairedMajor, hobbyCraft },
      professions: Array.from(skills, ([id, skill]) => {
        const slot = toolEffectSlots?.get(id);
        const slots = slot ? [{ ...slot, fireMode: slot.confirmMode }] : [];
        return { id, skill: Math.floor(skill), slots };
      }),
      effects: Array.from(toolEffects, ([id, { professions }]) => ({ id, professions })),
    };
  }),

  adminRoute(
    'POST moderation/characters/:id/restore-item',
    'moderation.act',
    { itemId: shortWords, count: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(MAX_RESTORED)), reason },
    (call) => {
      const { count } = call.body;
      const itemId = itemNamed(call.body.itemId);
      const full = () => new AdminRefusal(409, 'The bags of that character are full.');
      restore(
        call,
        'restore_item',
        `${itemId} x${count}`,
        (record, pid, live) => {
          if (!hasRoomFor(record, { itemId, count })) throw full();
          addItem(live.world.ctx, pid, itemId, count);
        },
        ({ inventory, bags = [] }) => {
          if (!stacksFit(inventory, bagCapacity(bags), [{ itemId, count }])) throw full();
          addItemStacks(inventory, itemId, count);
        },
      );
    },
  ),

  adminRoute(
    'POST moderation/characters/:id/restore-slot',
    'moderation.act',
    { professionId: shortWords, effectId: shortWords, reason },
    (call) => {
      const { professionId, effectId } = call.body;
      if (!toolEffects.get(effectId)?.professions.includes(professionId))
        throw new AdminRefusal(400, 'That profession takes no such effect.');
      const put = ({ toolEffectSlots }: Restorable) => {
        const durability = chargeCeiling(effectId, 'common');
        toolEffectSlots.set(professionId, { effectId, durability, maxDurability: durability, confirmMode: 'prompt' });
      };
      restore(call, 'restore_slot', `${professionId}, ${effectId}`, put, put);
    },
  ),

  adminRoute('POST moderation/characters/:id/force-rename', 'moderation.act', { reason }, (call) => {
    const { id, accountId, name } = characterIn(call);
    requireNoStaff(call, accountId);
    recorded(call, { action: 'force_rename', accountId, subject: name, reason: call.body.reason }, () =>
      call.store.characters.orderRename(id),
    );
    call.realms.holding(id)?.expel(id, refusals.renameOrdered);
  }),
];
