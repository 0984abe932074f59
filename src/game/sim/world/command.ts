// One row of the table of commands: its fields, its rule, and what is peculiar to it.
import type { Id } from '../../content/shared/constants';
import { type Check, type Checked, INVALID } from './checks';
import { refuse } from './replies';
import type { WorldContext } from './worldContext';
import { closedMessages } from './worldMessages';

/** An argument: its name on the wire (never `cmd`, `rid`, `t` or `m`, which are the frame's own), and its check. */
export type Field = readonly [name: string, check: Check<unknown>];

/** The last line is for the compiler's first look at a row, when it doesn't know the fields yet. */
type Arguments<Fields> = Fields extends readonly [readonly [string, infer First], ...infer Rest]
  ? undefined extends Checked<First>
    ? [Checked<First>?, ...Arguments<Rest>]
    : [Checked<First>, ...Arguments<Rest>]
  : Fields extends readonly []
    ? []
    : never[];

/** Refuses by answering false, or a record whose `ok` is. */
type Rule<Args extends unknown[]> = (ctx: WorldContext, pid: Id, ...args: Args) => unknown;

interface CommandOptions<Args extends unknown[]> {
  /** A dead player is told so, and the rule isn't asked. */
  alive?: true;
  /**
   * A silent refusal stays silent: the client sends it by itself, and it may well come to nothing, or it answers to something
   * that may have gone meanwhile.
   */
  quiet?: true;
  /** Sent twice it would act twice, on whatever has slid into its place: a client waits for the first answer. */
  once?: true;
  /** The frame's fixed fields, where `cmd` isn't the name in snake_case. Null: it travels in no command frame. */
  wire?: { cmd: string; [fixed: string]: string } | null;
  /** The arguments as they are sent, where the frame leaves a default out. */
  trim?: (...args: Args) => Args;
  /** The caller awaits the yes or no, so that a realm has time to give it. */
  awaited?: true;
  /** The caller gets the rule's own answer; `refused` if the rule was never asked, `sent` if it is far away. */
  answers?: { refused: unknown; sent: unknown };
}

export interface Command<Args extends unknown[] = unknown[], Answer = unknown> extends CommandOptions<Args> {
  fields: readonly Field[];
  rule: Rule<Args>;
  /** The sentence of one that only a realm obeys: all that a world says to it. */
  closed?: string;
  /** For the compiler alone. */
  types?: { args: Args; answer: Answer };
}

type AnswerBy<Options> = Options extends { awaited: true }
  ? Promise<boolean>
  : Options extends { answers: { refused: infer Answer } }
    ? Answer
    : boolean;

export function command<const Fields extends readonly Field[], Options extends object = object>(
  fields: Fields,
  rule: NoInfer<Rule<Arguments<Fields>>>,
  options?: Options & NoInfer<CommandOptions<Arguments<Fields>>>,
): Command<Arguments<Fields>, AnswerBy<Options>> {
  return { fields, rule, ...options };
}

/** A command whose rule is a realm's own. */
export function onlineOnly<const Fields extends readonly Field[], Options extends object = object>(
  fields: Fields,
  options?: Options & NoInfer<CommandOptions<Arguments<Fields>>>,
): Command<Arguments<Fields>, AnswerBy<Options>> {
  const sentence = closedMessages.online;
  return { fields, rule: (ctx, pid, ..._args) => refuse(ctx, pid, sentence), closed: sentence, ...options };
}

/** A command of one game profile. Its rule comes with that profile, by the name that it has on the wire. */
export function profileCommand<
  const Fields extends readonly Field[],
  Options extends { wire: { cmd: string; m: string } },
>(
  fields: Fields,
  options: Options & NoInfer<CommandOptions<Arguments<Fields>>>,
): Command<Arguments<Fields>, AnswerBy<Options>> {
  const sentence = closedMessages.profile;
  const rule: Rule<Arguments<Fields>> = (ctx, pid, ...args) => {
    const own = ctx.rules.commands[options.wire.m];
    return own ? own(ctx, pid, ...(args as never[])) : refuse(ctx, pid, sentence);
  };
  return { fields, rule, closed: sentence, ...options };
}

/** One value a field, never more, so that no sender can reach a rule's further parameters. Null if any is wrong. */
export function checkArguments(fields: readonly Field[], args: readonly unknown[]): unknown[] | null {
  const checked = fields.map(([, check], index) => check(args[index]));
  return checked.includes(INVALID) ? null : checked;
}
