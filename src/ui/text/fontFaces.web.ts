import regular from '@expo-google-fonts/albert-sans/400Regular/AlbertSans_400Regular.ttf';
import medium from '@expo-google-fonts/albert-sans/500Medium/AlbertSans_500Medium.ttf';
import semiBold from '@expo-google-fonts/albert-sans/600SemiBold/AlbertSans_600SemiBold.ttf';
import bold from '@expo-google-fonts/albert-sans/700Bold/AlbertSans_700Bold.ttf';
import extraBold from '@expo-google-fonts/albert-sans/800ExtraBold/AlbertSans_800ExtraBold.ttf';

import {EFont} from '#/core/constants/enumerations/EFont';

export const fontFaces = {
  [EFont.Caption5Regular]: regular,
  [EFont.AlbertSansMedium]: medium,
  [EFont.Caption5SemiBold]: semiBold,
  [EFont.Caption5Bold]: bold,
  [EFont.AlbertSansExtraBold]: extraBold,
};
