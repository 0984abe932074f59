import type { EditorTutorial } from './editorTutorial';
import { tutorialFlag } from './tutorialFlag';

/** Fetches the tutorial for who needs it: one who has seen it pays nothing. */
export class TutorialHost {
  private instance: EditorTutorial | null = null;
  private pending: Promise<EditorTutorial> | null = null;

  constructor(private readonly root: HTMLElement) {}

  load(): Promise<EditorTutorial> {
    if (this.instance) return Promise.resolve(this.instance);
    this.pending ??= import('./editorTutorial').then(
      (module) => {
        this.instance = new module.EditorTutorial(this.root);
        return this.instance;
      },
      (error: unknown) => {
        this.pending = null;
        throw error;
      },
    );
    return this.pending;
  }

  async maybeAutoStart(): Promise<void> {
    if (tutorialFlag.get() !== '1') (await this.load()).maybeAutoStart();
  }

  async openHelp(): Promise<void> {
    (await this.load()).openHelp();
  }

  dispose(): void {
    this.instance?.dispose();
  }
}
