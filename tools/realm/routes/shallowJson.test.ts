import { expect, it } from 'vitest';
import { parseShallowJson } from './shallowJson';

it('refuses what is nested too deeply or too often, whatever brackets stand in its texts', () => {
  const nested = (levels: number) => `${'[{"a":'.repeat(levels / 2)}1${'}]'.repeat(levels / 2)}`;
  const parse = (text: string) => () => parseShallowJson(Buffer.from(text));
  const words = { [`"\\${'['.repeat(200)}`]: [`\\"${'{'.repeat(200)}`, '\\'] };
  expect(parse(JSON.stringify(words))()).toEqual(words);
  expect(parse(`[${Array(200).fill(nested(98)).join()}]`)()).toHaveLength(200);
  for (const text of [nested(102), `{"a\\\\":${nested(100)}}`, '['.repeat(1e6), `[${'{},'.repeat(1e6)}0]`])
    expect(parse(text)).toThrow(SyntaxError);
});
