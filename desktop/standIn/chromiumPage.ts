// A real page for a modelled window.
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { BrowserContext, CDPSession, Page } from 'playwright-core';
import type { SendingFrame } from '../platform';
import type { ModelWindow, PageHost } from './modelWindow';
import { pageScript } from './pageScript';

/**
 * What the page needs from outside itself. `request` brings an answer back to the page, `tell`
 * doesn't.
 */
export interface ChromiumSurroundings {
  context: () => BrowserContext;
  /** The app's addresses as Chromium can open them, and back. */
  toWeb: (url: string) => string;
  toApp: (url: string) => string;
  request: (from: SendingFrame, channel: string, ...args: unknown[]) => Promise<unknown>;
  tell: (from: SendingFrame, channel: string, payload: unknown) => void;
  /** In which size a page is drawn, if not in its window's. */
  viewport?: { width: number; height: number };
  /** A player sits before it: the window on the screen has its own size. */
  visible: boolean;
}

/** Under this name, which no page can guess, texts come and go. */
export const BINDING = `standIn${randomUUID().replaceAll('-', '')}`;

/**
 * With an `id` the page waits for an answer under that number; without one, only the first
 * argument is passed on.
 */
interface Message {
  id?: number;
  channel: string;
  args: unknown[];
}

/**
 * Calls from the window become steps in one chain of promises, so loading, resizing and closing
 * happen in the order they were asked for. In the other direction, events of the page and of its
 * debugging session become events of the window, and calls from the page's script go to the
 * surroundings.
 */
export class ChromiumPage implements PageHost {
  private page: Page | null = null;
  private session: CDPSession | null = null;
  private url = '';
  private crashed = false;
  /**
   * Set before the closing step has its turn, so that failures of steps cut short aren't printed
   * and the page's own `close` event doesn't close the window again.
   */
  private closing = false;
  /**
   * Stays true over reloads and new pages, so the window hears `painted` once at most.
   */
  private painted = false;
  /** The shell's own loading isn't a navigation of the page's. */
  private isLoading = false;
  /**
   * By the number of the script context, as Chromium reported it; `receive` looks up the sender
   * here.
   */
  private readonly origins = new Map<number, string>();
  /**
   * Null while no document of the main frame is ready, and what is sent then is dropped.
   */
  private mainContext: number | null = null;
  private work: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly window: () => ModelWindow,
    private readonly around: ChromiumSurroundings,
  ) {}

  /**
   * The address is kept at once, not in turn: a step still waiting goes to the latest one.
   */
  load(url: string): void {
    this.url = url;
    this.inTurn(async () => {
      await this.open();
      await this.goTo();
    });
  }

  reload(): void {
    this.inTurn(async () => {
      if (this.crashed) {
        // Chromium can't bring the dead one back; the profile is the same.
        const old = this.page;
        // The new page must be there before the old one closes. By then `this.page` is the new
        // one, so the old page's `close` event is ignored; the other way round it would close the
        // window.
        await this.open();
        await old?.close();
      }
      await this.goTo();
    });
  }

  /**
   * Also true before the first page has been opened.
   */
  isGone = (): boolean => this.crashed || this.page === null;

  close(): void {
    this.closing = true;
    this.inTurn(async () => {
      await this.page?.close();
    });
  }

  arrange(): void {
    const { visible, viewport } = this.around;
    if (visible || viewport) return;
    // Read now, not in turn, so each step carries the size of its own moment.
    const { width, height } = this.window().bounds();
    this.inTurn(async () => {
      if (!this.isGone()) await this.page?.setViewportSize({ width, height });
    });
  }

  send(channel: string, payload: unknown): void {
    this.say({ channel, payload }, this.mainContext);
  }

  private inTurn(step: () => Promise<void>): void {
    // The catch leaves the chain resolved, so one failed step doesn't stop those after it.
    this.work = this.work.then(step).catch((error) => {
      if (!this.closing) console.error('[stand-in]', error);
    });
  }

  private say(message: object, contextId: number | null): void {
    if (contextId === null) return;
    // JSON is valid as a script expression, so the message needs no further escaping.
    const expression = `globalThis.${BINDING}In?.(${JSON.stringify(message)})`;
    // A page that has just gone hears nothing, as in the runtime.
    this.session?.send('Runtime.evaluate', { contextId, expression }).catch(() => {});
  }

  private async goTo(): Promise<void> {
    // Lets the document request of this load pass without asking the window. Waiting for `commit`
    // ends that early, so what the page starts afterwards is asked about, and `finally` ends it
    // when the load fails too.
    this.isLoading = true;
    try {
      await this.page?.goto(this.around.toWeb(this.url), { waitUntil: 'commit' });
    } finally {
      this.isLoading = false;
    }
  }

  private async open(): Promise<void> {
    const { around, window } = this;
    const context = around.context();
    // Chromium begins with a page of its own, which the first window takes.
    const page =
      context.pages().find((each) => each.url() === 'about:blank' && !this.page) ?? (await context.newPage());
    const session = await context.newCDPSession(page);
    this.page = page;
    this.session = session;
    this.crashed = false;
    // Context numbers belong to a session, so the old page's number must not be used with the new
    // one.
    this.mainContext = null;
    if (around.viewport) await page.setViewportSize(around.viewport);

    // The listeners are attached before the domains are enabled, since `Runtime.enable` reports
    // the contexts that exist already. They may name `mainFrame`, declared further down, because
    // it has its value by then.
    session.on('Runtime.executionContextCreated', ({ context: { id, origin, auxData } }) => {
      this.origins.set(id, origin);
      // Frames within the page and isolated worlds have contexts too; `send` must reach only the
      // main frame's own.
      if (auxData?.isDefault && auxData.frameId === mainFrame) this.mainContext = id;
    });
    session.on('Runtime.executionContextDestroyed', ({ executionContextId }) => {
      this.origins.delete(executionContextId);
      if (this.mainContext === executionContextId) this.mainContext = null;
    });
    session.on('Runtime.bindingCalled', ({ payload, executionContextId }) =>
      this.receive(JSON.parse(payload), executionContextId),
    );
    session.on('Page.lifecycleEvent', ({ name, frameId }) => {
      if (frameId !== mainFrame || page.url() === 'about:blank') return;
      if (name === 'firstPaint' && !this.painted) {
        this.painted = true;
        window().emit('painted');
      }
      if (name === 'load') window().emit('loaded');
    });
    session.on('Page.windowOpen', ({ url }) => window().emit('windowWanted', around.toApp(url)));
    // A paused request hangs until it is continued or failed, so each gets one of the two. Failing
    // it leaves the present page where it is.
    session.on('Fetch.requestPaused', ({ requestId, request, frameId }) => {
      const allowed = this.isLoading || window().navigate(around.toApp(request.url), frameId === mainFrame);
      const answer = allowed
        ? session.send('Fetch.continueRequest', { requestId })
        : session.send('Fetch.failRequest', { requestId, errorReason: 'Aborted' });
      answer.catch(() => {});
    });
    const { frameTree } = await session.send('Page.getFrameTree');
    const mainFrame = frameTree.frame.id;
    const script = pageScript(BINDING, readFileSync(window().options.page.bridgeScript, 'utf8'));
    await session.send('Page.enable');
    await session.send('Page.setLifecycleEventsEnabled', { enabled: true });
    await session.send('Runtime.enable');
    await session.send('Runtime.addBinding', { name: BINDING });
    // Has to come before `goTo`, for it works on documents created from then on.
    await session.send('Page.addScriptToEvaluateOnNewDocument', { source: script });
    await session.send('Fetch.enable', { patterns: [{ resourceType: 'Document' }] });

    page.on('console', (line) => {
      const { url, lineNumber } = line.location();
      window().emit('consoleLine', {
        level: line.type(),
        message: line.text(),
        sourceId: around.toApp(url),
        lineNumber,
      });
    });
    // Uncaught errors don't arrive as console lines, so they are turned into one here.
    page.on('pageerror', (error) =>
      window().emit('consoleLine', { level: 'error', message: `Uncaught ${error.stack ?? error.message}` }),
    );
    page.on('crash', () => {
      this.crashed = true;
      window().emit('pageGone', { reason: 'crashed', exitCode: 5 });
    });
    page.on('close', () => {
      if (this.page === page && !this.closing) window().close();
    });
  }

  private async receive({ id, channel, args }: Message, contextId: number): Promise<void> {
    // From whom it is, Chromium says, and not the message.
    const from = { origin: this.around.toApp(this.origins.get(contextId) ?? '') };
    if (id === undefined) {
      this.around.tell(from, channel, args[0]);
      return;
    }
    try {
      // Goes to the context that asked, not to `mainContext`, which may be a frame's parent or a
      // later document.
      this.say({ id, value: await this.around.request(from, channel, ...args) }, contextId);
    } catch (error) {
      this.say({ id, error: String(error) }, contextId);
    }
  }
}
