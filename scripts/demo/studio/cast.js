// How the actors of demo/data/actors.json look. Amounts shape the face, see the package's list of targets.
const light = ['young_caucasian_female', 'young_lightskinned_female_diffuse2'];
/**
 * Shares its first entry with `light`; only the second differs.
 */
const fair = ['young_caucasian_female', 'young_lightskinned_female_diffuse'];
/**
 * The pair doesn't set `ancestry`. Entries that use it pass that field themselves through `more`.
 */
const asian = ['young_asian_female', 'young_lightskinned_female_diffuse3'];
/**
 * Here too the entry has to name its `ancestry` separately.
 */
const dark = ['young_african_female', 'young_darkskinned_female_diffuse'];
/**
 * The pairs for men go to `gentleman`. Neither helper compares the pair with the `sex` it sets, so
 * the two have to be matched by hand.
 */
const man = ['young_caucasian_male', 'young_lightskinned_male_diffuse2'];
const fairMan = ['young_caucasian_male', 'young_lightskinned_male_diffuse'];
/**
 * Goes with an `ancestry` in `more`, like its counterpart above.
 */
const asianMan = ['young_asian_male', 'young_lightskinned_male_diffuse3'];
const darkMan = ['young_african_male', 'young_darkskinned_male_diffuse'];

/**
 * Starting amounts for `woman`. An entry that names the same key replaces the amount instead of
 * adding to it. Keys with `l-` and `r-` are separate, so both need the same amount for an even
 * face.
 */
const feminine = {
  'mouth/mouth-lowerlip-volume-inflate': 0.6,
  'mouth/mouth-upperlip-volume-inflate': 0.6,
  'eyes/l-eye-size-big': 0.35,
  'eyes/r-eye-size-big': 0.35,
  'nose/nose-scale-horiz-decr': 0.2,
  'chin/chin-width-min': 0.25,
  'breast/nipple-point-in': 1,
  'breast/nipple-size-min': 1,
};
/**
 * Each row holds a target, named as in `shapes`, a colour and an amount. All entries made by
 * `woman` refer to this one array unless `more` brings another, so changing it in place would
 * change them together.
 */
const makeUp = [
  ['mouth/mouth-lowerlip-volume-inflate', '#d0525a', 0.55],
  ['mouth/mouth-upperlip-volume-inflate', '#d0525a', 0.55],
  ['cheek/l-cheek-volume-inflate', '#ff9a8a', 0.3],
  ['cheek/r-cheek-volume-inflate', '#ff9a8a', 0.3],
];
/**
 * `shapes` is merged key by key: one additional shape on top of the eight in `feminine` makes
 * nine. `more` comes last and replaces whole fields, so `eyebrows: 'eyebrow012'` wins over
 * `eyebrow002`, while a `shapes` inside `more` would drop all the defaults.
 */
const woman = (skin, hair, eyes, shapes = {}, more = {}) => ({
  sex: 'female',
  skin,
  hair,
  eyes,
  shapes: {...feminine, ...shapes},
  eyebrows: 'eyebrow002',
  makeUp,
  ...more,
});
/**
 * Merges as `woman` does, but sets no `makeUp`. Where an entry gives `eyes/l-eye-size-big` as 0.6,
 * the result is 0.6, not 0.9 with the default of 0.3.
 */
const gentleman = (skin, hair, eyes, shapes = {}, more = {}) => ({
  sex: 'male',
  skin,
  hair,
  eyes,
  shapes: {
    'chin/chin-prominent-more': 0.3,
    'chin/chin-jaw-drop-more': 0.2,
    'eyes/l-eye-size-big': 0.3,
    'eyes/r-eye-size-big': 0.3,
    ...shapes,
  },
  eyebrows: 'eyebrow001',
  ...more,
});

/**
 * The keys are the actors' slugs, as makePictures.mjs passes them for portraits, so renaming one
 * means renaming it in the data too. Hair and `beard` carry separate colours and have to be
 * changed together to keep matching. An entry may also write its skin pair out in place, where no
 * other shares it.
 */
export const cast = {
  mara_lindvall: woman(
    fair,
    {name: 'junglebookhair', color: '#f6e0b0'},
    'lightblue',
    {'head/head-oval': 0.6},
    {styles: {elegant: 'long01', royal: 'southernbelleringlets'}},
  ),
  ines_calloway: woman(light, {name: 'long01', color: '#7a4a30'}, 'green', {
    'head/head-oval': 0.4,
    'nose/nose-point-up': 0.5,
  }),
  saoirse_venn: woman(fair, {name: 'southernbelleringlets', color: '#b04a1c'}, 'bluegreen', {
    'head/head-invertedtriangular': 0.5,
  }),
  lucia_ferrandi: woman(light, {name: 'long01', color: '#3c2822'}, 'brown', {
    'head/head-diamond': 0.5,
    'nose/nose-hump-morehump': 0.2,
  }),
  vesna_ilicova: woman(light, {name: 'junglebookhair', color: '#2c242a'}, 'green', {
    'head/head-rectangular': 0.3,
    'cheek/l-cheek-bones-out': 0.5,
    'cheek/r-cheek-bones-out': 0.5,
  }),
  greta_holmqvist: woman(fair, {name: 'long01', color: '#e0bd7c'}, 'blue', {'head/head-round': 0.3}),
  june_ellisande: woman(
    asian,
    {name: 'Braid01', color: '#4a3a3c'},
    'brown',
    {'head/head-oval': 0.5},
    {ancestry: 'asian', eyebrows: 'eyebrow012'},
  ),
  odette_marchaud: woman(light, {name: 'blondwithheadband', color: '#7a4028'}, 'brownlight', {
    'head/head-triangular': 0.2,
  }),
  pilar_quintrell: woman(
    asian,
    {name: 'long01', color: '#3a2a28'},
    'brown',
    {'head/head-round': 0.4},
    {ancestry: 'asian', eyebrows: 'eyebrow012'},
  ),
  tamsin_oyelaru: woman(
    dark,
    {name: 'afro01', color: '#2c1e18'},
    'brown',
    {'head/head-oval': 0.3},
    {ancestry: 'african'},
  ),
  teo_vargane: gentleman(man, {name: 'short02', color: '#4a3224'}, 'brown', {'head/head-rectangular': 0.4}),
  dorian_ashgrove: gentleman(fairMan, {name: 'short01', color: '#3a3636'}, 'deepblue', {
    'head/head-diamond': 0.4,
    'cheek/l-cheek-bones-out': 0.4,
    'cheek/r-cheek-bones-out': 0.4,
  }),
  kaito_brandtner: gentleman(
    asianMan,
    {name: 'short02', color: '#2a2220'},
    'brown',
    {
      'head/head-oval': 0.4,
      'eyes/l-eye-size-big': 0.6,
      'eyes/r-eye-size-big': 0.6,
      'eyes/l-eye-height2-max': 0.4,
      'eyes/r-eye-height2-max': 0.4,
    },
    {ancestry: 'asian', eyebrows: 'eyebrow009'},
  ),
  noel_okaforde: gentleman(
    darkMan,
    {name: 'short04', color: '#181212'},
    'brown',
    {'head/head-square': 0.2},
    {ancestry: 'african'},
  ),
  rafael_monteyro: gentleman(
    man,
    {name: 'short02', color: '#2c1e18'},
    'brownlight',
    {'head/head-square': 0.3, 'nose/nose-greek-moregreek': 0.4},
    {beard: {name: 'Full_beard', color: '#2c1e18'}},
  ),
  amir_sandovar: gentleman(man, {name: 'short02', color: '#1e1614'}, 'green', {
    'head/head-oval': 0.5,
    'nose/nose-hump-morehump': 0.3,
  }),
  tobias_reinholdt: gentleman(fairMan, {name: 'short02', color: '#c99a5c'}, 'blue', {
    'head/head-rectangular': 0.3,
  }),
  zavalcourt: gentleman(
    ['middleage_caucasian_male', 'middleage_lightskinned_male_diffuse'],
    {name: 'short01', color: '#b8b8c0'},
    'blue',
    {'head/head-age-more': 0.5},
  ),
  unnamed_extra: gentleman(man, {name: 'short01', color: '#5a3a28'}, 'bluegreen', {
    'head/head-triangular': 0.3,
  }),
  caspian_drewett: gentleman(fairMan, {name: 'short01', color: '#b8642c'}, 'deepblue', {
    'head/head-invertedtriangular': 0.4,
  }),
};
