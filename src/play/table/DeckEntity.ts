import { GameObject, type ViewHandle } from '../../engine/GameObject';
import type { PictureSource } from '../../platform/contract';

export interface DeckHandle<Card> extends ViewHandle {
  /** This card and no other; null for none. */
  show(card: Card | null): void;
}

/** An entity whose view holds many pictures and shows one of them, like a deck of cards. */
export abstract class DeckEntity<Card = PictureSource> extends GameObject<DeckHandle<Card>> {
  private shown?: Card | null;

  /** The one that is seen now. */
  abstract get picture(): Card | null;

  override setCmp(cmpRef: DeckHandle<Card> | null): void {
    super.setCmp(cmpRef);
    this.shown = undefined;
  }

  override render(): void {
    super.render();
    const { picture } = this;
    if (picture === this.shown) return;
    this.shown = picture;
    this.cmpRef?.show(picture);
  }
}
