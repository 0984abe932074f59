// Whether to ask before a gather spends a charge: the world's own rule, run on what the client is told.
import { itemDefs } from '../../game/content/items/itemDefs';
import { checkTool, gatherToolOf, nodeKinds } from '../../game/content/items/materials';
import { stacksFit } from '../../game/content/items/stacks';
import { gatherOutlook, type ToolEffectSlot } from '../../game/content/professions/charms';
import type { ResourceNode } from '../../game/content/professions/nodes';
import { nodeForTool } from '../../game/content/professions/toolNode';
import { isShapeshiftForm } from '../../game/content/shared/constants';
import { translate } from '../../game/language/translate';
import { isBusy } from '../../game/sim/professions/work';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { HudServices } from '../hud/services';
import { itemDisplayName } from './itemParts';

type Asker = Pick<HudServices, 'confirmDialog'>;
type Slots = Pick<GameWorld, 'toolEffectSlots' | 'player'>;

/** As the rules hold them. Of a charm's maker the client knows only whether it was he. */
export function toolEffectSlotsByProfession({ toolEffectSlots, player }: Slots): Map<string, ToolEffectSlot> {
  return new Map(
    toolEffectSlots.map(({ professionId, effectId, charges, maxCharges, confirmMode, selfCrafted }) => [
      professionId,
      {
        effectId,
        durability: charges,
        maxDurability: maxCharges,
        confirmMode,
        ...(selfCrafted && { craftedBy: player.name }),
      },
    ]),
  );
}

/** Null unless the charm asks first, would change the gather, and the gather would not be refused anyway. */
export function gatherToolPrompt(world: GameWorld, node: ResourceNode): { effectId: string; charges: number } | null {
  const { player, inventory, gatheringProficiency } = world;
  const { professionId } = nodeKinds[node.type];
  const toolEffectSlots = toolEffectSlotsByProfession(world);
  const slot = toolEffectSlots.get(professionId);
  if (slot?.confirmMode !== 'prompt') return null;
  if (player.dead || player.inCombat || isBusy(player) || player.auras.some(({ kind }) => isShapeshiftForm(kind)))
    return null;
  if (!checkTool(inventory, professionId, gatheringProficiency.get(professionId) ?? 0, node.tier).enough) return null;
  const { itemId, baseItemId, extraUnits } = gatherOutlook(
    { inventory, gatheringProficiency, toolEffectSlots },
    node,
    true,
  );
  // Room for one more isn't enough: the charge would be spent on what doesn't fit.
  const helps = extraUnits > 0 || itemId !== baseItemId;
  if (!helps || !stacksFit(inventory, world.bagCapacity, [{ itemId, count: 1 + extraUnits }])) return null;
  return { effectId: slot.effectId, charges: slot.durability };
}

/** False where there is nothing to ask. Otherwise the gather follows his answer, whichever it is. */
export function askBeforeGathering(hud: Asker, world: GameWorld, node: ResourceNode): boolean {
  const charm = gatherToolPrompt(world, node);
  if (!charm) return false;
  hud.confirmDialog(
    translate('hudChrome.professions.toolEffectConfirmTitle', { effect: itemDisplayName(charm.effectId) }),
    translate('hudChrome.professions.toolEffectConfirmBody', { charges: charm.charges }),
    translate('hudChrome.professions.toolEffectConfirmAccept'),
    translate('hudChrome.professions.toolEffectConfirmDecline'),
    () => world.harvestNode(node.id, true),
    () => world.harvestNode(node.id),
  );
  return true;
}

/** The same for an item of the bags or the bar: the world would put a tool to work without the charm. */
export function askBeforeToolUse(hud: Asker, world: GameWorld, itemId: string): boolean {
  const tool = gatherToolOf(itemDefs[itemId]);
  const isReady = ({ id }: ResourceNode) => world.nodeHarvestableByMe(id);
  const node = tool && nodeForTool(tool.professionId, world.player.pos, isReady);
  return !!node && isReady(node) && askBeforeGathering(hud, world, node);
}
