import {type SeriesLocalizations} from '#/core/records/SeriesRecord';

type Localizable = {
  name?: string;
  originalName?: string;
  description?: string;
  coverUrl?: string;
  logoUrl?: string;
  localization?: SeriesLocalizations;
};

/**
 * The series with its texts and cover in the language, where it has them. All that read series call it, so that nobody
 * who draws one has to.
 */
export function localizeSeries<Series extends Localizable>(series: Series, language: string): Series {
  const {name, description, coverUrl} = series.localization?.[language] ?? {};
  return {
    ...series,
    name: name || series.name,
    // Events know it by the name that it had.
    originalName: series.originalName || series.name,
    description: description || series.description,
    coverUrl: coverUrl || series.coverUrl,
    // It is the lettering of the original name.
    ...(name && name !== series.name && {logoUrl: undefined}),
  };
}
