import { useState } from 'preact/hooks';
import { classLabel, rankLabel } from '../kit/labels';
import { AdminSection, DataTable, GuildLink, lastPlayedCell, Pager, SearchBox } from '../kit/parts';
import { submitTo } from '../kit/submit';
import { useAdminData, useSearch, withQuery } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { GuildBankPurgeDialog, GuildRenameDialog } from '../panels/guildDialogs';
import { adminPost } from '../session/adminApi';
import { adminSession } from '../session/adminSession';
import { adminErrorText } from '../session/errorText';
import { formatAdminMoney, formatDateTime, formatInteger } from '../session/format';
import { type AdminRoute, adminRouteHref } from '../shell/route';
import { useNavigator } from '../shell/services';

interface GuildRow {
  id: number;
  name: string;
  createdAt: string;
  members: number;
  leader: string | null;
}

interface GuildAnswer {
  id: number;
  name: string;
  motd: string;
  members: {
    id: number;
    name: string;
    class: string;
    level: number;
    rank: string;
    online: boolean;
    lastPlayedAt: string | null;
  }[];
  bank: { treasury: number; slots: { index: number; itemId: string; count: number }[] };
  log: { id: number; at: string; actor: string | null; op: string; itemId?: string; count?: number; copper?: number }[];
}

function GuildDirectory() {
  const [page, setPage] = useState(1);
  const { typed, search, type } = useSearch(() => setPage(1));
  const { data, failed } = useAdminData<{ rows: GuildRow[]; total: number; page: number; limit: number }>(
    withQuery('/admin/api/guilds', { page, search }),
  );
  return (
    <AdminSection>
      <div class="toolbar">
        <SearchBox value={typed} placeholder={lookupAdminText('guilds.searchPlaceholder')} onType={type} />
        {data && <Pager {...data} onPage={setPage} />}
      </div>
      {failed && <p>{lookupAdminText('guilds.loadFailed')}</p>}
      {data?.rows.length === 0 && <p class="hint">{lookupAdminText('guilds.empty')}</p>}
      {data && data.rows.length > 0 && (
        <DataTable
          rows={data.rows}
          keyOf={({ id }) => id}
          columns={[
            {
              label: lookupAdminText('characters.colGuild'),
              cell: ({ id, name }) => <GuildLink guildId={id}>{name}</GuildLink>,
            },
            {
              label: lookupAdminText('guilds.colLeader'),
              cell: ({ leader }) => leader ?? lookupAdminText('common.emptyValue'),
            },
            {
              label: lookupAdminText('guilds.colMembers'),
              numeric: true,
              cell: ({ members }) => formatInteger(members),
            },
            { label: lookupAdminText('characters.colCreated'), cell: ({ createdAt }) => formatDateTime(createdAt) },
          ]}
        />
      )}
    </AdminSection>
  );
}

function GuildView({ guildId }: { guildId: number }) {
  const { back } = useNavigator();
  const { data: guild, failed, reload } = useAdminData<GuildAnswer>(`/admin/api/guilds/${guildId}`);
  const [renaming, setRenaming] = useState(false);
  const [purged, setPurged] = useState<GuildAnswer['bank']['slots'][number] | null>(null);
  const [submitting, setSubmitting] = useState(false);
  const [purgeError, setPurgeError] = useState<string | null>(null);
  if (!guild) return <p>{lookupAdminText(failed ? 'guilds.loadFailed' : 'guilds.loading')}</p>;
  const mayAct = adminSession.can('moderation.act');
  const submit = submitTo(reload);

  async function rename(body: object): Promise<void> {
    setSubmitting(true);
    if (await submit({ endpoint: `/admin/api/guilds/${guildId}/rename`, body })) setRenaming(false);
    setSubmitting(false);
  }
  async function purge(body: object): Promise<void> {
    setSubmitting(true);
    setPurgeError(null);
    try {
      await adminPost(`/admin/api/guilds/${guildId}/bank-purge`, body);
      setPurged(null);
      await reload();
    } catch (error) {
      if (!adminSession.handleAuthFailure(error))
        setPurgeError(adminErrorText(error instanceof Error ? error.message : ''));
    } finally {
      setSubmitting(false);
    }
  }

  return (
    <>
      <a href={adminRouteHref({ page: 'guilds' })} onClick={back}>
        {lookupAdminText('guilds.back')}
      </a>
      <AdminSection title={guild.name} hint={guild.motd}>
        {mayAct && (
          <button type="button" onClick={() => setRenaming(true)}>
            {lookupAdminText('guilds.renameTitle')}
          </button>
        )}
        <DataTable
          rows={guild.members}
          keyOf={({ id }) => id}
          columns={[
            { label: lookupAdminText('characters.colName'), cell: ({ name }) => name },
            { label: lookupAdminText('characters.colGuildRank'), cell: ({ rank }) => rankLabel(rank) },
            { label: lookupAdminText('characters.colClass'), cell: (member) => classLabel(member.class) },
            { label: lookupAdminText('characters.colLevel'), numeric: true, cell: ({ level }) => level },
            {
              label: lookupAdminText('characters.colLastPlayed'),
              cell: lastPlayedCell,
            },
          ]}
        />
      </AdminSection>
      <AdminSection
        title={lookupAdminText('guilds.bankTitle')}
        hint={lookupAdminText('guilds.treasury', { value: formatAdminMoney(guild.bank.treasury) })}
      >
        {guild.bank.slots.length === 0 && <p class="hint">{lookupAdminText('guilds.bankEmpty')}</p>}
        {guild.bank.slots.length > 0 && (
          <DataTable
            rows={guild.bank.slots}
            keyOf={({ index }) => index}
            columns={[
              {
                label: lookupAdminText('guilds.bankColSlot'),
                numeric: true,
                cell: ({ index }) => formatInteger(index),
              },
              { label: lookupAdminText('guilds.bankColItem'), cell: ({ itemId }) => itemId },
              {
                label: lookupAdminText('guilds.bankColCount'),
                numeric: true,
                cell: ({ count }) => formatInteger(count),
              },
              {
                label: lookupAdminText('characters.colTools'),
                cell: (slot) =>
                  mayAct && (
                    <button type="button" class="danger" onClick={() => setPurged(slot)}>
                      {lookupAdminText('guilds.bankPurgeConfirm')}
                    </button>
                  ),
              },
            ]}
          />
        )}
        <h3>{lookupAdminText('guilds.bankLog')}</h3>
        <ul class="history">
          {guild.log.map(({ id, at, actor, op, itemId, count, copper }) => (
            <li key={id}>
              <time dateTime={at}>{formatDateTime(at)}</time> {actor ?? lookupAdminText('common.unknown')} · {op} ·{' '}
              {itemId ? `${itemId} x${count}` : formatAdminMoney(copper ?? 0)}
            </li>
          ))}
        </ul>
      </AdminSection>
      {renaming && (
        <GuildRenameDialog
          currentName={guild.name}
          submitting={submitting}
          onConfirm={rename}
          onClose={() => setRenaming(false)}
        />
      )}
      {purged && (
        <GuildBankPurgeDialog
          key={purged.index}
          slot={purged}
          submitting={submitting}
          serverError={purgeError}
          onConfirm={purge}
          onClose={() => {
            setPurged(null);
            setPurgeError(null);
          }}
        />
      )}
    </>
  );
}

export default function GuildsPage({ route: { guildId } }: { route: AdminRoute }) {
  return guildId ? <GuildView guildId={guildId} /> : <GuildDirectory />;
}
