// Whom a player looks at, what he looks like, and what his client keeps with him.
import { flag, json, key, nullable, number, oneOf, optional, shape } from '../checks';
import { command } from '../command';
import { changeSkin, changeWeaponSkin, setHelmHidden, toggleWeaponStow, wearHonour } from './looks';
import { claimEventSkin, unequipMechChroma } from './skinCaches';
import { greetNpc, tabTarget, targetEntity, targetFriend } from './targeting';

const LONGEST_BAR_LAYOUT = 16 * 1024; // characters of JSON

export const playerCommands = {
  targetEntity: command([['id', nullable(number)]], targetEntity, { wire: { cmd: 'target' } }),
  tabTarget: command([], (ctx, pid) => tabTarget(ctx, pid, 1)),
  tabTargetPrev: command([], (ctx, pid) => tabTarget(ctx, pid, -1)),
  targetNearestFriendly: command([], (ctx, pid) => targetFriend(ctx, pid, 'nearest')),
  friendlyTabTarget: command([], (ctx, pid) => targetFriend(ctx, pid, 'next')),
  /** The person turns to the player for a while. */
  greetNpc: command([['id', number]], greetNpc, { quiet: true }),

  changeSkin: command(
    [
      ['skin', number],
      ['catalog', optional(key)],
    ],
    changeSkin,
  ),
  changeWeaponSkin: command(
    [
      ['skin', nullable(key)],
      ['wtype', nullable(key)],
    ],
    (ctx, pid, skin, type) => changeWeaponSkin(ctx, pid, skin, type ?? ''),
  ),
  setActiveTitle: command([['deed', nullable(key)]], (ctx, pid, deed) => wearHonour(ctx, pid, 'title', deed)),
  setActiveBorder: command([['deed', nullable(key)]], (ctx, pid, deed) => wearHonour(ctx, pid, 'border', deed)),
  setHelmHidden: command([['hidden', flag]], setHelmHidden),
  toggleWeaponStow: command([], toggleWeaponStow),
  unequipMechChroma: command([['chroma', key]], unequipMechChroma),
  claimEventSkin: command([['index', number]], claimEventSkin, { awaited: true }),

  saveActionBarLayout: command([['layout', json(LONGEST_BAR_LAYOUT)]], (ctx, pid, layout) => {
    const record = ctx.players.get(pid);
    if (record) record.actionBarLayout = layout;
  }),
  /** How long a quest's text was read. No rule cares. */
  reportTelemetry: command(
    [
      ['kind', oneOf(['quest_accept', 'quest_turnin'])],
      ['data', shape({ timeMs: number })],
    ],
    () => true,
  ),
};
