// Puts the app's own bridge script before the scripts of a page, with what it expects of the runtime round it.

/** Runs in the page, so it may use nothing from here. `post` sends a text to the stand-in. */
function surround(bindingName: string, runBridge: (require: (name: string) => unknown) => void): void {
  const post: (text: string) => void = Reflect.get(globalThis, bindingName);
  Reflect.deleteProperty(globalThis, bindingName);
  // As in the runtime, frames within the page get none of it.
  if (globalThis.window !== globalThis.top) return;

  type Listener = (event: null, payload: unknown) => void;
  const waiting = new Map<number, (answer: { value?: unknown; error?: string }) => void>();
  const listeners = new Map<string, Set<Listener>>();
  let lastId = 0;
  Object.defineProperty(globalThis, `${bindingName}In`, {
    value(message: { id?: number; channel?: string; payload?: unknown; value?: unknown; error?: string }) {
      if (message.id !== undefined) waiting.get(message.id)?.(message);
      else for (const listener of [...(listeners.get(message.channel ?? '') ?? [])]) listener(null, message.payload);
    },
  });

  // The player's keys go to the shell first.
  addEventListener(
    'keydown',
    (event) => {
      const { key, code, ctrlKey: control, shiftKey: shift, altKey: alt, metaKey: meta } = event;
      // What merely types a letter or holds a direction isn't worth stopping the page for.
      if (event.repeat || (key.length === 1 && !control && !alt && !meta)) return;
      const ask = new XMLHttpRequest();
      ask.open('POST', `/${bindingName}/key`, false);
      ask.send(JSON.stringify({ key, code, control, shift, alt, meta }));
      if (ask.responseText !== 'consumed') return;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    true,
  );

  runBridge(() => ({
    contextBridge: {
      exposeInMainWorld: (name: string, api: object) =>
        Object.defineProperty(globalThis, name, { value: Object.freeze(api), enumerable: true }),
    },
    ipcRenderer: {
      invoke: (channel: string, ...args: unknown[]) =>
        new Promise((resolve, reject) => {
          const id = ++lastId;
          waiting.set(id, ({ value, error }) => {
            waiting.delete(id);
            if (error === undefined) resolve(value);
            else reject(new Error(error));
          });
          post(JSON.stringify({ id, channel, args }));
        }),
      send: (channel: string, payload: unknown) => post(JSON.stringify({ channel, args: [payload] })),
      on(channel: string, listener: Listener) {
        if (!listeners.has(channel)) listeners.set(channel, new Set());
        listeners.get(channel)?.add(listener);
      },
      removeListener: (channel: string, listener: Listener) => listeners.get(channel)?.delete(listener),
    },
  }));
}

export function pageScript(bindingName: string, bridgeScript: string): string {
  // Whatever runs this file may wrap its functions in `__name`.
  return `{ const __name = (fn) => fn; (${surround})(${JSON.stringify(bindingName)}, (require) => { ${bridgeScript}\n }); }`;
}
