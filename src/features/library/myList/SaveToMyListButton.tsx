import {useTranslation} from 'react-i18next';
import {type DimensionValue} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {Button} from '#/ui/controls/Button';

import {actionSavedSeries} from './actionSavedSeries';

type Props = Pick<
  Parameters<typeof Button>[0],
  'accessibilityLabel' | 'addStyles' | 'btnColor' | 'disabled' | 'testID' | 'textColor' | 'type'
> & {
  /** Without it a press only calls `onPress`. */
  videoId?: string;
  seriesName?: string;
  /** Called first. */
  onPress?: () => void;
  width?: DimensionValue;
  height?: number;
  iconWidth?: number;
  /** While the series isn't on My List, and while it is. */
  btnText?: string;
  btnActiveText?: string;
  /** What the events say. */
  option?: string;
  place?: string;
};

/** Puts a series on My List and takes it away again. */
export function SaveToMyListButton({
  videoId = '',
  seriesName = '',
  onPress,
  width = 138,
  height = 48,
  iconWidth = 24,
  btnText,
  btnActiveText,
  btnColor,
  type = EText.Title4Bold,
  option = 'user',
  place,
  ...buttonProps
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const dispatch = useAppDispatch();
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, videoId));
  const userId = useAppSelector(selectorUser)?.userId;
  const Icon = isSaved ? SavedActiveIcon : SavedInactiveIcon;

  function toggle() {
    onPress?.();
    if (!videoId || !userId) return;
    AnalyticsModule.getInstance().logEvent(isSaved ? 'series_remove_favourite' : 'series_add_favourite', {
      series_id: videoId,
      series_name: seriesName,
      ...(!isSaved && {option}),
      ...(place && {place}),
    });
    void dispatch(actionSavedSeries({isDelete: isSaved, id: videoId, userId}));
  }
  return (
    <Button
      {...buttonProps}
      text={(isSaved ? btnActiveText : btnText) ?? t('myList')}
      type={type}
      btnColor={btnColor ?? theme.btnSecondary}
      sizes={{width, height}}
      icon={<Icon width={iconWidth} height={24} />}
      accessibilityState={{selected: isSaved}}
      onPress={toggle}
    />
  );
}
