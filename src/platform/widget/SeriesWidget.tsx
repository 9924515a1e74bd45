'use no memo'; // The package calls these functions itself, outside React.

import {FlexWidget, ImageWidget, OverlapWidget, TextWidget} from 'react-native-android-widget';

import mark from '../../assets/launcher/foreground.png';
import {clock} from '../clock/clock';
import {isOnlyInSystemFont} from '../text/isOnlyInSystemFont';
import type {WidgetData} from './widgetBridge';
import {createWidgetLink} from './widgetLink';

type SeriesWidgetProps = {data: WidgetData | undefined; width: number; height: number};

/** Below it the series' name needs the button's place. The whole widget can be tapped anyway. */
const LEAST_HEIGHT_WITH_BUTTON = 150;

/** The part of a cover above the faces. */
const SKY = 0.1;

export const SeriesWidget = ({data, width, height}: SeriesWidgetProps) =>
  data ? <Series data={data} width={width} height={height} /> : <Brand size={Math.min(width, height)} />;

function Series({data, width, height}: SeriesWidgetProps & {data: WidgetData}) {
  const {seriesName, badgeText, buttonText} = data;
  const label = currentLabel(data);
  const coverHeight = Math.ceil(width * 1.5);
  const font = isOnlyInSystemFont([label, seriesName, buttonText, badgeText].join(''))
    ? ({fontWeight: '700'} as const)
    : {fontFamily: 'AlbertSans_700Bold'};
  return (
    <OverlapWidget
      clickAction="OPEN_URI"
      clickActionData={{uri: createWidgetLink(data)}}
      accessibilityLabel={`${seriesName}, ${label}`}
      style={styles.card}
    >
      <ImageWidget
        image={data.coverUrl as `https:${string}`}
        imageWidth={width}
        imageHeight={coverHeight}
        style={{width, height: coverHeight, marginTop: -Math.round(coverHeight * SKY)}}
      />
      <FlexWidget style={styles.whole}>
        <FlexWidget style={styles.picture} />
        <FlexWidget style={styles.fade} />
        <FlexWidget style={styles.texts}>
          <TextWidget
            text={label}
            maxLines={1}
            truncate="END"
            allowFontScaling={false}
            style={{...styles.label, ...font}}
          />
          <TextWidget
            text={seriesName}
            maxLines={2}
            truncate="END"
            allowFontScaling={false}
            style={{...styles.name, ...font}}
          />
          {height >= LEAST_HEIGHT_WITH_BUTTON && (
            <TextWidget
              text={buttonText}
              maxLines={1}
              allowFontScaling={false}
              style={{...styles.button, ...font}}
            />
          )}
        </FlexWidget>
      </FlexWidget>
      {badgeText && (
        <FlexWidget style={styles.top}>
          <TextWidget
            text={badgeText}
            maxLines={1}
            allowFontScaling={false}
            style={{...styles.badge, ...font}}
          />
        </FlexWidget>
      )}
    </OverlapWidget>
  );
}

/** The data may have been waiting since before the release. */
function currentLabel({labelText, labelTextReleased, isReleased, releaseDate = ''}: WidgetData) {
  return labelTextReleased && (isReleased || Date.parse(releaseDate) <= clock.now())
    ? labelTextReleased
    : labelText;
}

const Brand = ({size}: {size: number}) => (
  <FlexWidget clickAction="OPEN_APP" accessibilityLabel="Lumvexa" style={styles.brand}>
    <ImageWidget image={mark} imageWidth={size} imageHeight={size} />
  </FlexWidget>
);

const GROUND = '#0B0910';

const whole = {width: 'match_parent', height: 'match_parent'} as const;

const styles = {
  whole,
  card: {...whole, borderRadius: 20, overflow: 'hidden', backgroundColor: GROUND},
  brand: {
    ...whole,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundGradient: {from: '#5B2BFF', to: '#3200B5', orientation: 'TL_BR'},
  },
  picture: {flex: 1},
  fade: {
    width: 'match_parent',
    height: 32,
    backgroundGradient: {from: `${GROUND}00`, to: GROUND, orientation: 'TOP_BOTTOM'},
  },
  // Over the cover's own title.
  texts: {width: 'match_parent', padding: 12, paddingTop: 0, backgroundColor: GROUND},
  label: {color: '#FF7DBB', fontSize: 10, letterSpacing: 0.4},
  name: {color: '#FFFFFF', fontSize: 15, marginTop: 2},
  button: {
    color: GROUND,
    backgroundColor: '#FFFFFF',
    borderRadius: 14,
    fontSize: 12,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  top: {padding: 10},
  badge: {
    color: '#FFFFFF',
    backgroundColor: '#E23588',
    borderRadius: 10,
    fontSize: 9,
    paddingHorizontal: 8,
    paddingVertical: 3,
  },
} as const;
