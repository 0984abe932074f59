import { BoxGeometry, Group, Mesh, MeshBasicMaterial, Scene, Vector3 } from 'three';
import { expect, it, vi } from 'vitest';
import type { AmbientPoint } from '../../game/audio/ambience';
import { dungeonInstanceOrigin } from '../../game/content/instances/space';
import { registeredLightSites } from '../look/nightLights';
import type { Frame, Stage } from '../stage';
import { InteriorBuilder } from './interiorBuilder';

const freed = vi.fn();
const lost = vi.fn(() => false);
vi.mock('./buildInterior', () => ({
  buildInterior: async () => {
    if (lost()) throw new Error('The line was lost');
    const geometry = new BoxGeometry();
    geometry.addEventListener('dispose', freed);
    const group = new Group().add(new Mesh(geometry, new MeshBasicMaterial()));
    const at = { x: 1, y: 2, z: 3 };
    return { group, lights: [{ ...at, radius: 5, r: 1, g: 1, b: 1, intensity: 9 }], hearths: [at, at] };
  },
}));

const frameAt = (x: number, z: number) =>
  ({
    focus: new Vector3(x, 0, z),
    eye: new Vector3(x, 4, z - 7),
    subject: new Vector3(x, 1, z),
    dt: 0.1,
    time: 0,
  }) as Frame;

const crypt = dungeonInstanceOrigin(0, 1);

function emptyStage(heard: AmbientPoint[] = []) {
  const scene = new Scene();
  const stage = { scene, seed: 1, lowGfx: true, compileGate: async () => {}, ambientPointSources: heard };
  return { scene, view: new InteriorBuilder(stage as unknown as Stage) };
}

it('builds a hall when somebody comes in, and gives all of it back when he has left', async () => {
  const forge: AmbientPoint = { id: 'world:forge', kind: 'forge', x: 0, y: 0, z: 0 };
  const heard = [forge];
  const { scene, view } = emptyStage(heard);
  for (let visit = 1; visit <= 10; visit++) {
    expect(view.isReadyAt(crypt.x, crypt.z)).toBe(false);
    view.sync(frameAt(crypt.x, crypt.z));
    await view.ready;
    expect(view.isReadyAt(crypt.x, crypt.z)).toBe(true);
    expect(scene.children[0].position).toMatchObject({ x: crypt.x, z: crypt.z });
    expect(registeredLightSites()).toMatchObject([{ x: crypt.x + 1, z: crypt.z + 3 }]);
    expect(heard[2]).toMatchObject({ kind: 'brazier', x: crypt.x + 1, z: crypt.z + 3 });
    view.sync(frameAt(0, 0));
    expect(heard).toEqual([forge]);
    expect([scene.children.length, registeredLightSites().length, freed.mock.calls.length]).toEqual([0, 0, visit]);
  }
  // Who turns round on the threshold leaves nothing behind either.
  view.sync(frameAt(crypt.x, crypt.z));
  const building = view.ready;
  view.sync(frameAt(0, 0));
  await building;
  expect(scene.children).toEqual([]);
});

it('tries a hall again that was lost on the way, while somebody stands in it', async () => {
  const { scene, view } = emptyStage();
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {});
  const stay = async (frames: number) => {
    for (let frame = 0; frame < frames; frame++) view.sync(frameAt(crypt.x, crypt.z));
    await view.ready;
    return [view.isReadyAt(crypt.x, crypt.z), scene.children.length];
  };
  lost.mockReturnValueOnce(true);
  expect([await stay(1), await stay(10), await stay(60)]).toEqual([
    [false, 0],
    [false, 0],
    [true, 1],
  ]);
  expect(complaint).toHaveBeenCalledOnce();
});
