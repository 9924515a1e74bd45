/** Descriptions may hold inline markup, which a label can't draw. */
export const removeTagsFromText = (text: string) => text.replace(/<[^>]*>/g, '');
