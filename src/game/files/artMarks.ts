// A build writes both of these. The dev server has neither, and gives each file by itself.

/** By folder and file, what tells a file's content from its former ones. */
export const artMarks: Record<string, Record<string, string>> = {};

/** What travels in each parcel. */
export const parcelContents: Record<string, string[]> = {};
