import { useEffect, useState } from 'preact/hooks';
import { addNoteAction } from '../actions/accountActions';
import { AdminSection } from '../kit/parts';
import type { Submit } from '../kit/submit';
import { lookupAdminText } from '../language/adminText';
import { MAX_NOTE } from '../records';
import { carryOut } from './useChoice';

export function AddNotePanel({ accountId, onSubmit }: { accountId: number; onSubmit: Submit }) {
  const [note, setNote] = useState('');
  useEffect(() => setNote(''), [accountId]);
  return (
    <AdminSection title={lookupAdminText('detail.addNoteLabel')}>
      <textarea
        value={note}
        maxLength={MAX_NOTE}
        aria-label={lookupAdminText('detail.addNoteLabel')}
        placeholder={lookupAdminText('detail.addNotePlaceholder')}
        onInput={({ currentTarget }) => setNote(currentTarget.value)}
      />
      <button
        type="button"
        disabled={note.trim() === ''}
        onClick={async () => (await carryOut(addNoteAction(accountId, note.trim()), onSubmit)) && setNote('')}
      >
        {lookupAdminText('detail.addNote')}
      </button>
    </AdminSection>
  );
}
