// Browsers hide them, and guessing from the name that they give costs time at every start.
export const brand = null;
export const modelName = null;
export const osVersion = null;
export const platformApiLevel = null;
