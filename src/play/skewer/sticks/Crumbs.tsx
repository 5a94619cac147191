import { StyleSheet } from 'react-native';
import { SkyView } from '../../../engine/SkyView';
import { JuiceDrop } from './JuiceDrop';
import type { SkewerShow } from './SkewerShow';

/** What flies off the bites, in front of the face. */
export const Crumbs = ({ show }: { show: Pick<SkewerShow, 'shards' | 'juice'> }) => (
  <>
    <SkyView sky={show.shards} style={styles.crumbs} />
    <SkyView sky={show.juice} draw={(fruit) => <JuiceDrop fruit={fruit} />} style={styles.crumbs} />
  </>
);

const styles = StyleSheet.create({ crumbs: { zIndex: 101 } });
