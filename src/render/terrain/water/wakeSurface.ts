// Where wakes lift the water: those cells of a sheet that lie in the wave field are drawn in small pieces instead.
import {
  type BufferGeometry,
  InstancedBufferAttribute,
  InstancedBufferGeometry,
  Mesh,
  PlaneGeometry,
  type ShaderMaterial,
  Sphere,
  Vector2,
  type Vector4,
} from 'three';
import type { WaterWaveSimulation } from './waterWaves';

const PIECES = 12; // along a cell's side: as fine as the waves are worked out
/** In the sheet's index: the first corner of a cell, the one below it, the next, and the one across. */
const CORNERS = [0, 1, 2, 4];
const INDICES = 6;

export class WakeSurface {
  readonly mesh: Mesh<InstancedBufferGeometry, ShaderMaterial>;
  private readonly cells: InstancedBufferAttribute;
  private readonly gates: InstancedBufferAttribute;
  private readonly cutAt = new Vector2(Number.NaN);

  /** `material` is the sheet's own but for knowing that it draws pieces. */
  constructor(
    private readonly sheet: BufferGeometry,
    material: ShaderMaterial,
    private readonly waves: WaterWaveSimulation['uniforms'],
    cellSize: number,
  ) {
    const most = (Math.ceil(waves.uWaveSize.value / cellSize) + 1) ** 2;
    this.cells = new InstancedBufferAttribute(new Float32Array(4 * most), 4);
    this.gates = new InstancedBufferAttribute(new Float32Array(4 * most), 4);
    const piece = new PlaneGeometry(1, 1, PIECES, PIECES);
    const geometry = new InstancedBufferGeometry()
      .setIndex(piece.index)
      .setAttribute('position', piece.getAttribute('position'))
      .setAttribute('aCell', this.cells)
      .setAttribute('aGates', this.gates);
    geometry.boundingSphere = new Sphere();
    this.mesh = new Mesh(geometry as InstancedBufferGeometry, material);
    this.mesh.visible = false;
  }

  sync(): void {
    const { mesh, cutAt, waves } = this;
    const cut: Vector4 = mesh.material.uniforms.uCut.value;
    if (waves.uWaveEnabled.value === 0) {
      if (!mesh.visible) return;
      cut.set(0, 0, 0, 0);
      cutAt.x = Number.NaN;
      mesh.visible = false;
    } else if (!cutAt.equals(waves.uWaveOrigin.value)) {
      cutAt.copy(waves.uWaveOrigin.value);
      mesh.visible = this.cutOut(cut) > 0;
    }
  }

  /** Takes all cells that touch the field, so that the water lies still along the edge of what is cut out. */
  private cutOut(cut: Vector4): number {
    const { cells, gates, cutAt, mesh, sheet } = this;
    const { geometry } = mesh;
    const size = this.waves.uWaveSize.value;
    const corners = sheet.index?.array ?? [];
    const places = sheet.getAttribute('position').array;
    const swell = sheet.getAttribute('aSwellGate').array;
    cut.set(Infinity, Infinity, -Infinity, -Infinity);
    let count = 0;
    for (let at = 0; at < corners.length && count < cells.count; at += INDICES) {
      const first = 3 * corners[at];
      const last = 3 * corners[at + 4];
      const [x0, z0, x1, z1] = [places[first], places[first + 2], places[last], places[last + 2]];
      if (x1 <= cutAt.x || z1 <= cutAt.y || x0 >= cutAt.x + size || z0 >= cutAt.y + size) continue;
      cells.setXYZW(count, x0, z0, x1, z1);
      for (let corner = 0; corner < 4; corner++) gates.array[4 * count + corner] = swell[corners[at + CORNERS[corner]]];
      cut.set(Math.min(cut.x, x0), Math.min(cut.y, z0), Math.max(cut.z, x1), Math.max(cut.w, z1));
      count++;
    }
    if (count === 0) cut.set(0, 0, 0, 0);
    cells.needsUpdate = gates.needsUpdate = true;
    geometry.instanceCount = count;
    const reach = Math.hypot(cut.z - cut.x, cut.w - cut.y) / 2 + 1;
    geometry.boundingSphere?.set(mesh.position.clone().set((cut.x + cut.z) / 2, 0, (cut.y + cut.w) / 2), reach);
    return count;
  }
}
