import type { ComponentChildren } from 'preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { AdminSection, Field, StatusBadge } from '../kit/parts';
import { useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { type AntibotField, type AntibotValue, MAX_REASON } from '../records';
import { AdminApiError, adminPost } from '../session/adminApi';
import { adminSession } from '../session/adminSession';
import { adminErrorText } from '../session/errorText';
import { formatDateTime, formatInteger } from '../session/format';
import {
  type AntibotHistoryEntry,
  type AntibotValues,
  antibotDefaultText,
  antibotValueChanged,
  checkAntibotValues,
  diffAntibotVersion,
  groupAntibotFields,
} from './antibotValues';

const SAVED_NOTICE_MS = 2500;

interface Configuration {
  fields: AntibotField[];
  values: AntibotValues;
}

interface CollapsibleGroupProps {
  title: string;
  count?: number;
  open: boolean;
  onToggle: (open: boolean) => void;
  children: ComponentChildren;
}

export function CollapsibleGroup({ title, count = 0, open, onToggle, children }: CollapsibleGroupProps) {
  return (
    <details open={open} onToggle={({ currentTarget }) => currentTarget.open !== open && onToggle(currentTarget.open)}>
      <summary>
        <span class={`collapsible-caret${open ? ' collapsible-caret-open' : ''}`} aria-hidden="true">
          ▸
        </span>{' '}
        {title}
        {count > 0 && ` (${count})`}
      </summary>
      {children}
    </details>
  );
}

interface ValueEditorProps {
  field: AntibotField;
  value: AntibotValue;
  onChange: (value: AntibotValue) => void;
}

type NumberInputProps = Pick<AntibotField, 'label' | 'min' | 'max' | 'step'> & {
  value: number;
  onChange: (value: number) => void;
};

/** What is typed stays as it is: on its way to 92.55 stands 92., which is no number, and 92.50, which is written 92.5. */
function NumberInput({ label, min, max, step, value, onChange }: NumberInputProps) {
  const input = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => {
    const field = input.current;
    if (field && !Number.isNaN(value) && field.valueAsNumber !== value) field.value = String(value);
  }, [value]);
  return (
    <input
      ref={input}
      aria-label={label}
      type="number"
      min={min}
      max={max}
      step={step ?? 'any'}
      onInput={({ currentTarget }) => onChange(currentTarget.valueAsNumber)}
    />
  );
}

function ValueEditor({ field, value, onChange }: ValueEditorProps) {
  const { type, label, min, max, step, options = [] } = field;
  const toggle = (checked: boolean, changed: boolean, text: string, change: (on: boolean) => void) => (
    <label key={text} class={`ac-toggle${changed ? ' ac-option-changed' : ''}`}>
      <input
        type="checkbox"
        role="switch"
        aria-checked={checked}
        checked={checked}
        onChange={({ currentTarget }) => change(currentTarget.checked)}
      />
      {text}
    </label>
  );
  if (type === 'boolean') {
    const text = lookupAdminText(value === true ? 'antibot.valueOn' : 'antibot.valueOff');
    return toggle(value === true, antibotValueChanged(field, value), text, onChange);
  }
  if (type === 'multi_select') {
    const chosen = value as string[];
    return (
      <>
        {options.map((option) => {
          const isIn = chosen.includes(option.value);
          const wasIn = (field.default as string[]).includes(option.value);
          return toggle(isIn, isIn !== wasIn, option.label, (on) =>
            onChange(on ? [...chosen, option.value] : chosen.filter((one) => one !== option.value)),
          );
        })}
      </>
    );
  }
  if (type === 'select')
    return (
      <select aria-label={label} value={String(value)} onChange={({ currentTarget }) => onChange(currentTarget.value)}>
        {options.map((option) => (
          <option key={option.value} value={option.value}>
            {option.label}
          </option>
        ))}
      </select>
    );
  if (type === 'number')
    return <NumberInput label={label} min={min} max={max} step={step} onChange={onChange} value={Number(value)} />;
  return (
    <input
      aria-label={label}
      type="text"
      value={String(value)}
      onInput={({ currentTarget }) => onChange(currentTarget.value)}
    />
  );
}

interface AntibotFieldEditorProps {
  fields: readonly AntibotField[];
  values: AntibotValues;
  /** What the last attempt to save has refused. */
  invalid: readonly string[];
  open: Readonly<Record<string, boolean>>;
  onChange: (id: string, value: AntibotValue) => void;
  onToggle: (group: string, open: boolean) => void;
}

export function AntibotFieldEditor({ fields, values, invalid, open, onChange, onToggle }: AntibotFieldEditorProps) {
  return (
    <>
      {groupAntibotFields(fields).map(([group, own]) => (
        <CollapsibleGroup
          key={group}
          title={group}
          count={own.filter((field) => antibotValueChanged(field, values[field.id])).length}
          open={open[group] ?? false}
          onToggle={(isOpen) => onToggle(group, isOpen)}
        >
          {own.map((field) => {
            const value = values[field.id] ?? field.default;
            const marks = [
              invalid.includes(field.id) && 'ac-invalid',
              antibotValueChanged(field, value) && 'ac-changed',
            ];
            return (
              <div key={field.id} class={['ac-field', ...marks].filter(Boolean).join(' ')}>
                <b>{field.label}</b>
                <ValueEditor field={field} value={value} onChange={(changed) => onChange(field.id, changed)} />
                <small>{lookupAdminText('antibot.defaultValue', { value: antibotDefaultText(field) })}</small>
                {field.help && <small>{field.help}</small>}
              </div>
            );
          })}
        </CollapsibleGroup>
      ))}
    </>
  );
}

interface AntibotHistoryListProps {
  entries: readonly AntibotHistoryEntry[];
  fields: readonly AntibotField[];
  failed?: boolean;
  onloadversion: (entry: AntibotHistoryEntry) => void;
}

export function AntibotHistoryList({ entries, fields, failed = false, onloadversion }: AntibotHistoryListProps) {
  return (
    <AdminSection title={lookupAdminText('antibot.historyTitle')} hint={lookupAdminText('antibot.historyHint')}>
      {failed ? (
        <p>{lookupAdminText('antibot.historyLoadFailed')}</p>
      ) : entries.length === 0 ? (
        <p class="hint">{lookupAdminText('antibot.historyEmpty')}</p>
      ) : (
        <ul class="history">
          {entries.map((entry, index) => {
            const changes = diffAntibotVersion(entry, fields);
            return (
              <li key={entry.id}>
                {lookupAdminText('antibot.historyBy', {
                  name: entry.adminUsername ?? lookupAdminText('common.unknown'),
                })}{' '}
                {lookupAdminText('antibot.historyFieldCount', { count: formatInteger(changes.length) })}{' '}
                {index === 0 && (
                  <StatusBadge variant="success">{lookupAdminText('antibot.historyCurrent')}</StatusBadge>
                )}{' '}
                <time dateTime={entry.createdAt}>{formatDateTime(entry.createdAt)}</time>
                {entry.note && (
                  <p>
                    {lookupAdminText('antibot.historyNoteLabel')} {entry.note}
                  </p>
                )}
                {changes.map(({ id, label, before, after }) => (
                  <p key={id}>
                    <b>{label}</b> {before} {lookupAdminText('antibot.historyTo')} {after}
                  </p>
                ))}
                {index > 0 && (
                  <button type="button" onClick={() => onloadversion(entry)}>
                    {lookupAdminText('antibot.historyLoadVersion')}
                  </button>
                )}
              </li>
            );
          })}
        </ul>
      )}
    </AdminSection>
  );
}

export default function AntibotConfigPage() {
  const loaded = useAdminData<Configuration>('/admin/api/antibot-config');
  const history = useAdminData<{ entries: AntibotHistoryEntry[] }>('/admin/api/antibot-config/history');
  const [saved, setSaved] = useState<Configuration | null>(null);
  const [values, setValues] = useState<AntibotValues>({});
  const [invalid, setInvalid] = useState<string[]>([]);
  const [open, setOpen] = useState<Record<string, boolean>>({});
  const [note, setNote] = useState('');
  const [saving, setSaving] = useState(false);
  const [notice, setNotice] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  const configuration = saved ?? loaded.data;
  useEffect(() => setValues(configuration?.values ?? {}), [configuration]);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function saveAntibotConfig(): Promise<void> {
    if (!configuration || saving) return;
    const checked = checkAntibotValues(configuration.fields, values);
    setInvalid(checked.invalid);
    if (checked.invalid.length > 0) {
      const groups = configuration.fields.filter(({ id }) => checked.invalid.includes(id)).map(({ group }) => group);
      setOpen((before) => ({ ...before, ...Object.fromEntries(groups.map((group) => [group, true])) }));
      return;
    }
    setSaving(true);
    try {
      setSaved(await adminPost<Configuration>('/admin/api/antibot-config', { overrides: checked.overrides, note }));
      setNote('');
      await history.reload();
      setNotice(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setNotice(false), SAVED_NOTICE_MS);
    } catch (error) {
      const message = error instanceof AdminApiError ? error.message : '';
      if (!adminSession.handleAuthFailure(error))
        alert(message ? adminErrorText(message) : lookupAdminText('alert.saveConfigFailed'));
    } finally {
      setSaving(false);
    }
  }

  if (!configuration) return <p>{lookupAdminText(loaded.failed ? 'antibot.loadFailed' : 'antibot.loading')}</p>;
  const { fields } = configuration;
  const mayEdit = adminSession.can('antibot.edit');
  return (
    <>
      <AdminSection title={lookupAdminText('antibot.title')} hint={lookupAdminText('antibot.hint')}>
        <fieldset disabled={!mayEdit}>
          <AntibotFieldEditor
            fields={fields}
            values={values}
            invalid={invalid}
            open={open}
            onChange={(id, changed) => setValues((before) => ({ ...before, [id]: changed }))}
            onToggle={(group, isOpen) => setOpen((before) => ({ ...before, [group]: isOpen }))}
          />
          <Field label={lookupAdminText('antibot.note')}>
            {(id) => (
              <input
                id={id}
                maxLength={MAX_REASON}
                value={note}
                onInput={({ currentTarget }) => setNote(currentTarget.value)}
              />
            )}
          </Field>
          <button type="button" class="primary" disabled={saving} onClick={saveAntibotConfig}>
            {lookupAdminText(saving ? 'antibot.saving' : notice ? 'antibot.saved' : 'antibot.save')}
          </button>
        </fieldset>
      </AdminSection>
      <AntibotHistoryList
        entries={history.data?.entries ?? []}
        fields={fields}
        failed={history.failed}
        onloadversion={({ afterData }) => {
          const defaults = Object.fromEntries(fields.map((field) => [field.id, field.default]));
          setValues({ ...defaults, ...(afterData as AntibotValues) });
        }}
      />
    </>
  );
}
