import { ConeGeometry, Group, InstancedMesh, Matrix4, MeshBasicMaterial, Quaternion, Vector3 } from 'three';
import type { Id } from '../../game/content/shared/constants';
import type { DevuFighterView, DevuMatchView } from '../../game/sim/world/views';
import type { EntityView } from '../entityView';

// Yards, cycles and turns a second.
const CONE = { radius: 0.12, height: 0.27, above: 0.5 };
const BOB = { reach: 0.08, pace: 0.7 };
const SPIN = 0.35;
const MOST = 5;
export const DEVU_TEAM_COLOURS = { A: 0xff5a40, B: 0x4aa8ff } as const;

const [place, turn, up, at, size] = [
  new Matrix4(),
  new Quaternion(),
  new Vector3(0, 1, 0),
  new Vector3(),
  new Vector3(1, 1, 1),
];

/** A point of light over every fighter in the maze, in his team's colour. */
export class DevuArenaMarkers {
  readonly group = Object.assign(new Group(), { name: 'devu-markers', visible: false });
  private readonly geometry = new ConeGeometry(CONE.radius, CONE.height, 6).rotateX(Math.PI);
  private readonly cones = { A: this.cone('A'), B: this.cone('B') };

  update(match: DevuMatchView | null, views: ReadonlyMap<Id, EntityView>, time: number): void {
    if (!match) {
      this.clear();
      return;
    }
    this.group.visible = true;
    this.hover(this.cones.A, match.teamA, views, time);
    this.hover(this.cones.B, match.teamB, views, time);
  }

  clear(): void {
    this.group.visible = false;
    this.cones.A.count = this.cones.B.count = 0;
  }

  dispose(): void {
    this.geometry.dispose();
    for (const cone of Object.values(this.cones)) {
      (cone.material as MeshBasicMaterial).dispose();
      cone.dispose();
    }
    this.group.removeFromParent();
  }

  private cone(team: 'A' | 'B'): InstancedMesh {
    const material = new MeshBasicMaterial({ color: DEVU_TEAM_COLOURS[team], fog: false });
    const cone = new InstancedMesh(this.geometry, material, MOST);
    this.group.add(Object.assign(cone, { frustumCulled: false }));
    return cone;
  }

  private hover(
    cone: InstancedMesh,
    team: readonly DevuFighterView[],
    views: ReadonlyMap<Id, EntityView>,
    time: number,
  ): void {
    cone.count = 0;
    for (const { pid, down } of team) {
      const view = views.get(pid);
      if (!view || down || !view.group.visible || cone.count >= MOST) continue;
      const phase = (pid % 7) * 0.9;
      const bob = BOB.reach * Math.sin(2 * Math.PI * BOB.pace * (time + phase));
      const { x, y, z } = view.group.position;
      at.set(x, y + view.height * view.liveScale + CONE.above + bob, z);
      turn.setFromAxisAngle(up, 2 * Math.PI * SPIN * time);
      cone.setMatrixAt(cone.count++, place.compose(at, turn, size));
    }
    cone.instanceMatrix.needsUpdate = true;
  }
}
