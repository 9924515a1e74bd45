import {type ComponentType, type ReactNode, type Ref} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {Loader} from '#/ui/controls/Loader';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {PROMPT_GROUND} from '#/ui/sheets/promptGround';
import {Sheet} from '#/ui/sheets/Sheet';
import {type SheetEvents} from '#/ui/sheets/useSheetLife';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = SheetEvents & {
  ref: Ref<ModalHandle>;
  /** Stands on the panel's upper edge. */
  picture: ComponentType<{width?: number}>;
  title: string;
  text: string;
  /** The buttons. */
  children: ReactNode;
  testID: string;
  /** Before the cross closes the sheet. */
  onCrossPress?: () => void;
};

const PICTURE_SIZE = 120;

/** Tells one thing with a picture and asks for one answer. */
export function PictureSheet({
  ref,
  picture: Picture,
  title,
  text,
  children,
  testID,
  onCrossPress,
  ...events
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom, useDimensions().height);
  const {sheet, close} = useSheetHandle(ref);
  const {isBusy} = events;
  return (
    <Sheet {...events} ref={sheet} title={title} isBlocking testID={testID}>
      <GradientView colors={PROMPT_GROUND} style={styles.panel}>
        <CustomText
          text={title}
          type={EText.Title1ExtraBold}
          color={theme.textPrimary}
          addStyles={CENTERED}
        />
        <CustomText
          text={text}
          type={EText.SubHeadRegular}
          color={theme.textSecondary}
          addStyles={CENTERED}
        />
        <View style={styles.actions}>{children}</View>
        <PressableScale
          testID={`${testID}_close_btn`}
          accessibilityLabel={t('close')}
          disabled={isBusy}
          hitSlop={10}
          style={styles.cross}
          onPress={() => {
            onCrossPress?.();
            close();
          }}
        >
          <CrossIcon width={24} height={24} color={theme.iconPrimary} />
        </PressableScale>
        {isBusy && <Loader bgColor={theme.bgOverlayPrimary} />}
      </GradientView>
      <View style={styles.picture}>
        <Picture width={styles.pictureSize.width} />
      </View>
    </Sheet>
  );
}

const CENTERED = {textAlign: 'center'} as const;

function createStyles(safeBottom: number, windowHeight: number) {
  // On a phone that lies on its side the buttons need the room.
  const pictureSize = Math.min(verticalScale(PICTURE_SIZE), windowHeight * 0.24);
  const radius = moderateScale(radii.sheet);
  return StyleSheet.create({
    panel: {
      marginTop: pictureSize / 2,
      paddingTop: pictureSize / 2 + verticalScale(12),
      paddingHorizontal: horizontalScale(24),
      paddingBottom: safeBottom + verticalScale(24),
      gap: verticalScale(12),
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      overflow: 'hidden',
    },
    picture: {position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none'},
    pictureSize: {width: pictureSize},
    actions: {alignItems: 'center', gap: verticalScale(12), marginTop: verticalScale(12)},
    cross: {position: 'absolute', top: verticalScale(16), right: horizontalScale(16), opacity: 0.6},
  });
}
