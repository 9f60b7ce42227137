/** Reads the hours and minutes of an ISO 8601 duration, without carrying: "PT90M" stays 90 minutes. */
export const readJourneyTime = (duration = '') => {
  const [, hours, minutes] = /T(?:(\d+)(?:\.\d+)?H)?(?:(\d+)(?:\.\d+)?M)?/.exec(duration) ?? [];
  return { hours: Number(hours ?? 0), minutes: Number(minutes ?? 0) };
};
