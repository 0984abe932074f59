/** What the player has armed in the bar editor; null is nothing. */
export type EditorSelection =
  { kind: 'ability'; abilityId: string } | { kind: 'slot'; slot: number } | { kind: 'clear' } | null;

type Step =
  | { kind: 'idle' | 'cancel' }
  | { kind: 'pick' | 'clear'; slot: number }
  | { kind: 'place'; slot: number; abilityId: string }
  | { kind: 'swap'; from: number; to: number };

/** What a tap on a slot does to the bar, and what stays armed after it. */
export function barDragStep(
  selection: EditorSelection,
  { slot, inRange }: { slot: number; inRange: boolean },
  occupied: boolean,
): Step & { selection: EditorSelection } {
  if (!inRange) return { kind: 'idle', selection };
  if (selection?.kind === 'clear')
    return occupied ? { kind: 'clear', slot, selection: null } : { kind: 'idle', selection };
  if (selection?.kind === 'ability') return { kind: 'place', slot, abilityId: selection.abilityId, selection: null };
  if (selection?.kind === 'slot') {
    if (selection.slot === slot) return { kind: 'cancel', selection: null };
    return { kind: 'swap', from: selection.slot, to: slot, selection: null };
  }
  return occupied ? { kind: 'pick', slot, selection: { kind: 'slot', slot } } : { kind: 'idle', selection };
}
