// The village's own players: they turn out wherever people are missing, and go home after the match.
import { npcLook } from '../../../content/models/worn';
import { type Id, PLAYER_CLASSES } from '../../../content/shared/constants';
import { addPlayer, removePlayer, setPlayerLevel } from '../../world/population/players';
import type { WorldContext } from '../../world/worldContext';

const NAMES = [
  'Barley Tom',
  'Hob Turner',
  'Wat Thatcher',
  'Madge Furrow',
  'Nell Haywain',
  'Old Perrin',
  'Cob Millward',
  'Sib Larkspur',
  'Jack Stubble',
  'Tansy Reed',
  'Wilf Ploughman',
  'Dora Bramble',
  'Gib Cartwright',
  'Rose Tanner',
  'Ned Scythe',
  'Hattie Loom',
  'Bart Coppice',
  'Meg Applegarth',
  'Rafe Hurdle',
  'Joan Barrow',
  'Piers Gleaner',
  'Kit Winnow',
  'Ada Sheaf',
  'Ralph Tithe',
  'Betty Churn',
  'Hugh Fallow',
  'Maud Pippin',
  'Sam Haycock',
  'Ellie Quern',
  'Dick Harrow',
] as const;

/** Each has his own name while there are enough of them, and with it his face. */
export function spawnVcupBot(ctx: WorldContext, level: number): Id {
  const { vcup } = ctx;
  const taken = new Set(vcup?.botPids.map((pid) => ctx.players.get(pid)?.name));
  const turn = vcup?.nextMatchId ?? 0;
  const inTurn = NAMES.map((_, index) => NAMES[(index + 7 * turn) % NAMES.length]);
  const name = inTurn.find((each) => !taken.has(each)) ?? inTurn[0];
  const cls = PLAYER_CLASSES[NAMES.indexOf(name) % PLAYER_CLASSES.length];
  const record = addPlayer(ctx, cls, name);
  record.isVcupBot = true;
  const { entityId } = record;
  if (level > 1) setPlayerLevel(ctx, entityId, level);
  const unit = ctx.entities.get(entityId);
  if (unit) {
    unit.modularAppearance = npcLook(name).app;
    unit.weaponStowed = true;
  }
  vcup?.botPids.push(entityId);
  return entityId;
}

export function removeIdleVcupBots(ctx: WorldContext): boolean {
  const { vcup } = ctx;
  if (!vcup || vcup.botPids.length === 0) return false;
  const idle = vcup.botPids.filter((pid) => !vcup.seats.has(pid));
  if (idle.length === 0) return false;
  vcup.botPids = vcup.botPids.filter((pid) => vcup.seats.has(pid));
  for (const pid of idle) removePlayer(ctx, pid);
  return true;
}
