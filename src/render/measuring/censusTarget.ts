import { Light, type Object3D } from 'three';
import type { Screen } from '../pacing/screen';
import { categoryOf } from './renderCategory';
import type { CensusTarget } from './sceneCensus';

const holdsLight = (root: Object3D): boolean =>
  (root instanceof Light && root.layers.mask !== 0) || root.children.some(holdsLight);

/** Layers are asked of each thing by itself, so that what hangs from it stays. */
function hideDrawables(root: Object3D): () => void {
  const masks = new Map<Object3D, number>();
  root.traverse((object) => {
    if (object instanceof Light) return;
    masks.set(object, object.layers.mask);
    object.layers.mask = 0;
  });
  return () => {
    for (const [object, mask] of masks) object.layers.mask = mask;
  };
}

function rootOf(root: Object3D) {
  const category = categoryOf(root);
  // The number of lights is part of every program: with a light gone, all of them would be linked anew.
  if (!holdsLight(root))
    return {
      category,
      get visible() {
        return root.visible;
      },
      setVisible: (on: boolean) => void Object.assign(root, { visible: on }),
    };
  let show: (() => void) | null = null;
  return {
    category,
    get visible() {
      return root.visible && show === null;
    },
    setVisible(on: boolean) {
      show?.();
      show = on || !root.visible ? null : hideDrawables(root);
    },
  };
}

export function censusTarget(screen: Screen, scene: Object3D): CensusTarget {
  const { webgl } = screen;
  const { info } = webgl;
  let drawsShadows = true;
  return {
    children: () => scene.children.filter((child) => !(child instanceof Light)).map(rootOf),
    render: () => screen.drawOnce(drawsShadows),
    counters: () => info.render,
    resetCounters: () => info.reset(),
    countersAutoReset: () => info.autoReset,
    setCountersAutoReset: (on) => void Object.assign(info, { autoReset: on }),
    programCount: () => info.programs?.length ?? 0,
    textureCount: () => info.memory.textures,
    geometryCount: () => info.memory.geometries,
    shadowsEnabled: () => webgl.shadowMap.enabled,
    shadowAutoUpdate: () => drawsShadows,
    setShadowAutoUpdate: (on) => {
      drawsShadows = on;
    },
    discardOutOfBand: () => screen.discardOutOfBand(),
  };
}
