import {PosterImage} from '#/ui/media/PosterImage';

type Props = {uri?: string; width: number; height: number; borderRadius?: number; testID?: string};

/** The upper part of a square picture: the faces, without the title below them. */
export const UpperPicture = ({uri, width, height, borderRadius, testID}: Props) => (
  <PosterImage uri={uri} style={{width, height, borderRadius}} imageStyle={{height: width}} testID={testID} />
);
