import regular from '@expo-google-fonts/albert-sans/400Regular/AlbertSans_400Regular.ttf';
import semiBold from '@expo-google-fonts/albert-sans/600SemiBold/AlbertSans_600SemiBold.ttf';
import {Asset} from 'expo-asset';

const face = (weight: number, file: number) =>
  `@font-face { font-family: 'Albert Sans'; font-weight: ${weight}; src: url('${Asset.fromModule(file).uri}'); }`;

/** A frame doesn't inherit the fonts of the page around it. */
export const pageFonts = face(400, regular) + face(600, semiBold);
