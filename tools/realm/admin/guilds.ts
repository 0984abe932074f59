import * as v from 'valibot';
import { isGuildName } from '../../../src/game/content/community/guilds';
import { profileClassOf } from '../../../src/game/content/shared/profileClasses';
import { isHonestName } from '../names';
import { isoTime } from '../store/adminHistory';
import type { GuildRow } from '../store/guilds';
import type { LiveRealm } from '../wire/liveRealm';
import {
  type AdminCall,
  AdminRefusal,
  adminRoute,
  idIn,
  pageOf,
  reason,
  recorded,
  requireSayOver,
  shortWords,
} from './adminRoute';

function guildIn({ store, params }: AdminCall): GuildRow {
  const guild = store.guilds.byId(idIn(params));
  if (!guild) throw new AdminRefusal(404, 'There is no such guild.');
  return guild;
}

/** A guild is its leader's, and so is what its bank holds. */
function changeableGuildIn(call: AdminCall): GuildRow {
  const guild = guildIn(call);
  const leaderId = call.store.guilds.leaderOf(guild.id);
  if (leaderId !== undefined) requireSayOver(call, leaderId);
  return guild;
}

/** Its bank is in the hands of the world that its members play in. */
function worldOf({ store, realms, settings }: AdminCall, { id }: GuildRow): Promise<LiveRealm> {
  return realms.reach(store.guilds.realmOf(id) ?? settings.name);
}

export const guildRoutes = [
  adminRoute('GET guilds', 'guilds.view', null, ({ store, query }) => {
    const { page, limit, offset } = pageOf(query);
    const { rows, total } = store.directory.guilds({ search: query.search ?? '', limit, offset });
    return { rows: rows.map((row) => ({ ...row, createdAt: isoTime(row.createdAt) })), total, page, limit };
  }),

  adminRoute('GET guilds/:id', 'guilds.view', null, async (call) => {
    const { store } = call;
    const guild = guildIn(call);
    const live = await worldOf(call, guild);
    const { treasury, inventory } = live.community.guildBank(guild.id);
    return {
      ...guild,
      members: store.guilds.members(guild.id).map(({ id, name, cls, level, rank, lastLogin }) => ({
        id,
        name,
        class: profileClassOf(cls, live.world.ctx.gameProfile),
        level,
        rank,
        online: live.isInWorld(id),
        lastPlayedAt: isoTime(lastLogin),
      })),
      bank: {
        treasury,
        slots: inventory.map(({ itemId, count }, index) => ({ index, itemId, count })),
      },
      log: store.goods.guildBankLog(guild.id).map((entry) => ({ ...entry, at: isoTime(entry.at) })),
    };
  }),

  adminRoute('POST guilds/:id/rename', 'moderation.act', { name: shortWords, reason }, async (call) => {
    const guild = changeableGuildIn(call);
    const { id, name: before } = guild;
    const live = await worldOf(call, guild);
    const name = call.body.name.normalize('NFC');
    if (!isGuildName(name) || !isHonestName(name)) throw new AdminRefusal(400, 'That is not a valid guild name.');
    recorded(call, { action: 'rename_guild', subject: `${before}: ${name}`, reason: call.body.reason }, () => {
      if (!call.store.guilds.rename(id, name)) throw new AdminRefusal(409, 'That name is taken.');
      return name !== before;
    });
    live.community.retellGuild(id);
  }),

  adminRoute(
    'POST guilds/:id/bank-purge',
    'moderation.act',
    { slot: v.pipe(v.number(), v.integer(), v.minValue(0)), itemId: shortWords, reason },
    async (call) => {
      const guild = changeableGuildIn(call);
      const { id, name } = guild;
      const live = await worldOf(call, guild);
      const { slot, itemId, reason: note } = call.body;
      const purged = live.community.purgeBankSlot(id, slot, itemId);
      if (!purged) throw new AdminRefusal(409, 'That slot holds something else by now.');
      const subject = `${name}: ${purged.itemId} x${purged.count}`;
      live.keep(() => recorded(call, { action: 'purge_guild_bank', subject, reason: note }, () => {}));
    },
  ),
];
