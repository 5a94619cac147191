import { dottedDate } from '../../../kit/utils/dottedDate';

const HOUR = 3_600_000;

/** The server writes the day of an adoption in Seoul's time. */
const SEOUL = 9;

/** "2026.3.9". Without a day it is today's. */
export const adoptionDate = (createdAt?: string) => {
  const date = createdAt ? new Date(createdAt) : new Date();
  if (createdAt) date.setTime(date.getTime() - (date.getTimezoneOffset() / 60 + SEOUL) * HOUR);
  return dottedDate(date);
};
