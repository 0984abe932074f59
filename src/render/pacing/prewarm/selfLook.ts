/** What the own character looks like, as far as his programs and pictures go. */
export interface SelfLook {
  visual: string | null;
  skin: number;
  mainhand: string | null;
  offhand: string | null;
  weaponSkin: string | null;
}

const isSame = (a: SelfLook | null, b: SelfLook | null): boolean =>
  a !== null &&
  b !== null &&
  a.visual === b.visual &&
  a.skin === b.skin &&
  a.mainhand === b.mainhand &&
  a.offhand === b.offhand &&
  a.weaponSkin === b.weaponSkin;

/** Makes ready what the own character will need next, whenever his look has changed: hiding must not stall the frame. */
export class SelfAppearanceWarmQueue {
  private warmed: SelfLook = { visual: null, skin: -1, mainhand: null, offhand: null, weaponSkin: null };
  private warming: SelfLook | null = null;
  private pending: SelfLook | null = null;
  private running = false;

  constructor(private readonly steps: { idle(): Promise<unknown>; warm(): Promise<boolean> }) {}

  observe(look: SelfLook): void {
    if (isSame(look, this.warmed) || isSame(look, this.warming) || isSame(look, this.pending)) return;
    this.pending = { ...look };
    this.schedule();
  }

  private schedule(): void {
    if (this.running || !this.pending) return;
    this.running = true;
    this.run()
      .catch(() => {})
      .finally(() => {
        this.warming = null;
        this.running = false;
        this.schedule();
      });
  }

  private async run(): Promise<void> {
    while (this.pending) {
      await this.steps.idle();
      const look: SelfLook = this.pending;
      this.pending = null;
      this.warming = look;
      if (!(await this.steps.warm())) continue;
      this.warmed = look;
      if (isSame(this.pending, look)) this.pending = null;
    }
  }
}
