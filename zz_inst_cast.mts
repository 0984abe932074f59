import { NodeIO } from '@gltf-transform/core';
import { Workshop } from '/work/main/tools/art/pipeline/workshop';

const w = new Workshop();
const files = await w.makeAll((row: { path: string }) => /hexr?Castle\.glb/.test(row.path));
for (const [path, file] of files) {
  const s = path.includes('hexr') ? 8.4 : 7.5;
  const doc = await new NodeIO().read(file);
  for (const mesh of doc.getRoot().listMeshes())
    for (const prim of mesh.listPrimitives()) {
      const pos = prim.getAttribute('POSITION')!;
      let z = 0,
        x1 = 0,
        y1 = 0;
      for (let i = 0; i < pos.getCount(); i++) {
        const [x, y, zz] = pos.getElement(i, []).map((v: number) => v * s);
        if (Math.abs(x) < 1.8 && y < 5.6 && zz > 4) {
          if (zz > z) z = zz;
          x1 = Math.max(x1, x);
          y1 = Math.max(y1, y);
        }
      }
      console.log(path, prim.getMaterial()?.getName(), { z, x1, y1 });
    }
}
