/** The service takes no reports from browsers. */
export const crashReportService = undefined;
