import {type TextStyle} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize} from '#/core/scaling/scaling';

import {getFontStyle} from './fontStyle';

/** The type scale: font size, line height and letter spacing of each step, for the design frame. */
const STEPS = {
  EnormousTitle: [48, 56, -0.8],
  ExtraLargeTitle1: [40, 46, -0.6],
  ExtraLargeTitle2: [36, 42, -0.6],
  LargeTitle1: [28, 34, -0.4],
  LargeTitle2: [24, 30, -0.3],
  Title1: [20, 26, -0.2],
  Title2: [20, 24, -0.2],
  Title3: [18, 24, -0.1],
  Title4: [16, 22, 0],
  Headline: [16, 20, 0],
  Text: [15, 20, 0],
  SubHead: [14, 20, 0],
  Caption: [13, 18, 0],
  Caption2: [12, 16, 0],
  Caption3: [11, 14, 0],
  Caption4: [11, 15, 0],
  Caption5: [10, 13, 0],
  SmallCaption: [9, 12, 0],
  SmallCaption2: [8, 10, 0],
} as const;

const FACES = {
  Regular: EFont.Caption5Regular,
  Medium: EFont.AlbertSansMedium,
  SemiBold: EFont.Caption5SemiBold,
  Bold: EFont.Caption5Bold,
  ExtraBold: EFont.AlbertSansExtraBold,
};

type TextStyleEntry = TextStyle & {fontSize: number; lineHeight: number};

/** A name says it all: its step, its weight, and for the secondary ones a tighter line. */
const NAME = /^(.+?)(Regular|Medium|SemiBold|ExtraBold|Bold)(Secondary)?$/;

const entries = Object.values(EText).map(name => {
  const [, step, weight, isSecondary] = NAME.exec(name)!;
  return {
    name,
    step: STEPS[step as keyof typeof STEPS],
    face: FACES[weight as keyof typeof FACES],
    isSecondary: isSecondary !== undefined,
  };
});

type TextStyles = Readonly<Record<EText, TextStyleEntry>>;
let latest: {unit: number; isSystemFont: boolean; styles: TextStyles} | undefined;

/** One table serves all labels until the scale or the font changes. */
export function createStyles(isSystemFont = false, maxFontScale?: number): TextStyles {
  const unit = fontSize(1, maxFontScale);
  if (latest?.unit !== unit || latest.isSystemFont !== isSystemFont)
    latest = {unit, isSystemFont, styles: buildStyles(unit, isSystemFont)};
  return latest.styles;
}

const buildStyles = (unit: number, isSystemFont: boolean) =>
  Object.fromEntries(
    entries.map(({name, step: [size, line, letterSpacing], face, isSecondary}) => [
      name,
      {
        ...getFontStyle(face, isSystemFont),
        fontSize: size * unit,
        lineHeight: (isSecondary ? line - 2 : line) * unit,
        letterSpacing,
      },
    ]),
  ) as TextStyles;
