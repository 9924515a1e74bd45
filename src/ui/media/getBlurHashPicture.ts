import {type ImageSource} from 'expo-image';

/** A picture of the hash, to stand in for the real one. */
export const getBlurHashPicture = (blurhash: string): ImageSource | undefined => ({blurhash});
