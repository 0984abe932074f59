/** By folder and file, what tells a file's content from its former ones. A build writes them here; the dev server has none. */
export const artMarks: Record<string, Record<string, string>> = {};
