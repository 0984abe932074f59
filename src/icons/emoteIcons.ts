/** Line icons, 24 x 24, for the bubble over the head of who emotes. */
const paths = {
  wave: 'M8 13V6.5M11 12V4.5M14 12V5.5M17 13V8M8 13v2l-3-2.5M5 12.5q1.5 8 7.5 8 4.5 0 4.5-7.5M3 8q0-3 2-4.5M21 6q-.5-2-2-3',
  bow: 'M17.5 7a2.3 2.3 0 1 0 .01 0M14 8Q8 6 7 12l-1 9M7 12l3 9M13 8l-1 5.5 3 1',
  cheer: 'M12 4.5a2.3 2.3 0 1 0 .01 0M5 4l2.5 6 4.5 2 4.5-2L19 4M12 12v4l-3.5 5M12 16l3.5 5',
  dance: 'M11 2.5a2.2 2.2 0 1 0 .01 0M4 7l3 3.5 4.5-1L16 8l2-4.5M11.5 9.5l1 5L10 21M12.5 14.5l5 .5-1 4',
  laugh: 'M12 3a9 9 0 1 0 .01 0M7.5 10q1.3-2 2.6 0M13.9 10q1.3-2 2.6 0M7.5 13h9q-.5 4.5-4.5 4.5T7.5 13',
};

export type EmoteId = keyof typeof paths;

const urls = Object.fromEntries(
  Object.entries(paths).map(([id, path]) => {
    const pen = 'fill="none" stroke="#ffe9a8" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"';
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="68" height="68" viewBox="0 0 24 24"><path ${pen} d="${path}"/></svg>`;
    return [id, `data:image/svg+xml,${encodeURIComponent(svg)}`];
  }),
) as Record<EmoteId, string>;

export const hasEmoteIcon = (id: string | null): id is EmoteId => id !== null && Object.hasOwn(paths, id);

export const emoteIconUrl = (id: EmoteId): string => urls[id];
