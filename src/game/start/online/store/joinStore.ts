import { StoreHud } from '../../../../ui/store/storeHud';
import type { RunningWorld } from '../../runningWorld';
import { api } from '../api';
import { createSorviumHooks } from './sorviumHooks';

/** Puts wallet and Sorvium on the HUD, and opens the shop where the realm has one. */
export async function joinStore({ hud }: RunningWorld): Promise<void> {
  const store = new StoreHud(hud);
  hud.store = store;
  hud.addPiece(store);
  store.relocalize();
  const services = await api.standIns();
  if (services.includes('sorvium')) store.openShop(createSorviumHooks(() => store.refreshSorvium()));
}
