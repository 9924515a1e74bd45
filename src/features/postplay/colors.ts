export const SKIP_COLOR = 'rgba(255, 255, 255, 0.7)';
export const SKIP_DISABLED_COLOR = 'rgba(255, 255, 255, 0.3)';
/** Of a small line beside a title. */
export const KICKER_COLOR = 'rgba(255, 255, 255, 0.55)';
export const SUBTITLE_COLOR = 'rgba(255, 255, 255, 0.8)';
export const CARD_BORDER_COLOR = 'rgba(255, 255, 255, 0.2)';

export const GLASS = {
  backgroundColor: 'rgba(22, 22, 27, 0.62)',
  borderWidth: 1,
  borderColor: 'rgba(255, 255, 255, 0.12)',
  boxShadow: '0 10px 30px rgba(0, 0, 0, 0.35)',
} as const;
