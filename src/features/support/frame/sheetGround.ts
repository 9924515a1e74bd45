/** What the sheets of the support stand on. */
export const SHEET_GROUND = {colors: ['#0E0E20', '#101056', '#0E0E20'], locations: [0.01, 0.47, 1]};
