import {type ComponentType} from 'react';

export type SpanAttributes = Record<string, string | number | boolean>;

export enum SpanStatus {
  Success = 1,
  Failure = 2,
}

export interface TracingSpan {
  setAttribute(name: string, value: string | number | boolean): void;
  setStatus(status: {code: SpanStatus}): void;
  /** Reports the span. One that is never ended is never reported. */
  end(): void;
}

/** The performance-tracing service. */
export interface Tracing {
  start(options: {environment: string; tracesSampleRate: number; profilesSampleRate: number}): void;
  /** Sees when the app is first drawn: its start ends there. */
  wrapRoot(Root: ComponentType): ComponentType;
  startInactiveSpan(span: {name: string; op: string; attributes: SpanAttributes}): TracingSpan;
  captureException(error: unknown, tags: Record<string, string>): void;
  setUser(user: {id: string; email?: string} | null): void;
}
