import {type SeriesLocalizations} from '#/core/records/SeriesRecord';

type Localizable = {
  name?: string;
  description?: string;
  coverUrl?: string;
  localization?: SeriesLocalizations;
};

/** The series with its texts and cover in the language, where it has them. */
export function localizeSeries<Series extends Localizable>(series: Series, language: string): Series {
  const {name, description, coverUrl} = series.localization?.[language] ?? {};
  return {
    ...series,
    name: name || series.name,
    description: description || series.description,
    coverUrl: coverUrl || series.coverUrl,
  };
}
