/** A server has them all. */
export const findPackagedFile = async (address: string) => address;
