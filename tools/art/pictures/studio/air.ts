// All that lies between the eye and the things: sky, clouds, haze, and the shine round lamps.

import { Vector3 } from 'three';
import { fractalNoise } from '../../../../src/game/content/shared/noise';
import { smoothstep } from '../../../../src/game/content/shared/numbers';
import { tone } from './mesh';
import { HEIGHT, type Stage, WIDTH } from './stage';

/** How far clouds go in a loop. Meanwhile they turn into those that come behind them. */
const DRIFT = 0.17;
const SMOKE_HEIGHT = 17; // yards
const SMOKE_LIFE = 0.4; // of a loop

const vectorOf = (hex: number, strength = 1) => new Vector3(...tone(hex, strength));

export class Air {
  private readonly zenith: Vector3;
  private readonly horizon: Vector3;
  private readonly haze: Vector3;
  private readonly glare: Vector3;
  private readonly cloudLight: Vector3;
  private readonly cloudShade: Vector3;
  private readonly mixed = new Vector3();
  private readonly ash = vectorOf(0xd8bcc4);
  private readonly gold = vectorOf(0xffd090, 1.15);
  private readonly ember = vectorOf(0xff7a3c, 1);
  private readonly seed: number;

  constructor(private readonly stage: Stage) {
    const { sky, haze, glare, clouds } = stage.mood;
    this.zenith = vectorOf(sky.zenith);
    this.horizon = vectorOf(sky.horizon);
    this.haze = vectorOf(haze.colour);
    this.glare = vectorOf(glare.colour, glare.strength);
    this.cloudLight = vectorOf(clouds?.light ?? 0);
    this.cloudShade = vectorOf(clouds?.shade ?? 0);
    this.seed = sky.zenith % 997;
  }

  /** In heights of the picture. */
  private fromGlare(x: number, y: number, flatness = 1): number {
    const { at } = this.stage.mood.glare;
    return Math.sqrt(((x - at[0] * WIDTH) / flatness) ** 2 + (y - at[1] * HEIGHT) ** 2) / HEIGHT;
  }

  private glareAt(x: number, y: number): number {
    return 0.55 * Math.exp(-this.fromGlare(x, y, 1.9) * 4.2) + Math.exp(-this.fromGlare(x, y) * 13);
  }

  sky(x: number, y: number, out: Vector3): void {
    const { view, mood } = this.stage;
    const rise = Math.max(0, 1 - y / (view.horizon * HEIGHT));
    const glare = this.glareAt(x, y);
    out.lerpVectors(this.horizon, this.zenith, 1 - (1 - Math.min(1, rise)) ** 2).lerp(this.haze, Math.exp(-rise * 9));
    out.addScaledVector(this.glare, glare);
    const { disc = 0, eclipsed, rising } = mood.glare;
    const outside = this.fromGlare(x, y) - disc;
    if (rising) this.risingSun(y, outside, out);
    if (mood.clouds && rise > 0) this.cloud(x, y, rise, glare, out);
    if (!disc || rising || outside > 0.2) return;
    if (!eclipsed) out.addScaledVector(this.glare, 6 * smoothstep(0.003, -0.003, outside));
    else if (outside < 0) out.copy(this.zenith).multiplyScalar(0.35);
    else out.addScaledVector(this.glare, 9 * Math.exp(-outside * 260) + 1.6 * Math.exp(-outside * 40));
  }

  /** It is redder toward the ground, and colours the sky round it. */
  private risingSun(y: number, outside: number, out: Vector3): void {
    const { at, disc = 0 } = this.stage.mood.glare;
    const height = (at[1] - y / HEIGHT) / disc;
    this.mixed.lerpVectors(this.ember, this.gold, smoothstep(-0.9, 0.7, height));
    out.lerp(this.mixed, smoothstep(0.0015, -0.0015, outside));
    if (outside > 0) out.addScaledVector(this.ember, 0.4 * Math.exp(-outside * 9));
  }

  /** Pixels that the wind carries the clouds of a row in a whole loop. */
  drift(y: number): number {
    const { view, mood } = this.stage;
    return (DRIFT * WIDTH * (mood.clouds?.size ?? 1) * (1 - y / (view.horizon * HEIGHT) + 0.42)) / 3.4;
  }

  /** Clouds lie on a ceiling; a cloud is lit where it gets thinner toward the glare. */
  private cloud(x: number, y: number, rise: number, glare: number, out: Vector3): void {
    const {
      moment,
      mood: {
        clouds,
        glare: { at },
      },
    } = this.stage;
    const density = (column: number, up: number): number => {
      const away = 1 / (up + 0.42) / (clouds?.size ?? 1);
      const across = (column / WIDTH - 0.5) * 3.4 * away + 9;
      const mixed = this.stage.passing(DRIFT, (gone) => fractalNoise(across - gone, away * 4.6, this.seed, 5));
      return mixed + (mixed - 0.5) * 0.6 * moment * (1 - moment);
    };
    const thickness = density(x, rise) - (0.72 - 0.45 * (clouds?.cover ?? 0));
    if (thickness <= 0) return;
    const step = 0.022 / (this.fromGlare(x, y) + 0.02);
    const toward = density(
      x + (at[0] * WIDTH - x) * step,
      rise - ((at[1] * HEIGHT - y) * step) / HEIGHT / this.stage.view.horizon,
    );
    const lit = smoothstep(-0.06, 0.1, density(x, rise) - toward) * 0.8 + smoothstep(0.09, 0, thickness) * 0.25;
    this.mixed
      .lerpVectors(this.cloudShade, this.cloudLight, lit)
      .addScaledVector(this.glare, glare * (0.35 + 1.2 * lit));
    out.lerp(this.mixed, smoothstep(0, 0.07, thickness) * smoothstep(0.04, 0.3, rise) * 0.92);
  }

  /** Veils the colour of a place that is seen at a pixel. */
  veil(x: number, y: number, place: Vector3, colour: Vector3): void {
    const { distance, mist } = this.stage.mood.haze;
    let depth = place.z / distance;
    if (mist && place.y < mist.height * 5) {
      const drift = smoothstep(0.25, 0.75, fractalNoise((x / WIDTH) * 4, (y / HEIGHT) * 15, this.seed, 2));
      depth += (place.z / mist.distance) * Math.exp(-Math.max(0, place.y) / mist.height) * (0.4 + 1.2 * drift);
    }
    colour.lerp(this.mixed.copy(this.haze).addScaledVector(this.glare, this.glareAt(x, y) * 0.7), 1 - Math.exp(-depth));
  }

  /** Smoke that rises before a place. In a film's loop its fires are lit, and by the end the wind has taken it. */
  smoke(x: number, y: number, place: Vector3, colour: Vector3): void {
    const { fires, moment, view } = this.stage;
    for (const [k, fire] of fires.entries()) {
      const share = fire.z / place.z;
      const up = (view.eye + (place.y - view.eye) * share - fire.y) / SMOKE_HEIGHT;
      if (up <= 0 || up >= 1 || share > 1.02) continue;
      // When what is here now left the chimney.
      const left = moment - up * SMOKE_LIFE;
      const burning = smoothstep(0.01 + k * 0.03, 0.08 + k * 0.03, left) * smoothstep(0.99, 0.82 + k * 0.03, moment);
      if (!burning) continue;
      const bend = 7 * (fractalNoise(left * 9, k * 7, 3, 2) - 0.5);
      const aside = (place.x * share - fire.x - 9 * up ** 1.5 - bend * up) / (0.5 + 2.6 * up);
      const thick = smoothstep(0.12, 0.62, fractalNoise(aside * 0.9 + 5, left * 26, k, 3));
      const dense = burning * thick * Math.exp(-aside * aside) * (1 - up) * smoothstep(0, 0.05, up);
      colour.lerp(this.mixed.copy(this.ash).addScaledVector(this.glare, this.glareAt(x, y) / 2), 0.75 * dense);
    }
  }

  /** Adds the light that the air scatters along a ray, up to the thing that ends it. */
  halos(ray: Vector3, distance: number, colour: Vector3): void {
    for (const { place, colour: light, halo } of this.stage.lamps) {
      if (!halo) continue;
      const above = place.y - this.stage.view.eye;
      const along = place.x * ray.x + above * ray.y + place.z * ray.z;
      const miss = Math.sqrt(place.x ** 2 + above ** 2 + place.z ** 2 - along ** 2 + 0.02);
      const beyond = (distance - along) / miss;
      colour.addScaledVector(
        light,
        (0.004 * halo * (1 + beyond / (1 + Math.abs(beyond)))) / (miss * (1 + miss * 0.3 + miss * miss * 0.25)),
      );
    }
  }
}
