// @vitest-environment happy-dom
import { PerspectiveCamera } from 'three';
import { expect, it, vi } from 'vitest';
import { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { EntityView } from '../entityView';
import type { Frame } from '../stage';
import { NameplateManager } from './nameplateManager';
import type { Sight } from './sight';

it('shows a name steadily that has room only without its calling', () => {
  let opacities: number[] = [];
  const pen = new Proxy({} as CanvasRenderingContext2D, {
    get: (_, key) => (key === 'measureText' ? (text: string) => ({ width: 7 * text.length }) : () => {}),
    set: (_, key, value) => key !== 'globalAlpha' || opacities.push(value) > 0,
  });
  vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue(pen as never);
  const camera = new PerspectiveCamera(60, 16 / 9, 0.3, 100);
  camera.position.set(0, 3, -6);
  camera.lookAt(0, 1.5, 10);
  camera.updateMatrixWorld();
  const standing = (id: number, templateId: string, x: number, z = 6.5) => {
    const someone = Object.assign(new Entity(id, { x, y: 0, z }), { kind: 'npc', templateId, name: templateId });
    const view = Object.assign(new EntityView(someone), { onScreen: true, distance: Math.hypot(x, z), height: 1.8 });
    view.group.position.copy(someone.pos);
    return [id, view] as const;
  };
  const manager = new NameplateManager(
    {
      sim: { playerId: 1, player: new Entity(1, { x: 0, y: 0, z: 0 }), markerFor: () => null } as unknown as GameWorld,
      views: new Map([standing(2, 'marshal_redbrook', 0), standing(3, 'smith_haldren', 2.6)]),
      camera,
      viewport: { width: 1280, height: 720 },
      sight: { hides: () => false } as unknown as Sight,
      showDevBadges: false,
      showNameplates: true,
      showOwnNameplate: false,
      showPlayerNameplates: true,
      showAllQuestObjects: false,
    },
    document.createElement('div'),
  );
  for (let index = 0; index < 40; index++) {
    if (index === 10) opacities = [];
    manager.update({ time: index / 30, dt: 1 / 30, index, eye: camera.position } as Frame);
  }
  expect(new Set(opacities)).toEqual(new Set([1]));
});
