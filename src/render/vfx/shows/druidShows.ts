// The wind in the face of a druid who runs in travel form: streaks and dark corners over the picture.
import { Vector3 } from 'three';
import { distXZ } from '../../../game/content/shared/geometry';
import { clamp01, FULL_TURN, followShare } from '../../../game/content/shared/numbers';
import { hasAuraKind } from '../../../game/sim/auras/find';
import type { ShowStage } from './base/showStage';
import type { Show, Troupe } from './show';

/** Yards a second: a run, and what it takes beyond that for all the streaks. */
const SPEED = { from: 7, span: 3.5 };
/** Faster than this he hasn't run, but been moved. */
const TELEPORT_SPEED = 60;
const RATE = { up: 4, down: 6 };
const FAINTEST = 0.004;
const STREAKS = 28;
const VIGNETTE = 0.4;

/**
 * Gives 0.5 at 8.75 yards a second and 1 from 10.5, then 0 again from 60 on.
 */
export function travelIntensity(inTravelForm: boolean, speed: number, reducedMotion: boolean): number {
  return inTravelForm && !reducedMotion && speed < TELEPORT_SPEED ? clamp01((speed - SPEED.from) / SPEED.span) : 0;
}

class TravelSpeedOverlay {
  private readonly canvas = document.createElement('canvas');
  private readonly pen = this.canvas.getContext('2d');
  private vignette: CanvasGradient | null = null;
  /** From clear to pale along a line of length 1, which each streak stretches into its place. */
  private readonly streak = this.pen?.createLinearGradient(0, 0, 1, 0);
  private intensity = 0;
  private phase = 0;

  /** It lies right after the picture, and so under the HUD. */
  constructor(picture: HTMLElement) {
    this.canvas.className = 'travel-speed';
    this.canvas.style.cssText = 'position:absolute;inset:0;width:100%;height:100%;pointer-events:none;display:none';
    this.streak?.addColorStop(0, 'rgba(220,235,255,0)');
    this.streak?.addColorStop(1, 'rgba(220,235,255,0.5)');
    picture.after(this.canvas);
  }

  update(target: number, dt: number): void {
    this.intensity += (target - this.intensity) * followShare(target > this.intensity ? RATE.up : RATE.down, dt);
    this.phase += dt;
    // It stays up until it has faded out, and comes up as soon as there is a target, though the
    // intensity is still tiny.
    const display = this.intensity < FAINTEST && target <= 0 ? 'none' : 'block';
    // Has to come before the painting, which measures the canvas: with display none its client
    // width is 0.
    if (this.canvas.style.display !== display) this.canvas.style.display = display;
    if (display === 'block' && this.pen) this.paint(this.pen);
  }

  dispose(): void {
    this.canvas.remove();
  }

  private paint(pen: CanvasRenderingContext2D): void {
    const { canvas, intensity, phase } = this;
    const density = Math.min(devicePixelRatio || 1, 2);
    const width = Math.max(1, Math.round(canvas.clientWidth * density));
    const height = Math.max(1, Math.round(canvas.clientHeight * density));
    const reach = Math.hypot(width, height) / 2;
    // Setting a canvas's size clears it and resets its pen, so that is done only on a change. The
    // gradient is laid out in pixels of that size and is rebuilt with it.
    if (!this.vignette || canvas.width !== width || canvas.height !== height) {
      Object.assign(canvas, { width, height });
      this.vignette = pen.createRadialGradient(width / 2, height / 2, 0.45 * reach, width / 2, height / 2, reach);
      this.vignette.addColorStop(0, 'rgba(0,0,0,0)');
      this.vignette.addColorStop(1, 'rgba(0,0,0,1)');
    }
    // The last streak's transform may still be set from the frame before.
    pen.resetTransform();
    pen.clearRect(0, 0, width, height);
    pen.globalAlpha = VIGNETTE * intensity;
    pen.fillStyle = this.vignette;
    pen.fillRect(0, 0, width, height);

    pen.fillStyle = this.streak ?? '';
    // In shares of `reach`, half the diagonal. At full intensity a streak starts at 0.45 and ends
    // at 0.95 at most.
    const inner = 0.55 - 0.1 * intensity;
    for (let k = 0; k < STREAKS; k++) {
      const flicker = 0.5 + 0.5 * Math.sin(3 * phase + 1.7 * k);
      const length = Math.min(1 - inner, (0.18 + 0.32 * intensity) * (0.7 + 0.3 * flicker));
      pen.setTransform(1, 0, 0, 1, width / 2, height / 2);
      // The streaks stand a 28th of a turn apart, each shifted by a fixed amount of its own so
      // that the ring isn't regular, and the whole turns by 0.15 radians a second.
      pen.rotate((FULL_TURN * k) / STREAKS + 0.12 * Math.sin(12.9898 * k) + 0.15 * phase);
      // Maps the unit square filled below, and the gradient with it: its width becomes the
      // streak's length outward from `inner`, its height 3 pixels times the density.
      pen.transform(length * reach, 0, 0, 3 * density, inner * reach, 0);
      pen.globalAlpha = intensity * (0.45 + 0.55 * flicker);
      pen.fillRect(0, -0.5, 1, 1);
    }
  }
}

function travelSpeedFx(stage: ShowStage): Show {
  const { sim, scene } = stage;
  // With NaN the first distance is NaN too, which the `|| 0` below turns into standing still. A
  // start at 0 would count the way from the origin as speed.
  const last = new Vector3(Number.NaN, 0, 0);
  let overlay: TravelSpeedOverlay | null = null;
  return {
    draw(dt) {
      const at = scene.views.get(sim.playerId)?.group.position;
      // Returns before `last` is moved, so a step made in a frame of no duration still counts in
      // the next one.
      if (!at || dt <= 0) return;
      const target = travelIntensity(hasAuraKind(sim.player, 'form_travel'), distXZ(at, last) / dt || 0, stage.still);
      last.copy(at);
      // Made at the first need. From then on it is updated at a target of 0 as well, or it would
      // never fade out.
      if (target > 0) overlay ??= new TravelSpeedOverlay(scene.webgl.domElement);
      overlay?.update(target, dt);
    },
    dispose: () => overlay?.dispose(),
  };
}

const druidShows: Troupe = (stage) => [travelSpeedFx(stage)];
export default druidShows;
