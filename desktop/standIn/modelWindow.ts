import type { Question, Rectangle, ShellWindow, WindowEvents, WindowOptions } from '../platform';

/** Where a window's page is. The model alone only remembers what was asked of it. */
export interface PageHost {
  load(url: string): void;
  reload(): void;
  send(channel: string, payload: unknown): void;
  isGone(): boolean;
  close(): void;
  /** The window has another size, or has come and gone. */
  arrange?(): void;
}

export class RecordedPage implements PageHost {
  readonly sent: [channel: string, payload: unknown][] = [];
  readonly loaded: string[] = [];
  gone = false;
  reloads = 0;

  load(url: string): void {
    this.loaded.push(url);
  }
  reload(): void {
    this.gone = false;
    this.reloads++;
  }
  send(channel: string, payload: unknown): void {
    this.sent.push([channel, payload]);
  }
  isGone(): boolean {
    return this.gone;
  }
  close(): void {}
  /** All that came on a channel, the latest last. */
  on(channel: string): unknown[] {
    return this.sent.flatMap(([to, payload]) => (to === channel ? [payload] : []));
  }
}

type Listeners = { [Event in keyof WindowEvents]?: WindowEvents[Event][] };

/** A window's state, as a window manager would keep it. */
export class ModelWindow implements ShellWindow {
  private readonly listeners: Listeners = {};
  private normal: Rectangle;
  private destroyed = false;
  private visible: boolean;
  private minimized = false;
  private maximized = false;
  private fullScreen = false;
  private devTools = false;
  focused = false;

  constructor(
    readonly options: WindowOptions,
    private readonly screenAt: (bounds: Rectangle) => Rectangle,
    private readonly onDestroyed: () => void,
    private readonly answer: (question: Question) => Promise<number>,
    readonly page: PageHost,
  ) {
    const { x, y, width, height, shown } = options;
    this.normal = { x, y, width, height };
    this.visible = shown;
  }

  on<Event extends keyof WindowEvents>(event: Event, listener: WindowEvents[Event]): void {
    this.listeners[event] ??= [];
    (this.listeners[event] as WindowEvents[Event][]).push(listener);
  }

  emit<Event extends keyof WindowEvents>(event: Event, ...given: Parameters<WindowEvents[Event]>): void {
    for (const listener of [...(this.listeners[event] ?? [])])
      (listener as (...args: Parameters<WindowEvents[Event]>) => void)(...given);
  }

  isDestroyed = (): boolean => this.destroyed;
  isPageDestroyed = (): boolean => this.destroyed;
  isVisible = (): boolean => this.alive(this.visible);
  isMinimized = (): boolean => this.alive(this.minimized);
  isMaximized = (): boolean => this.alive(this.maximized);
  isFullScreen = (): boolean => this.alive(this.fullScreen);
  isFocused = (): boolean => this.alive(this.focused);
  areDevToolsOpen = (): boolean => this.alive(this.devTools);
  normalBounds = (): Rectangle => this.alive({ ...this.normal });
  bounds = (): Rectangle =>
    this.alive(this.fullScreen || this.maximized ? { ...this.screenAt(this.normal) } : { ...this.normal });

  /** What real ones do when they are asked anything after their end. */
  private alive<Value>(value: Value): Value {
    if (this.destroyed) throw new Error('the window is gone');
    return value;
  }

  private change(
    apply: () => void,
    ...events: ('shown' | 'hidden' | 'focused' | 'minimized' | 'restored' | 'resized' | 'moved')[]
  ) {
    this.alive(apply());
    this.page.arrange?.();
    for (const event of events) this.emit(event);
  }

  show(): void {
    this.change(
      () => {
        this.visible = this.focused = true;
      },
      'shown',
      'focused',
    );
  }
  focus(): void {
    if (this.minimized) return;
    this.change(() => {
      this.focused = true;
    }, 'focused');
  }
  restore(): void {
    this.change(() => {
      this.minimized = false;
    }, 'restored');
  }
  /** As on real systems, this shows a hidden window. */
  maximize(): void {
    this.change(() => {
      this.maximized = this.visible = true;
    }, 'resized');
  }
  setFullScreen(on: boolean): void {
    this.change(() => {
      this.fullScreen = on;
    }, 'resized');
  }
  load(url: string): void {
    this.alive(this.page.load(url));
  }
  reload(): void {
    this.alive(this.page.reload());
  }
  send(channel: string, payload: unknown): void {
    this.alive(this.page.send(channel, structuredClone(payload)));
  }
  openDevTools(): void {
    this.devTools = this.alive(true);
  }
  closeDevTools(): void {
    this.devTools = this.alive(false);
  }

  ask = (question: Question): Promise<number> => this.answer(question);

  // the player's hands

  moveTo(bounds: Partial<Rectangle>): void {
    const before = this.normal;
    this.change(() => {
      this.normal = { ...before, ...bounds };
    });
    if (this.normal.width !== before.width || this.normal.height !== before.height) this.emit('resized');
    if (this.normal.x !== before.x || this.normal.y !== before.y) this.emit('moved');
  }
  minimize(): void {
    this.change(() => {
      this.minimized = true;
      this.focused = false;
    }, 'minimized');
  }
  blur(): void {
    this.focused = this.alive(false);
  }
  /** Answers whether the page would get the key. */
  press(key: {
    key: string;
    code?: string;
    control?: boolean;
    shift?: boolean;
    alt?: boolean;
    meta?: boolean;
  }): boolean {
    let consumed = false;
    this.emit('key', { type: 'keyDown', ...key }, () => {
      consumed = true;
    });
    return !consumed;
  }
  /** Answers whether the page may go there. */
  navigate(url: string, isMainFrame?: boolean): boolean {
    let cancelled = false;
    this.emit('navigating', { url, isMainFrame }, () => {
      cancelled = true;
    });
    return !cancelled;
  }
  close(): void {
    if (this.destroyed) return;
    this.emit('closing');
    this.destroyed = true;
    this.page.close();
    this.emit('closed');
    this.onDestroyed();
  }
}
