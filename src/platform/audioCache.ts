import { Directory, File, Paths } from 'expo-file-system';
import type * as Contract from './contract';
import { hash } from './hash';

const LIFETIME = 30 * 24 * 60 * 60 * 1000;
const LARGEST = 80 * 1024 * 1024;

const folder = new Directory(Paths.cache, 'sounds');
const downloads = new Map<string, Promise<string>>();
const pins = new Map<string, number>();

const download = async (url: string, copy: File) => {
  folder.create({ intermediates: true, idempotent: true });
  // A download that breaks off may leave a part of the file.
  const part = await File.downloadFileAsync(url, new File(folder, `${copy.name}.part`), {
    idempotent: true,
  });
  await part.move(copy);
  return copy.uri;
};

const age = (file: File) => Date.now() - (file.info().modificationTime ?? 0);

export const AudioCache: Contract.AudioCache = {
  async getOrDownloadCachedAudio(url) {
    if (!/^https?:/.test(url)) throw new Error('only sounds from the web are kept');
    const copy = new File(folder, `${hash(url)}.mp3`);
    if (copy.exists) return copy.uri;
    const running = downloads.get(url) ?? download(url, copy);
    downloads.set(url, running);
    return running.finally(() => downloads.delete(url));
  },
  pin: (path) => {
    pins.set(path, (pins.get(path) ?? 0) + 1);
  },
  unpin(path) {
    const count = pins.get(path) ?? 0;
    if (count > 1) pins.set(path, count - 1);
    else pins.delete(path);
  },
  async clean() {
    if (!folder.exists) return;
    const copies = folder
      .list()
      .filter((entry) => entry instanceof File)
      .sort((a, b) => age(a) - age(b));
    let size = 0;
    for (const copy of copies) {
      size += copy.size;
      if ((age(copy) > LIFETIME || size > LARGEST) && !pins.has(copy.uri)) copy.delete();
    }
  },
};
