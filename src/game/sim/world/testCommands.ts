// Right and wrong arguments for any row of the table, found by asking its checks.
import { emptyMoveInput } from '../../content/shared/moveInput';
import { INVALID } from './checks';
import type { Field } from './command';
import { type CommandName, commands } from './commands';

const marketQuery = {
  search: 'a',
  itemType: 'a',
  subtype: 'a',
  armorClass: 'a',
  primaryStat: 'a',
  rarity: 'a',
  sort: 'a',
  page: 0,
  collapseLowest: false,
};

/** A row whose field takes none of these needs a sample of its own here. */
const SAMPLES: unknown[] = [
  ...[2, true, 'chest', 'need', 'passive', 'poor', 'rare', 'normal', 'prompt', 'health', 'quest_accept'],
  ...['free', 'open', 'str', 'rift_gem_azure', '1v1'],
  ...[['tank'], ['quest_run'], [2], [{ itemId: 'a', count: 2 }]],
  ...[{ slotIndex: 2 }, { x: 2, z: 2 }, { timeMs: 2 }, { spec: null, rows: {} }, emptyMoveInput(), marketQuery],
  ...[{ itemId: 'a' }, { count: 2 }, { locked: true }, { confirmReplace: true }],
];

export function nested(levels: number): unknown[] {
  let list: unknown[] = [];
  for (let level = 0; level < levels; level++) list = [list];
  return list;
}

const RUBBISH: unknown[] = [
  undefined,
  null,
  false,
  2,
  'yes',
  'constructor',
  'a'.repeat(5000),
  [],
  [{}],
  {},
  { toString: 1 },
  JSON.parse('{ "__proto__": 1 }'),
  nested(200),
];

function rightValue([name, check]: Field): unknown {
  const sample = SAMPLES.find((value) => JSON.stringify(check(value)) === JSON.stringify(value));
  if (sample === undefined) throw new Error(`no sample passes the check of "${name}"`);
  return sample;
}

export function rightArguments(name: CommandName): unknown[] {
  return commands[name].fields.map(rightValue);
}

/** For each field in turn, each piece of rubbish that it must not take, among right values for the others. */
export function wrongArguments(name: CommandName): unknown[][] {
  const right = rightArguments(name);
  return commands[name].fields.flatMap(([, check], index) =>
    RUBBISH.filter((value) => check(value) === INVALID).map((value) => right.with(index, value)),
  );
}
