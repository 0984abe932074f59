/*
 * Checks by example what the guards let through and what they refuse: addresses for the window and
 * its frames, senders of messages, the text of the policy, key presses and the engine's words
 * about WebGL. The app's origin, the set of allowed origins and the challenge host are made once
 * at the top and shared by the cases, which only read them.
 */
import { expect, it } from 'vitest';
import {
  appNavigationOrigins,
  buildContentSecurityPolicy,
  deriveOrigin,
  isDevToolsToggleShortcut,
  isSoftwareRenderer,
  isTrustedSender,
  navigationAllowed,
} from './shellGuards';

const app = 'app://rezirezuvedezorad';
const origins = appNavigationOrigins(app, 'http://localhost:5173/play');
const challenge = 'https://challenge.example';

// In each row the window's answer comes first, then the frame's. They differ for the challenge
// host alone, which is passed as the list for frames.
it.each<[string, boolean, boolean]>([
  [`${app}/index.html`, true, true],
  ['http://localhost:5173/', true, true],
  ['http://localhost:5174/', false, false],
  ['https://elsewhere.example/', false, false],
  [`${challenge}/frame`, false, true],
  ['app://other/index.html', false, false],
  ['file:///etc/passwd', false, false],
  ['data:text/html,hello', false, false],
  ['blob:null/1', false, false],
  ['about:blank', false, false],
  ['no address', false, false],
])('%s may fill the window: %s, and a frame in it: %s', (url, window, frame) => {
  expect([
    navigationAllowed(url, true, origins, [challenge]),
    navigationAllowed(url, false, origins, [challenge]),
  ]).toEqual([window, frame]);
});

it('knows its own pages by either sign of their origin', () => {
  // Reading its origin throws, and the guard has to turn that into a refusal.
  const gone = {
    get origin() {
      throw new Error('disposed');
    },
  };
  const frames = [
    { origin: app },
    { origin: 'null', url: `${app}/` },
    { origin: challenge, url: challenge },
    null,
    gone,
    {},
  ];
  expect(frames.map((frame) => isTrustedSender(frame, origins))).toEqual([true, true, false, false, false, false]);
  expect(deriveOrigin('about:blank')).toBeNull();
});

it('lets pages use the outside hosts of their roles', () => {
  const outside = {
    scripts: ['https://tag.example'],
    connections: ['https://collect.example'],
    images: ['https://img.example'],
    botChallenge: [challenge],
    fontStyles: [],
    fontFiles: [],
    walletFrames: ['https://wallet.example'],
  };
  const policy = buildContentSecurityPolicy('app://x', ['sha256-abc'], outside);
  // Hashes gain quotes and hosts stay bare. The closing semicolon in the expected text proves that
  // nothing else follows.
  expect(policy).toContain(`script-src 'self' 'wasm-unsafe-eval' 'sha256-abc' ${challenge} https://tag.example; `);
  expect(policy).toContain("connect-src 'self' blob: app://x wss: https://collect.example; ");
  expect(policy).toContain(`frame-src ${challenge} https://wallet.example; object-src 'none'; base-uri 'none'; `);
});

it.each([
  [{ key: 'F12' }, true],
  [{ type: 'keyUp', key: 'F12' }, false],
  [{ key: 'I', control: true, shift: true }, true],
  [{ key: 'ˆ', code: 'KeyI', meta: true, alt: true }, true],
  [{ key: 'i', alt: true }, false],
  [{ key: 'i', control: true }, false],
])('opens the developer tools for %j: %s', (press, opens) => {
  // The row is spread last, so its own `type` replaces `keyDown`.
  expect(isDevToolsToggleShortcut({ type: 'keyDown', ...press })).toBe(opens);
});

it('tells drawing in software by what the engine says of WebGL', () => {
  const words = ['enabled', 'Software only', 'disabled_off'];
  expect(words.map((webgl2) => isSoftwareRenderer({ webgl: 'enabled', webgl2 }))).toEqual([false, true, true]);
  expect(isSoftwareRenderer()).toBe(false);
});
