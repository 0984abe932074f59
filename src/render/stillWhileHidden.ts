import { Group } from 'three';

/** Hidden, it spares all that hangs in it their matrices. The library works them out whether anybody sees them or not. */
export class StillWhileHidden extends Group {
  override updateMatrixWorld(force?: boolean): void {
    if (this.visible) super.updateMatrixWorld(force);
  }
}
