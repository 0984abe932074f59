import type { WorldEvent } from '../../game/sim/world/worldEvent';
import { makeElement } from '../kit/elements';
import type { HudServices, HudWindow } from './services';

export interface WindowRow {
  /** Of its root element. */
  id: string;
  /** Unless it is early, nothing else may import its module but for types, or it is in the first chunk all the same. */
  load(): Promise<new (hud: HudServices, root: HTMLElement) => HudWindow>;
  /** Loaded behind the loading screen: a player needs it within his first minutes, and at once. */
  early?: true;
  /** Events that call for the window. It gets that event, and all that came while it was loading. */
  opensOn?: readonly WorldEvent['type'][];
  /** Nobody talks to two people at once. */
  tiedToNpc?: true;
  /** The body class under which it stands side by side with the bags. */
  besideBags?: string;
  /** The game's keys rest while it is open. */
  modal?: true;
  fixedSize?: true;
  /** Not stepped aside from other windows: it stays where its style sheet puts it, or it places itself. */
  placed?: 'byStyle' | 'byItself';
}

export type WindowOf<Row extends WindowRow> = InstanceType<Awaited<ReturnType<Row['load']>>>;

interface RackHost {
  hud: HudServices;
  /** Where the roots go. */
  parent: HTMLElement;
  onLoadFailure(error: unknown): void;
}

/** Holds the windows that have been built, and builds each of the others when it is first called for. */
export class WindowRack<
  Rows extends Record<string, WindowRow>,
  Name extends keyof Rows & string = keyof Rows & string,
> {
  /** In the order of their building. */
  readonly built: HudWindow[] = [];
  /** The same by name. */
  readonly loaded: { [N in Name]?: WindowOf<Rows[N]> } = {};
  private readonly loading = new Map<Name, Promise<HudWindow>>();
  /** Windows whose key was pressed an odd number of times while they were loading. */
  private readonly wanted = new Set<Name>();
  private readonly missed = new Map<Name, WorldEvent[]>();
  private readonly calledBy = new Map<string, Name[]>();

  constructor(
    private readonly rows: Rows,
    private readonly host: RackHost,
  ) {
    for (const name of this.names()) {
      for (const type of rows[name].opensOn ?? []) this.calledBy.set(type, [...(this.calledBy.get(type) ?? []), name]);
    }
  }

  get isModalOpen(): boolean {
    return this.built.some((window) => window.isOpen && window.root.dataset.modal);
  }

  has(name: string): name is Name {
    return Object.hasOwn(this.rows, name);
  }

  async loadEarly(): Promise<void> {
    await Promise.all(this.names().map((name) => this.rows[name].early && this.get(name)));
  }

  /** Built once. After a failure the next call tries again. */
  get<N extends Name>(name: N): Promise<WindowOf<Rows[N]>> {
    let window = this.loading.get(name);
    if (!window) {
      window = this.build(name);
      this.loading.set(name, window);
    }
    return window as Promise<WindowOf<Rows[N]>>;
  }

  /** At once if the window is there. If it can't be fetched the player is told, and nothing else happens. */
  use<N extends Name>(name: N, act: (window: WindowOf<Rows[N]>) => void): void {
    const window = this.loaded[name];
    if (window) act(window);
    else this.get(name).then(act, () => {});
  }

  toggle(name: Name): void {
    const window: HudWindow | undefined = this.loaded[name];
    if (window) window.toggle?.();
    else if (!this.wanted.delete(name)) {
      this.wanted.add(name);
      this.use(name, (arrived: HudWindow) => this.wanted.delete(name) && !arrived.isOpen && arrived.toggle?.());
    }
  }

  /** Escape, for windows that are on their way. Answers whether there were any. */
  dismissWanted(): boolean {
    const any = this.wanted.size > 0;
    this.wanted.clear();
    return any;
  }

  handEvent(event: WorldEvent): void {
    for (const window of this.built) window.onEvent?.(event);
    for (const events of this.missed.values()) events.push(event);
    const called = this.calledBy.get(event.type);
    if (!called) return;
    for (const name of called) {
      if (this.loaded[name] || this.missed.has(name)) continue;
      this.missed.set(name, [event]);
      this.use(name, () => {});
    }
  }

  private names(): Name[] {
    return Object.keys(this.rows) as Name[];
  }

  private async build(name: Name): Promise<HudWindow> {
    const { id, load, modal, tiedToNpc } = this.rows[name];
    const root = makeElement('div', {
      id,
      class: 'window panel',
      ...(modal && { 'data-modal': 'true' }),
      ...(tiedToNpc && { 'data-at-npc': 'true' }),
    });
    let window: HudWindow;
    try {
      const Kind = await load();
      this.host.parent.append(root);
      window = new Kind(this.host.hud, root);
    } catch (error) {
      root.remove();
      for (const waiting of [this.loading, this.wanted, this.missed]) waiting.delete(name);
      this.host.onLoadFailure(error);
      throw error;
    }
    this.loaded[name] = window as WindowOf<Rows[Name]>;
    this.built.push(window);
    const missed = this.missed.get(name) ?? [];
    this.missed.delete(name);
    for (const event of missed) window.onEvent?.(event);
    return window;
  }
}
