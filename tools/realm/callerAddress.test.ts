import { expect, it } from 'vitest';
import { callerAddress } from './callerAddress';

it('takes the word of a named proxy, and of nobody else, on who has called', () => {
  const from = (remoteAddress: string, forwarded?: string) =>
    callerAddress({ socket: { remoteAddress }, headers: { 'x-forwarded-for': forwarded } } as never, [
      '10.0.0.1',
      '::1',
    ]);
  expect(from('::ffff:10.0.0.9', '192.0.2.1')).toBe('10.0.0.9');
  expect(from('::ffff:10.0.0.1', 'invented, 192.0.2.1,192.0.2.2')).toBe('192.0.2.2');
  expect(from('::1', '2001:DB8:0::7')).toBe('2001:db8::7');
  // A short one can be written as many a long one.
  for (const dressed of ['::ffff:192.0.2.1', '::FFFF:c000:0201', '0:0:0:0:0:ffff:192.0.2.1'])
    expect(from('::1', dressed), dressed).toBe('192.0.2.1');
  expect([from('10.0.0.1'), from('10.0.0.1', '192.0.2.1, unknown')]).toEqual(['10.0.0.1', '10.0.0.1']);
});
