import { useState } from 'preact/hooks';
import { AdminSection } from '../kit/parts';
import { submitTo } from '../kit/submit';
import { useAdminData } from '../kit/useAdminData';
import { lookupAdminText } from '../language/adminText';
import { adminSession } from '../session/adminSession';

export interface FilterWord {
  id: number;
  word: string;
}

interface ChatFilterWordListProps {
  title: string;
  hint: string;
  placeholder: string;
  words: readonly FilterWord[];
  canEdit?: boolean;
  onAdd: (word: string) => void;
  onDelete: (id: number) => void;
}

export function ChatFilterWordList({
  title,
  hint,
  placeholder,
  words,
  canEdit = true,
  onAdd,
  onDelete,
}: ChatFilterWordListProps) {
  const [entry, setEntry] = useState('');
  function submit(event: SubmitEvent): void {
    event.preventDefault();
    const word = entry.trim();
    if (!word) return;
    onAdd(word);
    setEntry('');
  }
  return (
    <AdminSection title={title} hint={hint}>
      {canEdit && (
        <form class="toolbar" onSubmit={submit}>
          <input
            value={entry}
            placeholder={placeholder}
            aria-label={placeholder}
            onInput={({ currentTarget }) => setEntry(currentTarget.value)}
          />
          <button type="submit">{lookupAdminText('chatFilter.add')}</button>
        </form>
      )}
      {words.length === 0 && <p class="hint">{lookupAdminText('chatFilter.noWords')}</p>}
      <ul class="words">
        {words.map(({ id, word }) => (
          <li key={id}>
            {word}
            {canEdit && (
              <button
                type="button"
                title={lookupAdminText('chatFilter.removeWord')}
                aria-label={`${lookupAdminText('chatFilter.removeWord')}: ${word}`}
                onClick={() => onDelete(id)}
              >
                ×
              </button>
            )}
          </li>
        ))}
      </ul>
    </AdminSection>
  );
}

export default function ChatFilterPage() {
  const { data, failed, reload } = useAdminData<{ words: (FilterWord & { list: string })[] }>('/admin/api/chat-filter');
  if (!data) return <p>{lookupAdminText(failed ? 'chatFilter.loadFailed' : 'chatFilter.loading')}</p>;
  const submit = submitTo(reload);
  const send = (deed: string, body: object) => submit({ endpoint: `/admin/api/chat-filter/${deed}`, body });
  return (
    <div class="columns">
      {(['masked', 'stopped'] as const).map((list) => (
        <ChatFilterWordList
          key={list}
          title={lookupAdminText(`chatFilter.${list}Title`)}
          hint={lookupAdminText(`chatFilter.${list}Hint`)}
          placeholder={lookupAdminText('chatFilter.placeholder')}
          words={data.words.filter((word) => word.list === list)}
          canEdit={adminSession.can('moderation.act')}
          onAdd={(word) => send('add', { list, word })}
          onDelete={(id) => send('remove', { id })}
        />
      ))}
    </div>
  );
}
