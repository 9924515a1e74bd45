import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PencilFilledIcon} from '#/assets/icons/PencilFilledIcon';
import {IconWithBgGradient} from '#/assets/pictures/IconWithBgGradient';
import {ProfileAvatar1Icon} from '#/assets/pictures/ProfileAvatar1Icon';
import {ProfileAvatar2Icon} from '#/assets/pictures/ProfileAvatar2Icon';
import {ProfileAvatarBlurBg} from '#/assets/pictures/ProfileAvatarBlurBg';
import {verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {GradientView} from '#/ui/effects/GradientView';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';

import {usePictureAddress} from '../usePictureAddress';

/** How far the default avatar's light reaches. */
const GRADIENT_SCALE = 1.2;
const PENCIL_GROUND = ['#FFFFFF', '#A7A3FF'];

/** The viewer's picture, with a pencil: it can be changed. */
export function ProfileAvatar() {
  const styles = useStyles(createStyles);
  const avatarUrl = useAppSelector(selectorUser)?.avatarUrl;
  return (
    <View style={styles.box}>
      {avatarUrl ? <ChosenAvatar key={avatarUrl} url={avatarUrl} /> : <DefaultAvatar />}
      <GradientView colors={PENCIL_GROUND} style={styles.pencil}>
        <PencilFilledIcon width={styles.pencilIcon.width} color={theme.iconInverse} />
      </GradientView>
    </View>
  );
}

function DefaultAvatar() {
  const {width: size} = useStyles(createStyles).box;
  const isSignedIn = useAppSelector(selectorLoggedIn);
  return (
    <IconWithBgGradient
      icon={isSignedIn ? ProfileAvatar2Icon : ProfileAvatar1Icon}
      bgIcon={ProfileAvatarBlurBg}
      width={size}
      height={size}
      iconWidth={size}
      iconHeight={size}
      gradientScale={GRADIENT_SCALE}
    />
  );
}

/** A figure that is taller than wide looks out of its place at the top. */
function ChosenAvatar({url}: {url: string}) {
  const {width} = useStyles(createStyles).box;
  const [heightToWidth, setHeightToWidth] = useState(1);
  return (
    <PosterImage
      uri={usePictureAddress(url)}
      resizeMode="contain"
      hideSkeletonLoader
      style={[fixed.picture, {width, height: width * heightToWidth}]}
      onImageLoadSuccess={size => setHeightToWidth(size.height / size.width)}
    />
  );
}

const fixed = StyleSheet.create({picture: {position: 'absolute', bottom: 0, left: 0}});

const createStyles = () =>
  StyleSheet.create({
    box: {width: verticalScale(64), height: verticalScale(64)},
    pencil: {
      position: 'absolute',
      bottom: -verticalScale(4),
      left: verticalScale(64 / 2 - 11),
      alignItems: 'center',
      justifyContent: 'center',
      width: verticalScale(22),
      height: verticalScale(22),
      borderWidth: 2,
      borderColor: theme.bgPrimary,
      borderRadius: verticalScale(7),
    },
    pencilIcon: {width: verticalScale(12)},
  });
