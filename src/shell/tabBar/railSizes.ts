/** Space above and below the plate of a collapsed item. */
export const COLLAPSED_PLATE_TOP = 6;
export const COLLAPSED_PLATE = {width: 56, height: 32, borderRadius: 16};

export const EXPANDED_ITEM_INSET = 12;
export const EXPANDED_PLATE = {height: 56, borderRadius: 28};
