import { useState } from 'preact/hooks';
import {
  isRestoredCount,
  restoredItemRow,
  restoredSlotRow,
  restoreItemAction,
  restoreSlotAction,
} from '../actions/characterActions';
import { row } from '../actions/pendingAction';
import { AdminModal } from '../kit/AdminModal';
import { ConfirmActionDialog } from '../kit/ConfirmActionDialog';
import { AdminSection, DataTable, Field } from '../kit/parts';
import { showRefusal, submitTo } from '../kit/submit';
import { useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { MAX_RESTORED } from '../records';
import { adminSession } from '../session/adminSession';
import { formatInteger } from '../session/format';
import { carryOut } from './useChoice';

interface EffectSlot {
  effectId: string;
  durability: number;
  maxDurability: number;
  fireMode: string;
}

interface ProfessionsAnswer {
  archetype: { activeArchetype: string | null; pairedMajor: string | null; hobbyCraft: string | null };
  professions: { id: string; skill: number; slots: EffectSlot[] }[];
  effects: { id: string; professions: string[] }[];
}

const MAX = { max: formatInteger(MAX_RESTORED) };
const EMPTY_FORM = { pending: null as 'item' | 'slot' | null, itemId: '', count: '1', professionId: '', effectId: '' };

function fireModeText(mode: string): string {
  if (mode === 'always') return lookupAdminText('profInspect.fireModeAlways');
  return mode === 'prompt' ? lookupAdminText('profInspect.fireModePrompt') : mode;
}

function archetypeText({
  activeArchetype: first,
  pairedMajor: second,
  hobbyCraft,
}: ProfessionsAnswer['archetype']): string {
  if (!first) return lookupAdminText('profInspect.archetypeNone');
  const majors = second ? lookupAdminText('profInspect.archetypePair', { first, second }) : first;
  return lookupAdminText('profInspect.archetypeLine', {
    majors,
    hobby: hobbyCraft ?? lookupAdminText('common.emptyValue'),
  });
}

interface ProfessionInspectModalProps {
  characterId: number;
  characterName: string;
  onClose: () => void;
}

/** Show it with the character's id as its key: nothing that was typed about one may reach another. */
export function ProfessionInspectModal({ characterId, characterName, onClose }: ProfessionInspectModalProps) {
  const { data, failed, reload } = useAdminData<ProfessionsAnswer>(`/admin/api/characters/${characterId}/professions`);
  const [form, setForm] = useState(EMPTY_FORM);
  const change = (changes: Partial<typeof EMPTY_FORM>) => setForm((before) => ({ ...before, ...changes }));
  const { pending, itemId, professionId, effectId } = form;
  const count = Number(form.count);
  const [given, setGiven] = useState('');
  const restored = pending === 'item' ? restoredItemRow(itemId, count) : restoredSlotRow(professionId, effectId);
  const submit = submitTo(async () => {
    setGiven(lookupAdminText('profInspect.given', { what: restored.value, name: characterName }));
    setForm(EMPTY_FORM);
    await reload();
  });
  const close = lookupAdminText('profInspect.close');

  return (
    <AdminModal width="1360px" labelledBy="prof-inspect-title" closeLabel={close} onClose={onClose}>
      <button type="button" class="close" aria-label={close} data-modal-focus onClick={onClose}>
        ×
      </button>
      <h2 id="prof-inspect-title">{lookupAdminText('profInspect.title', { name: characterName })}</h2>
      {!data && <p>{lookupAdminText(failed ? 'profInspect.loadFailed' : 'profInspect.loading')}</p>}
      {data && (
        <>
          <p>{archetypeText(data.archetype)}</p>
          {data.professions.length === 0 ? (
            <p class="hint">{lookupAdminText('profInspect.noneLearned')}</p>
          ) : (
            <DataTable
              rows={data.professions}
              keyOf={({ id }) => id}
              columns={[
                { label: lookupAdminText('profInspect.colProfession'), cell: ({ id }) => id },
                {
                  label: lookupAdminText('profInspect.colSkill'),
                  numeric: true,
                  cell: ({ skill }) => formatInteger(skill),
                },
                {
                  label: lookupAdminText('profInspect.colSlots'),
                  cell: ({ slots }) =>
                    slots.map((slot) => (
                      <div key={slot.effectId}>
                        {slot.effectId} {slot.durability}/{slot.maxDurability} · {fireModeText(slot.fireMode)}
                      </div>
                    )),
                },
              ]}
            />
          )}
        </>
      )}
      {data && adminSession.can('moderation.act') && (
        <AdminSection title={lookupAdminText('profInspect.restore')} hint={lookupAdminText('profInspect.itemHint')}>
          <div class="inline-form">
            <Field label={lookupAdminText('dialog.item')}>
              {(id) => (
                <input
                  id={id}
                  value={itemId}
                  onInput={({ currentTarget }) => change({ itemId: currentTarget.value })}
                />
              )}
            </Field>
            <Field label={lookupAdminText('profInspect.count')}>
              {(id) => (
                <input
                  id={id}
                  type="number"
                  min={1}
                  max={MAX_RESTORED}
                  value={form.count}
                  onInput={({ currentTarget }) => change({ count: currentTarget.value })}
                />
              )}
            </Field>
            <button
              type="button"
              onClick={() => {
                if (!itemId.trim()) showRefusal('alert.itemIdRequired');
                else if (!isRestoredCount(count)) showRefusal('alert.restoreCountRange', MAX);
                else change({ pending: 'item' });
              }}
            >
              {lookupAdminText('dialog.confirmRestoreItem')}
            </button>
          </div>
          <div class="inline-form">
            <Field label={lookupAdminText('profInspect.colProfession')}>
              {(id) => (
                <select
                  id={id}
                  value={professionId}
                  onChange={({ currentTarget }) => change({ professionId: currentTarget.value })}
                >
                  <option value="">{lookupAdminText('common.emptyValue')}</option>
                  {[...new Set(data.effects.flatMap(({ professions }) => professions))].map((name) => (
                    <option key={name}>{name}</option>
                  ))}
                </select>
              )}
            </Field>
            <Field label={lookupAdminText('profInspect.effect')}>
              {(id) => (
                <select
                  id={id}
                  value={effectId}
                  onChange={({ currentTarget }) => change({ effectId: currentTarget.value })}
                >
                  <option value="">{lookupAdminText('common.emptyValue')}</option>
                  {data.effects.map((effect) => (
                    <option key={effect.id}>{effect.id}</option>
                  ))}
                </select>
              )}
            </Field>
            <button
              type="button"
              onClick={() =>
                professionId && effectId ? change({ pending: 'slot' }) : showRefusal('alert.restoreSlotSelection')
              }
            >
              {lookupAdminText('dialog.confirmRestoreSlot')}
            </button>
          </div>
          {pending && (
            <ConfirmActionDialog
              key={pending}
              title={lookupAdminText(pending === 'item' ? 'dialog.confirmRestoreItem' : 'dialog.confirmRestoreSlot')}
              rows={[row('dialog.character', characterName), restored]}
              effect={pending === 'item' ? 'effect.restoreItem' : 'effect.restoreSlot'}
              onConfirm={({ reason }) =>
                carryOut(
                  pending === 'item'
                    ? restoreItemAction(characterId, characterName, itemId, count, reason)
                    : restoreSlotAction(characterId, characterName, professionId, effectId, reason),
                  submit,
                  MAX,
                )
              }
              onCancel={() => change({ pending: null })}
            />
          )}
          <p role="status">{given}</p>
        </AdminSection>
      )}
    </AdminModal>
  );
}
