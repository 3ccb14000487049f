const locations: Readonly<Record<string, string>> = {
  BST: 'Europe/London',
  CEST: 'Europe/Berlin',
  CET: 'Europe/Paris',
  GMT: 'Europe/London',
  UTC: 'Etc/UTC',
  WET: 'Europe/Lisbon',
};

/** The time zone in which trips are written into calendars. */
export function getTimeZoneLocation(now = Temporal.Now.zonedDateTimeISO()): string {
  // Only British English knows the abbreviations of Europe's zones.
  const parts = new Intl.DateTimeFormat('en-GB', { timeZone: now.timeZoneId, timeZoneName: 'short' }).formatToParts(
    now.epochMilliseconds,
  );
  return locations[parts.find(({ type }) => type === 'timeZoneName')!.value] ?? 'Europe/Paris';
}
