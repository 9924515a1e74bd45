/** "byte": the vendor's CDN, by language and quality; "aws": the plain copy, by language. */
export type PlaybackSourceKind = 'byte' | 'aws';
