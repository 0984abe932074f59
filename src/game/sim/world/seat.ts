// A `GameWorld` for one player, generated from the tables.
import { installWorld } from '../../content/activeWorld';
import { type CommandName, commandNames } from './commands';
import { queries, readings } from './readings';
import type { Viewer } from './viewer';

/** Has every member of `GameWorld`. Only the compiler doesn't know, since they are put there in loops. */
export class Seat {
  constructor(
    protected readonly viewer: Viewer,
    act: (name: CommandName, args: unknown[]) => unknown,
  ) {
    const members = this as Record<string, unknown>;
    for (const name of commandNames) members[name] = (...args: unknown[]) => act(name, args);
    for (const [name, ask] of Object.entries<(viewer: Viewer, ...args: never[]) => unknown>(queries)) {
      members[name] = (...args: never[]) => ask(onOwnGround(viewer), ...args);
    }
  }

  static {
    for (const [name, read] of Object.entries<(viewer: Viewer) => unknown>(readings)) {
      Object.defineProperty(Seat.prototype, name, {
        get(this: Seat) {
          return read(onOwnGround(this.viewer));
        },
        configurable: true,
      });
    }
  }
}

/** Ground and obstacles are those of the installed content, and a process may hold several worlds. */
function onOwnGround(viewer: Viewer): Viewer {
  installWorld(viewer.ctx.worldContent);
  return viewer;
}
