import {View} from 'react-native';

import {ProfileSectionsComingSoonIcon} from '#/assets/icons/ProfileSectionsComingSoonIcon';
import {horizontalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {CardRow} from '#/features/catalogue/rows/CardRow';
import {usePendingExclusiveTeaser} from '#/features/catalogue/teaser/usePendingExclusiveTeaser';
import {selectListedComingSoonSeries} from '#/state/home/mainScreenSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {ProfileSectionHeader} from '../me/ProfileSectionHeader';
import {getComingSoonCardHeight} from './ComingSoonCard';
import {ComingSoonSeries} from './ComingSoonSeries';
import {ExclusiveTeaserBlock} from './ExclusiveTeaserBlock';
import {useComingSoonReminders} from './useComingSoonReminders';

const WIDTH_SHARE = 0.74;

/** What is about to come out, each with a reminder. What the viewer waits for leads. */
export function ComingSoon() {
  const series = useAppSelector(selectListedComingSoonSeries);
  const teaser = usePendingExclusiveTeaser();
  const toggleReminder = useComingSoonReminders(series);
  const {size, inset} = useStyles(createSizes, useDimensions().effectiveWidth);
  if (series.length === 0 && !teaser) return null;
  return (
    <View>
      <ProfileSectionHeader
        title="comingSoonTitle"
        icon={ProfileSectionsComingSoonIcon}
        testID="profile_section_coming_soon"
      />
      <CardRow
        id="profile-coming-soon"
        series={teaser ? [teaser.series, ...series] : series}
        size={size}
        leadingInset={inset}
        place="Coming Soon"
        section="Me Tab"
        renderCard={({item, index, onFocus}) =>
          teaser && index === 0 ? (
            <ExclusiveTeaserBlock {...teaser} item={item} width={size.width} onRemindFocus={onFocus} />
          ) : (
            <ComingSoonSeries
              item={item}
              place={teaser ? index : index + 1}
              width={size.width}
              onRemind={() => toggleReminder(item)}
              onRemindFocus={onFocus}
            />
          )
        }
      />
    </View>
  );
}

function createSizes(effectiveWidth: number) {
  const width = effectiveWidth * WIDTH_SHARE;
  return {
    size: {width, height: getComingSoonCardHeight(width), gap: horizontalScale(8)},
    inset: horizontalScale(16),
  };
}
