import { cfImage } from '../../kit/utils/cfImage';
import type { Stand } from './Container';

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
