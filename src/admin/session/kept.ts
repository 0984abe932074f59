// What the console keeps in the browser. Where that refuses, it holds until the page is closed.

const remembered = new Map<string, string>();

export function readKept(key: string): string | null {
  const text = remembered.get(key);
  if (text !== undefined) return text;
  try {
    return localStorage.getItem(key);
  } catch {
    return null;
  }
}

export function keep(key: string, text: string): void {
  remembered.delete(key);
  try {
    localStorage.setItem(key, text);
  } catch {
    remembered.set(key, text);
  }
}

export function dropKept(key: string): void {
  remembered.delete(key);
  try {
    localStorage.removeItem(key);
  } catch {
    // Nothing is left to remove.
  }
}
