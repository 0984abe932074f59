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

/** Without an account's number a role is given, by name. */
type RoleChange = Omit<StaffRow, 'accountId'> & Partial<StaffRow>;

export default function StaffPage() {
  const { data, failed, reload } = useAdminData<{ staff: StaffRow[] }>('/admin/api/staff');
  const { choice, choose, clear } = useChoice<RoleChange>('');
  const [username, setUsername] = useState('');
  const [role, setRole] = useState<AdminRole>('moderator');
  const submit = submitTo(reload);
  const mayManage = adminSession.can('staff.manage');

  const isGift = choice?.accountId === undefined;

  async function carryOut({ accountId, username: name, role: meant }: RoleChange, reason: string): Promise<void> {
    const [endpoint, subject] =
      accountId === undefined
        ? ['/admin/api/staff/grant', { username: name }]
        : [`/admin/api/staff/${accountId}/revoke`, {}];
    if (!(await submit({ title: '', rows: [], endpoint, body: { ...subject, role: meant, reason } }))) return;
    clear();
    if (accountId === undefined) setUsername('');
  }
  function askToGrant(event: SubmitEvent): void {
    event.preventDefault();
    if (username.trim()) choose({ username: username.trim(), role });
  }
  return (
    <AdminSection title={lookupAdminText('staff.title')} hint={lookupAdminText('staff.hint')}>
      {mayManage && (
        <form class="toolbar" onSubmit={askToGrant}>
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
          key={`${choice.accountId ?? choice.username} ${choice.role}`}
          title={lookupAdminText(isGift ? 'staff.grant' : 'staff.revoke')}
          rows={[row('dialog.account', choice.username), row('staff.role', lookupAdminText(`staff.${choice.role}`))]}
          effect={isGift ? 'effect.grantRole' : 'effect.revokeRole'}
          danger={!isGift}
          onConfirm={({ reason }) => carryOut(choice, reason)}
          onCancel={clear}
        />
      )}
    </AdminSection>
  );
}
