import { expect, it, vi } from 'vitest';
import { parcelOf } from '../../../tools/art/pipeline/parcels';
import { openParcel, takeFromParcel } from './parcels';

vi.mock('./artMarks', () => ({
  artFiles: { '/parcels/*.parcel': 'town' },
  artMarks: 'ab123',
  parcelContents: { town: ['/well.glb', '/inn.glb'], lost: ['/cart.glb'] },
}));

const textOf = async (path: string) => {
  const file = await takeFromParcel(path);
  return file && new TextDecoder().decode(file);
};

it('gives each file once, and fetches a parcel only when somebody wants something of it', async () => {
  const files = [
    ['/well.glb', new TextEncoder().encode('well')],
    ['/inn.glb', new TextEncoder().encode('an inn')],
  ] as const;
  const ask = vi.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    if (url !== '/parcels/town.parcel?v=ab123') throw new TypeError('Failed to fetch');
    return new Response(Buffer.from(parcelOf(files)));
  });
  expect(await textOf('/inn.glb')).toBeUndefined();
  for (const name of ['town', 'lost', 'unknown', 'town']) openParcel(name);
  expect(await textOf('/tree.glb')).toBeUndefined();
  expect(ask).not.toHaveBeenCalled();
  expect(await Promise.all(['/inn.glb', '/well.glb', '/inn.glb', '/cart.glb'].map(textOf))).toEqual([
    'an inn',
    'well',
    undefined,
    undefined,
  ]);
  expect(ask).toHaveBeenCalledTimes(2);
});
