import { sugarShard } from '../foods/sugar-shards.ts';
import { content, numbered } from './files.ts';

/** What moves in the live show beside the skewers. */
export const live = numbered(3, (n) =>
  content(`effects/sugar-shard-${n}`, 48, () => sugarShard(n)),
);
