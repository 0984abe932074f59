import { fullLookKey, type ModularLook } from '../../game/content/models/appearance';
import { SHOWN_GEAR } from '../../game/content/models/worn';
import type { Entity } from '../../game/sim/world/entity';
import { entityBody, entityFormKey } from './definitions';

export const bodySignature = (key: string, look: ModularLook | null) =>
  look ? `${key}|${fullLookKey(look.app, look.worn)}` : key;

/** Answers every frame whether an entity still has a certain body, working it out only when something it depends on changed. */
export class BodyWatch {
  private readonly seen: unknown[] = [];
  private place = 0;
  private changed = true;
  private matches = false;

  constructor(private readonly signature: string) {}

  private note(value: unknown): void {
    if (this.seen[this.place] !== value) this.changed = true;
    this.seen[this.place++] = value;
  }

  fits(entity: Entity): boolean {
    this.place = 0;
    this.note(entity.templateId);
    this.note(entity.skinCatalog);
    this.note(entityFormKey(entity));
    this.note(entity.modularAppearance);
    this.note(entity.kal7VisualClassId);
    this.note(entity.kal7VisualArmorMask);
    this.note(entity.helmHidden);
    if (entity.modularAppearance) {
      for (const row of SHOWN_GEAR) this.note(entity.equippedItems[row[0]]);
    }
    if (this.changed) {
      const { key, look } = entityBody(entity);
      this.matches = bodySignature(key, look) === this.signature;
      this.changed = false;
    }
    return this.matches;
  }
}
