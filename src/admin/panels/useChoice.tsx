import { useEffect, useState } from 'preact/hooks';
import type { Checked } from '../actions/pendingAction';
import { type Submit, showRefusal } from '../kit/submit';
import type { AdminTextValues } from '../language/adminText';

/** What an operator is about to do to one subject. It is forgotten when another subject is shown. */
export function useChoice<Choice>(subject: string | number) {
  const [choice, setChoice] = useState<Choice | null>(null);
  useEffect(() => setChoice(null), [subject]);
  return { choice, choose: setChoice, clear: () => setChoice(null) };
}

/** Sends what has passed its checks, and says why the rest hasn't. True when it is done. */
export async function carryOut(checked: Checked, onSubmit: Submit, values?: AdminTextValues): Promise<boolean> {
  if ('pending' in checked) return onSubmit(checked.pending);
  showRefusal(checked.errorKey, values);
  return false;
}
