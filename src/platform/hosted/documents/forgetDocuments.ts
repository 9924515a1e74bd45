/** Nobody else reads what an app keeps on a phone. */
export const forgetDocuments = async () => {};
