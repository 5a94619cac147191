interface Package {
  picture: string;
  /** Of its picture. */
  width: number;
  height: number;
}

/** How large it is for each unit of its picture: on the shelf, and packed. */
interface Scales {
  onShelf: number;
  packed: number;
}

/** A food's package as the records hold it, with the trace that it leaves on the shelf. */
export const packed = (
  { picture, width, height }: Package,
  file: (name: string) => string,
  scales: Scales,
) => ({
  displayImage: `${file(`${picture}-packed`)},${file(`${picture}-taken`)}`,
  displaySize: Math.round(scales.onShelf * height),
  displayWidth: width,
  displayHeight: height,
  packageImage: file(`${picture}-packed`),
  packageSize: Math.round(scales.packed * height),
  packageWidth: width,
  packageHeight: height,
});
