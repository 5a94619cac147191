/** The page of `entities.bench.ts`: many pictures that wander about, moved by the engine or by hand. */
import { useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { GameObject } from '../../src/engine/GameObject';
import { useGameLoop } from '../../src/engine/useGameLoop';
import { Picture } from '../../src/platform/pictures';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../src/platform/stage';
import { PlacedView } from '../../src/platform/views';

const COUNT = 300;
const SIZE = 40;

class Wanderer extends GameObject {
  override speed = 0.1;

  override update(dt: number): void {
    super.update(dt);
    if (this.x < 0 || this.x > SCREEN_WIDTH) this.degree = 180 - this.degree;
    if (this.y < 0 || this.y > SCREEN_HEIGHT) this.degree = -this.degree;
  }
}

const wanderers = Array.from({ length: COUNT }, (_, i) => {
  const x = ((i * 37) % 100) / 100;
  const wanderer = new Wanderer(x * SCREEN_WIDTH, (i / COUNT) * SCREEN_HEIGHT, SIZE, SIZE);
  wanderer.degree = i * 47;
  return wanderer;
});

const moveAll = (dt: number) => {
  for (const wanderer of wanderers) wanderer.update(dt);
};

/** What a play screen would do without an engine. Returns how to stop it. */
const runByHand = () => {
  const styles = wanderers.map(({ cmpRef }) => {
    const element = cmpRef?.containerRef as unknown as HTMLElement | undefined;
    return element?.style;
  });
  let last = performance.now();
  let request = requestAnimationFrame(function frame(now) {
    moveAll(now - last);
    last = now;
    wanderers.forEach(({ x, y }, i) => {
      const style = styles[i];
      if (style) style.transform = `translate(${x - SIZE / 2}px,${y - SIZE / 2}px)`;
    });
    request = requestAnimationFrame(frame);
  });
  return () => cancelAnimationFrame(request);
};

const Field = () => {
  const { runGameLoop, clearGameLoop } = useGameLoop((dt) => {
    for (const wanderer of wanderers) {
      wanderer.update(dt);
      wanderer.render();
    }
  });

  useEffect(() => {
    Object.assign(globalThis, {
      moveBy: {
        engine: () => {
          runGameLoop();
          return clearGameLoop;
        },
        hand: runByHand,
      },
    });
  }, [runGameLoop, clearGameLoop]);

  return wanderers.map((wanderer) => (
    <PlacedView
      key={wanderer.degree}
      at={wanderer.place}
      ref={(containerRef) => wanderer.setCmp({ containerRef })}
    >
      <Picture
        source="/content/foods/fruit-strawberry.webp"
        style={{ width: SIZE, height: SIZE }}
      />
    </PlacedView>
  ));
};

createRoot(document.body).render(<Field />);
