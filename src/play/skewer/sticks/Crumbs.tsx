import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { Picture } from '../../../platform/pictures';
import { ASSET_HOST } from '../../../platform/settings';
import { PlacedView } from '../../../platform/views';
import type { CrumbEntity, CrumbHandle } from './CrumbEntity';
import { JuiceDrop } from './JuiceDrop';

const PICTURES = 3;

const Crumb = ({ crumb, index }: { crumb: CrumbEntity; index: number }) => {
  const container = useRef<View>(null);
  const [fruit, setFruit] = useState<string>();
  useImperativeHandle(
    (handle: CrumbHandle | null) => crumb.setCmp(handle),
    () => ({
      get containerRef() {
        return container.current;
      },
      setFruit,
    }),
  );
  return (
    <PlacedView
      ref={container}
      at={{ width: crumb.width, height: crumb.height, opacity: 0, zIndex: 101 }}
      style={styles.crumb}
    >
      {crumb.isJuice ? (
        fruit && <JuiceDrop fruit={fruit} size={crumb.width} />
      ) : (
        <Picture
          source={`${ASSET_HOST}/content/effects/sugar-shard-${(index % PICTURES) + 1}.png`}
          fit="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
    </PlacedView>
  );
};

/** What flies off the bites. Shown in front of the face. */
export const Crumbs = ({ crumbs }: { crumbs: readonly CrumbEntity[] }) =>
  crumbs.map((crumb, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the crumbs never change places
    <Crumb key={index} crumb={crumb} index={index} />
  ));

const styles = StyleSheet.create({ crumb: { pointerEvents: 'none' } });
