import { StyleSheet } from 'react-native';
import { Picture } from '../../platform/pictures';
import { ASSET_HOST } from '../../platform/settings';
import { PlacedView } from '../../platform/views';
import type { CrumbEntity } from './CrumbEntity';

const PICTURES = 3;

/** What flies off the bites. Shown in front of the face. */
export const Crumbs = ({ crumbs }: { crumbs: readonly CrumbEntity[] }) =>
  crumbs.map((crumb, index) => (
    <PlacedView
      // biome-ignore lint/suspicious/noArrayIndexKey: the crumbs never change places
      key={index}
      ref={(containerRef) => crumb.setCmp({ containerRef })}
      at={{ width: crumb.width, height: crumb.height, opacity: 0, zIndex: 101 }}
      style={styles.crumb}
    >
      <Picture
        source={`${ASSET_HOST}/content/effects/sugar-shard-${(index % PICTURES) + 1}.png`}
        fit="contain"
        style={StyleSheet.absoluteFill}
      />
    </PlacedView>
  ));

const styles = StyleSheet.create({ crumb: { pointerEvents: 'none' } });
