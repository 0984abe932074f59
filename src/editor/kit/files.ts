import { editorElement } from './elements';

/** Undefined when the author changes his mind. */
export function chooseFile(accept: string): Promise<File | undefined> {
  return new Promise((choose) => {
    const input = editorElement('input');
    input.type = 'file';
    input.accept = accept;
    input.addEventListener('change', () => choose(input.files?.[0]));
    input.addEventListener('cancel', () => choose(undefined));
    input.click();
  });
}

export function offerDownload(name: string, text: string): void {
  const link = editorElement('a');
  link.href = URL.createObjectURL(new Blob([text], { type: 'application/json' }));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
}
