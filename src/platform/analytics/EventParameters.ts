/** Flat; a value that is missing is not sent. */
export type EventParameters = Record<string, string | number | boolean | null | undefined>;

/** What sinks know about the viewer. Structured values are allowed here. */
export type UserProperties = Record<string, unknown>;
