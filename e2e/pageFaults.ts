import type { Page } from 'playwright-core';

/**
 * What no player should read or miss on a page: keys in place of texts, values that were never filled in, pictures that
 * never came, windows with nothing in them or reaching off the screen, and words that are cut off.
 */
export function pageFaults(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const KEY = /(?<![\w@/.-])[a-z][A-Za-z0-9]+(?:\.[a-z][\w-]+)+(?![\w/]*\()/;
    const UNFILLED = /\bundefined\b|\bNaN\b|\[object |\{[a-zA-Z]\w*\}|\bInfinity\b/;
    const ADDRESS = /\.(?:com|org|net|io|gg|local|localhost|example|dev)\b/;
    const SPOKEN = ['title', 'aria-label', 'placeholder', 'alt'];
    const faults = new Set<string>();
    const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
    const nameOf = (element: Element) => {
      const named = element.closest('[id]');
      return `#${named?.id} ${element.className}`.trim();
    };
    const read = (text: string, element: Element): void => {
      const [key] = KEY.exec(text) ?? [];
      const [unfilled] = UNFILLED.exec(text) ?? [];
      const found = unfilled ?? (key && !ADDRESS.test(key) ? key : null);
      if (found) faults.add(`“${found}” in ${nameOf(element)}: ${text.trim().slice(0, 80)}`);
    };

    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const { textContent, parentElement: holder } = walker.currentNode;
      if (!textContent?.trim() || !holder || /^(SCRIPT|STYLE|TEMPLATE)$/.test(holder.tagName) || !isSeen(holder))
        continue;
      read(textContent, holder);
      const { overflowX, textOverflow } = getComputedStyle(holder);
      const isCut =
        holder.clientWidth > 2 && holder.scrollWidth > holder.clientWidth + 1 && /hidden|clip/.test(overflowX);
      if (isCut && textOverflow !== 'ellipsis' && holder.closest('[data-window-open]'))
        faults.add(`cut off in ${nameOf(holder)}: ${textContent.trim().slice(0, 60)}`);
    }
    for (const element of document.querySelectorAll(SPOKEN.map((name) => `[${name}]`).join())) {
      if (!isSeen(element)) continue;
      for (const name of SPOKEN) read(element.getAttribute(name) ?? '', element);
    }
    for (const image of document.images)
      if (isSeen(image) && image.complete && image.naturalWidth === 0)
        faults.add(`no picture in ${nameOf(image)}: ${image.src}`);

    for (const root of document.querySelectorAll<HTMLElement>('[data-window-open]')) {
      const title = root.querySelector('.panel-title')?.textContent ?? '';
      // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts
      const words = root.innerText.trim().length - title.trim().length;
      if (words < 3 && !root.querySelector('canvas, img, svg, :is(button, input):not([data-close])'))
        faults.add(`#${root.id} is empty`);
      const bar = root.querySelector('.panel-title');
      const heightOf = (part: Element) => part.getBoundingClientRect().height;
      if (bar && [...bar.children].some((part) => heightOf(part) > heightOf(bar)))
        faults.add(`the title of #${root.id} doesn't fit: ${title}`);
      const { left, top, right, bottom } = root.getBoundingClientRect();
      if (left < -1 || top < -1 || right > innerWidth + 1 || bottom > innerHeight + 1)
        faults.add(`#${root.id} reaches off the screen`);
    }
    return [...faults];
  });
}

/** Words that lie over others in an open window. */
export function tangledWords(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    /** What is left of some words when all that hold them have clipped them. */
    const shownBox = (words: Node, holder: Element) => {
      const range = document.createRange();
      range.selectNodeContents(words);
      let { left, top, right, bottom } = range.getBoundingClientRect();
      for (let around: Element | null = holder; around && around !== document.body; around = around.parentElement) {
        const { overflowX, overflowY } = getComputedStyle(around);
        const edge = around.getBoundingClientRect();
        if (overflowX !== 'visible') [left, right] = [Math.max(left, edge.left), Math.min(right, edge.right)];
        if (overflowY !== 'visible') [top, bottom] = [Math.max(top, edge.top), Math.min(bottom, edge.bottom)];
      }
      return { left, top, right, bottom, height: bottom - top };
    };
    const faults: string[] = [];
    for (const root of document.querySelectorAll('[data-window-open]')) {
      const seen: { text: string; holder: Element; box: ReturnType<typeof shownBox> }[] = [];
      const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
      while (walker.nextNode()) {
        const { textContent, parentElement: holder } = walker.currentNode;
        if (!textContent?.trim() || !holder?.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
          continue;
        const box = shownBox(walker.currentNode, holder);
        if (box.height <= 4) continue;
        for (const other of seen) {
          // A broken line lies round the words beside it.
          if (other.holder.parentElement?.contains(holder) || holder.parentElement?.contains(other.holder)) continue;
          const across = Math.min(box.right, other.box.right) - Math.max(box.left, other.box.left);
          const down = Math.min(box.bottom, other.box.bottom) - Math.max(box.top, other.box.top);
          if (across > 3 && down > Math.min(box.height, other.box.height) / 2)
            faults.push(`“${textContent.trim()}” lies over “${other.text.trim()}” in #${root.id}`.slice(0, 160));
        }
        seen.push({ text: textContent, holder, box });
      }
    }
    return faults;
  });
}
