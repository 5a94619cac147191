import { cfImage } from '../../kit/utils/cfImage';
import type { Stand } from './Container';

/** So many stands can be seen before the row is moved. */
export const SEEN = 2;

/** What is seen of a stand at first, in the sizes in which it is drawn. */
export const picturesOn = (stand: Stand<unknown> | undefined): string[] =>
  stand
    ? [
        cfImage(stand.picture, stand),
        ...stand.containers.map((container) =>
          cfImage(container.pictures[container.state], container),
        ),
      ]
    : [];
