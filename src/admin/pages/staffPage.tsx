import { useState } from 'preact/hooks';
import { row } from '../actions/pendingAction';
import { ConfirmActionDialog } from '../kit/ConfirmActionDialog';
import { AccountLink, AdminSection, DataTable, Field } from '../kit/parts';
import { submitTo } from '../kit/submit';
import { useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { useChoice } from '../panels/useChoice';
import { ADMIN_ROLES, type AdminRole } from '../rights';
import { adminSession } from '../session/adminSession';

const ROLES = Object.keys(ADMIN_ROLES) as AdminRole[];

interface StaffRow {
  accountId: number;
  username: string;
  role: AdminRole;
}

export default function StaffPage() {
  const { data, failed, reload } = useAdminData<{ staff: StaffRow[] }>('/admin/api/staff');
  const { choice, choose, clear } = useChoice<StaffRow>('');
  const [username, setUsername] = useState('');
  const [role, setRole] = useState<AdminRole>('moderator');
  const submit = submitTo(reload);
  const mayManage = adminSession.can('staff.manage');

  async function revoke({ accountId, role: held }: StaffRow, reason: string): Promise<void> {
    const endpoint = `/admin/api/staff/${accountId}/revoke`;
    if (await submit({ title: '', rows: [], endpoint, body: { role: held, reason } })) clear();
  }
  async function grant(event: SubmitEvent): Promise<void> {
    event.preventDefault();
    const body = { username: username.trim(), role };
    if (await submit({ title: '', rows: [], endpoint: '/admin/api/staff/grant', body })) setUsername('');
  }
  return (
    <AdminSection title={lookupAdminText('staff.title')} hint={lookupAdminText('staff.hint')}>
      {mayManage && (
        <form class="toolbar" onSubmit={grant}>
          <Field label={lookupAdminText('auth.username')}>
            {(id) => (
              <input
                id={id}
                required
                value={username}
                onInput={({ currentTarget }) => setUsername(currentTarget.value)}
              />
            )}
          </Field>
          <Field label={lookupAdminText('staff.role')}>
            {(id) => (
              <select id={id} value={role} onChange={({ currentTarget }) => setRole(currentTarget.value as AdminRole)}>
                {ROLES.map((name) => (
                  <option key={name} value={name}>
                    {lookupAdminText(`staff.${name}`)}
                  </option>
                ))}
              </select>
            )}
          </Field>
          <button type="submit">{lookupAdminText('staff.grant')}</button>
        </form>
      )}
      {failed && <p>{lookupAdminText('staff.loadFailed')}</p>}
      {data && (
        <DataTable
          rows={data.staff}
          keyOf={({ accountId, role: held }) => `${accountId} ${held}`}
          columns={[
            {
              label: lookupAdminText('auth.username'),
              cell: ({ accountId, username: name }) => <AccountLink accountId={accountId}>{name}</AccountLink>,
            },
            { label: lookupAdminText('staff.role'), cell: ({ role: held }) => lookupAdminText(`staff.${held}`) },
            {
              label: lookupAdminText('characters.colTools'),
              cell: (held) =>
                mayManage && (
                  <button type="button" onClick={() => choose(held)}>
                    {lookupAdminText('staff.revoke')}
                  </button>
                ),
            },
          ]}
        />
      )}
      {choice && (
        <ConfirmActionDialog
          key={`${choice.accountId} ${choice.role}`}
          title={lookupAdminText('staff.revoke')}
          rows={[row('dialog.account', choice.username), row('staff.role', lookupAdminText(`staff.${choice.role}`))]}
          effect="effect.revokeRole"
          danger
          onConfirm={({ reason }) => revoke(choice, reason)}
          onCancel={clear}
        />
      )}
    </AdminSection>
  );
}
