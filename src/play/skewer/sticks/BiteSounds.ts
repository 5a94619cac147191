import { AudioCache } from '../../../platform/audioCache';
import type { Player } from '../../../platform/contract';
import { Sounds } from '../../../platform/sounds';

const USUAL = 'eating_sound_1.mp3';
/** So many bites of one fruit can sound over one another. */
const SPARES = 3;

/** What is heard when fruits are bitten. One whose sound can't be had is eaten in silence. */
export class BiteSounds {
  private readonly players = new Map<string, Player[]>();
  private isOpen = false;

  /** Fruits without a sound of their own have the usual one. */
  open(sounds: readonly (string | null | undefined)[]): void {
    this.isOpen = true;
    for (const sound of new Set(sounds.map((sound) => sound || USUAL))) {
      const file =
        sound === USUAL ? Promise.resolve(sound) : AudioCache.getOrDownloadCachedAudio(sound);
      file.then(
        (source) => {
          // The show may have ended while the sound was on its way.
          if (!this.isOpen) return;
          const spares = Array.from({ length: SPARES }, () => Sounds.open(source));
          this.players.set(sound, spares);
        },
        () => undefined,
      );
    }
  }

  play(sound: string | null | undefined): void {
    const players = this.players.get(sound || USUAL);
    const next = players?.shift();
    if (!players || !next) return;
    next.play();
    players.push(next);
  }

  close(): void {
    this.isOpen = false;
    for (const player of [...this.players.values()].flat()) player.release();
    this.players.clear();
  }
}
