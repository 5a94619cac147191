import { draw } from '../../engine/draw';

/** In frames of a sixtieth of a second. */
const FRAME = 1000 / 60;
const POP_DECAY = 0.92;

/** How something on the grate trembles, and hops a little now and then. */
export class Sizzle {
  x = 0;
  y = 0;
  /** In degrees. */
  rotation = 0;
  private readonly phase = [draw(0, 2 * Math.PI), draw(0, 2 * Math.PI)] as const;
  private time = 0;
  private untilPop = draw(500, 800);
  private pop = { x: 0, y: 0, rotation: 0 };

  update(dt: number): void {
    this.time += 0.018 * dt;
    this.untilPop -= dt;
    if (this.untilPop <= 0) this.hop();
    const decay = POP_DECAY ** (dt / FRAME);
    const { pop, phase, time } = this;
    this.pop = { x: pop.x * decay, y: pop.y * decay, rotation: pop.rotation * decay };
    this.x = 0.35 * Math.sin(3.7 * time + phase[0]) + this.pop.x;
    this.y = 0.35 * Math.sin(4.3 * time + phase[1]) + this.pop.y;
    this.rotation = this.pop.rotation;
  }

  stop(): void {
    this.x = 0;
    this.y = 0;
    this.rotation = 0;
  }

  private hop(): void {
    const heading = draw(0, 2 * Math.PI);
    const force = draw(0.5, 1);
    this.pop = {
      x: 1.2 * Math.cos(heading) * force,
      y: 1.2 * Math.sin(heading) * force,
      rotation: draw(-0.7, 0.7) * force,
    };
    this.untilPop = draw(250, 550);
  }
}
