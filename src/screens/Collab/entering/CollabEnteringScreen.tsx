import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMusic } from '../../../contexts/SoundContext';
import { useKnown } from '../../../kit/hooks/useKnown';
import { useQuickExit } from '../../../play/arcade/useQuickExit';
import { Meeting } from './Meeting';
import { Sky } from './Sky';
import { useCollabVisit } from './useCollabVisit';

declare module '../../../kit/navigation' {
  interface RouteParameters {
    CollabEntering: undefined;
  }
}

/** A guest is looked for, found, and greeted. */
export const CollabEnteringScreen = () => {
  const { stopBgm, loadBgm } = useMusic();
  const { info, scene } = useCollabVisit();
  useKnown('collabInfo', info?.collabInfo);
  useKnown('kitchenInfo', info?.kitchenInfo);
  useQuickExit();

  const isOpen = info !== null;
  useEffect(() => {
    if (!isOpen) return;
    stopBgm();
    loadBgm({ fileName: 'collab_bgm_final.mp3' });
  }, [isOpen, stopBgm, loadBgm]);

  return (
    <View style={StyleSheet.absoluteFill}>
      <Sky />
      {info ? <Meeting {...info} /> : scene}
    </View>
  );
};
