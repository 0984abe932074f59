import { riftGemIds } from '../../../content/instances/riftItems';
import { primaryStatKeys } from '../../../content/items/item';
import { bagRef } from '../../items/checks';
import { key, number, oneOf, optional } from '../../world/checks';
import { command } from '../../world/command';
import { riftOpenTreasure } from './cache';
import { enterRiftByCommand, leaveRift } from './entering';
import { enchantRiftGear, socketRiftGem, upgradeRiftGear } from './gear';

const ITEM = ['item', key] as const;
const REF = ['ref', optional(bagRef)] as const;

export const riftCommands = {
  enterRift: command(
    [
      ['seed', number],
      ['level', number],
    ],
    enterRiftByCommand,
  ),
  /** Portals, the way down and the ways out are walked into; this one asks from anywhere. */
  leaveRift: command([], leaveRift),
  riftOpenTreasure: command([['id', number]], riftOpenTreasure),
  upgradeRiftGear: command([ITEM, REF], (ctx, pid, item, ref) => upgradeRiftGear(ctx, pid, item, ref?.slotIndex), {
    once: true,
  }),
  enchantRiftGear: command(
    [ITEM, ['stat', oneOf(primaryStatKeys)], REF],
    (ctx, pid, item, stat, ref) => enchantRiftGear(ctx, pid, item, stat, ref?.slotIndex),
    { once: true },
  ),
  socketRiftGem: command(
    [ITEM, ['gem', oneOf(riftGemIds)], REF],
    (ctx, pid, item, gem, ref) => socketRiftGem(ctx, pid, item, gem, ref?.slotIndex),
    { once: true },
  ),
};
