// Repainting while the player is at work in a window.

/** Whatever `paint` replaces: a field keeps what was typed into it, and a control its focus. Both go by `data-focus-key`. */
export function keepingWork(root: HTMLElement, paint: () => void): void {
  const keyed = () => [...root.querySelectorAll<HTMLElement>('[data-focus-key]')];
  const focused = document.activeElement;
  const kept = keyed().filter(
    (old) => old === focused || (old instanceof HTMLInputElement && old.value !== old.defaultValue),
  );
  paint();
  for (const old of kept.filter(({ isConnected }) => !isConnected)) {
    const heir = keyed().find(({ dataset }) => dataset.focusKey === old.dataset.focusKey);
    if (old === focused) heir?.focus({ preventScroll: true });
    if (!(old instanceof HTMLInputElement && heir instanceof HTMLInputElement)) continue;
    heir.value = old.value;
    // A field for numbers has no selection.
    if (old.selectionStart !== null) heir.setSelectionRange(old.selectionStart, old.selectionEnd);
  }
}

const markupOf = new WeakMap<Element, string>();

/** Makes these the children of `list`, each one element. Those whose markup is as before aren't touched. */
export function patchList(list: HTMLElement, blocks: readonly string[]): void {
  const wanted = new Set(blocks);
  for (const child of [...list.children]) if (!wanted.has(markupOf.get(child) ?? '')) child.remove();
  const mould = document.createElement('template');
  for (const [index, html] of blocks.entries()) {
    const standing = list.children.item(index);
    if (standing && markupOf.get(standing) === html) continue;
    mould.innerHTML = html;
    const block = mould.content.children[0];
    markupOf.set(block, html);
    list.insertBefore(block, standing);
  }
  while (list.children.length > blocks.length) list.lastElementChild?.remove();
}
