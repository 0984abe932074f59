/** Tells whether anything was edited while a save was on its way. */
export class EditGeneration {
  current = 0;

  edited(): void {
    this.current++;
  }

  /** Of a save that began at this generation. */
  finalize(saved: number): { clearDirty: boolean; clearDraft: boolean } {
    const isLatest = saved === this.current;
    return { clearDirty: isLatest, clearDraft: isLatest };
  }
}
