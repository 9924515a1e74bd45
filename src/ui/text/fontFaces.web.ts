import {AlbertSans_400Regular} from '@expo-google-fonts/albert-sans/400Regular';
import {AlbertSans_500Medium} from '@expo-google-fonts/albert-sans/500Medium';
import {AlbertSans_600SemiBold} from '@expo-google-fonts/albert-sans/600SemiBold';
import {AlbertSans_700Bold} from '@expo-google-fonts/albert-sans/700Bold';
import {AlbertSans_800ExtraBold} from '@expo-google-fonts/albert-sans/800ExtraBold';

import {EFont} from '#/core/constants/enumerations/EFont';

export const fontFaces = {
  [EFont.Caption5Regular]: AlbertSans_400Regular,
  [EFont.AlbertSansMedium]: AlbertSans_500Medium,
  [EFont.Caption5SemiBold]: AlbertSans_600SemiBold,
  [EFont.Caption5Bold]: AlbertSans_700Bold,
  [EFont.AlbertSansExtraBold]: AlbertSans_800ExtraBold,
};
