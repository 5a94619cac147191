import type { ChristmasPackageInfo, PackageBox } from '../../src/api/ChristmasPackageInfo';
import { PackageBoxType } from '../../src/api/enums';

const { AD, Default } = PackageBoxType;

const file = (name: string) => `/content/christmas/${name}.webp`;

const box = (type: PackageBoxType, name: string, balloons: string[]): Omit<PackageBox, 'id'> => ({
  type,
  boxImage: file(`box-${name}`),
  ballonImages: balloons.map((balloon) => file(`balloon-${balloon}`)).join(),
});

const boxes = [
  box(Default, 'berry', ['round', 'striped', 'round', 'striped']),
  box(Default, 'frost', ['blue', 'striped', 'blue', 'striped']),
  box(Default, 'fir', ['green', 'round', 'green', 'round']),
  box(AD, 'cat', ['pobbi', 'heart', 'snowman', 'star', 'pobbi', 'heart', 'snowman', 'star']),
];

const cards = ['snowman', 'deer', 'tree', 'pobbi'].map((name) => ({
  thumbImage: file(`card-${name}`),
  decoImage: file(`card-${name}-on-box`),
}));

/** What a present can be wrapped in. */
export const packageInfo: ChristmasPackageInfo = {
  packageBoxList: boxes.map((look, i) => ({ ...look, id: i + 1 })),
  packageDecoList: cards.map((look, i) => ({ ...look, id: i + 1 })),
};
