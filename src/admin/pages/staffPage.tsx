import { useState } from 'preact/hooks';
import { row } from '../actions/pendingAction';
import { ConfirmActionDialog } from '../kit/ConfirmActionDialog';
import { AccountLink, AdminSection, DataTable, Field } from '../kit/parts';
import { submitTo } from '../kit/submit';
import { useAdminData } from '../kit/useAdminData';
import { lookupAdminText, lookupAdminTexts } from '../language/adminText';
import { useChoice } from '../panels/useChoice';
import { ADMIN_ROLES, type AdminRole } from '../rights';
import { adminSession } from '../session/adminSession';

const ROLES = Object.keys(ADMIN_ROLES) as AdminRole[];
const HINT = [...ROLES.map((role) => `staff.${role}May` as const), 'staff.atOnce'] as const;

interface StaffRow {
  accountId: number;
  username: string;
  role: AdminRole;
}

/** What somebody is asked to confirm: a role given by name, or taken from who has it. */
type RoleChange = Pick<StaffRow, 'username' | 'role'> & { gives: boolean; endpoint: string; body: object };

const giving = (username: string, role: AdminRole): RoleChange => ({
  gives: true,
  username,
  role,
  endpoint: '/admin/api/staff/grant',
  body: { username, role },
});
const taking = ({ accountId, username, role }: StaffRow): RoleChange => ({
  gives: false,
  username,
  role,
  endpoint: `/admin/api/staff/${accountId}/revoke`,
  body: { role },
});

export default function StaffPage() {
  const { data, failed, reload } = useAdminData<{ staff: StaffRow[] }>('/admin/api/staff');
  const { choice, choose, clear } = useChoice<RoleChange>('');
  const [username, setUsername] = useState('');
  const [role, setRole] = useState<AdminRole>('moderator');
  const submit = submitTo(reload);
  const mayManage = adminSession.can('staff.manage');

  async function carryOut({ gives, endpoint, body }: RoleChange, reason: string): Promise<void> {
    if (!(await submit({ endpoint, body: { ...body, reason } }))) return;
    clear();
    if (gives) setUsername('');
  }
  function askToGrant(event: SubmitEvent): void {
    event.preventDefault();
    if (username.trim()) choose(giving(username.trim(), role));
  }
  return (
    <AdminSection title={lookupAdminText('staff.title')} hint={lookupAdminTexts(HINT)}>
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
                  <button type="button" onClick={() => choose(taking(held))}>
                    {lookupAdminText('staff.revoke')}
                  </button>
                ),
            },
          ]}
        />
      )}
      {choice && (
        <ConfirmActionDialog
          key={`${choice.endpoint} ${choice.username} ${choice.role}`}
          title={lookupAdminText(choice.gives ? 'staff.grant' : 'staff.revoke')}
          rows={[row('dialog.account', choice.username), row('staff.role', lookupAdminText(`staff.${choice.role}`))]}
          effect={choice.gives ? [`staff.${choice.role}May`, 'effect.grantRole'] : 'effect.revokeRole'}
          danger={!choice.gives || choice.role === 'admin'}
          onConfirm={({ reason }) => carryOut(choice, reason)}
          onCancel={clear}
        />
      )}
    </AdminSection>
  );
}
