import {View} from 'react-native';

import {ProfileSectionsComingSoonIcon} from '#/assets/icons/ProfileSectionsComingSoonIcon';
import {horizontalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {CardRow} from '#/features/catalogue/rows/CardRow';
import {selectorComingSoonSeries} from '#/state/home/mainScreenSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {ProfileSectionHeader} from '../me/ProfileSectionHeader';
import {ComingSoonCard, getComingSoonCardHeight} from './ComingSoonCard';
import {useComingSoonReminders} from './useComingSoonReminders';

const WIDTH_SHARE = 0.74;

/** The series about to come out, each with a reminder. */
export function ComingSoon() {
  const series = useAppSelector(selectorComingSoonSeries);
  const toggleReminder = useComingSoonReminders(series);
  const {size, inset} = useStyles(createSizes, useDimensions().effectiveWidth);
  if (series.length === 0) return null;
  return (
    <View>
      <ProfileSectionHeader
        title="comingSoonTitle"
        icon={ProfileSectionsComingSoonIcon}
        testID="profile_section_coming_soon"
      />
      <CardRow
        id="profile-coming-soon"
        series={series}
        size={size}
        leadingInset={inset}
        place="Coming Soon"
        section="Me Tab"
        renderCard={({item, index, onFocus}) => (
          <ComingSoonCard
            item={item}
            index={index}
            width={size.width}
            onRemind={() => toggleReminder(item)}
            onRemindFocus={onFocus}
          />
        )}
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
