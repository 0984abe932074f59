import { Group, type Object3D } from 'three';
import { activeWorld, hasCustomTopology, zoneAt } from '../../game/content/activeWorld';
import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { resourceNodes } from '../../game/content/professions/nodes';
import { terrainHeight } from '../../game/content/terrain/lattice';
import { squareLampsOf } from '../../game/content/towns/fixtures';
import { placedDecor } from '../../game/content/towns/placedDecor';
import { roadsideSitesFor } from '../../game/sim/movement/roadsideSitesFor';
import { disposeTree } from '../assets/materials';
import { registerAssetPreload } from '../assets/preloads';
import { lightSite, registerLightAnchors } from '../look/nightLights';
import type { Frame, PictureSystem, Stage } from '../stage';
import { buildCampBraziers } from './buildCampBraziers';
import { buildGatherNodes } from './buildGatherNodes';
import { buildStationProps } from './buildStationProps';
import { buildStreetlamps } from './buildStreetlamps';
import { loadDressingModels, tryBuilding } from './dressingModels';
import { buildEastbrookTown, type TownView } from './eastbrookTown';
import { buildPlumes, plumeLooks, plumePixelHeight } from './flames';
import { worldAmbientPoints } from './markers';
import { nightLooks } from './nightLooks';
import type { PropsView } from './propsView';
import { buildWorldProps } from './worldProps';

registerAssetPreload(loadDressingModels);

/** Everything that stands in the open world and isn't ground, plant or entity. */
export class Dressing implements PictureSystem {
  private readonly group = Object.assign(new Group(), { name: 'dressing', userData: { renderCategory: 'props' } });
  private readonly town: TownView | undefined;
  private readonly props: PropsView;

  constructor(stage: Stage) {
    const { seed } = stage;
    const world = activeWorld();
    const groundAt = (x: number, z: number) => terrainHeight(x, z, seed);
    const decor = placedDecor(world, seed);

    this.town = tryBuilding(() => buildEastbrookTown(world, groundAt));
    if (this.town) this.addTown(stage, this.town);
    this.props = buildWorldProps(decor, world.props.fences, groundAt);
    stage.scene.add(this.group.add(this.props.group));

    const squareLamps = squareLampsOf(world).map(({ x, z, rot }) => ({
      x,
      y: groundAt(x, z),
      z,
      roadYaw: rot,
      areaId: zoneAt(x, z).id,
    }));
    const nodes = buildGatherNodes(hasCustomTopology(world) ? [] : resourceNodes, groundAt);
    stage.gatherNodeMeshes.push(...nodes.group.children.flatMap((batch) => batch.children));
    for (const build of [
      () => buildStationProps(world, groundAt),
      () => buildStreetlamps([...roadsideSitesFor(seed), ...squareLamps]),
      () => buildCampBraziers(decor),
      () => nodes,
    ]) {
      tryBuilding(() => stage.attachZoneFeature(build()));
    }
    stage.ambientPointSources.push(...worldAmbientPoints(seed));
    const doors = Object.values(dungeonDefs).filter((dungeon) => dungeon.overworldDoor !== false);
    registerLightAnchors(
      'dungeon-doors',
      doors.map(({ doorPos: { x, z } }) => lightSite(x, groundAt(x, z) + 2.2, z, nightLooks.portal)),
    );
  }

  sync(frame: Frame): void {
    this.group.visible = frame.outdoors;
    if (!frame.outdoors) return;
    plumePixelHeight.value = frame.pixelHeight;
    this.props.update(frame);
    this.town?.update(frame);
  }

  dispose(): void {
    this.town?.dispose();
    this.props.dispose();
    disposeTree(this.group.removeFromParent());
  }

  private addTown(stage: Stage, town: TownView): void {
    registerLightAnchors('eastbrook', town.lights);
    if (town.chimneys.length > 0) town.group.add(buildPlumes(town.chimneys, plumeLooks.smoke));
    this.group.add(town.group);
    town.group.traverse((object) => {
      object.updateMatrix();
      object.matrixAutoUpdate = false;
    });
    if (!stage.webgl.extensions.has('KHR_parallel_shader_compile')) return;
    const ready = new WeakSet<Object3D>();
    const asked = new WeakSet<Object3D>();
    town.setRevealGate({
      // Asked from the first frame on: only then are the lights there that the programs depend on.
      rootReady(root) {
        const open = () => ready.add(root); // a failed compile must not hide the town for good
        if (!asked.has(root)) stage.compileGate(root).then(open, open);
        asked.add(root);
        return ready.has(root);
      },
    });
  }
}
