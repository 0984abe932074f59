/*
 * Checks the share code in three ways: a look written and read back, a hand-typed code whose
 * faults can be forgiven, and a table of texts that must be refused.
 */
import { expect, it } from 'vitest';
import { defaultAppearance, randomAppearance } from '../../content/models/appearance';
import { SeededRandom } from '../../content/shared/random';
import { encodeAppearanceCode, parseAppearanceCode } from './shareCode';

it('reads back the look that it wrote', () => {
  const random = new SeededRandom(3);
  const look = randomAppearance({ gender: 'female', outfit: 'wild' }, () => random.next());
  const read = parseAppearanceCode(encodeAppearanceCode(look));
  // Encoding rounds shares to a tenth of a percent, so numbers are compared loosely.
  const close = (value: number) => expect.closeTo(value, 2);
  const { hair, eyeShape, earringMaterial } = look;
  expect(read).toMatchObject({ ok: true, ignored: [], coerced: [] });
  expect(read).toMatchObject({
    appearance: { gender: 'female', outfit: 'wild', lashes: true, hair, eyeShape, earringMaterial },
  });
  expect(read).toMatchObject({ appearance: { skinLight: close(look.skinLight), face: { jaw: close(look.face.jaw) } } });
  // The version is compared as a number, so 001 equals 1, and a header alone yields the default
  // look.
  expect(parseAppearanceCode('QEL001')).toEqual({ ok: true, appearance: defaultAppearance, ignored: [], coerced: [] });
});

// A lightness of 200 percent becomes 2 and is limited to 0.95, so skincolour counts as coerced. An
// unknown slider is reported with its group's name.
it('says what it had to drop or change', () => {
  expect(
    parseAppearanceCode(
      'qel1;;\r\nFoo = 1\nskinColour = 20 / 40 / 200;hair=tentacles;constructor=x;face=jaw:30,tail:5',
    ),
  ).toMatchObject({
    appearance: { skinHue: 20, skinLight: 0.95, face: { jaw: 0.3 } },
    ignored: ['foo', 'constructor', 'face.tail'],
    coerced: ['skincolour', 'hair'],
  });
});

// The last case is one character over the limit. Trimmed, it would be a valid header, so it shows
// that length is checked first.
it.each([
  [' \n ', 'empty'],
  ['abc1', 'header'],
  ['qel2', 'version'],
  ['qel1;hair', 'malformed'],
  ['qel1;eyecolour=1/2', 'malformed'],
  ['qel1;eyecolour=1//3', 'malformed'],
  ['qel1'.padEnd(8193), 'malformed'],
])('refuses case %#', (text, reason) => expect(parseAppearanceCode(text)).toEqual({ ok: false, reason }));
