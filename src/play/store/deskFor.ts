import type { ConvenienceUiResources } from '../../api/ConvenienceAPI';

/** A big food has the table to itself. */
export const deskFor = (
  foods: readonly unknown[],
  { desk, deskForOne = desk }: ConvenienceUiResources,
): string => (foods.length === 1 ? deskForOne : desk);
