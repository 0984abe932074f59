import { wrapAngle } from '../../game/content/shared/geometry';
import { translate } from '../../game/language/translate';
import type { HudOverlay, HudServices } from '../hud/services';
import { append, byId } from '../kit/elements';
import { COMPASS_POINTS, compassPointOf, followFacing } from './projection';

const HALF_FIELD = Math.PI / 2;

/** From -1 at the strip's left end to 1 at its right. A facing grows to the left, a bearing to the right. */
export function compassOffset(pointIndex: number, facing: number): number {
  return wrapAngle((pointIndex * Math.PI) / 4 + facing) / HALF_FIELD;
}

/** The strip at the top whose letters slide as the player turns. */
export class Compass implements HudOverlay {
  private readonly compassHeadingEl = byId('compass-heading');
  private readonly compassMarks = COMPASS_POINTS.map((point) =>
    append(byId('compass-track'), 'span', point.length === 1 ? 'compass-mark main' : 'compass-mark'),
  );
  private facing = Number.NaN;

  constructor(private readonly hud: HudServices) {
    this.relocalize();
  }

  everyFrame(_now: number, dt: number): void {
    const { writer } = this.hud;
    const facing = followFacing(this.facing, this.hud.world().player.facing, dt);
    if (facing === this.facing) return;
    this.facing = facing;
    for (const [index, mark] of this.compassMarks.entries()) {
      const offsetFrac = compassOffset(index, facing);
      const shown = Math.abs(offsetFrac) <= 1;
      writer.setDisplay(mark, shown ? 'block' : 'none');
      if (!shown) continue;
      writer.setStyleProp(mark, 'left', `${(50 * offsetFrac + 50).toFixed(2)}%`);
      writer.setStyleProp(mark, 'opacity', Math.max(0.2, 1 - 0.85 * Math.abs(offsetFrac)).toFixed(2));
    }
    writer.setText(this.compassHeadingEl, translate(`hudChrome.compass.${compassPointOf(-facing)}`));
  }

  relocalize(): void {
    for (const [index, mark] of this.compassMarks.entries())
      mark.textContent = translate(`hudChrome.compass.${COMPASS_POINTS[index]}`);
    this.facing = Number.NaN;
  }
}
