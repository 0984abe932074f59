import { translate } from '../../game/language/translate';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudServices, MenuItem } from '../hud/services';

export function petOfPlayer(world: GameWorld): Entity | undefined {
  return world.entities.get(world.player.petId ?? -1);
}

/** A tamed pet doesn't come back. */
function askBeforeParting(hud: HudServices, { name }: Entity, part: () => void): void {
  hud.confirmDialog(
    translate('hud.pet.abandon'),
    translate('hud.pet.abandonBody', { name }),
    translate('hud.pet.abandonConfirm'),
    translate('hud.pet.cancel'),
    part,
  );
}

/** The same for the ability that does it. False where there is nothing to ask. */
export function askBeforeRelease(hud: HudServices, abilityId: string): boolean {
  const world = hud.world();
  const pet = petOfPlayer(world);
  const releases = world.resolvedAbility(abilityId)?.effects.some(({ type }) => type === 'dismissPet');
  if (!pet || !releases) return false;
  askBeforeParting(hud, pet, () => world.castAbility(abilityId));
  return true;
}

export function petMenuItems(hud: HudServices, pet: Entity): MenuItem[] {
  const { name, dead } = pet;
  const world = hud.world();
  const rename = () =>
    hud.inputDialog({
      title: translate('hud.pet.rename'),
      label: translate('hud.pet.renameLabel'),
      value: name,
      selectText: true,
      placeholder: translate('hud.pet.petNamePlaceholder'),
      okText: translate('hud.pet.renameConfirm'),
      onOk: (typed) => world.renamePet(typed),
    });
  const abandon = () => askBeforeParting(hud, pet, () => world.abandonPet());
  const items: MenuItem[] = [{ label: translate('hud.pet.rename'), run: rename }];
  // The others call a new one: they know no Patch Up, and the world lets only a hunter abandon his.
  if (world.player.templateId === 'hunter') {
    if (dead) items.push({ label: translate('hud.pet.revive'), run: () => world.castAbility('revive_pet') });
    items.push({ label: translate('hud.pet.abandon'), run: abandon });
  }
  return items;
}
