import { join } from 'node:path';
import sharp from 'sharp';
import type { Size } from '../../../src/platform/contract.ts';
import type { Clock } from '../Clock.ts';

const PROJECT = join(import.meta.dirname, '../../..');

/** The bundler's address. The game expects its server on the same computer, where it usually is. */
export const BUNDLER = 'http://127.0.0.1:8081';
const USUAL_SERVER = 'http://127.0.0.1:8080';

export type Line = ReturnType<typeof createLine>;

/** What the phone fetches: from the server, or of the game's own files. */
export const createLine = (server: string, clock: Clock) => {
  const pictures = new Map<string, Promise<Size>>();

  /** Files that ship with the game are named by their place in the project. */
  const shippedFile = (address: string) => {
    const [, path] = /^\/assets\/(.+)/.exec(new URL(address).pathname) ?? [];
    return path && join(PROJECT, decodeURIComponent(path));
  };

  const request = async (asked: string, init?: RequestInit) => {
    const address = asked.replace(USUAL_SERVER, server);
    if (!address.startsWith(server)) throw new Error(`Nobody answers at ${address}`);
    const answer = await fetch(address, init);
    const body = Buffer.from(await answer.arrayBuffer());
    return { url: asked, status: answer.status, headers: [...answer.headers], body };
  };

  const read = async (address: string) => {
    const { status, body } = await request(address);
    if (status !== 200) throw new Error(`${status} for ${address}`);
    return body;
  };

  const measure = async (address: string) => {
    const { width, height } = await sharp(shippedFile(address) ?? (await read(address))).metadata();
    return { width, height };
  };

  return {
    shippedFile,
    send: (address: string, init: RequestInit) => clock.during(request(address, init)),
    read: (address: string) => clock.during(read(address)),
    /** Its size, once it is there. */
    picture(address: string): Promise<Size> {
      const picture = pictures.get(address) ?? clock.during(measure(address));
      pictures.set(address, picture);
      // The next one who asks may have more luck.
      picture.catch(() => pictures.delete(address));
      return picture;
    },
  };
};
