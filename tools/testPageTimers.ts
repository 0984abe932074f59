import { afterAll } from 'vitest';

// A page's timers end with it. Those that a test leaves behind would run on without its document.
if ('document' in globalThis) {
  const timers: NodeJS.Timeout[] = [];
  let isOver = false;
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const begin: (...args: Parameters<typeof setTimeout>) => NodeJS.Timeout = globalThis[name];
    const beginUntilOver: typeof begin = (...args) => {
      const timer = begin(...args);
      timers.push(timer);
      if (isOver) clearTimeout(timer);
      return timer;
    };
    Object.assign(globalThis, { [name]: beginUntilOver });
  }
  afterAll(() => {
    isOver = true;
    timers.forEach(clearTimeout);
  });
}
