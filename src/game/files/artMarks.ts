// A build writes these. The dev server has none of them, and gives each file by itself.

/** By folder and ending, as in `/ui/*.png`, the names of its files with blanks between. */
export const artFiles: Record<string, string> = {};

/** What tells each file's content from its former ones, in the same order. By themselves digits pack best. */
export const artMarks = '';

/** What travels in each parcel. */
export const parcelContents: Record<string, string[]> = {};
