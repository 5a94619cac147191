import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string };
}

/** While the bundler runs, its address names the computer, which serves the game, too. */
const findComputer = () => {
  const { scriptURL = '' } =
    TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants() ?? {};
  return /^https?:\/\/([^:/]+)/.exec(scriptURL)?.[1] ?? 'localhost';
};

/** Where a phone finds the server. A build of its own has to be told. */
export const origin = process.env.EXPO_PUBLIC_ORIGIN || `http://${findComputer()}:8080`;
