import {useRef} from 'react';
import {useTranslation} from 'react-i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {BellWithStarsIcon} from '#/assets/pictures/BellWithStarsIcon';
import {OpenMailImageBG} from '#/assets/pictures/OpenMailImageBG';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type ExclusiveTeaserRelease} from '#/core/records/ExclusiveTeaserRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {formatTeaserDay} from '#/features/catalogue/teaser/formatTeaserDay';
import {useEngagementModal} from '#/features/engagement/sheets/useEngagementModal';
import {notifications} from '#/platform/notifications/notifications';
import {toast} from '#/ui/toasts/toast';

import {markExclusiveTeaser} from './teaserActions';
import {getExclusiveTeaserEventParams} from './teaserEvents';

const PUSH_SHEET = {forceSpecificModal: 'pushNotifications', allowMultipleShowsPerSession: true} as const;

async function areNotificationsAllowed() {
  try {
    return (await notifications.check()).status === 'granted';
  } catch {
    return false;
  }
}

type Options = {
  series: SeriesRecord;
  release: ExclusiveTeaserRelease | null;
  /** What the continuation is, in the viewer's words. */
  typeLabel: string;
  /** The viewer has been asked, or needn't be. Who closes the sheet with its cross stays where they are. */
  onDone?: () => void;
  isPreview?: boolean;
};

/** Promises to tell the viewer when the continuation is out. Notifications are asked for where they aren't allowed. */
export function useExclusiveTeaserRemind({series, release, typeLabel, onDone, isPreview = false}: Options) {
  const {t, i18n} = useTranslation();
  const {openEngagementModal} = useEngagementModal(PUSH_SHEET);
  const isAsking = useRef(false);

  function record() {
    if (!release || release.remindedAt) return;
    AnalyticsModule.getInstance().logEvent(
      'teaser_remind_tapped',
      getExclusiveTeaserEventParams(series, release),
    );
    markExclusiveTeaser(series.videoId, 'remindedAt');
  }
  function finish(isPromised: boolean) {
    isAsking.current = false;
    if (isPromised) {
      record();
      toast.show({
        type: 'success',
        text1: t('exclusiveTeaserRemindToastTitle'),
        text2: t('exclusiveTeaserRemindToastText', {
          0: release ? formatTeaserDay(release.releaseAt, i18n.language) : '',
        }),
        position: 'top',
        topOffset: 60,
        autoHide: true,
        visibilityTime: 3 * ONE_SECOND_IN_MS,
      });
    }
    onDone?.();
  }
  function askForPermission() {
    let isRefused = false;
    const isOpen = openEngagementModal({
      place: 'exclusive_teaser',
      pushContent: {
        title: t('exclusiveTeaserPushTitle'),
        description: t('exclusiveTeaserPushText', {0: `${series.name} – ${typeLabel}`}),
        icon: BellWithStarsIcon,
        bgIcon: OpenMailImageBG,
        secondaryText: t('notNow'),
        analyticsText: "Don't miss the release",
        source: 'exclusive_teaser',
      },
      onCloseButtonPress() {
        isRefused = true;
      },
      async onModalCloseCallback() {
        const isAllowed = await areNotificationsAllowed();
        if (isRefused) isAsking.current = false;
        else finish(isAllowed);
      },
    });
    if (!isOpen) finish(false);
  }
  async function remind() {
    if (isPreview) return onDone?.();
    if (isAsking.current) return;
    isAsking.current = true;
    if (await areNotificationsAllowed()) finish(true);
    else askForPermission();
  }
  return {remind};
}
