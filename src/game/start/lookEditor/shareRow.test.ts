// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { sanitizeAppearance } from '../../content/models/appearance';
import { shareRow } from './shareRow';

/**
 * Mounts a share row over a small holder that stands for the editor. Sanitising fills in what
 * `start` leaves out, and the buttons come in document order, copy before paste.
 */
function mounted(start: object) {
  const held = { look: sanitizeAppearance(start) };
  const { element } = shareRow({ get: () => held.look, set: (look) => Object.assign(held, { look }) });
  const [copy, paste] = element.querySelectorAll('button');
  return { held, copy, paste, field: element.querySelector('input') as HTMLInputElement };
}

test('a look travels by the clipboard, or by hand where the browser refuses it', async () => {
  const [giver, taker, byHand] = [mounted({ hair: 'mohawk' }), mounted({}), mounted({})];
  giver.copy.click();
  taker.paste.click();
  // The clipboard answers asynchronously, so the result has to be waited for.
  await vi.waitFor(() => expect(taker.held.look.hair).toBe('mohawk'));
  expect([giver.field.hidden, taker.field.hidden]).toEqual([true, true]);

  // From here on copying is refused, so the code appears in the giver's field. Typing it into the
  // third row applies it at once, which needs no wait.
  vi.spyOn(navigator.clipboard, 'writeText').mockRejectedValue(new Error('refused'));
  giver.copy.click();
  await vi.waitFor(() => expect(giver.field.hidden).toBe(false));
  byHand.field.value = giver.field.value;
  byHand.field.dispatchEvent(new Event('input'));
  expect(byHand.held.look.hair).toBe('mohawk');
});
