import { FilePathSource, Input, WEBM } from 'mediabunny';
import { expect, test } from 'vitest';

test('the film has the range of colours that all browsers expect', async () => {
  const input = new Input({ source: new FilePathSource('public/film/eastbrook-sunrise.webm'), formats: [WEBM] });
  const track = await input.getPrimaryVideoTrack();
  expect(await track?.getColorSpace()).toMatchObject({ fullRange: false });
});
