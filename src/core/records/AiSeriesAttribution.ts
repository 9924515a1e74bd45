/** The AI answer from which a series was opened. */
export type AiSeriesAttribution = {token: string; source: 'main_screen' | 'exit'};
