import { fireEvent, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Deck } from './Deck';
import { DeckEntity } from './DeckEntity';

const CARDS = ['calm', 'biting', 'chewing'].map((picture) => ({ picture, width: 10, height: 10 }));

class Face extends DeckEntity<string> {
  picture: string | null = 'calm';
}

it('keeps the last picture until the next has come', () => {
  const face = new Face(0, 0, 10, 10);
  const { container } = render(<Deck entity={face} cards={CARDS} layer={0} />);
  const images = [...container.querySelectorAll('img')];
  const seen = () => {
    const opacityOf = (image: HTMLElement) => Number(image.parentElement?.style.opacity);
    return CARDS.filter((_, i) => opacityOf(images[i] as HTMLElement) > 0.5).map((c) => c.picture);
  };
  const show = (picture: string | null) => {
    face.picture = picture;
    face.render();
    return seen();
  };
  const arrive = (i: number) => {
    fireEvent.load(images[i] as HTMLElement);
    return seen();
  };

  expect(show('biting')).toEqual(['calm']);
  expect(show('chewing')).toEqual(['calm']);
  expect(arrive(1)).toEqual(['calm']);
  expect(arrive(2)).toEqual(['chewing']);
  expect(show('biting')).toEqual(['biting']);
  expect(show(null)).toEqual([]);
  expect(show('calm')).toEqual(['calm']);
  expect(show('never drawn')).toEqual([]);
});
