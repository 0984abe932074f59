import type { DomWriter } from '../kit/createDomWriter';

export interface OverlayDeps {
  writers: DomWriter;
  /** Null while there is nothing to put it on. */
  layer(): HTMLElement | null;
}

/** A panel over the ground: made when it is first seen, and painted anew when its signature has changed. */
export abstract class CupPanel<Deps extends OverlayDeps = OverlayDeps> {
  protected abstract readonly display: 'block' | 'flex';
  private root: HTMLElement | null = null;
  private painted = '';

  constructor(protected readonly deps: Deps) {}

  protected abstract create(): HTMLElement;

  protected hide(): void {
    if (this.root) this.setShown(this.root, false);
    this.painted = '';
  }

  protected show(signature: string, paint: (root: HTMLElement) => void): HTMLElement | null {
    const layer = this.deps.layer();
    if (!this.root) {
      if (!layer) return null;
      this.root = this.create();
      layer.append(this.root);
    }
    this.setShown(this.root, true);
    if (signature !== this.painted) {
      this.painted = signature;
      paint(this.root);
    }
    return this.root;
  }

  relocalize(): void {
    this.painted = '';
  }

  private setShown(root: HTMLElement, shown: boolean): void {
    this.deps.writers.setDisplay(root, shown ? this.display : 'none');
    this.deps.writers.toggleClass(root, 'shown', shown);
  }
}
