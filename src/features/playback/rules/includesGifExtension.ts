/** Whether a picture's address, apart from its query, names an animated one. */
export const includesGifExtension = (address = '') => /\.gif(?=$|[?#])/i.test(address);
