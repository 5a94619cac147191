import { ASSET_HOST } from '../../platform/settings';

const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

export const SNOWFLAKES = upTo(6).map((n) => `${ASSET_HOST}/adventcalendar/2023/snow_${n}.png`);
export const LETTERS = upTo(3).map((n) => `${ASSET_HOST}/glacette/christmasStore/letter${n}.png`);
