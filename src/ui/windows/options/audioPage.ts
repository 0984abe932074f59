import '../../../game/language/en/optionPages';
import type { OptionsPage, PageContent, PageHost } from './page';
import { controlRows } from './rows';
import { audioOptionsSchema, settingKeysOf } from './schemas';

export class AudioPage implements OptionsPage {
  readonly titleKey = 'hud.options.audio';

  constructor(private readonly host: PageHost) {}

  draw(): PageContent {
    return { body: controlRows(audioOptionsSchema, this.host) };
  }

  resetToDefaults(): void {
    this.host.hud.settings.reset(settingKeysOf(audioOptionsSchema));
  }
}
