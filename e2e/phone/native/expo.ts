/** What Expo's modules find on the phone, by the names they ask for. */
import type { Clock } from '../Clock.ts';
import { Listened } from './Listened.ts';
import type { Line } from './line.ts';
import { quiet } from './quiet.ts';
import { createSounds } from './sounds.ts';

const PICTURE = {
  validAttributes: { source: true, contentFit: true, tintColor: true },
  directEventTypes: Object.fromEntries(
    ['Load', 'Error', 'Display'].map((name) => [`top${name}`, { registrationName: `on${name}` }]),
  ),
};

const createRequests = (line: Line) => {
  class NativeResponse extends Listened {
    answered?: Awaited<ReturnType<Line['send']>>;
    async text() {
      return this.answered?.body.toString();
    }
    get status() {
      return this.answered?.status;
    }
    get url() {
      return this.answered?.url;
    }
    get _rawHeaders() {
      return this.answered?.headers;
    }
  }
  class NativeRequest extends Listened {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(address: string, { method, headers }: RequestInit, body?: BodyInit) {
      this.response.answered = await line.send(address, { method, headers, body });
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
};

/** Files that the game writes. Each is known by where it came from. */
const createFiles = (line: Line) => {
  const files = new Map<string, string>();
  class FileSystemFile extends Listened {
    constructor(public uri: string) {
      super();
    }
    get exists() {
      return files.has(this.uri);
    }
    validatePath() {}
    async move({ uri }: { uri: string }) {
      files.set(uri, files.get(this.uri) ?? '');
      files.delete(this.uri);
      this.uri = uri;
    }
  }
  class FileSystemDirectory extends FileSystemFile {
    create() {}
    listAsRecords = () => [];
  }
  const downloadFileAsync = async (address: string, { uri }: { uri: string }) => {
    await line.read(address);
    files.set(uri, address);
    return uri;
  };
  const places = { cacheDirectory: 'file:///cache/', documentDirectory: 'file:///documents/' };
  return { files, module: { FileSystemFile, FileSystemDirectory, downloadFileAsync, ...places } };
};

export const createExpo = (clock: Clock, line: Line) => {
  const { files, module: FileSystem } = createFiles(line);
  const nameOf = (address: string) => files.get(address) ?? address;
  const { heard, AudioPlayer } = createSounds(clock, nameOf);
  const fonts = new Set<string>();
  const secrets = new Map<string, string>();
  const splash = { isKept: false };

  const all: { [name: string]: object } = {
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoAudio: { AudioPlayer, AudioRecorder: Listened },
    ExpoFetchModule: createRequests(line),
    ExpoFontLoader: {
      getLoadedFonts: () => [...fonts],
      loadAsync: async (name: string) => fonts.add(name),
    },
    ExpoImage: {
      prefetch: (addresses: string[]) =>
        Promise.all(addresses.map(line.picture)).then(
          () => true,
          () => false,
        ),
    },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US' }],
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => secrets.delete(key),
    },
    ExpoSplashScreen: {
      preventAutoHideAsync: async () => {
        splash.isKept = true;
      },
      hide: () => {
        splash.isKept = false;
      },
    },
    FileSystem,
    ExponentConstants: {},
    ExpoClipboard: {},
    ExpoHaptics: {},
    ExpoKeepAwake: {},
    ExpoNavigationBar: {},
    ExpoSharing: {},
    ExpoStoreReview: {},
  };
  const modules = Object.fromEntries(
    Object.entries(all).map(([name, own]) => [name, quiet(Object.assign(new Listened(), own))]),
  );

  const expo = {
    modules,
    EventEmitter: Listened,
    NativeModule: Listened,
    SharedObject: Listened,
    SharedRef: Listened,
    reloadAppAsync: async () => {},
    getViewConfig: (name: string) => (name === 'ExpoImage' ? PICTURE : { validAttributes: {} }),
  };
  return { expo, heard, splash };
};
