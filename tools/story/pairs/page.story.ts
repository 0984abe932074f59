// @vitest-environment happy-dom
// In the midst of every state the page is opened anew, and the language changes.
import { beforeAll, expect, it, vi } from 'vitest';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { TICK_SECONDS } from '../../../src/game/content/shared/constants';
import { switchLanguage } from '../../../src/game/language/page';
import { kal7Rules } from '../../../src/game/sim/kal7/kal7Rules';
import type { HudController } from '../../../src/ui/hud/hudController';
import { wholeHud } from '../../../src/ui/hud/testWholeHud';
import { kal7Hud } from '../../../src/ui/kal7/profileHud';
import { byId } from '../../../src/ui/kit/elements';
import { join, meadow, type Pair } from './pairing';
import type { State } from './state';
import { states } from './states';
import { begin, eachState, formParty } from './together';

// Keeps the names of all exports, so that imports still resolve, but each gives an empty text
// instead of a picture.
vi.mock('../../../src/icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
vi.mock('../../../src/icons/warming', () => ({ warmIcon: () => null }));
// A language that has a text for every key, so that whatever isn't repainted stands out.
const everyKey = vi.hoisted(
  () =>
    new Proxy(
      {},
      {
        // Makes every key look like the table's own. It must say configurable, or the proxy throws
        // for a key that its empty target lacks.
        getOwnPropertyDescriptor: () => ({ configurable: true }),
        // The text has no letters, so words() drops it, and what is left after the change of
        // language didn't come from these tables. Without a `then`, the table isn't mistaken for a
        // promise.
        get: (_, key) => (key === 'then' ? undefined : '«»'),
      },
    ),
);
vi.mock('../../../src/game/language/locales/de_DE/game', () => ({ de_DE: everyKey }));
// Unlike vi.mock, doMock isn't hoisted, so it can use the loop's name; it holds for imports made
// later.
for (const name of ['names', 'messages', 'deeds'])
  vi.doMock(`../../../src/game/language/locales/de_DE/${name}`, () => ({ table: everyKey }));

/** What has been said stays as it was. */
const SAID = '#chatlog, #fct-layer, #banner, #error-line, #chat-live, #combat-live';
/** Of players, pets and footballers. */
const NAMES = /Hero|Friend|Shift|Forest Wolf|Emberkin|Sib Larkspur/g;

/** What was fetched paints itself, and may call for more. */
const FRAMES_AFTER_FETCH = 6;

/**
 * Runs on from test to test and is never set back, so time on the page doesn't go backwards.
 */
let now = 0;
beforeAll(async () => {
  await loadFieldGround();
  vi.spyOn(performance, 'now').mockImplementation(() => now);
});

async function pass(hud: HudController, { world, pid }: Pair, seconds: number): Promise<void> {
  const frames = Math.ceil(seconds / TICK_SECONDS);
  // The last of the asked frames and the six after it each wait for pending imports. The world
  // ticks on in these extra frames too.
  for (let frame = 1; frame <= frames + FRAMES_AFTER_FETCH; frame++) {
    // An event without a pid is meant for everybody, so it is let through.
    hud.handleEvents(world.tick().filter((event) => (event.pid ?? pid) === pid));
    now += 1000 * TICK_SECONDS;
    hud.updateHud(now, TICK_SECONDS);
    if (frame >= frames) await vi.dynamicImportSettled();
  }
}

/** All words on the page, and where they stand. Numbers run on. */
function words(): Set<string> {
  // closest looks at the element and all above it, so whatever lies within something hidden is
  // left out as well.
  const shown = [...byId('ui').querySelectorAll('*')].filter(
    (element) => !element.closest(`[hidden], [style*="display: none"], .window:not(.open), kbd, .keybind, ${SAID}`),
  );
  const found = shown.flatMap((element) => {
    // Takes only an element's own text, or the same words would turn up again for each element
    // around it.
    const texts = [...element.childNodes].map((node) => (node instanceof Text ? node.data : ''));
    const spoken = ['aria-label', 'title', 'placeholder'].map((name) => element.getAttribute(name) ?? '');
    // Names go first, then "12 / 340" becomes "0 / 0", so a count that has moved on makes no
    // difference.
    return [...texts, ...spoken]
      .map((text) => text.replace(NAMES, '').replace(/\d+/g, '0').trim())
      .filter((text) => /[a-z]{3}/.test(text))
      .map((text) => `${text} in #${element.closest('[id]')?.id}`);
  });
  return new Set(found);
}

it.each(eachState)('%s, %s: he has the same page before him, in any language', async (game, name) => {
  const [rules, profile] = game === 'kal7' ? [kal7Rules, kal7Hud] : [];
  const world = meadow(rules);
  const state: State = states[name];
  const hero = join(world, state.cls ?? 'druid', 'Hero');
  const pair: Pair = { ...hero, friend: join(world, 'mage', 'Friend'), guests: [] };
  const before = await wholeHud(pair.seat, profile);
  await pass(before, pair, 0.5);
  if (state.grouped) formParty(pair);
  begin(pair, state);
  await pass(before, pair, (state.takes ?? 0.1) + 0.3);
  const lived = words();

  // The new page gets the same seat but none of the earlier events. Words that came from an event
  // alone, and not from the state of the world, would be missing now.
  const anew = await wholeHud(pair.seat, profile);
  await pass(anew, pair, 0.2);
  expect(words()).toEqual(lived);

  await switchLanguage('de_DE');
  await pass(anew, pair, 0.2);
  const left = words();
  // Switched back before the check, so that a failure doesn't leave the next test in the other
  // language.
  await switchLanguage('en');
  expect([...left]).toEqual([]);
});
