import {useState} from 'react';
import {View} from 'react-native';

import {PlayIcon} from '#/assets/icons/PlayIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {Button} from '#/ui/controls/Button';
import {Loader} from '#/ui/controls/Loader';
import {PressableScale} from '#/ui/controls/PressableScale';
import {SoundButton} from '#/ui/controls/SoundButton';
import {Switch} from '#/ui/controls/Switch';
import {MonetizationButton} from '#/ui/effects/MonetizationButton';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';

import {GallerySection} from './GallerySection';

const SIZES = {width: 200, height: 48};

export function ControlGallery() {
  const [isOn, setIsOn] = useState(true);
  const [text, setText] = useState('Text that can be cleared');
  return (
    <>
      <GallerySection title="Buttons">
        <Button text="Watch now" sizes={SIZES} icon={<PlayIcon width={18} />} testID="gallery_button" />
        <Button text="Secondary" sizes={SIZES} btnColor={theme.btnSecondary} />
        <Button text="On white" sizes={SIZES} btnColor={theme.btnPrimary} textColor={theme.textInverse} />
        <Button text="Disabled" sizes={SIZES} disabled />
        <Button text="A text that is too long for its button" sizes={SIZES} />
        <MonetizationButton
          text="Turn on notifications"
          type={EText.Title4Bold}
          textColor={theme.textOnColor}
          sizes={{width: 240, height: 48}}
          enablePulseAnimation
        />
      </GallerySection>
      <GallerySection title="Small controls">
        <View>
          <Switch value={isOn} onValueChange={setIsOn} accessibilityLabel="A switch" />
        </View>
        <SoundButton isMuted={isOn} testID="gallery_sound" onPress={() => setIsOn(!isOn)} />
        <SoundButton isMuted={isOn} look="refresh" testID="gallery_volume" onPress={() => setIsOn(!isOn)} />
        <PressableScale accessibilityLabel="A card" focusRingRadius={12}>
          <ViewWithInnerBorder
            borderColor={theme.borderMainTertiary}
            borderRadius={12}
            style={{width: 150, padding: 16, borderRadius: 12, backgroundColor: theme.bgTertiary}}
          >
            <CustomText text="A card" type={EText.HeadlineBold} color={theme.textPrimary} />
            <CustomText text="with an inner border" type={EText.CaptionRegular} color={theme.textSecondary} />
          </ViewWithInnerBorder>
        </PressableScale>
        <View style={{width: 150, height: 78, borderRadius: 12, overflow: 'hidden'}}>
          <Loader />
        </View>
      </GallerySection>
      <GallerySection title="Text fields">
        <View style={{width: '100%', maxWidth: 343, gap: 16}}>
          <TextInputField label="E-mail" placeholder="you@example.com" keyboardType="email-address" />
          <TextInputField
            placeholder="Cleared by its cross"
            value={text}
            onChangeText={setText}
            showClearIcon
            testID="gallery_field"
          />
          <TextInputField label="With an error" value="not right" error="somethingWentWrong" />
          <TextInputField
            placeholder="Several lines"
            multiline
            disableFixedScaling
            sizes={{width: '100%', height: 96}}
          />
        </View>
      </GallerySection>
    </>
  );
}
