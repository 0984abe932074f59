// A scene is set up in front of a level eye: x to the right, y up, z away, in yards.

import { Euler, Matrix4, Quaternion, Vector3 } from 'three';
import { FULL_TURN, lerp, smoothstep } from '../../../../src/game/content/shared/numbers';
import type { SeededRandom } from '../../../../src/game/content/shared/random';
import type { Pen } from '../brush';
import type { Lens, Placed } from './film';
import { type Coat, type Model, type Triple, tone } from './mesh';
import { sheet } from './shapes';

export const WIDTH = 1920; // pixels
export const HEIGHT = 1080; // pixels
export const NEAREST = 0.4; // yards

export interface View {
  /** Height of the eye. */
  eye: number;
  /** Share of the picture above the horizon. */
  horizon: number;
  /** Pixels a yard, one yard away. */
  focal: number;
}

export interface Mood {
  sky: { zenith: number; horizon: number };
  clouds?: { cover: number; light: number; shade: number; size?: number };
  /** The bright place of the sky, in shares of the picture; it colours the haze round it. */
  glare: {
    at: Triple;
    colour: number;
    strength: number;
    disc?: number;
    eclipsed?: boolean;
    /** A sun that one can look at. Clouds pass before it. */
    rising?: boolean;
    shafts?: number;
  };
  /** The light that casts shadows, up to `reach` yards away. A painter may take it from a better side than the glare. */
  sun?: { from: Triple; colour: Triple; reach: number };
  ambient: { above: Triple; below: Triple };
  /** At `distance` two thirds of a thing's colour are haze. Mist is thicker haze that lies low. */
  haze: { colour: number; distance: number; mist?: { distance: number; height: number } };
  water?: { level: number; colour: number; ripple: number };
}

export interface Lamp {
  place: Vector3;
  colour: Vector3;
  /** How much the air round it shines. */
  halo: number;
  /** Throws shadows toward the viewer. */
  throws: boolean;
}

export interface Pose {
  scale?: number | Triple;
  /** Radians about the upright; a model's front faces the viewer at 0. */
  turn?: number;
  lean?: number;
  /** Stands at this height instead of on the ground. */
  y?: number;
  tint?: Triple;
  leafTint?: Triple;
}

/** Beyond this a tree's light copy serves. */
const FAR_TREES = 110; // yards

export class Stage {
  readonly things: Placed[] = [];
  readonly lamps: Lamp[] = [];
  /** Chimneys' tops. */
  readonly fires: Vector3[] = [];
  /** Last touches with the brush: rain, sparks, birds. */
  readonly touches: ((pen: Pen) => void)[] = [];
  heightAt: (x: number, z: number) => number = () => 0;

  readonly lens: Lens = {
    perspective: true,
    project: (point) => {
      const { eye, horizon, focal } = this.view;
      const nearness = point.z > NEAREST ? 1 / point.z : Number.NaN;
      point.set(
        WIDTH / 2 + point.x * focal * nearness,
        HEIGHT * horizon - (point.y - eye) * focal * nearness,
        nearness,
      );
    },
  };

  constructor(
    readonly view: View,
    readonly mood: Mood,
    readonly random: SeededRandom,
    /** Share of a film's loop that is gone. At 0 a scene is as it is painted. */
    readonly moment = 0,
  ) {}

  /** To and fro so many times in a film's loop, and at rest at its ends. */
  swing(times: number): number {
    return Math.sin(this.moment * times * FULL_TURN);
  }

  /** A pattern that the wind carries so far in a film's loop, and that turns meanwhile into what comes behind it. */
  passing(far: number, patternAt: (gone: number) => number): number {
    if (!this.moment) return patternAt(0);
    return lerp(patternAt(far * this.moment), patternAt(far * (this.moment - 1)), smoothstep(0, 1, this.moment));
  }

  /** The x that is seen at a share of the picture's width, `z` away. */
  across(share: number, z: number): number {
    return ((share - 0.5) * WIDTH * z) / this.view.focal;
  }

  /** The ground, as fine in the picture far away as near by, and wide enough to cast shadows in from the sides. */
  land(near: number, far: number, heightAt: Stage['heightAt'], coat: Coat): void {
    this.heightAt = heightAt;
    const placeAt = (u: number, v: number) => {
      const z = near * (far / near) ** v;
      const x = this.across(u * 1.3 - 0.15, z);
      return [x, heightAt(x, z), z];
    };
    this.add([{ ...sheet(520, 460, placeAt, coat), name: 'land' }]);
  }

  /** For shapes that were made in their place. */
  add(model: Model): void {
    for (const mesh of model) this.things.push({ mesh, matrix: new Matrix4() });
  }

  /** Answers the way from the model's own space into the scene. */
  put(
    model: Model,
    x: number,
    z: number,
    { scale = 1, turn = 0, lean = 0, y = this.heightAt(x, z), tint, leafTint }: Pose = {},
  ): Matrix4 {
    const size = typeof scale === 'number' ? new Vector3(scale, scale, scale) : new Vector3(...scale);
    const rotation = new Quaternion().setFromEuler(new Euler(0, Math.PI + turn, lean, 'ZYX'));
    const matrix = new Matrix4().compose(new Vector3(x, y, z), rotation, size);
    const far = z / size.y > FAR_TREES && model.some(({ name }) => name.endsWith('Far'));
    for (const mesh of model) {
      if (mesh.name.endsWith('Far') === far) this.things.push({ mesh, matrix, tint: (mesh.leafy && leafTint) || tint });
    }
    return matrix;
  }

  /** Like `put`, but by the share of the picture's width. */
  show(model: Model, share: number, z: number, pose?: Pose): Matrix4 {
    return this.put(model, this.across(share, z), z, pose);
  }

  /** Tries `count` places in view; `poseAt` answers nothing where none shall stand. */
  scatter(
    models: Model[],
    count: number,
    [near, far]: Triple,
    poseAt: (x: number, z: number, share: number) => Pose | false,
  ): void {
    for (let k = 0; k < count; k++) {
      const z = near + (far - near) * this.random.next();
      const share = this.random.range(-0.08, 1.08);
      const x = this.across(share, z);
      const pose = poseAt(x, z, share);
      if (pose) this.put(models[k % models.length], x, z, { turn: this.random.range(0, FULL_TURN), ...pose });
    }
  }

  lamp(place: Triple | Vector3, hex: number, strength: number, halo = 1, throws = false): void {
    const at = this.lamps.length;
    const flicker = 1 + 0.2 * this.swing(7 + at) * this.swing(19 - 2 * at);
    const colour = new Vector3(...tone(hex, strength * flicker));
    this.lamps.push({ place: new Vector3(...place), colour, halo, throws });
  }
}
