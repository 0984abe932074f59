/*
 * Draws clipped bushes, an urn, a bench and a gazebo by adding shapes to the model it is handed;
 * nothing is returned. The pieces nest: clippedBall is the green ball of the topiary and of
 * roseBall, the urn holds a shrunken roseBall, and the gazebo has roseBalls by its posts and a
 * whole urn in its middle. Helpers draw about the origin and `within` moves them, so a change to a
 * small one shows in each larger one.
 */
import { GARDEN } from '../estates/styles';
import { rose } from '../hedgewick/hedge';
import { roses } from '../hedgewick/paints';
import { at } from '../solid/faces';
import { lathe } from '../solid/lathe';
import * as p from '../solid/paints';
import { around, bothSides, type Profile, type SolidModel, spread } from '../solid/solidModel';
import { spire } from '../town/roofs';

const yew = p.paint('clipped_yew', 0x4f8f4a, 'Hedge');
const box = p.paint('clipped_box', 0x6fae49, 'Hedge');

function clippedBall(model: SolidModel, y: number, radius: number): void {
  // Pairs of radius and height, widest halfway up, so `y` is the ball's middle. With y = 1.35 and
  // radius 0.64 it spans 0.71 to 1.99.
  const profile: Profile = [0, 0.75, 1, 0.75, 0].map((share, k) => [share * radius, [0, 0.35, 1, 1.65, 2][k] * radius]);
  model.turned(at(0, y - radius, 0), profile, box, { sides: 10 });
}

export function topiaryCone(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.6, 0, 0.62, 0.3, 0, 0.3], GARDEN.stone, 4);
  const profile: Profile = [
    [0, 0],
    [0.85, 0.15],
    [0.5, 1.6],
    [0, 3],
  ];
  model.turned(at(0, 0.35, 0), profile, yew, { sides: 10 });
}

export function topiaryBalls(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [0.35, 0, 0.55, 0.5, 0.08, 0.5, 0.06, 2.6], GARDEN.stone, 4);
  clippedBall(model, 1.35, 0.64);
  clippedBall(model, 2.55, 0.43);
}

/** In urns it is clipped. */
function roseBall(model: SolidModel): void {
  clippedBall(model, 0.55, 0.7);
  for (const [k, turn] of around(7).entries()) {
    const [x, y, z] = [0.6 * Math.sin(turn), k % 2 ? 1.05 : 0.7, 0.6 * Math.cos(turn)];
    rose(model, [x, y - 0.1, z], 0.15, roses[k % 3 ? 0 : 1]);
  }
}

export function gardenUrn(model: SolidModel): void {
  model.box(at(0, 0, 0), [0.9, 1.1, 0.9], GARDEN.stone);
  lathe(model, at(0, 1.1, 0), [0.3, 0, 0.12, 0.18, 0.45, 0.5, 0.38, 0.75, 0.55, 0.88], GARDEN.trim);
  // Scaled, the ball spans about 1.55 to 2.53 while the urn's rim is at 1.98, so its lower part
  // sits inside.
  model.within(at(0, 1.65, 0).multiply(at(0, 0, 0).makeScale(0.8, 0.7, 0.8)), () => roseBall(model));
}

export function gardenBench(model: SolidModel): void {
  for (const side of bothSides) model.box(at(0.9 * side, 0, 0), [0.3, 0.45, 0.6], GARDEN.trim);
  model.box(at(0, 0.43, 0), [2.4, 0.16, 0.7], GARDEN.stone, { closed: true });
  for (const x of spread(-1, 1, 5)) model.box(at(x, 0.58, -0.28), [0.14, 0.45, 0.12], GARDEN.stone);
  model.box(at(0, 1, -0.28), [2.4, 0.12, 0.2], GARDEN.stone, { closed: true });
}

export function gazebo(model: SolidModel): void {
  lathe(model, at(0, 0, 0), [3.7, 0, 3.7, 0.2, 3.3, 0.2, 3.3, 0.4, 0, 0.4], GARDEN.stone);
  for (const [k, turn] of around(8, 0.5).entries()) {
    model.within(at(0, 0.4, 0, turn), () => {
      // From the floor at 0.4 a post reaches 3.9, where the ring under the roof begins.
      lathe(model, at(0, 0, 2.9), [0.3, 0, 0.2, 0.25, 0.17, 3.3, 0.3, 3.5], p.linen, 6);
      if (k % 2) model.within(at(0, 0, 3.3), () => roseBall(model));
    });
  }
  lathe(model, at(0, 3.9, 0), [0, 0, 3.2, 0, 3.3, 0.5], GARDEN.stone);
  model.within(at(0, 4.4, 0), () => spire(model, 3.4, 2.4, GARDEN.roof, 8));
  // It stands on the ground, so the floor hides the lowest 0.4 of its plinth.
  gardenUrn(model);
}
