import {type Picture} from '#/assets/pictures/IconWithBgGradient';

/** Signing in, or notifications. */
export type EngagementModalKind = 'login' | 'pushNotifications';

/** What a caller shows in place of the push sheet's own content. Texts are translated. */
export type UnifiedPushContent = {
  title: string;
  description: string;
  icon: Picture;
  /** Lies behind the icon. */
  bgIcon?: Picture;
  /** Of the button that closes the sheet. */
  secondaryText: string;
  analyticsText: string;
  source: string;
};

/** How a sheet was opened; it finds all of this among its properties. */
export type EngagementModalOptions = {
  /** For analytics. The sign-in screens hear of "onboarding". */
  place?: string;
  /** The sheet closes, whoever closed it. */
  onModalCloseCallback?: () => void;
  /** The viewer refused, with the sheet's cross or Escape. */
  onCloseButtonPress?: () => void;
  /** Of the login sheet. */
  backdropOpacity?: number;
  /** The session counts as one in which a sheet was shown. */
  trackSessionDedup?: boolean;
  /** Of the push sheet. */
  pushContent?: UnifiedPushContent;
};
