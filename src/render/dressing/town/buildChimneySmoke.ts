import { Group, Vector3 } from 'three';
import { decorModels } from '../../../game/content/models/decor';
import type { PlacedDecor } from '../../../game/content/towns/placedDecor';
import { dressingModel } from '../dressingModels';
import { buildPlumes, plumeLooks } from '../flames';
import { cellKeyAt } from '../merging/farBake';
import { decorMatrix } from '../worldProps';
import { groupedBy, type ZoneFeature } from '../zoneFeature';

/** Over every prop whose model has a chimney. */
export function buildChimneySmoke(decor: readonly PlacedDecor[]): ZoneFeature {
  const chimneys = decor.flatMap((placed) => {
    const socket = dressingModel(decorModels[placed.key].url)?.getObjectByName('Socket_Smoke');
    return socket ? socket.getWorldPosition(new Vector3()).applyMatrix4(decorMatrix(placed)) : [];
  });
  const cullGroups = [...groupedBy(chimneys, ({ x, z }) => cellKeyAt(x, z)).values()].map((near) =>
    new Group().add(buildPlumes(near, plumeLooks.smoke)),
  );
  const group = Object.assign(new Group(), { name: 'chimney-smoke' });
  for (const unit of cullGroups) group.add(unit);
  return { group, cullGroups };
}
