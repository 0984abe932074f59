// The table of commands, gathered from the folders of their rules, and the frames in which they travel.
// No rule imports a `commands.ts`: so the table stands outside the rules' ring of imports, and can be built at load.

import { castingCommands } from '../casting/commands';
import { chatCommands } from '../chat/commands';
import { classCommands } from '../classes/commands';
import { combatCommands } from '../combat/commands';
import { economyCommands } from '../economy/commands';
import { finderCommands } from '../finder/commands';
import { groupCommands } from '../groups/commands';
import { instanceCommands } from '../instances/commands';
import { itemCommands } from '../items/commands';
import { lootCommands } from '../loot/commands';
import { movementCommands } from '../movement/commands';
import { petCommands } from '../pets/commands';
import { professionCommands } from '../professions/commands';
import { kal7Commands } from '../profile/commands';
import { pvpCommands } from '../pvp/commands';
import { questCommands } from '../quests/commands';
import { ridingCommands } from '../riding/commands';
import { socialCommands } from '../social/commands';
import { playerCommands } from './choices/playerCommands';
import { type Command, checkArguments } from './command';

const table = {
  ...playerCommands,
  ...movementCommands,
  ...ridingCommands,
  ...combatCommands,
  ...castingCommands,
  ...classCommands,
  ...petCommands,
  ...itemCommands,
  ...lootCommands,
  ...questCommands,
  ...professionCommands,
  ...chatCommands,
  ...groupCommands,
  ...finderCommands,
  ...socialCommands,
  ...economyCommands,
  ...instanceCommands,
  ...pvpCommands,
  ...kal7Commands,
};

export type CommandName = keyof typeof table;
export type ArgsOf<Name extends CommandName> = NonNullable<(typeof table)[Name]['types']>['args'];
export type AnswerOf<Name extends CommandName> = NonNullable<(typeof table)[Name]['types']>['answer'];

/** For those who treat all rows alike. */
export const commands = table as unknown as Readonly<Record<CommandName, Command>>;
export const commandNames = Object.keys(table) as CommandName[];

export interface CommandFrame {
  cmd: string;
  [field: string]: unknown;
}
export type DecodedCommand = { [Name in CommandName]: { name: Name; args: ArgsOf<Name> } }[CommandName];

function fixedFields(name: CommandName): CommandFrame {
  return commands[name].wire ?? { cmd: name.replace(/[A-Z]/g, (capital) => `_${capital.toLowerCase()}`) };
}

/** Several rows may share a `cmd`, and differ in their other fixed fields. */
const rowsByCmd = new Map<unknown, { name: CommandName; fixed: [string, unknown][] }[]>();
for (const name of commandNames.filter((each) => commands[each].wire !== null)) {
  const { cmd, ...fixed } = fixedFields(name);
  rowsByCmd.set(cmd, [...(rowsByCmd.get(cmd) ?? []), { name, fixed: Object.entries(fixed) }]);
}

export function encodeCommand<Name extends CommandName>(name: Name, args: ArgsOf<Name>): CommandFrame {
  const { fields, trim } = commands[name];
  const sent: unknown[] = trim?.(...args) ?? args;
  const frame = { ...fixedFields(name) };
  fields.forEach(([field], index) => {
    if (sent[index] !== undefined) frame[field] = sent[index];
  });
  return frame;
}

/** Null for anything but a known command whose every field passes its check. Fields that it doesn't know are dropped. */
export function decodeCommand(frame: unknown): DecodedCommand | null {
  if (typeof frame !== 'object' || frame === null) return null;
  const sent = frame as CommandFrame;
  const name = rowsByCmd.get(sent.cmd)?.find(({ fixed }) => fixed.every(([field, is]) => sent[field] === is))?.name;
  if (!name) return null;
  const { fields } = commands[name];
  const args = checkArguments(
    fields,
    fields.map(([field]) => sent[field]),
  );
  return args && ({ name, args } as DecodedCommand);
}
