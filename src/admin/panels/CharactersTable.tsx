import { classLabel, rankLabel } from '../kit/labels';
import { AccountLink, type Column, DataTable, GuildLink } from '../kit/parts';
import { lookupAdminText } from '../language/adminText';
import { formatAdminMoney, formatDateTime, formatRelativeTime } from '../session/format';

export interface CharacterListing {
  id: number;
  name: string;
  class: string;
  level: number;
  xp: number;
  copper: number;
  accountId: number;
  username: string;
  guildId: number | null;
  guildName: string | null;
  guildRank: string;
  createdAt: string;
  updatedAt: string | null;
}

interface CharactersTableProps {
  rows: readonly CharacterListing[];
  sort: string;
  dir: 'asc' | 'desc';
  onSort: (column: string) => void;
  onInspectProfessions: (row: CharacterListing) => void;
}

export function CharactersTable({ rows, sort, dir, onSort, onInspectProfessions }: CharactersTableProps) {
  if (rows.length === 0) return <p class="hint">{lookupAdminText('characters.empty')}</p>;
  const columns: Column<CharacterListing>[] = [
    { id: 'id', label: lookupAdminText('characters.colId'), numeric: true, cell: ({ id }) => id },
    { id: 'name', label: lookupAdminText('characters.colName'), cell: ({ name }) => name },
    { id: 'class', label: lookupAdminText('characters.colClass'), cell: (character) => classLabel(character.class) },
    { id: 'level', label: lookupAdminText('characters.colLevel'), numeric: true, cell: ({ level }) => level },
    { label: lookupAdminText('characters.colXp'), numeric: true, cell: ({ xp }) => xp },
    { label: lookupAdminText('characters.colMoney'), numeric: true, cell: ({ copper }) => formatAdminMoney(copper) },
    {
      label: lookupAdminText('characters.colAccount'),
      cell: ({ accountId, username }) => <AccountLink accountId={accountId}>{username}</AccountLink>,
    },
    {
      label: lookupAdminText('characters.colGuild'),
      cell: ({ guildId, guildName }) =>
        guildId && guildName ? (
          <GuildLink guildId={guildId}>{guildName}</GuildLink>
        ) : (
          lookupAdminText('common.emptyValue')
        ),
    },
    {
      label: lookupAdminText('characters.colGuildRank'),
      cell: ({ guildId, guildRank }) => (guildId ? rankLabel(guildRank) : ''),
    },
    {
      id: 'created_at',
      label: lookupAdminText('characters.colCreated'),
      cell: ({ createdAt }) => formatDateTime(createdAt),
    },
    {
      id: 'updated_at',
      label: lookupAdminText('characters.colLastPlayed'),
      cell: ({ updatedAt }) => formatRelativeTime(updatedAt),
    },
    {
      label: lookupAdminText('characters.colTools'),
      cell: (character) => (
        <button type="button" onClick={() => onInspectProfessions(character)}>
          {lookupAdminText('characters.professionsButton')}
        </button>
      ),
    },
  ];
  return <DataTable rows={rows} columns={columns} keyOf={({ id }) => id} sort={sort} dir={dir} onSort={onSort} />;
}
